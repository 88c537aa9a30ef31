import type { CDPSession } from 'playwright-core';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** The moment, how long it took, and how long the thread itself has worked, in microseconds. */
  ts: number;
  dur?: number;
  tdur?: number;
}

/** A cheap phone computes so many times slower than this machine. */
export const SLOWDOWN = 6;

const CATEGORIES = ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'blink.user_timing'];

/** What a page's thread did while something ran. Only its own work counts, so that a busy machine changes little. */
export class Trace {
  /** Full collections of garbage: all that ran before has left it, so they are no part of what they fall into. */
  private readonly collections: TraceEvent[];

  private constructor(private readonly events: TraceEvent[]) {
    this.collections = events.filter(({ name }) => name === 'MajorGC');
  }

  static async of(session: CDPSession, run: () => Promise<unknown>): Promise<Trace> {
    const events: TraceEvent[] = [];
    const collect = ({ value }: { value: object[] }) => {
      for (const event of value) events.push(event as TraceEvent);
    };
    session.on('Tracing.dataCollected', collect);
    const traceConfig = { includedCategories: CATEGORIES };
    await session.send('Tracing.start', { transferMode: 'ReportEvents', traceConfig });
    await run();
    const complete = new Promise<unknown>((done) => session.once('Tracing.tracingComplete', done));
    await session.send('Tracing.end');
    await complete;
    session.off('Tracing.dataCollected', collect);
    const frame = events.find(({ name }) => name === 'FireAnimationFrame');
    return new Trace(events.filter(({ pid, tid }) => pid === frame?.pid && tid === frame.tid));
  }

  /** The ms that a cheap phone would need for each event of the name, from one mark to another if they are given. */
  times(name: string, from?: string, to?: string): number[] {
    const [start, end] = [from ? this.at(from) : 0, to ? this.at(to) : Number.POSITIVE_INFINITY];
    return this.events
      .filter((event) => event.name === name && event.tdur !== undefined && event.ts >= start && event.ts <= end)
      .map((event) => (this.ownWork(event) / 1000) * SLOWDOWN);
  }

  /** The same for frames: what half of them take, and 95 of 100. */
  frames(from?: string, to?: string): { median: number; most: number } {
    const times = this.times('FireAnimationFrame', from, to).sort((a, b) => a - b);
    const at = (share: number) => times[Math.floor(times.length * share)];
    return { median: at(0.5), most: at(0.95) };
  }

  private ownWork({ ts, dur, tdur }: TraceEvent): number {
    const within = this.collections.filter((one) => one.ts >= ts && one.ts <= ts + dur!);
    return within.reduce((left, one) => left - one.tdur!, tdur!);
  }

  private at(mark: string): number {
    return this.events.find(({ name }) => name === mark)?.ts ?? Number.NaN;
  }
}
