/** Follows every request that changes which career is open, so that no provider or cache outlives the old one. */
export function reloadIntoCareer(): void {
  location.reload();
}
