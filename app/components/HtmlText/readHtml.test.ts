import { readHtml } from './readHtml';

const p = (...text: unknown[]) => ({ tag: 'p', text });

test.each<[string, string, unknown[]]>([
  [
    'scripts and their kind leave nothing',
    '<script>run()</script><style>p{}</style><iframe src="x">in</iframe><svg><text>in</text></svg><p>out</p>',
    [p('out')],
  ],
  [
    'handlers go with their attributes',
    '<img src="x" onerror="run()"><p onclick="run()">out</p>',
    [p('out')],
  ],
  [
    'only links that lead out of the page work',
    '<a href=" JavaScript:run()">bad</a><a href="data:text/html,x">bad</a><a href="https://a.b/?c=1&amp;d">good</a>',
    [p('bad', 'bad', { tag: 'a', link: 'https://a.b/?c=1&d', content: ['good'] })],
  ],
  [
    'blanks count once, and not where a line begins',
    '<div>\n  one\n  <b> two </b> three<br>\n  four&nbsp; five</div>',
    [
      {
        tag: 'div',
        text: ['one ', { tag: 'b', content: ['two '] }, 'three', '\n', 'four\u00a0 five'],
      },
    ],
  ],
  [
    'lists hold lists; loose text between blocks is kept',
    '<h1>A</h1>loose<ul><li>1<ol><li>2</li></ol></li></ul><table><tr><td>x</td><td>y</td></tr></table>',
    [
      { tag: 'h1', text: ['A'] },
      p('loose'),
      {
        ordered: false,
        items: [
          [
            { tag: 'li', text: ['1'] },
            { ordered: true, items: [[{ tag: 'li', text: ['2'] }]] },
          ],
        ],
      },
      { tag: 'td', text: ['x'] },
      { tag: 'td', text: ['y'] },
    ],
  ],
  [
    'a page in a form is read, but for its fields',
    '<form><h2>A</h2>text <button>Send</button><select><option>x</option></select><label>b</label></form>',
    [
      { tag: 'h2', text: ['A'] },
      { tag: 'form', text: ['text ', 'b'] },
    ],
  ],
  [
    'paragraphs stand apart inside whatever else',
    '<span><font><p>1</p><p>2</p></font></span><a href="https://a.b/"><div>3</div><b>4<hr>5</b></a>',
    [
      p('1'),
      p('2'),
      { tag: 'div', text: [{ tag: 'a', link: 'https://a.b/', content: ['3'] }] },
      p({ tag: 'a', link: 'https://a.b/', content: [{ tag: 'b', content: ['4'] }] }),
      p({ tag: 'a', link: 'https://a.b/', content: [{ tag: 'b', content: ['5'] }] }),
    ],
  ],
  [
    'nothing in a list is lost',
    '<ul> <p>0</p><li>1</li><ul><li>2</li></ul></ul>',
    [
      {
        ordered: false,
        items: [
          [p('0')],
          [
            { tag: 'li', text: ['1'] },
            { ordered: false, items: [[{ tag: 'li', text: ['2'] }]] },
          ],
        ],
      },
    ],
  ],
])('%s', (_, html, blocks) => {
  expect(readHtml(html)).toEqual(blocks);
});
