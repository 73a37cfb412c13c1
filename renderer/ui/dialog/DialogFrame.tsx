import { type ComponentProps, type MouseEvent, useEffect, useId, useRef } from 'react';
import { createPortal } from 'react-dom';
import { cx } from '../cx.ts';
import { ignoreStrayClick } from './ignoreStrayClick.ts';
import { useModalFocus } from './useModalFocus.ts';

interface DialogFrameProps extends ComponentProps<'div'> {
  /** Answers Escape and a click beside the panel. With null, only the dialog's own buttons close it. */
  onClose: (() => void) | null;
  /** In place of Escape alone. */
  closingKeys?: readonly string[];
  /** The accessible name of a dialog without a heading; otherwise its first heading names it. */
  label?: string;
  /** It interrupts the player with a refusal or a warning. */
  alert?: boolean;
  /** It stays on top of ordinary dialogs that open after it, and keeps the keyboard. */
  foremost?: boolean;
  backdropClassName?: string;
}

/**
 * What all dialogs share: the backdrop, and a panel that holds the keyboard and is never taller than the window.
 * They share one layer too, in the order of opening, so that the last one lies on top, unless one is `foremost`.
 */
export function DialogFrame({
  onClose,
  closingKeys,
  label,
  alert = false,
  foremost = false,
  backdropClassName,
  className,
  ...panel
}: DialogFrameProps) {
  const panelRef = useRef<HTMLDivElement>(null);
  const pressedInside = useRef(false);
  const headingId = useId();
  useModalFocus(panelRef, onClose, closingKeys);

  useEffect(() => {
    const heading = label ? null : panelRef.current?.querySelector('h1, h2, h3');
    if (!heading) return;
    heading.id ||= headingId;
    panelRef.current?.setAttribute('aria-labelledby', heading.id);
  });

  const semantics = { role: alert ? 'alertdialog' : 'dialog', 'aria-modal': true, 'aria-label': label };
  const backdrop = {
    role: 'presentation',
    onClickCapture: ignoreStrayClick,
    onMouseDown: (event: MouseEvent) => {
      pressedInside.current = event.target !== event.currentTarget;
    },
    onClick: (event: MouseEvent) => {
      // React bubbles through portals: the row that drew this dialog must not see its clicks.
      event.stopPropagation();
      // A text selection or map drag that ends over the backdrop also arrives as a click on it.
      if (event.target === event.currentTarget && !pressedInside.current) onClose?.();
    },
  };

  return createPortal(
    <div
      {...backdrop}
      className={cx(
        'fixed inset-0 z-1500 flex animate-fade-in items-center justify-center bg-canvas/85 p-4 backdrop-blur-xs [app-region:no-drag]',
        foremost && 'z-1600',
        backdropClassName,
      )}
    >
      <div
        ref={panelRef}
        {...semantics}
        data-foremost={foremost || undefined}
        tabIndex={-1}
        className={cx(
          'relative max-h-full w-full animate-rise-in rounded-2xl border bg-surface shadow-dialog outline-none',
          className,
        )}
        {...panel}
      />
    </div>,
    document.body,
  );
}
