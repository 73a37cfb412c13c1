/** Carries a member's types through the table; never present at run time. */
declare const shape: unique symbol;

export interface RequestMember<Name extends string = string, Args extends unknown[] = unknown[], Result = unknown> {
  kind: 'request';
  channel: Name;
  developmentOnly: boolean;
  [shape]?: { args: Args; result: Result };
}

export interface PushMember<Name extends string = string, Payload extends unknown[] = unknown[]> {
  kind: 'push';
  channel: Name;
  [shape]?: Payload;
}

type Signature = (...args: never[]) => unknown;

/** Declares a request: `request('logbook:get').as<(id: number) => FlightLogEntry | null>()`. */
export function request<Name extends string>(channel: Name, developmentOnly = false) {
  return {
    as: <Call extends Signature>(): RequestMember<Name, Parameters<Call>, ReturnType<Call>> => ({
      kind: 'request',
      channel,
      developmentOnly,
    }),
  };
}

/** A request that has a handler in development builds only. */
export function devRequest<Name extends string>(channel: Name) {
  return request(channel, true);
}

/** Declares a push: `push('sim:state').of<[state: SimState]>()`. */
export function push<Name extends string>(channel: Name) {
  return { of: <Payload extends unknown[] = []>(): PushMember<Name, Payload> => ({ kind: 'push', channel }) };
}
