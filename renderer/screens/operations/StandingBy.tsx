/*
 * Fills the console while no flight is watched and offers two ways to get one, the schedule or a
 * charter. It holds no state and loads nothing; its buttons only call the navigate function it is
 * given.
 */
import { Radar } from 'lucide-react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';

export function StandingBy({ navigate }: { navigate: Navigate }) {
  return (
    <EmptyState
      icon={<Radar />}
      title="No flight on watch"
      body="Accept a flight and the desks follow its plan, fuel, weather and aircraft from briefing to the gate."
      className="rounded-2xl py-20 short:py-10"
      action={
        <>
          <Button onClick={() => navigate('flights')}>Open the schedule</Button>
          <Button variant="primary" onClick={() => navigate('charter')}>
            Find a charter
          </Button>
        </>
      }
    />
  );
}
