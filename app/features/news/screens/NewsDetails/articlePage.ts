/*
 * Turns an article into a complete HTML document and reads the messages which that document sends
 * back. Text from the article is filled in first and escaped last, just before it enters the
 * markup, while the style and script are constants that go in as they are. A press on a chip is
 * posted as JSON by the script and taken apart again by `pressedSymbol`, so those two must agree
 * on its shape.
 */
import type { ArticleBodyModel, FullNewsArticlesResponse } from '#/features/discover/state/newsAnswers';
import { toDateTimeStringFormat } from '#/localization/formats';
import { StringConst } from '#/localization/texts';
import { escapeHtml } from '#/shell/text';

/** A paragraph with its values in place. One that is named twice stays as it is written the second time. */
function told({ getBody, getData }: ArticleBodyModel) {
  let text = getBody;
  // A string pattern replaces its first match only: "{0} and {0}" with the value X gives "X and
  // {0}". The replacement is a function so that a `$&` in a value stays as written, and a missing
  // value becomes an empty string.
  for (const [name, entry] of Object.entries(getData))
    text = text.replace(`{${name}}`, () => String(entry?.value ?? ''));
  // Still plain text: the caller has to escape it, values included.
  return text;
}

const style = `
body { margin: 16px 12px; color: black; background: white; font: 16px/1.6 system-ui, sans-serif;
  overflow-wrap: break-word; }
.meta-info { display: flex; align-items: center; justify-content: space-between; gap: 12px; margin-bottom: 12px;
  color: grey; font-size: 14px; }
h3 { margin: 0; line-height: 1.3; }
.article-image { display: block; width: 100%; max-height: 300px; margin: 16px 0; border-radius: 8px;
  object-fit: cover; }
.related-title { margin: 24px 0 8px; font-size: 18px; font-weight: 600; }
.symbols-container { display: flex; overflow-x: auto; margin-bottom: 16px; padding-bottom: 8px;
  scrollbar-width: none; }
.symbols-container::-webkit-scrollbar { display: none; }
.symbol { flex: none; margin-right: 8px; padding: 10px 16px; border-radius: 6px; background: #f0f0f0;
  white-space: nowrap; cursor: pointer; }
p { margin: 0 0 12px; }`;

/**
 * Used by both the script and `pressedSymbol`, so the two can't drift apart. It stands between
 * single quotes in the script and must not contain one.
 */
const SYMBOL_CLICK = 'symbolClick';

/**
 * Runs inside the page, where the web view provides `ReactNativeWebView`. One listener serves all
 * chips, and `closest` finds the chip from whatever was hit within it. `getAttribute` returns the
 * decoded value, so the app receives the symbol unescaped.
 */
const script = `
document.addEventListener('click', function (event) {
  var chip = event.target.closest('.symbol');
  if (chip) window.ReactNativeWebView.postMessage(
    JSON.stringify({ type: '${SYMBOL_CLICK}', symbol: chip.getAttribute('data-symbol') }));
});`;

function relatedAssets(symbols: readonly string[]) {
  // Without symbols the heading goes as well, not just the row.
  if (!symbols.length) return '';
  // Escaped once, before the symbol is used both as an attribute and as text.
  const chips = symbols.map(escapeHtml).map((symbol) => {
    return `<div class="symbol" role="button" data-symbol="${symbol}">${symbol}</div>`;
  });
  const title = `<h4 class="related-title">${escapeHtml(StringConst.News.relatedAssets)}</h4>`;
  return `${title}<div class="symbols-container">${chips.join('')}</div>`;
}

/** An article as a page of its own, with the symbols that it is about. */
export const articlePage = (
  article: FullNewsArticlesResponse,
) => `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><style>${style}</style></head><body>
<div class="meta-info"><span><b>${escapeHtml(article.getAuthor.getName)}</b></span>
<span>${escapeHtml(toDateTimeStringFormat(article.getReleaseDate))}</span></div>
<h3>${escapeHtml(article.getTitle)}</h3>
<img class="article-image" alt="" src="${escapeHtml(article.getFeaturedImage.thumbnail)}">
${relatedAssets(article.getSymbols)}
${article.getBody.map((block) => `<p>${escapeHtml(told(block))}</p>`).join('\n')}
<script>${script}</script></body></html>`;

/** The symbol that was pressed, if that is what the page says. */
export function pressedSymbol(message: string): string | undefined {
  // `JSON.parse` throws on what isn't JSON, an empty message for one.
  try {
    const said: { type?: unknown; symbol?: unknown } | null = JSON.parse(message);
    // "null" parses to null, hence the `?.`; 7 parses too, but has no type.
    return said?.type === SYMBOL_CLICK && typeof said.symbol === 'string' ? said.symbol : undefined;
  } catch {
    return undefined;
  }
}
