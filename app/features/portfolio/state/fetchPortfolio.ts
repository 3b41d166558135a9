import { dispatch } from '#/services/store';
import { PortfolioForm } from './portfolioRecord';
import { PortfolioAction } from './portfolioSlice';

/** Loads the holdings of an account. */
export const fetchPortfolio = (accountId: number, showLoader = true) =>
  dispatch(PortfolioAction.fetchFullPortfolio(PortfolioForm.getObject(accountId, showLoader)));
