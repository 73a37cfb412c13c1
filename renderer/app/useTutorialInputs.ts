import { useMemo } from 'react';
import { useSpecialOfferMailId, useUnreadCounts } from '#renderer/data/inbox/useInbox.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { TutorialTokens } from '#renderer/features/tour/guide.ts';
import type { TutorialFacts } from '#renderer/features/tour/steps/tutorialStep.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export function useTutorialInputs(pilot: Pilot): { facts: TutorialFacts; tokens: TutorialTokens } {
  const { careerPath, currentAirlineId, name, homeBaseIcao } = pilot;
  const unreadMail = useUnreadCounts().data?.mail ?? 0;
  const hasActiveJob = useActiveFlight().data !== null;
  const specialOfferMailId = useSpecialOfferMailId();
  const hangarCount = useHangar().codes.size;
  const { airlineById } = useWorldData();
  const hasContract = currentAirlineId !== null;
  const airlineName = hasContract ? airlineById.get(currentAirlineId)?.name : undefined;

  const facts = useMemo(
    () => ({ careerPath, hasUnreadMail: unreadMail > 0, hasContract, hasActiveJob, specialOfferMailId }),
    [careerPath, unreadMail, hasContract, hasActiveJob, specialOfferMailId],
  );
  const tokens = useMemo(
    () => ({
      name: name.split(' ')[0] ?? '',
      homeBase: homeBaseIcao ?? '',
      airlineName: airlineName ?? '',
      hangarCount: String(hangarCount),
      unreadCount: `${unreadMail} unread`,
    }),
    [name, homeBaseIcao, airlineName, hangarCount, unreadMail],
  );
  return { facts, tokens };
}
