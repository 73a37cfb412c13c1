import type { Deeplink } from '#shared/navigation.ts';

export type ToastKind = 'mail' | 'occ' | 'money' | 'reputation' | 'update' | 'expiry';

/** What a toast says, and the screen that it opens. */
export interface ToastContent extends Deeplink {
  kind: ToastKind;
  title: string;
  body: string;
  /** Money toasts only; shown in place of the title. */
  amount?: number;
}

export interface ToastNotification extends ToastContent {
  id: string;
}
