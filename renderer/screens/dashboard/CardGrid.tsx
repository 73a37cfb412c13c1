/*
 * Lays out the dashboard's cards on a twelve-column grid and connects them to data and navigation.
 * The data is passed down from the page, and each card gets just the slices it shows plus
 * callbacks that navigate. Three groups render fragments rather than wrappers, so that every cell
 * is a direct child of the one grid and the column spans add up across groups. Cell sizes live in
 * a shared table, apart from the cards themselves.
 */
import type { Navigate } from '#renderer/data/navigation.ts';
import { cx } from '#renderer/ui/cx.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { NextFlightCard } from './nextFlight/NextFlightCard.tsx';
import { ObjectivesCard } from './objectives/ObjectivesCard.tsx';
import { hasObjectivesToShow } from './objectives/taskWording.ts';
import { AvgLandingCard } from './progress/AvgLandingCard.tsx';
import { CareerCard } from './progress/CareerCard.tsx';
import { NextMilestoneCard } from './progress/NextMilestoneCard.tsx';
import { TotalHoursCard } from './progress/TotalHoursCard.tsx';
import { WalletCard } from './progress/WalletCard.tsx';
import type { DashboardData } from './useDashboardData.ts';
import { WeatherCard } from './weather/WeatherCard.tsx';
import { CharterBoardCard } from './work/CharterBoardCard.tsx';
import { InboxCard } from './work/InboxCard.tsx';
import { OperationsCard } from './work/OperationsCard.tsx';
import { RecentFlightsCard } from './work/RecentFlightsCard.tsx';
import { SchedulePreviewCard } from './work/SchedulePreviewCard.tsx';

/**
 * Two rows tall, full width on narrow screens and half from md up. The entries that build on it
 * add their own width for xl.
 */
const HALF = 'col-span-12 row-span-2 md:col-span-6';
/**
 * At xl the spans are chosen to fill twelve columns. Next flight (7) sits beside weather (5) and
 * is four rows tall. Under the weather come wallet and objectives (2 + 3), or the wide wallet
 * alone (5). Three lists make 4 + 4 + 4, and the last row is 3 + 3 + 2 + 2 + 2. Changing one span
 * means rebalancing its row.
 */
const CELLS = {
  nextFlight: 'col-span-12 xl:col-span-7 xl:row-span-4',
  weather: `${HALF} xl:col-span-5`,
  wallet: `${HALF} xl:col-span-2`,
  wideWallet: `${HALF} xl:col-span-5`,
  objectives: `${HALF} xl:col-span-3`,
  operations: 'col-span-12',
  list: `${HALF} xl:col-span-4`,
  standing: 'col-span-6 md:col-span-4 xl:col-span-3',
  charter: 'col-span-6 md:col-span-4 xl:col-span-2',
  figure: 'col-span-6 xl:col-span-2',
};

/** The rows of the next flight give way in a low window, so that its buttons are in view under its chart. */
const FIRST_ROWS =
  'grid-rows-[clamp(24rem,100vh-11.5rem,44rem)] xl:grid-rows-none xl:[@media(max-height:1040px)]:grid-rows-[132px_132px_148px_148px]';

interface CardsProps {
  pilot: Pilot;
  data: DashboardData;
  navigate: Navigate;
}

/**
 * The callback is null while no flight is held, as there is then no briefing to open.
 */
type FlightCardsProps = CardsProps & { onOpenBriefing: (() => void) | null };

/**
 * onOpenBriefing is split off because only the first group uses it; the rest of the props go to
 * all three.
 */
export function CardGrid({ onOpenBriefing, ...cards }: FlightCardsProps) {
  // Dense, because at two cards abreast the odd one out would leave a hole above the operations strip.
  return (
    <div className={cx('grid grid-flow-dense auto-rows-[164px] grid-cols-12 gap-4', FIRST_ROWS)}>
      <TodayCards {...cards} onOpenBriefing={onOpenBriefing} />
      <WorkCards {...cards} />
      <ProgressCards {...cards} />
    </div>
  );
}

