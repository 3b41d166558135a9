/** The colours of the market's sessions on their timeline, the same in both themes. */
export const MarketColors = Object.freeze({
  marketBlue: '#0080F9',
  marketGreen: '#0AB86F',
  marketOrange: '#F67428',
  marketGray: '#9D9B9B',
  marketLightBlue: '#F0F7FF',
  marketLightGreen: '#F0FBF6',
  marketLightOrange: '#FEF4EE',
  marketLightGray: '#E0E0E0',
  marketDarkGray: '#757575',
  marketTimeLineGray: '#CBC9C9',
});
