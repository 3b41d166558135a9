import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { PageView } from '#/platform/PageView';
import { PDF_DRAWN, PDF_FAILED, pdfPage } from './pdfPage';

interface PdfViewProps {
  /** The document as base64 text. */
  data: string;
  title: string;
}

/** Draws a PDF document on devices that can't show one in a page, too. */
export function PdfView({ data, title }: PdfViewProps) {
  const [scripts, setScripts] = useState<{ renderer: string; worker: string }>();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    import('./pdfScripts').then(
      ({ pdfScripts }) => setScripts(pdfScripts),
      () => setReady(true),
    );
  }, []);
  return (
    <View style={styles.box}>
      {scripts && (
        <PageView
          title={title}
          html={pdfPage({ data, ...scripts })}
          onMessage={(text) => {
            if (text === PDF_DRAWN || text === PDF_FAILED) setReady(true);
          }}
        />
      )}
      {!isReady && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.center]}>
          <CustomIndicator size="large" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
});
