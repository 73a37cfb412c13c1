/*
 * Holds the tone and icon for each link state, shared by the banner and the title bar pill so both
 * look alike; the `Record` type makes a missing state a compile error.
 */
import { Plane, PlaneTakeoff, TriangleAlert, Wifi, WifiOff } from 'lucide-react';
import type { ReactNode } from 'react';
import type { LinkTone } from '#renderer/data/sim/linkStatus.ts';
import type { Tone } from '#renderer/ui/tone.ts';

export const LINK_LOOK: Record<LinkTone, { tone: Tone; icon: ReactNode }> = {
  connected: { tone: 'success', icon: <Plane /> },
  connecting: { tone: 'accent', icon: <PlaneTakeoff className="animate-pulse" /> },
  warning: { tone: 'warning', icon: <TriangleAlert /> },
  error: { tone: 'danger', icon: <WifiOff /> },
  disconnected: { tone: 'neutral', icon: <Wifi className="opacity-60" /> },
};
