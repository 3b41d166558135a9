import dayjs from 'dayjs';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import {
  DISPLAY_DATE_FORMAT,
  DISPLAY_DATE_TIME_FORMAT,
  DISPLAY_TIME_FORMAT,
  getFormattedDate,
  readDate,
} from '#/localization/dates';

/** How a picked date is written where the field has no pattern of its own. */
export const DatePickerMode = Object.freeze({ date: 'date', time: 'time', datetime: 'datetime' } as const);

const PATTERNS = {
  date: DISPLAY_DATE_FORMAT,
  time: DISPLAY_TIME_FORMAT,
  datetime: DISPLAY_DATE_TIME_FORMAT,
};

interface Params {
  mode: keyof typeof DatePickerMode;
  value?: string;
  onChange?: (text: string) => void;
  displayFormat?: string;
  opensOn?: Date;
}

const nearBirthdays = () => dayjs().year(1990).toDate();

export function useCustomDatePicker({
  mode,
  value = '',
  onChange,
  displayFormat = PATTERNS[mode],
  opensOn,
}: Params) {
  const [isDatePickerVisible, setDatePickerVisible] = useState(false);
  const [startDate, setStartDate] = useState<Date>();

  const hideDatePicker = () => setDatePickerVisible(false);
  return {
    isFilled: value.trim() !== '',
    startDate,
    isDatePickerVisible,
    showDatePicker: () => {
      Keyboard.dismiss();
      const shown = readDate(value, displayFormat);
      setStartDate(value && shown.isValid() ? shown.toDate() : (opensOn ?? nearBirthdays()));
      setDatePickerVisible(true);
    },
    hideDatePicker,
    handleConfirm: (date: Date) => {
      onChange?.(getFormattedDate(date, displayFormat));
      hideDatePicker();
    },
  };
}
