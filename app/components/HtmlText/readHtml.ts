import { parseDocument } from 'htmlparser2';

type Node = ReturnType<typeof parseDocument>['children'][number];

/** Text that a tag sets apart. */
export interface Mark {
  tag: 'b' | 'i' | 'u' | 'a';
  link?: string;
  content: Inline[];
}
export type Inline = string | Mark;

/** A paragraph or heading, or a list. */
export type Block = { tag: string; text: Inline[] } | { ordered: boolean; items: Block[][] };

const BLOCKS = new Set(
  'address article aside blockquote body center dd div dl dt figure footer h1 h2 h3 h4 h5 h6 header html li main nav p pre section table tbody td tfoot th thead tr'.split(
    ' ',
  ),
);
const DROPPED = new Set(
  'button embed form head iframe math noscript object script select style svg template textarea title'.split(
    ' ',
  ),
);
const MARKS: Readonly<Record<string, 'b' | 'i' | 'u' | undefined>> = {
  b: 'b',
  strong: 'b',
  i: 'i',
  em: 'i',
  u: 'u',
};
const SAFE_LINK = /^(https?:|mailto:|tel:)/i;

/** Blanks count once, and not at all where a line begins. */
class Line {
  content: Inline[] = [];
  private begins = true;

  add(nodes: readonly Node[], into = this.content) {
    for (const node of nodes) {
      if (node.type === 'text') this.write(node.data, into);
      else if (node.type !== 'tag' || DROPPED.has(node.name)) continue;
      else if (node.name === 'br') {
        into.push('\n');
        this.begins = true;
      } else {
        const link = node.name === 'a' ? node.attribs.href?.trim() : undefined;
        const tag = link && SAFE_LINK.test(link) ? 'a' : MARKS[node.name];
        const content: Inline[] = tag ? [] : into;
        this.add(node.children, content);
        if (tag && content.length > 0) into.push(tag === 'a' ? { tag, link, content } : { tag, content });
      }
    }
  }

  private write(data: string, into: Inline[]) {
    const single = data.replace(/[ \t\r\n\f]+/g, ' ');
    const text = this.begins ? single.replace(/^ /, '') : single;
    if (!text) return;
    into.push(text);
    this.begins = text.endsWith(' ');
  }
}

function blocksOf(nodes: readonly Node[], tag: string): Block[] {
  const blocks: Block[] = [];
  let line = new Line();
  const endLine = () => {
    if (line.content.length > 0) blocks.push({ tag, text: line.content });
    line = new Line();
  };
  for (const node of nodes) {
    if (node.type === 'tag' && (node.name === 'ul' || node.name === 'ol')) {
      endLine();
      const items = node.children.filter((child) => child.type === 'tag' && child.name === 'li');
      blocks.push({ ordered: node.name === 'ol', items: items.map((item) => blocksOf([item], 'li')) });
    } else if (node.type === 'tag' && BLOCKS.has(node.name)) {
      endLine();
      blocks.push(...blocksOf(node.children, node.name));
    } else line.add([node]);
  }
  endLine();
  return blocks;
}

/**
 * What may be shown of a server's page: headings, paragraphs, lists, emphasis and links to other pages, to mail and to
 * phone numbers. Everything else leaves at most its text, so nothing in the page can run.
 */
export const readHtml = (html: string): Block[] => blocksOf(parseDocument(html).children, 'p');
