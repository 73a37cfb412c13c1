/** Grounds for white initials. They identify a person, so they are the same in both themes. */
const CREW_COLORS = ['#073A63', '#0E6FB8', '#C98A3C', '#7E6BC7', '#3FA3C4', '#1E8A5B', '#C23A57', '#0A5490'] as const;

export function crewColor(avatarSeed: number): string {
  return CREW_COLORS[Math.abs(avatarSeed) % CREW_COLORS.length] ?? CREW_COLORS[0];
}

export function crewInitials(name: string): string {
  return name
    .split(' ')
    .flatMap((word) => [...word].slice(0, 1))
    .slice(0, 2)
    .join('')
    .toUpperCase();
}
