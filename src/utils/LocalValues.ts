const memory = new Map<string, string>();

/** What the device keeps between two runs. Where its storage is full or blocked, values live as long as the game. */
export class LocalValues {
  static get(key: string): string | null {
    if (memory.has(key)) return memory.get(key)!;
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  }

  static has(key: string): boolean {
    return LocalValues.get(key) !== null;
  }

  static set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
      memory.delete(key);
    } catch {
      memory.set(key, value);
    }
  }
}
