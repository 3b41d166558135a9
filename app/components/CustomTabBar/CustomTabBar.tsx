import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { type Route, TabBar } from 'react-native-tab-view';
import { CustomText } from '#/components/CustomText/CustomText';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** The bar of a tab view, with a line under all of its tabs. */
export function CustomTabBar(props: ComponentProps<typeof TabBar<Route>>) {
  const { styles } = useTheme(customTabBarStyle);
  const options = Object.fromEntries(
    props.navigationState.routes.map(({ key }) => [key, { ...props.options?.[key], label: TabLabel }]),
  );
  return (
    <TabBar
      {...props}
      options={options}
      indicatorStyle={styles.indicator}
      indicatorContainerStyle={styles.track}
      style={styles.bar}
    />
  );
}

function TabLabel({ route, focused }: { route: Route; focused: boolean }) {
  const { text } = Colors[useTheme().theme];
  return (
    <CustomText
      variant="semiBoldXL"
      marginBottom={scale(10)}
      color={focused ? text.textBrand : text.textTertiary}
    >
      {route.title}
    </CustomText>
  );
}

const customTabBarStyle = (theme: ThemeMode) =>
  StyleSheet.create({
    bar: { backgroundColor: 'transparent', elevation: 0, shadowOpacity: 0 },
    indicator: {
      height: scale(4),
      borderRadius: scale(2),
      backgroundColor: Colors[theme].background.bgBrand,
    },
    track: { top: scale(48), height: scale(2), backgroundColor: Colors[theme].button.borderOutline },
  });
