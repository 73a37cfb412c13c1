import { X } from 'lucide-react';
import { type MouseEvent, type ReactNode, useEffect, useId, useRef } from 'react';
import { createPortal } from 'react-dom';
import { cx } from '../cx.ts';
import { IconButton } from '../IconButton.tsx';
import { PinnedFoot } from '../PinnedFoot.tsx';
import { ignoreStrayClick } from './ignoreStrayClick.ts';
import { useModalFocus } from './useModalFocus.ts';

const SIZES = {
  md: 'max-h-[85vh] max-w-lg',
  lg: 'max-h-[85vh] max-w-2xl',
  xl: 'max-h-[85vh] max-w-5xl',
  '2xl': 'max-h-[90vh] max-w-[1240px]',
  full: 'h-[92vh] max-w-[96vw]',
};

interface ModalProps {
  open: boolean;
  onClose: () => void;
  size?: keyof typeof SIZES;
  /** The accessible name of a dialog without a heading; otherwise its first heading names it. */
  label?: string;
  /** It interrupts the player with a refusal or a warning. */
  alert?: boolean;
  className?: string;
  children: ReactNode;
}

export function Modal({ open, ...dialog }: ModalProps) {
  return open ? createPortal(<OpenModal {...dialog} />, document.body) : null;
}

function OpenModal({ onClose, size = 'md', label, alert = false, className, children }: Omit<ModalProps, 'open'>) {
  const panelRef = useRef<HTMLDivElement>(null);
  const pressedInside = useRef(false);
  const headingId = useId();
  useModalFocus(panelRef, onClose);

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
      if (event.target === event.currentTarget && !pressedInside.current) onClose();
    },
  };

  return (
    <div
      {...backdrop}
      className="fixed inset-0 z-1500 flex animate-fade-in items-center justify-center bg-canvas/85 p-4 backdrop-blur-xs [app-region:no-drag]"
    >
      <div
        ref={panelRef}
        {...semantics}
        data-size={size}
        tabIndex={-1}
        className={cx(
          'group/modal relative flex w-full animate-rise-in flex-col overflow-x-hidden overflow-y-auto rounded-2xl border bg-surface shadow-dialog outline-none short:max-h-full',
          SIZES[size],
          className,
        )}
      >
        {/* The panel itself scrolls, so that the arrow keys work as soon as it has focus. */}
        <div className="sticky top-0 z-20 h-0">
          <IconButton
            label="Close"
            icon={<X />}
            onClick={onClose}
            className="absolute top-3 right-3 size-8 rounded-lg border-border bg-surface/85 backdrop-blur-sm enabled:hover:bg-raised"
          />
        </div>
        <div
          className={cx(
            'relative isolate',
            size === 'full' ? 'flex min-h-0 flex-1 flex-col overflow-hidden' : 'shrink-0',
          )}
        >
          {children}
        </div>
        <PinnedFoot className="group-has-data-dialog-footer/modal:hidden" />
      </div>
    </div>
  );
}
