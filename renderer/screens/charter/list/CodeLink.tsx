import { cx } from '#renderer/ui/cx.ts';

interface CodeLinkProps {
  code: string;
  /** Makes the code a button. */
  onClick?: (code: string) => void;
  className?: string;
}

/** An airport or type code in a list row. */
export function CodeLink({ code, onClick, className }: CodeLinkProps) {
  const look = cx('figure w-fit font-bold text-strong', className);
  if (!onClick) return <span className={look}>{code}</span>;
  return (
    <button
      type="button"
      onClick={() => onClick(code)}
      className={cx(look, 'rounded-sm underline-offset-2 hover:text-accent-bright hover:underline')}
    >
      {code}
    </button>
  );
}
