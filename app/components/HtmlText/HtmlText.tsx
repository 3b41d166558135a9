import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { openOutside } from '#/shell/externalLinks';
import { Colors, Fonts, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { type Block, type Inline, type Mark, readHtml } from './readHtml';

interface HtmlTextProps {
  html: string;
  style?: StyleProp<TextStyle>;
  /** Laid over `style`, by tag: "p", "h1" to "h6", "li" and, inside a text, "a". */
  tagStyles?: Readonly<Record<string, StyleProp<TextStyle>>>;
}

/** A text that a server sent as HTML. */
export function HtmlText({ html, ...look }: HtmlTextProps) {
  return <Blocks blocks={readHtml(html)} {...look} />;
}

type Look = Omit<HtmlTextProps, 'html'>;

function Blocks({ blocks, ...look }: Look & { blocks: Block[] }) {
  const { styles } = useTheme(htmlTextStyles);
  return blocks.map((block, index) => {
    if ('text' in block) {
      const level = /^h([1-6])$/.exec(block.tag)?.[1];
      return (
        <CustomText
          key={index}
          role={level ? 'heading' : undefined}
          aria-level={level ? Number(level) : undefined}
          style={[level && styles.heading, look.style, look.tagStyles?.[block.tag]]}
        >
          <Inlines content={block.text} linkStyle={look.tagStyles?.a} />
        </CustomText>
      );
    }
    return (
      <View key={index} role="list" style={styles.list}>
        {block.items.map((item, position) => (
          <View key={position} role="listitem" style={styles.item}>
            <CustomText style={[look.style, look.tagStyles?.li]}>
              {block.ordered ? `${position + 1}.` : '•'}
            </CustomText>
            <View style={styles.itemText}>
              <Blocks blocks={item} {...look} />
            </View>
          </View>
        ))}
      </View>
    );
  });
}

function Inlines({ content, linkStyle }: { content: Inline[]; linkStyle?: StyleProp<TextStyle> }) {
  return content.map((part, index) =>
    typeof part === 'string' ? part : <Marked key={index} {...part} linkStyle={linkStyle} />,
  );
}

function Marked({ tag, link, content, linkStyle }: Mark & { linkStyle?: StyleProp<TextStyle> }) {
  const { styles } = useTheme(htmlTextStyles);
  const text = <Inlines content={content} linkStyle={linkStyle} />;
  if (!link) return <Text style={styles[tag]}>{text}</Text>;
  return (
    <Text role="link" onPress={() => openOutside(link)} style={[styles.a, linkStyle]}>
      {text}
    </Text>
  );
}

const htmlTextStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    heading: { fontFamily: Fonts.bold },
    list: { marginBottom: scale(8) },
    item: { flexDirection: 'row', gap: scale(8) },
    itemText: { flex: 1 },
    a: { color: Colors[theme].text.textBrand },
    b: { fontFamily: Fonts.bold },
    i: { fontStyle: 'italic' },
    u: { textDecorationLine: 'underline' },
  });
