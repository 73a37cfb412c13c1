import { Minus, Square, X } from 'lucide-react';
import type { ComponentProps, ReactNode } from 'react';
import { api } from '#renderer/data/api.ts';
import { isMac, windowApi } from '#renderer/data/clients.ts';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { cx } from '#renderer/ui/cx.ts';

function WindowButton({ danger = false, ...button }: ComponentProps<'button'> & { danger?: boolean }) {
  return (
    <button
      type="button"
      className={cx(
        'grid h-full w-11 place-items-center text-faint -outline-offset-2 transition-colors',
        danger ? 'hover:bg-danger-strong hover:text-white' : 'hover:bg-raised hover:text-strong',
      )}
      {...button}
    />
  );
}

function WindowButtons() {
  return (
    <div className="flex h-full [app-region:no-drag]">
      <WindowButton aria-label="Minimize" onClick={() => windowApi.minimize()}>
        <Minus size={15} />
      </WindowButton>
      <WindowButton aria-label="Maximize" onClick={() => windowApi.toggleMaximize()}>
        <Square size={12} />
      </WindowButton>
      <WindowButton aria-label="Close" danger onClick={() => windowApi.close()}>
        <X size={16} />
      </WindowButton>
    </div>
  );
}

/**
 * The window's own frame at its top: moves it and carries its buttons. macOS puts its own buttons at the left end.
 * Reads no provider, since it must be drawn when one has failed.
 */
export function WindowStrip({ children }: { children?: ReactNode }) {
  return (
    <header
      className={cx(
        'flex h-9 shrink-0 items-center border-b bg-canvas select-none [app-region:drag]',
        isMac() && api.windowControls && 'pl-20',
      )}
    >
      <div className="flex items-center gap-2 px-3 text-xs font-semibold text-strong">
        <img src={appIcon} alt="" className="size-4" />
        Velantra
      </div>
      <div className="flex flex-1 items-center">{children}</div>
      {!isMac() && api.windowControls && <WindowButtons />}
    </header>
  );
}
