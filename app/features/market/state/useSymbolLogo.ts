import { useAppSelector } from '#/services/store';
import { SymbolSelector } from './symbolSlice';

/** The address of the square logo of a symbol's company, as soon as the store holds one. */
export function useSymbolLogo(symbol: string): string | undefined {
  const logos = useAppSelector(SymbolSelector.getTesmofnLogo);
  const key = symbol.toUpperCase();
  return logos.find((logo) => logo.symbol?.toUpperCase() === key)?.logo_square || undefined;
}
