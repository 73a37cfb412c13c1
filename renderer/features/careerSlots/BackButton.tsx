/*
 * A small back button whose `props` come last, so a caller's `className` replaces the default
 * classes.
 */
import { ArrowLeft } from 'lucide-react';
import type { ComponentProps } from 'react';
import { Button } from '#renderer/ui/Button.tsx';

export function BackButton(props: ComponentProps<'button'>) {
  return <Button variant="ghost" size="sm" icon={<ArrowLeft />} className="-my-2 self-start" {...props} />;
}
