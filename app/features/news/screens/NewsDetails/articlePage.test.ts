/** @jest-environment jsdom */
import { FullNewsArticlesResponse } from '#/features/discover/state/newsAnswers';
import { articlePage, pressedSymbol } from './articlePage';

/**
 * Parsed as a browser would, so the tests look at elements and decoded text, not at the raw
 * markup. Scripts don't run in a document that comes from `DOMParser`.
 */
const bodyOf = (article: object) =>
  new DOMParser().parseFromString(articlePage(FullNewsArticlesResponse.withInit(article)), 'text/html').body;

it('shows what others have written as text, whatever it holds', () => {
  // Holds a tag, both kinds of quote, an end of script, and `$&`, which `replace` would expand if
  // the value were given to it as a string.
  const foreign = `<img src=x onerror="alert('1')"> & </script>$&`;
  const page = bodyOf({
    title: foreign,
    author: { name: foreign },
    symbols: [`A'"><b>`, 'MSFT', 'MSFT'],
    featured_image: { square_crop: { url: '' }, rectangle_crop: { url: `https://a.test/?a="b"` } },
    body: [
      { type: 'html', body: 'Shares of {0} and {0} rose, {2}{1}.', data: { 0: { value: foreign }, 1: {} } },
      { body: foreign },
      { type: 'empty' },
      { body: 2026, data: { 0: {} } },
    ],
  });
  expect(page.querySelector('h3')?.textContent).toBe(foreign);
  expect(page.querySelector('b')?.textContent).toBe(foreign);
  // One picture in all: the empty square address is passed over for the rectangle, and the tag
  // inside the foreign text has made no element.
  expect([...page.querySelectorAll('img')].map((image) => image.getAttribute('src'))).toEqual([
    'https://a.test/?a="b"',
  ]);
  // Of the two {0} only the first is filled, {1} has an entry without a value and vanishes, and
  // {2} has no entry and stays. A block without a body gives an empty paragraph, and a number is
  // shown as text.
  expect([...page.querySelectorAll('p')].map(({ textContent }) => textContent)).toEqual([
    `Shares of ${foreign} and {0} rose, {2}.`,
    foreign,
    '',
    '2026',
  ]);
  const chips = [...page.querySelectorAll('.symbol')];
  expect(chips.map((chip) => chip.getAttribute('data-symbol'))).toEqual([`A'"><b>`, 'MSFT', 'MSFT']);
  // The page's own script; the closing tag in the foreign text has neither ended it early nor
  // added another.
  expect(page.querySelectorAll('script')).toHaveLength(1);
});

it('names no related assets where there are none', () => {
  // What isn't the list, or the object, that it should be is as good as missing.
  const page = bodyOf({ release_date: 'soon', symbols: 'AAPL', body: 'Shares rose.' });
  expect(page.querySelector('.related-title, .symbols-container, p')).toBeNull();
  expect(page.querySelector('.meta-info')?.textContent?.trim()).toBe('');
});

it('hears of a pressed symbol, and of nothing else', () => {
  // The first isn't JSON at all, the next two are JSON but no objects, and the last two lack the
  // symbol or the right type.
  const others = ['', 'null', '7', '{"type":"symbolClick"}', '{"type":"other","symbol":"AAPL"}'];
  expect(others.map(pressedSymbol)).toEqual(others.map(() => undefined));
  expect(pressedSymbol('{"type":"symbolClick","symbol":"BRK.B"}')).toBe('BRK.B');
});
