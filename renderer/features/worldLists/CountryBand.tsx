import { countryName, flagEmoji } from '#renderer/format/countries.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';

interface CountryBandProps {
  country: string;
  /** Follows the country's name. */
  detail: string | null;
  /** What kind of document this is. */
  caption: string;
}

/** The navy strip that heads the record of an airline or an airport. */
export function CountryBand({ country, detail, caption }: CountryBandProps) {
  return (
    <PassportBand className="@container px-6 py-3" contentClassName="flex items-center gap-2.5">
      <span aria-hidden className="text-lg leading-none">
        {flagEmoji(country)}
      </span>
      <Eyebrow className="shrink-0 text-strong">{[countryName(country), detail].filter(Boolean).join(' · ')}</Eyebrow>
      <Eyebrow tone="braid" className="ml-auto truncate pl-3 @max-md:hidden">
        {caption}
      </Eyebrow>
    </PassportBand>
  );
}
