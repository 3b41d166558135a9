import type { Permission, PermissionAnswer } from './permissions';

/** A browser asks by itself when something is used. */
export const checkPermission = async (_permission: Permission): Promise<PermissionAnswer> => 'granted';
export const requestPermission = checkPermission;
