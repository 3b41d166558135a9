import { model, raw, text } from '#/services/model';

/** Not every refusal comes as a failed call: some only say so in their status. */
export const saysNo = (status: string) => /^(false|fail|error)/i.test(status);

/** The envelope of most answers. */
export class BaseResponse extends model({ status: text(), message: text() }) {
  get isRefused(): boolean {
    return saysNo(this.getStatus);
  }
  get isSuccess() {
    return this.getStatus === 'success';
  }
}

/** The failure body of the sign-out, profile and help calls. */
export class ErrorResponse extends model({ data: raw<unknown>() }, BaseResponse) {}
