/*
 * Fills a `DialogFrame` with a close button, the content and a pinned foot, and mounts it only
 * while `open` is true. The frame holds the keyboard for as long as it is mounted, so closing has
 * to unmount it, not just hide it.
 */
import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { IconButton } from '../IconButton.tsx';
import { PinnedFoot } from '../PinnedFoot.tsx';
import { DialogFrame } from './DialogFrame.tsx';

/**
 * `full` alone has a fixed height: its content area fills the panel and clips, so the children
 * must scroll themselves. The other sizes grow with their content up to the maximum, and then the
 * panel scrolls.
 */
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
  label?: string;
  alert?: boolean;
  foremost?: boolean;
  className?: string;
  children: ReactNode;
}

export function Modal({ open, onClose, size = 'md', className, children, ...frame }: ModalProps) {
  // Unmounting gives the focus back and discards the state of the children.
  if (!open) return null;
  return (
    <DialogFrame
      {...frame}
      onClose={onClose}
      data-size={size}
      className={cx(
        'group/modal flex flex-col overflow-x-hidden overflow-y-auto short:max-h-full',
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
    </DialogFrame>
  );
}
