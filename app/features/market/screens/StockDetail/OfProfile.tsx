import type { ReactNode } from 'react';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { FundamentalShimmerEffect, ShimmerList } from '#/components/Shimmers/Shimmers';
import type { InsightQuoteProfileSymbolResponse } from '#/features/market/state/research';
import { SymbolSelector } from '#/features/market/state/symbolSlice';
import { useAppSelector } from '#/services/store';
import { fetchProfile } from './fetchProfile';

interface OfProfileProps {
  symbol: string;
  children: (profile: InsightQuoteProfileSymbolResponse) => ReactNode;
}

/** What is told by the profile of a company: placeholders until it is here, and a way to ask again if it doesn't come. */
export function OfProfile({ symbol, children }: OfProfileProps) {
  const profile = useAppSelector(SymbolSelector.getInsightQuoteProfileSymbol);
  const hasFailed = useAppSelector(SymbolSelector.getFailed)?.profile;
  if (profile) return children(profile);
  if (hasFailed) return <FailedView onRetry={() => fetchProfile(symbol)} />;
  return <ShimmerList row={FundamentalShimmerEffect} count={5} />;
}
