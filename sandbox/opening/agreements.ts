const clauses = [
  'The client confirms that everything in this application is true and complete, and tells the firm within thirty days when any of it changes.',
  'Orders are carried out at the price of the market. Nobody promises a price, a profit, or that an order can be carried out at all.',
  'The firm keeps the client’s securities apart from its own, at a custodian that it chooses with care and reviews every year.',
  'Money is sent only from and to accounts in the client’s own name. What comes from somebody else goes back, less the cost of sending it.',
  'Either side may end this agreement in writing with thirty days’ notice. What was agreed before the end is carried out.',
  'Dividends are paid out after the tax that is withheld at their source. The client declares them where they are resident.',
  'Statements are provided in electronic form and count as accepted unless the client objects within ten days.',
];

/** A text to agree to, at least so many characters long. */
export function legalText(title: string, length: number): string {
  let text = `<p>${title}</p>`;
  for (let number = 1; text.length < length; number += 1)
    text += `<p>${number}. ${clauses[number % clauses.length]}</p>`;
  return text;
}
