import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomChip } from '#/components/CustomChip/CustomChip';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { faqList } from '#/features/help/state/faqList';
import { FAQ } from '#/features/help/state/helpSlice';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { useTheme } from '#/shell/theme';
import { ContactUs } from './ContactUs';
import { FAQCard } from './FAQCard';
import { helpCenterScreenStyles } from './HelpCenter.styles';

const { HelpCenter, Profile, Search } = StringConst;

const faqCategories = ['General', 'Account', 'Service', 'Stocks', 'Other'] as const;
const questions = FAQ.withInitList(faqList);

const TAGS = /<[^>]*>/g;
const holds = ({ getQuestion, getAnswer }: FAQ, text: string) =>
  `${getQuestion} ${getAnswer.replace(TAGS, '')}`.toLowerCase().includes(text.toLowerCase());

/** Answers, and where to ask for more. */
export function HelpCenterScreen() {
  const { styles } = useTheme(helpCenterScreenStyles);
  const [searchText, setSearchText] = useState('');
  const [category, setCategory] = useState<string>(faqCategories[0]);
  const found = questions.filter((question) => holds(question, searchText.trim()));
  const faq = (
    <View style={styles.tab}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.chipRow}
        contentContainerStyle={styles.chips}
      >
        {faqCategories.map((label) => (
          <CustomChip
            key={label}
            role="radio"
            label={label}
            isChecked={label === category}
            onChange={() => setCategory(label)}
          />
        ))}
      </ScrollView>
      <CustomInput
        leftIcon={{ icon: Svgs.SearchIcon }}
        placeholder={Search.search}
        isRequired={false}
        value={searchText}
        onChangeText={setSearchText}
      />
      {found.map((question) => (
        <FAQCard key={question.getId} faqData={question} />
      ))}
    </View>
  );
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Profile.helpCenter} />
      <PagerTabBar
        tabLabels={[HelpCenter.faq, HelpCenter.contactUs]}
        components={[faq, <ContactUs key="contact" />]}
      />
    </View>
  );
}
