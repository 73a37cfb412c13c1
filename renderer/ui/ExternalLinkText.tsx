import { ExternalLink } from 'lucide-react';
import type { ReactNode } from 'react';

/** The window refuses the new tab that this link asks for and hands the address to the system browser. */
export function ExternalLinkText({ href, children }: { href: string; children: ReactNode }) {
  return (
    <a
      href={href}
      target="_blank"
      rel="noreferrer noopener"
      className="inline-flex items-center gap-1 rounded-sm font-semibold text-accent-bright underline-offset-2 hover:underline"
    >
      {children}
      <ExternalLink size={12} />
    </a>
  );
}
