/** Guilds that the player has applied to. After that a guild is left in peace for a while. */
export class Applications {
  /** Server seconds, by the guid of the guild. */
  private readonly times = new Map<string, number>();

  add(guild: string, now: number): void {
    this.times.set(guild, now);
  }
  remove(guild: string): void {
    this.times.delete(guild);
  }
  timeOf(guild: string): number | undefined {
    return this.times.get(guild);
  }

  /** Forgets those that are older than a pause in seconds. */
  forget(now: number, pause: number): void {
    for (const [guild, time] of this.times) if (now - time > pause) this.times.delete(guild);
  }
  clear(): void {
    this.times.clear();
  }
}
