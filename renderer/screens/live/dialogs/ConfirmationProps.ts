export interface ConfirmationProps {
  /** A flight action is running. */
  busy: boolean;
  onConfirm: () => void;
  onClose: () => void;
}
