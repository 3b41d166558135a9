import { in200s, in400s, in500s } from '#/shell/status';

/** What went wrong with a call, as far as its status or its failure tells. */
export const NONE = null;
export const CLIENT_ERROR = 'CLIENT_ERROR';
export const SERVER_ERROR = 'SERVER_ERROR';
export const TIMEOUT_ERROR = 'TIMEOUT_ERROR';
export const CONNECTION_ERROR = 'CONNECTION_ERROR';
export const NETWORK_ERROR = 'NETWORK_ERROR';
export const UNKNOWN_ERROR = 'UNKNOWN_ERROR';
export const CANCEL_ERROR = 'CANCEL_ERROR';

export type Problem =
  | typeof NONE
  | typeof CLIENT_ERROR
  | typeof SERVER_ERROR
  | typeof TIMEOUT_ERROR
  | typeof CONNECTION_ERROR
  | typeof NETWORK_ERROR
  | typeof UNKNOWN_ERROR
  | typeof CANCEL_ERROR;

const TIMEOUT_ERROR_CODES = ['ECONNABORTED'];
const NODEJS_CONNECTION_ERROR_CODES = ['ENOTFOUND', 'ECONNREFUSED', 'ECONNRESET'];

export function getProblemFromStatus(status?: number): Problem {
  if (!status) return UNKNOWN_ERROR;
  if (in200s(status)) return NONE;
  if (in400s(status)) return CLIENT_ERROR;
  return in500s(status) ? SERVER_ERROR : UNKNOWN_ERROR;
}

interface Failure {
  message?: string;
  code?: string;
  isCancelled?: boolean;
  response?: { status?: number };
}

export function getProblemFromError(failure?: Failure): Problem {
  if (failure?.message === 'Network Error') return NETWORK_ERROR;
  if (failure?.isCancelled) return CANCEL_ERROR;
  if (!failure?.code) return getProblemFromStatus(failure?.response?.status);
  if (TIMEOUT_ERROR_CODES.includes(failure.code)) return TIMEOUT_ERROR;
  return NODEJS_CONNECTION_ERROR_CODES.includes(failure.code) ? CONNECTION_ERROR : UNKNOWN_ERROR;
}
