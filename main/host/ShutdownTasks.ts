/** What must stop before the databases close, in the order it was added. One failure does not skip the rest. */
export class ShutdownTasks {
  readonly #tasks: (() => void)[] = [];
  #started = false;

  get shuttingDown(): boolean {
    return this.#started;
  }

  add(task: () => void): void {
    this.#tasks.push(task);
  }

  run(): void {
    this.#started = true;
    for (const task of this.#tasks.splice(0)) {
      try {
        task();
      } catch (error) {
        console.error('[shutdown] task failed:', error);
      }
    }
  }
}
