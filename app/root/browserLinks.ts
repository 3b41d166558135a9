import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import { buildDeepLink } from '#/shell/deepLinks';
import { navigationRef } from '#/shell/navigation';
import { getLinkConfiguration, linkConfig } from './linkConfiguration';

/**
 * Follows links in a browser, where the navigator would keep a history of its own that leads back into a session that
 * has ended.
 */
export const followBrowserLinks = () =>
  getLinkConfiguration().subscribe?.((link) => {
    const state = getStateFromPath(link.slice(buildDeepLink('').length), linkConfig);
    const action = state && getActionFromState(state, linkConfig);
    if (action) navigationRef.dispatch(action);
  });
