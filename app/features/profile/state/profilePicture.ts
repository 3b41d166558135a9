import { MiddlewareSuffixURLConst } from '#/services/endpoints';
import { refreshAccessTokenIfNeeded, servicesRenewal } from '#/services/refresh';
import { currentSession } from '#/services/session';
import { getToken } from '#/services/tokens';
import { AppConst } from '#/shell/config';
import { DEFAULT_VALUE, NO_CACHE_HEADERS } from '#/shell/constants';
import { readDataAddress } from '#/shell/dataAddress';
import { ProfileImageGetModel } from './personalInfo';

/** What lies at an address, as a data address. */
export async function downloadBlobAsBase64(url: string, headers: Record<string, string>): Promise<string> {
  const answer = await fetch(url, { headers: { ...NO_CACHE_HEADERS, ...headers } });
  if (!answer.ok) throw new Error(`Download failed with status ${answer.status}`);
  return readDataAddress(await answer.blob());
}

/** The person's picture as a data address; nothing when there is none to be had. */
export async function fetchUserProfileImage(userId?: number | string): Promise<string | undefined> {
  if (!userId) return undefined;
  const session = currentSession();
  try {
    await refreshAccessTokenIfNeeded();
    const folder = AppConst.middleWareSdkApiUrl + MiddlewareSuffixURLConst.avatarProfileUserImageUpdate;
    const fetchWith = (token = '') => {
      const { getUserId, timeStamp } = ProfileImageGetModel.getObject(userId, Date.now());
      return downloadBlobAsBase64(`${folder}/${encodeURIComponent(getUserId)}?t=${timeStamp}`, {
        [DEFAULT_VALUE.header]: DEFAULT_VALUE.headerPrefix + token,
      });
    };
    const token = getToken('middleWareAuthAccessToken');
    try {
      return await fetchWith(token);
    } catch (failure) {
      await servicesRenewal();
      const next = getToken('middleWareAuthAccessToken');
      if (next === token || session !== currentSession()) throw failure;
      return await fetchWith(next);
    }
  } catch {
    return undefined;
  }
}
