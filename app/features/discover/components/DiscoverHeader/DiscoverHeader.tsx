import { Header } from '#/features/discover/components/Header/Header';
import { UserSelector } from '#/features/signin/state/userSlice';
import { useAppSelector } from '#/services/store';
import { AddFund } from './AddFund';
import { ETFHeader } from './ETFHeader';

/** The bar of the tabs, and what the screens of the market add to it. */
export function DiscoverHeader() {
  const balance = useAppSelector(UserSelector.getUserBalance);
  return (
    <>
      <Header />
      {/* Whoever has money is never told that they have none because it wasn't heard of yet. */}
      {balance && !balance.availableCash && <AddFund />}
      <ETFHeader />
    </>
  );
}
