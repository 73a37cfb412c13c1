/*
 * Fills its parent with a centred spinner, announced as "Loading".
 */
import { Spinner } from './Spinner.tsx';

export function LoadingScreen() {
  return (
    <div className="grid h-full flex-1 place-items-center bg-canvas">
      <Spinner label="Loading" className="size-6 text-accent" />
    </div>
  );
}
