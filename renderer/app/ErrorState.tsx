/*
 * Shows a failure message in place of the career, with a button to the Careers page as the way
 * out. The `alert` role has screen readers announce the message.
 */
import { Users } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';

export function ErrorState({ message, onOpenCareers }: { message: string; onOpenCareers: () => void }) {
  return (
    <main className="grid h-full place-content-center gap-2 p-8 text-center">
      <h1 className="text-lg font-semibold text-danger">Something went wrong</h1>
      <p role="alert" className="max-w-xl text-muted wrap-anywhere">
        {message}
      </p>
      <Button icon={<Users />} onClick={onOpenCareers} className="mt-2 justify-self-center">
        Open Careers
      </Button>
    </main>
  );
}
