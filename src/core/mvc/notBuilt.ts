const told = new Set<string>();

/** Stands where the game calls something that isn't there yet. Whoever waits for its end goes on at once. */
export function notBuilt(operation: string): void {
  if (told.has(operation)) return;
  told.add(operation);
  console.info(`not built yet: ${operation}`);
}
