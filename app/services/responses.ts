import { model, raw, text } from '#/services/model';

/** The envelope of most answers. */
export class BaseResponse extends model({ status: text(), message: text() }) {
  /** Not every refusal comes as a failed call. */
  get isRefused(): boolean {
    return /^(false|fail|error)/i.test(this.getStatus);
  }
  get isSuccess() {
    return this.getStatus === 'success';
  }
}

/** The failure body of the sign-out, profile and help calls. */
export class ErrorResponse extends model({ data: raw<unknown>() }, BaseResponse) {}
