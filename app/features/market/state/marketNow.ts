import { getServiceTime } from '#/services/tokens';
import { getMarketCountdown, getUSMarketSession } from './marketHours';

/** Where the market stands at this moment, by the services' clock: the phone's may show any time. */
export const getMarketStateNow = () => getMarketCountdown(getServiceTime()).typeofMarket;

/** The regular session runs. */
export const isMarketOpenNow = () => getMarketStateNow() === 'regular';

/** By the time of day alone. */
export const getSessionNow = () => getUSMarketSession(getServiceTime());
