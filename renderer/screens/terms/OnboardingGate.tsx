import { useState } from 'react';
import { IntroScreen } from './IntroScreen.tsx';
import { TermsScreen } from './TermsScreen.tsx';

interface OnboardingGateProps {
  /** Answers whether the acceptance was stored. */
  onAcceptEula: () => boolean;
  hasPilot: boolean;
  onFinish: () => void;
}

/** Stands before the whole program until the terms are accepted. Only a new player is welcomed first. */
export function OnboardingGate({ onAcceptEula, hasPilot, onFinish }: OnboardingGateProps) {
  const [welcoming, setWelcoming] = useState(!hasPilot);
  return welcoming ? (
    <IntroScreen onContinue={() => setWelcoming(false)} />
  ) : (
    <TermsScreen onAcceptLegal={onAcceptEula} onFinish={onFinish} />
  );
}
