import { sentences, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate, type Sender } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';

import { dollars } from '#shared/pilot/funds.ts';
import { OPEN_FLEET } from '../answers.ts';

type Aircraft = Partial<MetaOf<'mail-aircraft-sold'>>;

const FLEET_REGISTRY: Sender = { senderDept: 'commercial', senderOrg: 'Fleet Registry' };

function aircraftIn(meta: Aircraft) {
  const code = meta.aircraftCode ?? 'aircraft';
  const { registration } = meta;
  return { name: meta.aircraftName ?? code, registration, mark: registration ?? code };
}

export const mailAircraftPurchased = mailTemplate({
  id: 'mail-aircraft-purchased',
  category: 'Fleet',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.ownedId === 'number',
  build({ followUpMeta: meta }) {
    const { name, registration, mark } = aircraftIn(meta);
    const { price } = meta;
    return {
      ...FLEET_REGISTRY,
      subject: `Aircraft registered: ${mark}`,
      body: sentences(
        `The bill of sale has been lodged and the paperwork is complete: ${registration ?? `your ${name}`} is now entered on the fleet register in your name.`,
        price !== undefined && `The purchase price of ${dollars(price)} has been settled in full.`,
      ),
      actions: [OPEN_FLEET],
      meta: { ownedId: meta.ownedId },
    };
  },
});

export const mailAircraftSold = mailTemplate({
  id: 'mail-aircraft-sold',
  category: 'Fleet',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.salePrice === 'number',
  build({ followUpMeta: meta }) {
    const { name, registration, mark } = aircraftIn(meta);
    const { salePrice } = meta;
    return {
      ...FLEET_REGISTRY,
      subject: `Sale complete: ${mark}`,
      body: sentences(
        `Your ${withAside(name, registration)} has been sold, and title has passed to the buyer along with the keys and logbooks.`,
        salePrice !== undefined && `The sale price of ${dollars(salePrice)} has been credited to your account.`,
        'The aircraft is now off your register.',
      ),
      actions: [OPEN_FLEET],
      meta: { registration: mark, salePrice },
    };
  },
});
