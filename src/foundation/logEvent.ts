export type EventParams = Readonly<Record<string, unknown>>;
export type LogEvent = (name: string, params?: EventParams) => void;

let send: LogEvent | undefined;

/** The analytics service hands itself in here: it is heavy, and every button logs. */
export function provideLogEvent(service: LogEvent): void {
  send = service;
}

/** Logs under exactly this name; never fails. */
export const logEvent: LogEvent = (name, params) => {
  try {
    send?.(name, params);
  } catch {
    // A press must not fail because it could not be counted
  }
};
