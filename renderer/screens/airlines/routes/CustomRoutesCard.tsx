/*
 * Lists the routes filed for one airline and folds out a form for filing another.
 * `useCustomRoutes` holds the state and makes the calls; the card hands its `form` object whole to
 * `RouteForm` and gives each row a delete callback bound to the route's id. One banner shows the
 * error of either action.
 */
import { Plus, Trash2 } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { CustomRoute } from '#shared/airlines/customRoute.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { RouteForm } from './RouteForm.tsx';
import { useCustomRoutes } from './useCustomRoutes.ts';

interface CustomRoutesCardProps {
  /** Give the card a new `key` with each airline: its list and its draft belong to one. */
  airline: Airline;
  airports: readonly Airport[];
  /**
   * Called after a route was added or removed and the list here was fetched again, so that the
   * parent can refresh what it derives from the routes.
   */
  onRoutesChanged: () => void;
}

export function CustomRoutesCard({ airline, airports, onRoutesChanged }: CustomRoutesCardProps) {
  // The draft lives in this hook and not in `RouteForm`, so closing the form, which unmounts it,
  // keeps what was typed.
  const { routes, formOpen, toggleForm, form, error, handleDelete } = useCustomRoutes(airline.icao, onRoutesChanged);
  // One button opens and closes the form. Turned by 45 degrees, the plus reads as a cross, and
  // `aria-expanded` tells screen readers the same.
  const toggle = (
    <Button
      size="sm"
      variant="soft"
      icon={<Plus className={cx(formOpen && 'rotate-45')} />}
      aria-expanded={formOpen}
      onClick={toggleForm}
    >
      {formOpen ? 'Close' : 'File a route'}
    </Button>
  );
  return (
    <Card title="Your routes" subtitle={routes.length === 0 ? 'None filed' : `${routes.length} filed`} action={toggle}>
      <div className="flex flex-col gap-4">
        <p className="text-note text-muted">
          {airline.name} flies a fixed published schedule. File your own service here and it joins the network above,
          and shows up in your rostered block once you fly for them.
        </p>
        {formOpen && <RouteForm airline={airline} airports={airports} {...form} />}
        {error && <ActionErrorBanner message={error} />}
        {routes.length > 0 && (
          <ul aria-label="Your routes" className="divide-y rounded-xl border">
            {routes.map((route) => (
              <FiledRoute key={route.id} route={route} onDelete={() => handleDelete(route.id)} />
            ))}
          </ul>
        )}
      </div>
    </Card>
  );
}

/**
 * Shows times only if both are there: 08:30 and 10:15 give "08:30 – 10:15", while a departure time
 * alone gives "No filed times". The flight number in the button's label tells the rows' delete
 * buttons apart.
 */
function FiledRoute({ route, onDelete }: { route: CustomRoute; onDelete: () => void }) {
  const { flightNumber, departureIcao, arrivalIcao, departureTime, arrivalTime } = route;
  return (
    <li className="figure flex items-center gap-3 py-2 pr-2 pl-4 text-note">
      <span className="min-w-16 font-bold text-accent-bright">{flightNumber}</span>
      <span className="font-bold whitespace-nowrap text-strong">
        {departureIcao} → {arrivalIcao}
      </span>
      <span className="flex-1 text-right text-xs text-subtle">
        {departureTime && arrivalTime ? `${departureTime} – ${arrivalTime}` : 'No filed times'}
      </span>
      <IconButton size="sm" label={`Remove ${flightNumber}`} icon={<Trash2 />} onClick={onDelete} />
    </li>
  );
}
