import { runInThisContext } from 'node:vm';

/** Jest hands its tests a copy of the environment; only the real one moves the clock's zone. */
const { env } = runInThisContext('process') as NodeJS.Process;

/** From now on the device is there. */
export const moveTo = (zone: string) => {
  env.TZ = zone;
};
