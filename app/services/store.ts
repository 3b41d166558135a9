import { createAction, type Middleware } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, AppStore, RootState } from '#/root/store';

/** Ends a person's stay in the store: every slice returns to its initial state. */
export const resetAuth = createAction('resetAuth');
/** Makes the loading flags of the slices false. */
export const reset = createAction('reset');

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

let store: AppStore | undefined;

/** Hands the store to code that isn't a component. */
export const connectStore = (created: AppStore) => {
  store = created;
};

/** The state of the whole store; nothing while there is no store yet. */
export const getStorage = (): RootState | undefined => store?.getState();

export const dispatch: AppDispatch = ((action: Parameters<AppDispatch>[0]) =>
  store?.dispatch(action)) as AppDispatch;

let applying = 0;
const waiting: (() => void)[] = [];

/** Runs a task now or, while the store applies an action, right after it. A reducer may end the session this way. */
export function afterAction(task: () => void) {
  if (applying) waiting.push(task);
  else task();
}

/** Stands last in the store's chain, so that only plain actions pass it. */
export const applyingActions: Middleware = () => (next) => (action) => {
  applying += 1;
  try {
    return next(action);
  } finally {
    applying -= 1;
    if (!applying) for (const task of waiting.splice(0)) task();
  }
};

/** Keeps from the slices what a call brings back after its session has ended. */
export const dropStaleOutcomes: Middleware = () => (next) => (action) =>
  (action as { meta?: { isStale?: boolean } }).meta?.isStale ? action : next(action);
