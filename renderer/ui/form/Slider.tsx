/*
 * Wraps a range input so that its caller deals in numbers, and passes the filled share of the
 * track to the style sheet as `--filled`.
 */
import type { ComponentProps, CSSProperties } from 'react';
import { cx } from '../cx.ts';
import { useFieldWiring } from './Field.tsx';
import './slider.css';

interface SliderProps extends Omit<ComponentProps<'input'>, 'type' | 'style' | 'onChange'> {
  min: number;
  max: number;
  value: number;
  onChange: (value: number) => void;
}

export function Slider({ onChange, className, ...input }: SliderProps) {
  const { min, max, value } = input;
  // For min 10, max 30 and value 15 this is 5 / 20 = 0.25. If min, max and value are all equal,
  // the divisor 1 gives 0 instead of NaN.
  const filled: CSSProperties & { '--filled': number } = { '--filled': (value - min) / (max - min || 1) };
  return (
    <input
      type="range"
      onChange={(event) => onChange(event.target.valueAsNumber)}
      className={cx('slider h-6 min-w-0 cursor-pointer appearance-none rounded-full', className)}
      style={filled}
      {...useFieldWiring()}
      {...input}
    />
  );
}
