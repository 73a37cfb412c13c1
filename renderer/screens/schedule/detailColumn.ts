/** The column of a detail panel beside its list: 560 px, less where the `@container` around the two is narrow. */
export const DETAIL_COLUMN = 'min-h-0 w-[340px] shrink-0 @5xl:w-[420px] @7xl:w-[560px]';
