/*
 * Draws a small button meant to sit inside a clickable row; its handler stops the click there
 * first, then calls `onClick` without handing over the event.
 */
import { FileText } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';

interface DetailsButtonProps {
  onClick: () => void;
  title?: string;
  dataTour?: string;
}

/** Opens a row's briefing without selecting the row. */
export function DetailsButton({ onClick, title, dataTour }: DetailsButtonProps) {
  return (
    <Button
      size="sm"
      icon={<FileText />}
      title={title}
      data-tour={dataTour}
      onClick={(event) => {
        event.stopPropagation();
        onClick();
      }}
    >
      Details
    </Button>
  );
}
