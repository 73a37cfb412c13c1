/*
 * Frames its children as a section, with a header row above them when a title is given.
 */
import type { ComponentProps, ReactNode } from 'react';
import { cx } from '../cx.ts';
import { CardHeader } from './CardHeader.tsx';

const PADDING = { none: '', sm: 'p-4', md: 'p-5', lg: 'p-6' };

/**
 * The section's own `title` is a plain string, so it is omitted to admit any node. Subtitle and
 * action appear only if `title` is not undefined; null gives a header without a heading.
 */
interface CardProps extends Omit<ComponentProps<'section'>, 'title'> {
  title?: ReactNode;
  subtitle?: ReactNode;
  action?: ReactNode;
  padding?: keyof typeof PADDING;
  headerClassName?: string;
}

export function Card({
  title,
  subtitle,
  action,
  padding = 'md',
  headerClassName,
  className,
  children,
  ...rest
}: CardProps) {
  return (
    <section
      className={cx('min-w-0 rounded-2xl border bg-surface shadow-paper', PADDING[padding], className)}
      {...rest}
    >
      {title !== undefined && (
        <CardHeader title={title} subtitle={subtitle} action={action} className={cx('mb-4', headerClassName)} />
      )}
      {children}
    </section>
  );
}
