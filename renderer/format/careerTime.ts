/** 0h, 45m or 2,500h. */
export function formatCareerTime(minutes: number): string {
  const whole = Math.max(0, Math.round(minutes));
  // Tested after rounding, so 59.6 minutes becomes 1h and not 60m, and 0 goes on to read 0h.
  if (whole > 0 && whole < 60) return `${whole}m`;
  return `${Math.floor(whole / 60).toLocaleString()}h`;
}

export function careerTimeCaption(minutes: number): string {
  const hours = minutes / 60;
  if (hours <= 0) return 'No flights yet';
  // The hours are not rounded: 2,999 minutes stays below 50, and 3,000 moves up.
  if (hours < 50) return 'Building hours';
  if (hours < 250) return 'Multi-engine ready';
  if (hours < 1500) return 'Type-rating ready';
  return 'ATPL territory';
}
