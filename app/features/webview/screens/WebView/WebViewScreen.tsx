import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { PageView } from '#/platform/PageView';
import { ApplicationStyles, scale, useTheme } from '#/shell/theme';
import { useWebView } from './useWebView';

/** Shows a page of the web, or an HTML text, inside the app. */
export function WebViewScreen() {
  const { styles } = useTheme(webViewStyles);
  const { url, html, title, loading, hideSpinner } = useWebView();
  return (
    <View style={styles.screen}>
      <CustomHeader showBack />
      <CustomSafeAreaView>
        <View style={styles.column}>
          <CustomText role="heading" variant="h3">
            {title}
          </CustomText>
          <PageView url={url} html={html} title={title} onLoadEnd={hideSpinner} />
          {loading && (
            <View style={styles.loading}>
              <CustomIndicator size="large" variant="secondary" />
            </View>
          )}
        </View>
      </CustomSafeAreaView>
    </View>
  );
}

const webViewStyles = () =>
  StyleSheet.create({
    ...ApplicationStyles.viewStyle,
    column: { flex: 1, width: '100%', gap: scale(12) },
    loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  });
