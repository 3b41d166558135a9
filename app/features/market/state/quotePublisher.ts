import { GlobalEvents } from '#/shell/events';
import { asStreamed, type FetchedQuote } from './quotes';

/** Which question a fetched quote has answered: the time at which it was asked, and never that of another one. */
const questions = new WeakMap<object, number>();
let asked = 0;

/** For how long a quote stands against prices that give way. Nobody may ever ask for it again. */
const LATELY = 15 * 60_000;

/**
 * The `publisher` of every call that answers with quotes. A row on the screen has a price of its own and hears of newer
 * ones only this way. What the stream has said while the answer was on its way is newer still, and stays; what an
 * earlier question has brought meanwhile doesn't. Prices that give way do so to all that other questions have brought
 * lately, too.
 */
export function quotePublisher({ givesWay = false } = {}) {
  const before = GlobalEvents.getStockInfos();
  asked = Math.max(asked + 1, Date.now());
  // Among themselves the newest counts, too.
  const question = givesWay ? -1 / asked : asked;
  return (answer: readonly FetchedQuote[]) => {
    for (const quote of answer) {
      const { symbol = '' } = quote;
      const known = GlobalEvents.getStockInfo(symbol);
      const knownBy = Number(known && questions.get(known));
      const isOlder = known === before.get(symbol) || knownBy < question;
      if (!isOlder || (givesWay && knownBy > Date.now() - LATELY)) continue;
      const news = asStreamed(quote);
      questions.set(news, question);
      GlobalEvents.setStockInfo(news);
    }
  };
}
