import { cleanIpcError } from '#renderer/data/cleanIpcError.ts';
import { CenteredMessage } from './CenteredMessage.tsx';
import { Spinner } from './Spinner.tsx';

/** Stands in for content that is still loading, or says why it could not be loaded. */
export function LoadPlaceholder({ label, error }: { label: string; error: Error | null }) {
  return (
    <CenteredMessage className="h-full">
      {error ? (
        <p role="alert" className="text-danger">
          {cleanIpcError(error)}
        </p>
      ) : (
        <Spinner label={label} className="size-6" />
      )}
    </CenteredMessage>
  );
}
