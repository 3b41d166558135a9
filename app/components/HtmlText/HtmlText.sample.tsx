import { ScrollView, StyleSheet } from 'react-native';
import { HtmlText } from './HtmlText';

const html = `<h2>Terms &amp; notes</h2>
  <p>Plain, <b>bold <i>both</i></b>, <u>underlined</u>, <a href="https://example.com/">a link</a>, <a href="javascript:alert(1)">no link</a>.<br>New line</p>
  <ul><li>one<ul><li>inner, with a text that is long enough to need a second line on every phone</li></ul></li><li>two <strong>strong</strong></li></ul>
  <ol><li>first</li><li>second</li></ol><script>alert(1)</script><img src=x onerror="alert(2)">loose tail`;

const samples = {
  Normal: () => (
    <ScrollView contentContainerStyle={styles.screen}>
      <HtmlText html={html} style={styles.text} tagStyles={{ h2: styles.title, a: styles.link }} />
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  screen: { padding: 24 },
  text: { fontSize: 16, lineHeight: 24 },
  title: { marginBottom: 8, fontSize: 22 },
  link: { color: '#009476' },
});

export default samples;
