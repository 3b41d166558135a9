import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { AppRoute } from '#/shell/routes';

const { beginners, beginnerMessage, advanced, advancedMessage, marketTrends, marketTrendMessage } =
  StringConst.LearningCenter;

/** What there is to learn, from the first step on. */
export const learningCenterTypes = Object.freeze([
  {
    title: beginners,
    message: beginnerMessage,
    SVGImage: Svgs.BeginnerIcon,
    routeName: AppRoute.ABOUT,
    categories: [
      'Introduction to Stock Market',
      'Basic Investment Strategies',
      'Stock Valuation Fundamentals',
      'Stock Market Analysis Basics',
    ],
  },
  {
    title: advanced,
    message: advancedMessage,
    SVGImage: Svgs.StarIcon,
    routeName: AppRoute.ABOUT,
    categories: [
      'Advanced Stock Valuation Techniques',
      'Technical Analysis',
      'Advanced Trading Strategies',
      'Behavioral Finance',
    ],
  },
  {
    title: marketTrends,
    message: marketTrendMessage,
    SVGImage: Svgs.FiiDiiIcon,
    routeName: AppRoute.ABOUT,
    categories: [
      'Market Trends and Forecasting',
      'Economic Indicators and Analysis',
      'Market Sentiment Analysis',
      'Market Psychology and Behavioral Finance',
    ],
  },
]);
