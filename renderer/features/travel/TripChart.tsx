import { useElementSize } from '#renderer/ui/useElementSize.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { RouteChart } from './chart/RouteChart.tsx';

/** In the chart's own units. */
const WIDTH = 720;

interface TripChartProps {
  points: readonly Airport[];
  airports: readonly Airport[];
  progress: number;
}

/** The chart of a travel dialog. In a low window it is drawn flatter, which keeps the fare in view. */
export function TripChart(props: TripChartProps) {
  const [ref, { width, height }] = useElementSize();
  return (
    <div ref={ref} className="relative aspect-2/1 shrink-0 bg-passport short:aspect-3/1">
      {width > 0 && (
        <RouteChart {...props} width={WIDTH} height={(WIDTH * height) / width} className="absolute inset-0 size-full" />
      )}
    </div>
  );
}
