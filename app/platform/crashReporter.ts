type Recorder = (error: Error) => void;

let record: Recorder | undefined;

/** Attaches the service that collects errors. */
export const attachCrashReporter = (recorder: Recorder) => {
  record = recorder;
};

/** Reports an error that the app has dealt with. */
export const recordError = (error: unknown) =>
  record?.(error instanceof Error ? error : new Error(String(error)));
