/**
 * Produces filler contract text of a wanted length, by repeating a fixed set of clauses under a
 * title, either as plain paragraphs or as HTML.
 */
const clauses = [
  'The client confirms that everything in this application is true and complete, and tells the firm within thirty days when any of it changes.',
  'Orders are carried out at the price of the market. Nobody promises a price, a profit, or that an order can be carried out at all.',
  'The firm keeps the client’s securities apart from its own, at a custodian that it chooses with care and reviews every year.',
  'Money is sent only from and to accounts in the client’s own name. What comes from somebody else goes back, less the cost of sending it.',
  'Either side may end this agreement in writing with thirty days’ notice. What was agreed before the end is carried out.',
  'Dividends are paid out after the tax that is withheld at their source. The client declares them where they are resident.',
  'Statements are provided in electronic form and count as accepted unless the client objects within ten days.',
];

/** The paragraphs of a text to agree to, together at least so many characters long. */
export function clausesOf(title: string, length: number): string[] {
  const paragraphs = [title];
  // The title counts towards the length, and each step takes off the paragraph just added, so the
  // last one may overshoot. Numbering starts at 1 and picks the clause at that index; the seventh
  // wraps round to the first clause. A length no greater than the title's gives the title alone.
  for (let left = length - title.length; left > 0; left -= (paragraphs.at(-1) ?? '').length)
    paragraphs.push(`${paragraphs.length}. ${clauses[paragraphs.length % clauses.length]}`);
  return paragraphs;
}

/**
 * The tags come on top of the length, which counts the text alone.
 */
export const legalText = (title: string, length: number) =>
  clausesOf(title, length)
    .map((paragraph) => `<p>${paragraph}</p>`)
    .join('');
