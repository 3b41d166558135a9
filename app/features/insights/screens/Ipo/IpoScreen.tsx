import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { insightStyles } from '#/features/insights/components/insightStyles';
import { SeparatedList } from '#/features/insights/components/SeparatedList';
import { ipoList, isListed, isOngoing, isUpcoming, type Offering } from '#/features/insights/state/offerings';
import { toCurrencyFormat, toDateTimeStringFormat } from '#/localization/formats';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

const texts = StringConst.IPO;

/** Companies that go public, by where they stand today. */
export function IpoScreen() {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={texts.title} />
      <PagerTabBar
        tabLabels={[texts.ongoing, texts.upcoming, texts.listed]}
        components={[isOngoing, isUpcoming, isListed].map((isShown) => (
          <IPOListRecord key={isShown.name} isShown={isShown} />
        ))}
      />
    </View>
  );
}

function IPOListRecord({ isShown }: { isShown: (offering: Offering, now: number) => boolean }) {
  const now = Date.now();
  return (
    <SeparatedList items={ipoList.filter((offering) => isShown(offering, now))} keyOf={({ name }) => name}>
      {(offering) => <IpoRecord offering={offering} isOpen={isOngoing(offering, now)} />}
    </SeparatedList>
  );
}

function IpoRecord({ offering, isOpen }: { offering: Offering; isOpen: boolean }) {
  const { styles } = useTheme(insightStyles);
  const { offerPriceMin, offerPriceMax, issueSizeMin, issueSizeMax, predicationPrice, closedPrice } =
    offering;
  const price = predicationPrice ?? closedPrice;
  return (
    <View style={styles.record}>
      <View style={styles.ends}>
        <View style={styles.smallSlot} />
        <CustomText variant="boldL" style={styles.fill}>
          {offering.name}
        </CustomText>
        <CustomText variant="regularS" style={styles.date}>
          {toDateTimeStringFormat(offering.endDate)}
        </CustomText>
      </View>
      <View style={styles.ends}>
        <Figure
          label={texts.offerPrice}
          value={`${toCurrencyFormat(offerPriceMin)} - ${toCurrencyFormat(offerPriceMax)}`}
        />
        {isOpen ? (
          <Figure label={texts.issueSize} value={`${issueSizeMin} - ${issueSizeMax}`} />
        ) : (
          <Figure label={texts.closingPrice} value={price === null ? '' : toCurrencyFormat(price)} />
        )}
        <Figure label={texts.lotSize} value={String(offering.lotSize)} />
      </View>
    </View>
  );
}

function Figure({ label, value }: { label: string; value: string }) {
  const { styles } = useTheme(insightStyles);
  return (
    <View>
      <CustomText variant="regularS" style={styles.quiet}>
        {label}
      </CustomText>
      <CustomText variant="semiBoldM">{value}</CustomText>
    </View>
  );
}
