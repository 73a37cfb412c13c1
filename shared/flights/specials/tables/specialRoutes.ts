import { SPECIAL_TIER_EXCELLENT, SPECIAL_TIER_FAIR, SPECIAL_TIER_TRUSTED, type SpecialRoute } from '../specialRoute.ts';

/** Ordered by tier, then by id. */
export const SPECIAL_ROUTES: readonly SpecialRoute[] = [
  {
    id: 'akureyri-foal', depIcao: 'BIAR', arrIcao: 'BIRK', category: 'turboprop', minReputation: SPECIAL_TIER_FAIR,
    title: 'A two-day-old foal needs a surgeon in Reykjavík',
    client: 'Eyjafjörður Veterinary Practice',
    body: 'A filly born on Sunday has a ruptured bladder, and the only table that can take her is in Reykjavík. She would not survive five hours in a trailer, so our vet will ride beside her on the cabin floor and hold the drip. The fjord is narrow and the cloud is sitting on both ridges, so fly the departure exactly as published. Keep the descent shallow if you can: she panics when her ears hurt.',
    load: { pax: 1, party: 'One vet, with a sedated foal on a mattress', named: true },
  },
  {
    id: 'engadin', depIcao: 'LSZS', arrIcao: 'LSZH', category: 'turboprop', minReputation: SPECIAL_TIER_FAIR,
    title: 'Glacier ice cores, before the dry ice runs out',
    client: 'Alpine Climate Archive',
    body: 'We have forty metres of ice drilled from a glacier that will be gone in twenty years, and the freezer holding it failed last night. The cores are packed in enough dry ice for one afternoon, and the pass road is shut. Samedan stands at 5,600 feet with mountains on every side, so check your take-off figures twice and climb along the valley before you turn for Zürich.',
    load: { pax: 2, party: 'Two field technicians minding the insulated crates', named: false },
  },
  {
    id: 'innsbruck-recovery', depIcao: 'LOWI', arrIcao: 'EDDM', category: 'regional_jet', minReputation: SPECIAL_TIER_TRUSTED,
    title: 'Snowed-in travellers with connections in Munich',
    client: 'Tyrol Ground Handling',
    body: 'Avalanche warnings have closed the railway and the motorway, and a planeload of people has now spent two nights on our terminal floor. Most hold long-haul tickets out of Munich this evening, and those will not be rebooked a third time. The föhn is rising, so expect a rough climb out of the Inn valley, and very little cruise before you have to start down again.',
    load: { pax: 'full', party: 'Stranded travellers, two nights short of sleep', named: true },
  },
  {
    id: 'haneda-honolulu', depIcao: 'RJTT', arrIcao: 'PHNL', category: 'wide', minReputation: SPECIAL_TIER_EXCELLENT,
    title: 'Two hundred dancers for an island centenary',
    client: 'Pacific Bon Dance Federation',
    body: 'A temple built by emigrant cane cutters turns one hundred this week, and the villages they left are sending their dancers and drums. Many of the party are past eighty and will be meeting cousins they know only from letters. It is a night crossing with the jet stream behind you and almost nowhere to divert, so plan the fuel with care and find them a smooth level to sleep at.',
    load: { pax: 200, party: 'Dancers, drummers and elders from six villages', named: true },
  },
  {
    id: 'maho', depIcao: 'TNCM', arrIcao: 'MYNN', category: 'narrow', minReputation: SPECIAL_TIER_EXCELLENT,
    title: 'The last seats out ahead of the hurricane',
    client: 'Sint Maarten Hoteliers Association',
    body: 'The storm turned towards us overnight and the airport closes at dusk. Every guest we can move frees a shelter bed for a family that lives here, and Nassau has rooms for all you can carry. You will be heavy, with hills straight off the end of the runway and the first squalls already arriving, so brief the early right turn before you line up.',
    load: { pax: 'full', party: 'Hotel guests with one bag each, leaving early', named: true },
  },
];
