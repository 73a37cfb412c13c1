import type { Airport } from '#shared/geo/airport.ts';
import { RouteChart } from './chart/RouteChart.tsx';

interface TripChartProps {
  points: readonly Airport[];
  airports: readonly Airport[];
  progress: number;
}

/** The chart of a travel dialog. In a low window it is drawn flatter, which keeps the fare in view. */
export function TripChart(props: TripChartProps) {
  const low = matchMedia('(max-height: 820px)').matches;
  return <RouteChart {...props} height={low ? 240 : undefined} className="w-full" />;
}
