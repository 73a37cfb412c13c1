import { useState } from 'react';
import { api } from '#renderer/data/api.ts';

const STORAGE_KEY = 'vl-eula-accepted:v2';

function readFlag(): boolean {
  try {
    return api.skipFirstRun || localStorage.getItem(STORAGE_KEY) === '1';
  } catch (error) {
    console.warn('[onboarding] could not read the terms flag:', error);
    return false;
  }
}

export function useEulaAccepted() {
  const [accepted, setAccepted] = useState(readFlag);

  /** Lets the player in either way, and answers whether the acceptance will outlive a reload. */
  function accept(): boolean {
    setAccepted(true);
    try {
      localStorage.setItem(STORAGE_KEY, '1');
      return true;
    } catch (error) {
      console.warn('[onboarding] could not store the terms flag:', error);
      return false;
    }
  }

  return { accepted, accept };
}
