import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { Call } from '#/services/action';

/** The requests that run, by the field that their answers go to. They aren't kept when the app is closed. */
export interface Running<Field extends string> {
  running: { [Key in Field]?: string };
  /** What could not be loaded when it was last asked for: nothing there isn't the same as empty. */
  failed?: { [Key in Field]?: true };
  /** When that was asked for which is there now. */
  askedAt?: { [Key in Field]?: number };
}

interface Outcomes<State, Request, Answer> {
  onStart?: (state: Draft<State>, request: Request) => void;
  onAnswer: (state: Draft<State>, answer: Answer, request: Request) => void;
  /** One that wasn't refused may have done its work all the same. */
  onFailure?: (state: Draft<State>, request: Request, isRefused: boolean) => void;
}

/**
 * Lets a call fill a field of its slice. An outcome counts only while no newer request for that field has started and
 * the field wasn't emptied since, so what comes late never shows in the wrong place. One call may fill several fields:
 * then its request says which. `running` tells what is being loaded, `failed` what didn't come.
 *
 * The pages of one list share a field too: a next page that is asked for while the first is loaded anew would take its
 * place. So ask for a next page only while nothing runs, and let `onAnswer` see from the request whether to append.
 */
export function fill<State extends Running<Field>, Field extends string, Request, Answer, Failure>(
  builder: ActionReducerMapBuilder<State>,
  field: Field | ((request: Request) => Field),
  call: Pick<Call<Request, Answer, Failure>, 'pending' | 'fulfilled' | 'rejected'>,
  { onStart, onAnswer, onFailure }: Outcomes<State, Request, Answer>,
) {
  const running = (state: Draft<State>) => state.running as Running<Field>['running'];
  const setFailed = (state: Draft<State>, request: Request, hasFailed: boolean) => {
    const { failed } = state as Running<Field>;
    (state as Running<Field>).failed = { ...failed, [fieldOf(request)]: hasFailed || undefined };
  };
  const fieldOf = (request: Request) => (typeof field === 'function' ? field(request) : field);
  const settle = (state: Draft<State>, { arg, requestId }: { arg: Request; requestId: string }) => {
    if (running(state)[fieldOf(arg)] !== requestId) return false;
    delete running(state)[fieldOf(arg)];
    return true;
  };
  builder
    .addCase(call.pending, (state, { meta }) => {
      running(state)[fieldOf(meta.arg)] = meta.requestId;
      setFailed(state, meta.arg, false);
      onStart?.(state, meta.arg);
    })
    .addCase(call.fulfilled, (state, { meta, payload }) => {
      if (!settle(state, meta)) return;
      const { askedAt } = state as Running<Field>;
      (state as Running<Field>).askedAt = { ...askedAt, [fieldOf(meta.arg)]: payload.askedAt };
      onAnswer(state, payload.response, payload.request);
    })
    .addCase(call.rejected, (state, { meta, payload }) => {
      if (!settle(state, meta)) return;
      setFailed(state, meta.arg, true);
      onFailure?.(state, meta.arg, payload?.isRefused ?? false);
    });
}
