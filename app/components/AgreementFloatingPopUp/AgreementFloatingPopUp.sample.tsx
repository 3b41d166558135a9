import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { AgreementFloatingPopUp } from './AgreementFloatingPopUp';

const paragraph =
  'Trading in securities of other countries carries <b>currency, market and settlement risk</b>. Past results promise nothing. Read the <a href="https://example.com/risk">risk statement</a> before you invest.';
const pages: Record<string, string> = {
  'short.html': `<h1>Disclosure</h1><p>${paragraph}</p>`,
  'long.html': `<!doctype html><html><head><title>Disclosure</title><style>p{color:red}</style></head><body><h1>Disclosure</h1>${`<p>${paragraph}</p><h2>Your duties</h2><ol><li>Keep your password.</li><li>Pay your taxes:<ul><li>in India,</li><li>in the United States.</li></ul></li></ol>`.repeat(
    4,
  )}<script>document.title = 'ran'</script><img src="x" onerror="document.title = 'ran'"><p><a href="javascript:alert(1)">The end</a></p></body></html>`,
};
const addressOf = (page: string) => `data:text/html,${encodeURIComponent(pages[page] ?? '')}#`;

function Stage(props: Partial<ComponentProps<typeof AgreementFloatingPopUp>>) {
  const [visible, setVisible] = useState(true);
  const [answer, setAnswer] = useState('');
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => setVisible(true)}>Open</CustomButton>
      <CustomText>{answer}</CustomText>
      <AgreementFloatingPopUp
        showPopup={visible}
        uri={addressOf('short.html')}
        pdfLinkTitle="short.html"
        headerTitle="Important Disclosure"
        buttonTitle="I Agree"
        onSuccess={() => {
          setAnswer('agreed');
          setVisible(false);
        }}
        onClose={() => setVisible(false)}
        {...props}
      />
    </View>
  );
}

const samples = {
  Normal: () => <Stage />,
  'Long page': () => <Stage uri={addressOf('long.html')} />,
  Failed: () => <Stage uri={addressOf('missing.html')} />,
  'From a server': () => <Stage uri="/agreements/" />,
  'No title, no blur': () => <Stage headerTitle="" disableBlur buttonTitle="Download" />,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24, backgroundColor: '#DDF0F2' },
});

export default samples;
