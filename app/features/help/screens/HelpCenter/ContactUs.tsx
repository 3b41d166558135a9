import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { contactDetails } from '#/features/help/state/contactDetails';
import { StringConst } from '#/localization/texts';
import { type SvgIcon, Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';
import { helpCenterScreenStyles } from './HelpCenter.styles';

const { HelpCenter } = StringConst;

/** When, where and how the operator can be reached. */
export function ContactUs() {
  const { theme, styles } = useTheme(helpCenterScreenStyles);
  const { days, time, phone, email, address, mailingAddress } = contactDetails;
  return (
    <View style={styles.tab}>
      <View style={[styles.card, styles.sections]}>
        <Section title={HelpCenter.support}>
          <CustomText variant="regularXL">{days}</CustomText>
          <CustomText variant="regularXL" style={styles.quiet}>
            {time}
          </CustomText>
        </Section>
        {phone.map((number) => (
          <IconRow key={number} icon={Svgs.CallIcon} text={number} />
        ))}
        <IconRow icon={Svgs.MessageIcon} text={email} />
        <Section title={HelpCenter.headQuarter}>
          <CustomText variant="regularXL">{address}</CustomText>
        </Section>
        <Section title={HelpCenter.supportMailingAddress}>
          <CustomText variant="regularXL">{mailingAddress}</CustomText>
        </Section>
        <View style={styles.icons}>
          {[Svgs.FbIcon, Svgs.TwitterIcon, Svgs.LinkedInIcon].map((Icon, index) => (
            <Icon key={index} width={scale(34)} height={scale(34)} color={Colors[theme].text.textBrand} />
          ))}
        </View>
      </View>
    </View>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const { styles } = useTheme(helpCenterScreenStyles);
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="boldXL">
        {title}
      </CustomText>
      {children}
    </View>
  );
}

function IconRow({ icon: Icon, text }: { icon: SvgIcon; text: string }) {
  const { theme, styles } = useTheme(helpCenterScreenStyles);
  return (
    <View style={styles.row}>
      <Icon width={scale(24)} height={scale(24)} color={Colors[theme].text.textBrand} />
      <CustomText variant="semiBoldXL" style={styles.fill}>
        {text}
      </CustomText>
    </View>
  );
}
