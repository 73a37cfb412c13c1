import { Button } from '../Button.tsx';
import { Notice } from './Notice.tsx';

/** A load that failed, with its reason and a way to ask again. It can stand above what was loaded earlier. */
export function LoadFailure({ title, error, onRetry }: { title: string; error: Error; onRetry: () => void }) {
  const retry = (
    <Button size="sm" onClick={() => onRetry()}>
      Try again
    </Button>
  );
  return (
    <Notice role="alert" tone="danger" title={title} action={retry}>
      {error.message}
    </Notice>
  );
}
