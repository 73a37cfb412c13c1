import { extendTailwindMerge } from 'tailwind-merge';

/** Joins class names, skipping falsy ones; where two set the same property the later wins, so a caller can override. */
export const cx = extendTailwindMerge({
  // A size given after a line height must not drop it.
  override: { conflictingClassGroups: { 'font-size': [] } },
  extend: {
    theme: {
      text: ['mini', 'note', 'lead'],
      radius: ['control'],
      shadow: ['paper', 'plate', 'lifted', 'dialog'],
      animate: ['fade-in', 'rise-in', 'slide-in', 'pop-in'],
    },
  },
});
