/** Texts by key that stay on the device. What it refuses to keep, as when it is full, lasts until the game ends. */
export class Storage {
  private readonly unsaved = new Map<string, string | null>();

  constructor(
    private readonly device: () => globalThis.Storage | undefined = () => globalThis.localStorage,
  ) {}

  getItem(key: string): string | null {
    const unsaved = this.unsaved.get(key);
    if (unsaved !== undefined) return unsaved;
    return this.attempt((device) => device.getItem(key)) ?? null;
  }

  setItem(key: string, value: string): void {
    this.unsaved.set(key, value);
    this.attempt((device) => {
      device.setItem(key, value);
      this.unsaved.delete(key);
    });
  }

  removeItem(key: string): void {
    this.unsaved.set(key, null);
    this.attempt((device) => {
      device.removeItem(key);
      this.unsaved.delete(key);
    });
  }

  /** Even asking for the device's storage throws where it is forbidden. */
  private attempt<T>(use: (device: globalThis.Storage) => T): T | undefined {
    try {
      const device = this.device();
      return device && use(device);
    } catch {
      return undefined;
    }
  }
}

export const storage = new Storage();
