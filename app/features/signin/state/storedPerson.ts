import { StorageKeyConst } from '#/shell/constants';
import { storage } from '#/shell/storage';

/** Whether the persisted store holds a person, asked before there is a store. */
export function hasStoredPerson(): boolean {
  const text = storage.getString(`persist:${StorageKeyConst.persistKey}`);
  if (!text) return false;
  try {
    return Boolean(JSON.parse(JSON.parse(text).auth).user?.id);
  } catch {
    return false;
  }
}
