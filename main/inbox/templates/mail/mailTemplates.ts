import type { InboxTemplate } from '../template.ts';
import { mailCheckrideBriefing } from './briefings/checkrideBriefing.ts';
import { mailFlightBriefing } from './briefings/flightBriefing.ts';
import { mailSimBriefBriefing } from './briefings/flightPlanBriefing.ts';
import { mailCrewDeparture, mailCrewFlightReaction, mailCrewMilestone } from './crew/colleagueMail.ts';
import { mailJumpseat } from './crew/jumpseat.ts';
import { mailScheduleSwap } from './crew/scheduleSwap.ts';
import { mailAirlineRatingChoice, mailContractSigned } from './employment/joining.ts';
import { mailContractNegotiation } from './employment/payReview.ts';
import { mailPerformanceWarning, mailTermination } from './employment/performanceReview.ts';
import { mailGreaserRecognition, mailMilestone, mailOnTimeStreak } from './flights/commendations.ts';
import { mailFlightDebrief } from './flights/debrief.ts';
import { mailFuelPerformance, mailRoughFlightReview } from './flights/flightDataNotes.ts';
import { mailSchedule } from './flights/schedule.ts';
import { mailCareerDossier } from './letters/careerFile.ts';
import { mailObjectivesComplete, mailSimBrief, mailWelcome } from './letters/onboarding.ts';
import { mailSafety } from './letters/safetyCirculars.ts';
import { mailFoqaFine, mailFoqaWarning } from './operations/discipline.ts';
import { mailFlightRestrictions } from './operations/flightRestrictions.ts';
import { mailAircraftTierUnlocked, mailTypeRatingEarned } from './progression/ratings.ts';
import { mailAirlineFlightHours, mailEmployeeOfMonth, mailEmployerAnniversary } from './progression/service.ts';
import { mailLevelUp, mailReputationDrop, mailReputationMilestone } from './progression/standing.ts';
import { newsEmployerTrouble, newsRecruiting } from './recruiting/airlineNews.ts';
import { mailAirlineOffer } from './recruiting/airlineOffer.ts';
import { mailAirlineApplicationRejected, mailAirlineApplicationReply } from './recruiting/applications.ts';
import { mailStarterOffers } from './recruiting/starterOffers.ts';
import { mailComplaint, mailFanmail } from './social/passengerMail.ts';
import { mailScam, mailScamPolice } from './social/scam.ts';
import { mailSpecialThanks } from './specials/clientThanks.ts';
import { mailOfferBonus, mailOfferSpecial } from './specials/jobOffer.ts';
import { mailCharterAccepted, mailCharterComplete, mailCharterDeadline } from './trade/charters.ts';
import { mailAircraftPurchased, mailAircraftSold } from './trade/fleetRegistry.ts';
import { mailLowBalance } from './trade/lowBalance.ts';

/** The everyday mail of a career, with the two airline stories that belong to it. */
export const mailTemplates: readonly InboxTemplate[] = [
  mailCheckrideBriefing,
  mailFlightBriefing,
  mailSimBriefBriefing,
  mailCrewFlightReaction,
  mailCrewDeparture,
  mailCrewMilestone,
  mailJumpseat,
  mailScheduleSwap,
  mailContractSigned,
  mailAirlineRatingChoice,
  mailContractNegotiation,
  mailPerformanceWarning,
  mailTermination,
  mailMilestone,
  mailGreaserRecognition,
  mailOnTimeStreak,
  mailFlightDebrief,
  mailRoughFlightReview,
  mailFuelPerformance,
  mailSchedule,
  mailCareerDossier,
  mailWelcome,
  mailSimBrief,
  mailObjectivesComplete,
  mailSafety,
  mailFoqaWarning,
  mailFoqaFine,
  mailFlightRestrictions,
  mailTypeRatingEarned,
  mailAircraftTierUnlocked,
  mailAirlineFlightHours,
  mailEmployerAnniversary,
  mailEmployeeOfMonth,
  mailLevelUp,
  mailReputationMilestone,
  mailReputationDrop,
  newsRecruiting,
  newsEmployerTrouble,
  mailAirlineOffer,
  mailAirlineApplicationReply,
  mailAirlineApplicationRejected,
  mailStarterOffers,
  mailFanmail,
  mailComplaint,
  mailScamPolice,
  mailScam,
  mailCharterAccepted,
  mailCharterDeadline,
  mailCharterComplete,
  mailOfferSpecial,
  mailOfferBonus,
  mailSpecialThanks,
  mailAircraftPurchased,
  mailAircraftSold,
  mailLowBalance,
];
