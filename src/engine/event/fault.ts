type Sink = (fault: unknown, place: string) => void;

let sink: Sink = (fault, place) => console.error(`fault in ${place}:`, fault);
const seen = new Set<string>();

/** The one end of every failure that the player can do nothing about: logged once with its place, and the game goes on. */
export function reportFault(fault: unknown, place: string): void {
  const key = `${place} ${fault instanceof Error ? fault.stack : fault}`;
  if (seen.has(key)) return;
  if (seen.size > 500) seen.clear();
  seen.add(key);
  sink(fault, place);
}

/** Tests and the operator's log listen here. Gives back the sink before. */
export function setFaultSink(next: Sink): Sink {
  const before = sink;
  sink = next;
  seen.clear();
  return before;
}
