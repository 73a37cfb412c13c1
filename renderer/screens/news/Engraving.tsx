/*
 * Draws a decorative airport scene as inline SVG, with an icon chosen by the story's category.
 * Shapes are painted in document order, so the sky comes first, the hills cover the foot of the
 * sun, and window and runway markings go on last. The path constants share one drawing space of
 * 900 by 260, apart from the airliner, which has its own origin.
 */
import {
  ChartCandlestick,
  CloudLightning,
  Cpu,
  Globe,
  type LucideIcon,
  Megaphone,
  Plane,
  Route,
  Scale,
  ShieldCheck,
  TowerControl,
  Users,
} from 'lucide-react';
import { useId } from 'react';
import { cx } from '#renderer/ui/cx.ts';

/**
 * Keys must match the category exactly, capitals included; any other category gets the globe.
 */
const EMBLEMS: Record<string, LucideIcon> = {
  Markets: ChartCandlestick,
  Network: Route,
  Fleet: Plane,
  Airport: TowerControl,
  Weather: CloudLightning,
  Safety: ShieldCheck,
  Regulation: Scale,
  Labour: Megaphone,
  Tech: Cpu,
  People: Users,
};

/**
 * Painted twice: a solid fill hides what lies behind, then the hatching goes on top. The shape
 * stops at 240, and the ground strip from 235 down covers its lower edge.
 */
const HILLS = 'M0 214Q90 178 190 202T400 196T640 200T900 186V240H0Z';
const CLOUDS = 'M40 96h150M70 88h80M96 104h130M690 150h170M730 142h90M660 158h110M380 44h90M410 52h100';
/**
 * This and the next two are joined into one path. That works because each subpath starts with an
 * absolute M, so none depends on where the one before it ended.
 */
const TOWER = 'M132 236l5-88h-9l-8-26h9v-7h14V92h2v23h14v7h9l-8 26h-9l5 88Z';
const TERMINAL = 'M170 236v-26q95-26 200-4v30ZM40 236v-18q36-20 72 0v18Z';
const TAILS = 'M410 236l26-38h11l-6 38ZM470 236l22-31h9l-5 31ZM760 236v-20q50-26 100 0v20Z';
/**
 * Drawn around 0,0 and placed by a transform, whose negative angle lifts the nose on the right.
 * The row of cabin windows repeats that transform, so the two must change together.
 */
const AIRLINER =
  'M0 0l-9-34h11L28-7h118q17 1 26 11q-4 7-24 7H44Q14 9 0 0ZM104 8L62 36H52L76 8ZM20 0L2 10h-9L4-2ZM92 15h22q3 5 0 10H92Z';

/** The paper's house cut, an airport at sunrise, with the emblem of the story's section set in the sun. */
export function Engraving({ category, className }: { category: string; className?: string }) {
  // Pattern ids are shared by the whole page, so each engraving needs its own prefix, or its fills
  // could point at another one's patterns.
  const id = useId();
  const Emblem = EMBLEMS[category] ?? Globe;
  // The drawing fills its box and is cropped to fit; anchoring it at the bottom keeps the ground
  // in view and cuts from the top.
  return (
    <div className={cx('relative overflow-hidden border border-strong bg-raised', className)}>
      <svg
        aria-hidden="true"
        viewBox="0 0 900 260"
        preserveAspectRatio="xMidYMax slice"
        className="absolute inset-0 size-full"
      >
        <defs>
          <pattern id={`${id}sky`} width="6" height="6" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
            <circle cx="3" cy="3" r="1" className="fill-accent/35" />
          </pattern>
          <pattern id={`${id}land`} width="4" height="4" patternUnits="userSpaceOnUse" patternTransform="rotate(-30)">
            <path d="M0 2h4" className="stroke-strong/45" />
          </pattern>
        </defs>
        <rect width="900" height="260" fill={`url(#${id}sky)`} />
        <circle
          cx="600"
          cy="150"
          r="104"
          strokeDasharray="1.5 7"
          strokeWidth="22"
          className="fill-none stroke-braid/70"
        />
        <circle cx="600" cy="150" r="84" className="fill-passport-braid" />
        <Emblem x="560" y="104" size={80} strokeWidth={1.1} className="text-passport" />
        <path d={CLOUDS} strokeWidth="5" strokeLinecap="round" className="stroke-surface dark:stroke-faint" />
        <path d={HILLS} className="fill-raised" />
        <path d={HILLS} fill={`url(#${id}land)`} />
        <g className="fill-strong">
          <path d={`${TOWER}${TERMINAL}${TAILS}M0 235h900v25H0Z`} />
          <path d={AIRLINER} transform="translate(285 130) rotate(-14)" />
        </g>
        <g className="fill-none stroke-raised">
          <path d="M127 133h35M182 220h178" strokeWidth="9" strokeDasharray="7 2.5" />
          <path d="M0 248h900" strokeWidth="1.5" strokeDasharray="26 18" />
          <path d="M42 -1h108" strokeWidth="2.5" strokeDasharray="2.5 3" transform="translate(285 130) rotate(-14)" />
        </g>
      </svg>
    </div>
  );
}
