import dayjs from 'dayjs';
import { View } from 'react-native';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { datePickerDialogStyles } from './DatePickerDialog.styles';
import { Wheel } from './Wheel';

interface Props {
  value: Date;
  min: Date;
  max: Date;
  onTurn: (turned: { day?: number; month?: number; year?: number }) => void;
}

const monthName = (month: number) => dayjs(new Date(2000, month, 1)).format('MMMM');

/** Day, month and year, each offering only what lies between the limits. */
export function DateWheels({ onTurn, ...range }: Props) {
  const { styles } = useTheme(datePickerDialogStyles);
  const [value, min, max] = [dayjs(range.value), dayjs(range.min), dayjs(range.max)];
  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      <Wheel
        label={StringConst.Label.day}
        share={2}
        first={value.isSame(min, 'month') ? min.date() : 1}
        last={value.isSame(max, 'month') ? max.date() : value.daysInMonth()}
        value={value.date()}
        onPick={(day) => onTurn({ day })}
      />
      <Wheel
        label={StringConst.Label.month}
        share={4}
        first={value.isSame(min, 'year') ? min.month() : 0}
        last={value.isSame(max, 'year') ? max.month() : 11}
        value={value.month()}
        textOf={monthName}
        onPick={(month) => onTurn({ month })}
      />
      <Wheel
        label={StringConst.Label.year}
        share={3}
        first={min.year()}
        last={max.year()}
        value={value.year()}
        onPick={(year) => onTurn({ year })}
      />
    </View>
  );
}
