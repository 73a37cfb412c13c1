/** An aeroplane from above, in outline. */
export function Wings({ size = 44 }: { size?: number }) {
  // The stroke takes the surrounding text colour through currentColor, and the 48-unit viewBox
  // scales outline and line width together with size.
  return (
    <svg aria-hidden="true" viewBox="0 0 48 48" width={size} height={size} fill="none" stroke="currentColor">
      <path
        d="M24 3c2 1.5 3 5 3 9v6l18 10v4l-18-5v9l6 5v3l-9-2-9 2v-3l6-5v-9L3 32v-4l18-10v-6c0-4 1-7.5 3-9Z"
        strokeWidth={1.8}
        strokeLinejoin="round"
      />
    </svg>
  );
}
