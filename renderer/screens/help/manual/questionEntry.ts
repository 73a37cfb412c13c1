import type { ComponentType } from 'react';

export interface QuestionEntry {
  /** Unique across the whole manual. */
  id: string;
  q: string;
  /** Search words, never shown. The text of an answer is not searched. */
  tags?: readonly string[];
  Answer: ComponentType;
}
