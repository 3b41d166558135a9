/*
 * Makes up news articles from a few story templates and the market's companies. Nothing is stored:
 * an article is worked out from its number, so the list call and the single call build the same
 * one through `article`. Only the dates depend on the clock. `newsPicture`, exported separately,
 * draws a picture from a number in the same repeatable way.
 */
import { Hono } from 'hono';
import { complain, refuse, withMiddlewareToken } from '../answers';
import type { Company } from '../market/companies';
import type { World } from '../world';
import { titled } from './research';

const HOUR = 3_600_000;

/** What the news says of a company, its name standing for "{company}". */
const stories: readonly [title: string, type: string, ...paragraphs: string[]][] = [
  [
    '{company} raises its outlook for the year',
    'Earnings',
    '{company} now expects to earn more this year than it said in October.',
    'Orders of the last quarter were "well above plan", its finance chief said, & margins held.',
    'Traders of {ticker}{unsaid} called it <b>a relief</b>.',
  ],
  [
    'Why {company} moved today',
    'Markets',
    'Shares of {company} were among the most traded of the day in {place}.',
    'Analysts point to a report in which demand < supply for the first time in two years.',
  ],
  [
    '{company} will buy back shares for $5 billion',
    'Companies',
    'The board of {company} has approved a new programme that runs until the end of next year.',
  ],
  [
    'Inflation cools, and {company} leads the market higher',
    'Economy',
    'Consumer prices rose by less than expected in November.',
    'Lower rates would help {company} more than most, as its customers buy on credit.',
  ],
  [
    '{company} names a new chief executive',
    'Companies',
    'The change takes effect in March. The founder stays on the board of {company}.',
  ],
];

/** The middleware's news: about the companies that the market knows, a new article every hour. */
export function news(world: World) {
  const app = new Hono();
  const signedIn = withMiddlewareToken(world);
  const { companies } = world.market;

  const article = (id: number, origin: string) => {
    // The remainder keeps the index inside the list however large the number grows. Stepping by 7
    // puts neighbouring articles at companies that are apart: article 0 takes index 3 and article
    // 1 index 10, before wrapping.
    const { symbol, name: listed } = companies[(id * 7 + 3) % companies.length] as Company;
    const name = titled(listed);
    const other = companies[(id * 11) % companies.length] as Company;
    const [title, type, ...paragraphs] = stories[id % stories.length] as (typeof stories)[number];
    // Titles and summaries are filled in here, whereas the body keeps its braces and sends the
    // values alongside. Only these two placeholders are replaced, so a title or first paragraph
    // must not use `{ticker}` or `{unsaid}`.
    const told = (text: string) => text.replaceAll('{company}', name).replaceAll('{place}', 'New York');
    // The keys have to match the names in the braces of the stories. `unsaid` deliberately has an
    // entry without a `value`, so a reader of the body meets that case too.
    const values = {
      company: { value: name },
      place: { value: 'New York' },
      ticker: { value: symbol },
      unsaid: {},
    };
    // The time is cut to the full hour and then set back one hour for each number. At 14:25
    // article 0 is from 14:00 and article 3 from 11:00, so lower numbers are newer.
    const released = new Date(Math.floor(world.clock.now() / HOUR) * HOUR - id * HOUR).toISOString();
    const picture = { url: `${origin}/files/news/${id}.svg`, width: 640, height: 360 };
    // The remainders spread the gaps over the list so that a short one shows them all: article 3
    // has no symbols, article 4 no author, article 5 no picture, and articles 0 and 3 only the
    // wide crop. The public id is the number plus 1000, which the single call takes off again.
    return {
      article_id: 1000 + id,
      tags: [],
      symbols: id % 4 === 3 ? [] : [symbol, other.symbol],
      author:
        id % 5 === 4 ? null : { id: 1 + (id % 3), name: ['Maya Lindt', 'Tom Okoro', 'Ines Faber'][id % 3] },
      release_date: released,
      release_stamp: Date.parse(released) / 1000,
      updated_date: released,
      language: 'eng',
      available_languages: ['eng'],
      title: told(title),
      permalink: '',
      url: '',
      summary: told(paragraphs[0] ?? ''),
      // A paragraph names what stands in place of its braces; some hold none.
      body: paragraphs.map((body) => ({
        type: 'paragraph',
        body,
        data: body.includes('{')
          ? Object.fromEntries(Object.entries(values).filter(([key]) => body.includes(`{${key}}`)))
          : undefined,
      })),
      types: [type],
      // Some articles have only the wide picture, some none.
      featured_image:
        id % 6 === 5
          ? null
          : { type: 'image', id, rectangle_crop: picture, square_crop: id % 3 ? picture : undefined },
    };
  };

  app.post(
    '/v1/insight/v1/passport/articles',
    signedIn(async (context) => {
      const { language, count } = await context.req.json();
      // A count of zero is refused like a missing one.
      if (language !== 'eng' || !count)
        return complain(context, 'news are asked for in "eng", with a "count"');
      const { origin } = new URL(context.req.url);
      // Numbers run upwards from 0, so the newest article comes first.
      return context.json(Array.from({ length: count }, (_, id) => article(id, origin)));
    }),
  );

  app.post(
    '/v1/insight/v1/passport/article-by-id',
    signedIn(async (context) => {
      const { ID: given, language } = await context.req.json();
      if (typeof given !== 'number' || language !== 'eng')
        return complain(context, 'an article is asked for by a number "ID", in "eng"');
      // Some sources count downwards.
      const id = Math.abs(given);
      // The sign is gone by now, so -1002 and 1002 both lead to article 2. Below 1000 the
      // subtraction would give a negative number and with it negative indexes into the lists.
      if (id < 1000) return refuse(context, 404, 4040, 'There is no such article');
      return context.json(article(id - 1000, new URL(context.req.url).origin));
    }),
  );
  return app;
}

/** A picture for an article: a price line in colours of its own. */
export function newsPicture(id: number) {
  // The factor moves neighbouring pictures far apart on the colour wheel: number 1 has hue 47, and
  // number 8 has 376, which wraps to 16.
  const hue = (id * 47) % 360;
  const points = Array.from({ length: 17 }, (_, at) => {
    // In SVG y grows downwards, so taking off 7 at each point makes the line climb. The wave adds
    // at most 60 either way, which keeps y between 58 and 290, inside the height of 360; 17 points
    // 40 apart span the width of 640.
    const y = 230 - at * 7 + Math.round(60 * Math.sin(id + at * 1.7));
    return `${at * 40},${y}`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360"><rect width="640" height="360" fill="hsl(${hue} 45% 28%)"/><polyline points="${points.join(' ')}" fill="none" stroke="hsl(${hue} 80% 80%)" stroke-width="8"/></svg>`;
}
