import { ArrowLeft } from 'lucide-react';
import type { PropsWithChildren } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';

/** The bar over the manual and the forms. It takes the focus, since the button that opened it is gone. */
export function SubViewFrame({
  caption,
  onBack,
  children,
}: PropsWithChildren<{ caption: string; onBack: () => void }>) {
  return (
    <div className="flex h-full min-h-0 flex-1 flex-col">
      <div className="flex shrink-0 items-center gap-3 border-b bg-surface px-4 py-2">
        <Button autoFocus variant="ghost" size="sm" icon={<ArrowLeft />} onClick={onBack}>
          Help center
        </Button>
        <span aria-hidden className="h-4 border-l" />
        <Eyebrow>{caption}</Eyebrow>
      </div>
      {children}
    </div>
  );
}
