import type { PropsWithChildren } from 'react';

/** Sets its `Column`s side by side, as far as they fit. */
export function Columns({ children }: PropsWithChildren) {
  return <div className="grid grid-cols-[repeat(auto-fit,minmax(15rem,1fr))] gap-4">{children}</div>;
}

export function Column({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <div>
      <h3 className="mb-2 font-semibold text-strong">{title}</h3>
      {children}
    </div>
  );
}
