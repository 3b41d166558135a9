/*
 * Draws the nominees entered so far as numbered rows in a box, with a button below to add another.
 * It holds no state: the rows come from the owner, and presses go back to it. Just the last row
 * can be deleted, because the owner cuts its list off at the given index.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import type { Nominee } from './useNominees';

interface NominationListProps {
  nomineeList: readonly Nominee[];
  /**
   * Decided by the owner, which knows the limit on nominees and what is left to share out.
   */
  showAdd: boolean;
  onAddMore: () => void;
  onDelete: (index: number) => void;
}

/**
 * The index serves as key, because two nominees may have the same name. It stays right as rows are
 * added and removed at the end alone, so the others keep their places.
 */
export function NominationList({ nomineeList, showAdd, onAddMore, onDelete }: NominationListProps) {
  const { styles } = useTheme(nominationListStyles);
  return (
    <View style={styles.list}>
      <View style={styles.box}>
        {nomineeList.map((nominee, index) => (
          <NomineeRecord
            key={index}
            {...nominee}
            index={index}
            isLast={index === nomineeList.length - 1}
            onDelete={onDelete}
          />
        ))}
      </View>
      {showAdd && (
        <CustomButton variant="secondary" onPress={onAddMore}>
          {StringConst.Onboarding.addMore}
        </CustomButton>
      )}
    </View>
  );
}

interface NomineeRecordProps extends Nominee {
  /**
   * Counts from 0, as onDelete expects it; the row shows one more, so index 0 reads '1.'.
   */
  index: number;
  /**
   * Among two rows, index 1 has the delete icon. Cutting the list at 0 instead would take both
   * away.
   */
  isLast: boolean;
  onDelete: (index: number) => void;
}

function NomineeRecord({ index, isLast, name, relation, share, onDelete }: NomineeRecordProps) {
  // The theme itself is needed too, as the icon takes its colour as a prop and not from the
  // styles.
  const { theme, styles } = useTheme(nominationListStyles);
  return (
    <View style={styles.row}>
      <CustomText variant="boldM" style={styles.number}>{`${index + 1}.`}</CustomText>
      <CustomText style={styles.name}>{name}</CustomText>
      <CustomText style={styles.relation}>{relation}</CustomText>
      <CustomText style={styles.share}>{share}</CustomText>
      {isLast ? (
        <Svgs.DeleteIcon
          aria-label={`${StringConst.Common.delete} ${name}`}
          width={scale(24)}
          height={scale(24)}
          color={Colors[theme].toast.fail.primary}
          onPress={() => onDelete(index)}
        />
      ) : (
        <View style={styles.noIcon} />
      )}
    </View>
  );
}

/**
 * Name, relation and share split the free width as 1 to 0.6 to 0.4, that is 50, 30 and 20 percent.
 * An empty view as wide as the icon stands in rows without one, so that the columns line up.
 */
const nominationListStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    list: { gap: scale(24) },
    box: {
      gap: scale(12),
      padding: scale(16),
      borderWidth: 1,
      borderRadius: scale(16),
      borderColor: Colors[theme].button.bgDisabled,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    number: { minWidth: scale(14) },
    name: { flex: 1 },
    relation: { flex: 0.6 },
    share: { flex: 0.4 },
    noIcon: { width: scale(24) },
  });
