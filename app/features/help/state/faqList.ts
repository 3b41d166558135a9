const questions: readonly [question: string, answer: string][] = [
  [
    'What is a stock?',
    '<p>A share of a company. Who owns one takes part in what the company earns, and in what it loses.</p>',
  ],
  [
    'When is the US market open?',
    '<p>From 9:30 AM to 4:00 PM in New York, Monday to Friday. In India that is the evening: from 7:00 PM or, in winter, from 8:00 PM.</p>',
  ],
  [
    'Can I buy less than one share?',
    '<p>Yes. Many US stocks can be bought for an amount of money, which may be a part of a share.</p>',
  ],
  [
    'What is an ETF?',
    '<p>An exchange-traded fund: a basket of many stocks or bonds that is bought and sold like a single stock.</p>',
  ],
  [
    'What is the difference between a market and a limit order?',
    '<p>A <b>market order</b> is carried out at once, at the price that the market offers. A <b>limit order</b> waits until the price is as good as the one that you have named, or better.</p>',
  ],
  [
    'What is a stop order for?',
    '<p>It sells what you own once the price has fallen to the one that you have named, and so limits a loss.</p>',
  ],
  [
    'Why does my balance change while the market is closed?',
    '<p>Some stocks are traded before the market opens and after it closes, and the exchange rate between the rupee and the US dollar never rests.</p>',
  ],
  [
    'What is a dividend?',
    '<p>The part of its earnings that a company pays to those who own its shares. Not every company pays one.</p>',
  ],
  [
    'How much may I send abroad in a year?',
    '<p>Residents of India may send up to 250,000 US dollars in a financial year under the Liberalised Remittance Scheme. Your bank knows how much of it you have used.</p>',
  ],
  [
    'Can I lose money?',
    '<p>Yes. Prices fall as well as rise, and nobody can promise what they will do next. Invest only what you can do without for some years.</p>',
  ],
];

/** What newcomers ask, with answers in HTML. */
export const faqList = questions.map(([question, answer], index) => ({
  id: String(index + 1),
  question,
  answer,
}));
