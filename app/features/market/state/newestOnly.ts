import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { Call } from '#/services/action';

/** The requests that run, by the field that their answers go to. */
export interface Running<Field extends string> {
  running: { [Key in Field]?: string };
}

interface Outcomes<State, Request, Answer> {
  onStart?: (state: Draft<State>, request: Request) => void;
  onAnswer: (state: Draft<State>, answer: Answer, request: Request) => void;
  onFailure?: (state: Draft<State>) => void;
}

/**
 * Lets a call fill a field of its slice. An outcome counts only while no newer request for that field has started and
 * the field wasn't emptied since, so what comes late never shows in the wrong place.
 */
export function fill<State extends Running<Field>, Field extends string, Request, Answer, Failure>(
  builder: ActionReducerMapBuilder<State>,
  field: Field,
  call: Pick<Call<Request, Answer, Failure>, 'pending' | 'fulfilled' | 'rejected'>,
  { onStart, onAnswer, onFailure }: Outcomes<State, Request, Answer>,
) {
  const running = (state: Draft<State>) => state.running as Running<Field>['running'];
  const settle = (state: Draft<State>, requestId: string) => {
    if (running(state)[field] !== requestId) return false;
    delete running(state)[field];
    return true;
  };
  builder
    .addCase(call.pending, (state, { meta }) => {
      running(state)[field] = meta.requestId;
      onStart?.(state, meta.arg);
    })
    .addCase(call.fulfilled, (state, { meta, payload }) => {
      if (settle(state, meta.requestId)) onAnswer(state, payload.response, payload.request);
    })
    .addCase(call.rejected, (state, { meta }) => {
      if (settle(state, meta.requestId)) onFailure?.(state);
    });
}
