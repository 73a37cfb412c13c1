import type { CrashReportInput } from '#shared/feedback/feedback.ts';

export type CrashDetails = Omit<CrashReportInput, 'clientId'>;

function textProperty(thrown: unknown, name: 'message' | 'stack'): string | null {
  const value: unknown = Object(thrown)[name];
  return typeof value === 'string' ? value : null;
}

/** Anything can be thrown, so nothing about `thrown` is taken for granted. */
export function describeCrash(thrown: unknown, componentStack: string | null): CrashDetails {
  return {
    message: textProperty(thrown, 'message') ?? 'Unknown error',
    stack: textProperty(thrown, 'stack'),
    componentStack,
  };
}

/** The text that the crash screen shows and copies. */
export function crashText({ message, stack, componentStack }: CrashDetails): string {
  return [message, stack, componentStack && `\nComponent stack:${componentStack}`].filter(Boolean).join('\n');
}
