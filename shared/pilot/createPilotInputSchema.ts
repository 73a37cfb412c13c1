import { z } from 'zod';

const optionalText = z.string().nullable().default(null);

/** Checks the shape only; `setupPilot` has the player's sentences for what is missing or unknown. */
export const createPilotInputSchema = z.object({
  name: z.string(),
  avatarId: optionalText,
  callsign: optionalText,
  nationality: optionalText,
  homeBaseIcao: z.string(),
  careerPath: z.enum(['zero', 'airline']),
  airlineLicense: optionalText,
  hangarCodes: z.array(z.string()).default([]),
  ladderLicenses: z.array(z.string()).default([]),
});
