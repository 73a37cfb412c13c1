import type { LoadStatus } from '#renderer/data/useAsync.ts';
import { Button } from '../Button.tsx';
import { CenteredMessage } from './CenteredMessage.tsx';
import { Spinner } from './Spinner.tsx';

/** Stands in for content that is still loading, or says why it could not be loaded and offers another try. */
export function LoadPlaceholder({ label, load }: { label: string; load: LoadStatus }) {
  return (
    <CenteredMessage className="h-full">
      {load.error ? (
        <div className="flex flex-col items-center gap-3">
          <p role="alert" className="text-danger">
            {load.error.message}
          </p>
          <Button onClick={load.refetch}>Try again</Button>
        </div>
      ) : (
        <Spinner label={label} className="size-6" />
      )}
    </CenteredMessage>
  );
}
