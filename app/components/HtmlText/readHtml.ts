import { parseDocument } from 'htmlparser2';

type Node = ReturnType<typeof parseDocument>['children'][number];
type Element = Extract<Node, { attribs: object }>;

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
  'address article aside blockquote body caption center dd details div dl dt fieldset figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr html legend li main nav ol p pre section summary table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);
const DROPPED = new Set(
  'button embed head iframe math noscript object script select style svg template textarea title'.split(' '),
);
const MARKS: Readonly<Record<string, 'b' | 'i' | 'u' | undefined>> = {
  b: 'b',
  strong: 'b',
  i: 'i',
  em: 'i',
  u: 'u',
};
const SAFE_LINK = /^(https?:|mailto:|tel:)/i;

function markOf({ name, attribs }: Element): Omit<Mark, 'content'> | undefined {
  const link = name === 'a' ? attribs.href?.trim() : undefined;
  if (link && SAFE_LINK.test(link)) return { tag: 'a', link };
  const tag = MARKS[name];
  return tag && { tag };
}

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
        const mark = markOf(node);
        const content: Inline[] = mark ? [] : into;
        this.add(node.children, content);
        if (mark && content.length > 0) into.push({ ...mark, content });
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

/** Paragraphs stand inside a <span> or <a> as they would without it. */
const holdsBlock = (node: Node): boolean =>
  node.type === 'tag' && !DROPPED.has(node.name) && (BLOCKS.has(node.name) || node.children.some(holdsBlock));

type Wrap = (text: Inline[]) => Inline[];

function blocksOf(nodes: readonly Node[], tag: string, wrap: Wrap = (text) => text): Block[] {
  const blocks: Block[] = [];
  let line = new Line();
  const endLine = () => {
    if (line.content.length > 0) blocks.push({ tag, text: wrap(line.content) });
    line = new Line();
  };
  for (const node of nodes) {
    if (node.type !== 'tag' || !holdsBlock(node)) {
      line.add([node]);
      continue;
    }
    endLine();
    if (node.name === 'ul' || node.name === 'ol') {
      blocks.push({ ordered: node.name === 'ol', items: itemsOf(node.children, wrap) });
    } else {
      const mark = markOf(node);
      const name = BLOCKS.has(node.name) ? node.name : tag;
      blocks.push(
        ...blocksOf(node.children, name, mark ? (text) => wrap([{ ...mark, content: text }]) : wrap),
      );
    }
  }
  endLine();
  return blocks;
}

/** What stands in a list outside its items belongs to the item before it. */
function itemsOf(nodes: readonly Node[], wrap: Wrap): Block[][] {
  const items: Block[][] = [];
  for (const node of nodes) {
    const blocks = blocksOf([node], 'li', wrap);
    const last = items.at(-1);
    if (node.type === 'tag' && node.name === 'li') items.push(blocks);
    else if (last) last.push(...blocks);
    else if (blocks.length > 0) items.push(blocks);
  }
  return items;
}

/**
 * What may be shown of a server's page: headings, paragraphs, lists, emphasis and links to other pages, to mail and to
 * phone numbers. Everything else leaves at most its text, so nothing in the page can run.
 */
export const readHtml = (html: string): Block[] => blocksOf(parseDocument(html).children, 'p');
