import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode } from '#/shell/theme';

const SIDE = scale(20);

export const stockDetailStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    banner: {
      paddingVertical: scale(10),
      paddingHorizontal: SIDE,
      borderTopLeftRadius: scale(12),
      borderTopRightRadius: scale(12),
      backgroundColor: '#FFE1C7',
    },
    bannerText: { color: '#7A3900', textAlign: 'center' },
  });

export const tabStyles = (theme: ThemeMode) => {
  const { bgBrand, bgPrimary, tabIndicator } = Colors[theme].background;
  return StyleSheet.create({
    bar: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: tabIndicator, backgroundColor: bgPrimary },
    tabs: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: scale(8) },
    tab: {
      paddingVertical: scale(12),
      paddingHorizontal: scale(5),
      borderBottomWidth: 3,
      borderBottomColor: 'transparent',
    },
    activeTab: { borderBottomColor: bgBrand },
    // So high that the tabs stay where they are when the next body is a short one.
    body: { minHeight: scale(670) },
  });
};

export const quoteStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    name: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: scale(12),
      paddingVertical: scale(8),
      paddingHorizontal: SIDE,
    },
    company: { flexShrink: 1 },
    price: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIDE,
      paddingHorizontal: SIDE,
      paddingTop: scale(4),
      paddingBottom: scale(16),
    },
    logo: { width: scale(50), height: scale(50) },
    amounts: {
      flex: 1,
      gap: scale(4),
      paddingVertical: scale(12),
      paddingHorizontal: scale(16),
      borderWidth: 1,
      borderRadius: scale(12),
      borderColor: Colors[theme].button.borderOutline,
    },
    change: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(8) },
  });

export const footerStyles = (theme: ThemeMode) => {
  const { button, common, background } = Colors[theme];
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      gap: scale(16),
      paddingTop: scale(16),
      paddingHorizontal: SIDE,
      borderTopWidth: 1,
      borderTopColor: button.borderOutline,
      backgroundColor: background.bgPrimary,
    },
    button: { flex: 1 },
    buy: { backgroundColor: common.success },
    sell: { backgroundColor: common.error },
  });
};

export const figureStyles = () =>
  StyleSheet.create({
    section: { gap: scale(24), paddingVertical: scale(30), paddingHorizontal: SIDE },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(16) },
    value: { flexShrink: 1, textAlign: 'right' },
    about: { fontSize: scale(17), lineHeight: scale(36), textAlign: 'justify' },
  });

export const MARKER_WIDTH = scale(12);

export const rangeBarStyles = (theme: ThemeMode) => {
  const { success } = Colors[theme].common;
  return StyleSheet.create({
    ends: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: scale(8),
      marginBottom: scale(8),
    },
    bar: { height: scale(4.5), borderRadius: scale(2), backgroundColor: success },
    room: { height: scale(12), paddingTop: scale(2) },
    marker: {
      position: 'absolute',
      top: scale(2),
      borderLeftWidth: MARKER_WIDTH / 2,
      borderRightWidth: MARKER_WIDTH / 2,
      borderBottomWidth: scale(10),
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      borderBottomColor: success,
    },
  });
};

export const fundamentalStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    section: { gap: scale(20), paddingVertical: scale(24), paddingHorizontal: SIDE },
    choices: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
    statement: { flex: 1 },
    periods: { flexDirection: 'row' },
    period: {
      ...ApplicationStyles.viewStyle.centerAlign,
      minHeight: 44,
      paddingHorizontal: scale(12),
      borderRadius: scale(10),
    },
    activePeriod: { backgroundColor: Colors[theme].button.bgSecondary },
  });

export const financialDisplayStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      paddingVertical: scale(12),
      paddingHorizontal: scale(8),
    },
    heading: { borderRadius: scale(4), backgroundColor: Colors[theme].inputField.bgPrimary },
    label: { flex: 2 },
    value: { flex: 1, textAlign: 'right' },
    line: { marginVertical: 0 },
    nothing: { paddingVertical: scale(40) },
  });
