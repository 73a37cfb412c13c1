/*
 * Paints a purely decorative sunrise behind other content: blurred cloud bands made from class
 * strings, then one SVG strip with the hills and the runway along the bottom. It takes no props
 * and keeps no state. It fills its nearest positioned ancestor, so the screen that mounts it must
 * be positioned.
 */
import './dawnSky.css';

/**
 * Each string is also the React key of its band, so no two may be equal.
 */
const CLOUD_BANDS = [
  'top-[68%] -left-[8%] h-[4%] w-[44%] opacity-25',
  'top-[75%] -right-[6%] h-[4%] w-[48%] opacity-35',
  'top-[82%] left-[8%] h-[2.5%] w-[36%] opacity-55',
];

/** An approach into the sunrise: sky, three bands of cloud, and a lit runway between low hills. */
export function DawnSky() {
  // The edge lights are dashes of length 0 with round caps, which draw as dots 13 units apart.
  return (
    <div aria-hidden className="dawn-sky absolute inset-0 overflow-hidden">
      {CLOUD_BANDS.map((band) => (
        <div key={band} className={`absolute rounded-[50%] bg-(--dawn-cloud) blur-xl ${band}`} />
      ))}
      <svg
        aria-hidden="true"
        viewBox="0 0 1600 140"
        preserveAspectRatio="none"
        className="absolute bottom-0 h-[15%] w-full fill-(--dawn-ground)"
      >
        <path opacity={0.35} d="M0 18 90 4l110 20 120-14 150 26 190 10h270l160-12 130-24 110 12 130-22 140 16v124H0z" />
        <path d="M0 44q150-18 320 0t380 6h200q220 8 380-8t320 2v96H0z" />
        <g className="fill-none stroke-(--dawn-cloud)" strokeLinecap="round">
          <path d="M790 52h20l110 88H680z" className="fill-(--dawn-cloud) stroke-none" opacity={0.1} />
          <path d="M790 52 680 140M810 52l110 88" strokeWidth={2.5} strokeDasharray="0 13" />
          <path d="M800 56v3m0 6v6m0 9v10m0 13v16m0 14v7" strokeWidth={2} opacity={0.7} />
        </g>
      </svg>
    </div>
  );
}
