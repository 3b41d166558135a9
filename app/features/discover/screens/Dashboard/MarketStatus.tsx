import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { useMarketCountdown } from '#/features/discover/state/useMarketCountdown';
import type { MarketState } from '#/features/market/state/marketHours';
import { getFormattedDateTime } from '#/localization/dates';
import { StringConst } from '#/localization/texts';
import { marketStyles as styles } from './Market.styles';
import { MarketHeaderBar } from './MarketHeaderBar';
import { MarketTimeline } from './MarketTimeline';
import { closedDayOf, isExtended, sessionOf, sessions, spansOf } from './marketSessions';

const { Common } = StringConst;

/** Where the market stands in its day, when its sessions are, and when it keeps closed next. */
export function MarketStatus({ isPrePostAllowed = false }: { isPrePostAllowed?: boolean }) {
  const market = useMarketCountdown(isPrePostAllowed);
  const { title, color } = sessionOf(market.typeofMarket);
  const closed = closedDayOf(market);
  return (
    <View style={styles.status}>
      {closed ? (
        <>
          <MarketHeaderBar title={Common.marketAfterClosedIn} countdown={closed.opensIn} color={color} />
          <View style={styles.reason}>
            <CustomText style={styles.black}>
              {closed.reason}
              {!!closed.holiday && (
                <CustomText variant="boldM" style={styles.black}>
                  {` ${closed.holiday}`}
                </CustomText>
              )}
            </CustomText>
          </View>
        </>
      ) : (
        <>
          <MarketHeaderBar title={title} countdown={market.countdown} color={color} />
          <MarketTimeline isPrePostAllowed={isPrePostAllowed} />
        </>
      )}
      <SessionTable isPrePostAllowed={isPrePostAllowed} running={closed ? undefined : market.typeofMarket} />
      {market.nextHoliday && (
        <View style={styles.holiday}>
          <View style={[styles.tag, styles.holidayTag]}>
            <CustomText variant="semiBoldS" style={styles.white}>
              {Common.nextMarketHoliday}
            </CustomText>
          </View>
          <CustomText variant="semiBoldM">
            {`${getFormattedDateTime(market.nextHoliday.date, 'MMM DD, YYYY')}: ${market.nextHoliday.name}`}
          </CustomText>
        </View>
      )}
    </View>
  );
}

interface SessionTableProps {
  isPrePostAllowed: boolean;
  running?: MarketState;
}

/** The hours of the sessions. It stands apart from the clock, which is drawn every second. */
function SessionTable({ isPrePostAllowed, running }: SessionTableProps) {
  const known = sessions.filter((session) => isPrePostAllowed || !isExtended(session));
  return (
    <>
      <CustomText role="heading" variant="h5">
        {Common.sessionDetails}
      </CustomText>
      <View style={styles.card}>
        {known.map((session, index) => {
          const { newYork, india } = spansOf(session);
          return (
            <View key={session.key} style={[styles.row, index > 0 && styles.nextRow]}>
              <View style={styles.rowTitle}>
                <View style={styles.dotBox}>
                  <View style={[styles.dot, { backgroundColor: session.color }]} />
                </View>
                <CustomText variant="boldM">{session.label}</CustomText>
                {session.key === running && (
                  <View style={[styles.tag, { backgroundColor: sessionOf('regular').color }]}>
                    <CustomText variant="semiBoldS" style={styles.white}>
                      {Common.active}
                    </CustomText>
                  </View>
                )}
              </View>
              <CustomText style={styles.span}>
                {`${newYork} `}
                <CustomText style={styles.gray}>{`(${india})`}</CustomText>
              </CustomText>
            </View>
          );
        })}
      </View>
    </>
  );
}