function TodayCards({ pilot, data, navigate, onOpenBriefing }: FlightCardsProps) {
  const { objectives, isLoadingObjectives } = data;
  // Loaded objectives may still hold nothing worth a card, in which case the wallet takes the full
  // width.
  const showsObjectives = objectives !== null && hasObjectivesToShow(objectives);
  // True only before the first snapshot. If loading ends with none, this turns false and the
  // wallet widens instead of leaving a gap. A reload that keeps the old snapshot goes on showing
  // the card.
  const awaitsObjectives = objectives === null && isLoadingObjectives;
  return (
    <>
      <div className={CELLS.nextFlight}>
        <NextFlightCard
          flight={data.nextFlight}
          isLoading={data.isLoadingNextFlight}
          currentLocationIcao={pilot.currentLocationIcao}
          hasAirline={data.airline !== null}
          hasSchedule={data.schedule !== null}
          onOpenSchedule={() => navigate('flights')}
          onOpenLiveFlight={() => navigate('live-flight')}
          onOpenCharter={() => navigate('charter')}
          onOpenBriefing={onOpenBriefing}
        />
      </div>
      <div className={CELLS.weather}>
        <WeatherCard currentLocationIcao={pilot.currentLocationIcao} flight={data.nextFlight} />
      </div>
      <div className={showsObjectives || awaitsObjectives ? CELLS.wallet : CELLS.wideWallet}>
        <WalletCard balance={pilot.money} transactions={data.transactions} onOpenFinance={() => navigate('finance')} />
      </div>
      {showsObjectives && <ObjectivesCard snapshot={objectives} navigate={navigate} className={CELLS.objectives} />}
      {/* Held free, or other cards would move in until the objectives come. */}
      {awaitsObjectives && <div className={CELLS.objectives} />}
    </>
  );
}

/**
 * The schedule preview is told that the next leg is already shown only when the next flight is
 * 'ready'. For a flight in another state, such as one being briefed or flown, the preview does not
 * leave out a pending leg on its account.
 */
function WorkCards({ data, navigate }: CardsProps) {
  return (
    <>
      <div className={CELLS.operations}>
        <OperationsCard onOpenConsole={() => navigate('operations-center')} />
      </div>
      <div className={CELLS.list}>
        <SchedulePreviewCard
          schedule={data.schedule}
          isLoading={data.isLoadingSchedule}
          nextLegShown={data.nextFlight?.state === 'ready'}
          onOpenSchedule={() => navigate('flights')}
        />
      </div>
      <div className={CELLS.list}>
        <RecentFlightsCard
          flights={data.flights}
          onOpenLogbook={() => navigate('logbook')}
          onOpenFlight={(selectedFlightLogId) => navigate('logbook', { selectedFlightLogId })}
        />
      </div>
      <div className={CELLS.list}>
        <InboxCard
          nowMs={data.nowMs}
          onOpenInbox={() => navigate('inbox')}
          onOpenMail={(inboxItemId) => navigate('inbox', { inboxItemId })}
          onOpenNews={() => navigate('news')}
        />
      </div>
    </>
  );
}

/**
 * The milestone card receives navigate itself rather than a fixed destination, because the view to
 * open depends on which milestone is picked, for example airlines, training or career.
 */
function ProgressCards({ pilot, data, navigate }: CardsProps) {
  return (
    <>
      <div className={CELLS.standing}>
        <CareerCard pilot={pilot} airline={data.airline} onOpenCareer={() => navigate('career')} />
      </div>
      <div className={CELLS.standing}>
        <NextMilestoneCard
          pilot={pilot}
          airlines={data.airlines}
          aircraftByCode={data.aircraftByCode}
          onOpen={navigate}
        />
      </div>
      <div className={CELLS.charter}>
        <CharterBoardCard currentLocationIcao={pilot.currentLocationIcao} onOpenCharter={() => navigate('charter')} />
      </div>
      <div className={CELLS.figure}>
        <TotalHoursCard flights={data.flights} nowMs={data.nowMs} />
      </div>
      <div className={CELLS.figure}>
        <AvgLandingCard flights={data.flights} />
      </div>
    </>
  );
}
