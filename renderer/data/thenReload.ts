/** Wraps a request so that it answers only once `reload` has settled. A refused request reloads nothing. */
export function thenReload<Args extends unknown[], Reply>(
  request: (...args: Args) => Promise<Reply>,
  reload: () => Promise<unknown>,
): (...args: Args) => Promise<Reply> {
  return async (...args) => {
    const reply = await request(...args);
    await reload();
    return reply;
  };
}
