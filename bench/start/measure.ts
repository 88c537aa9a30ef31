import { loadavg } from 'node:os';
import { build } from '../../tools/build';
import { root } from '../../tools/setup.mjs';
import { type Line, MOST_BYTES, missing, Phone, type Request, type Visit } from './Phone';
import { serveVisited } from './serveBuild';

const SLOW_4G: Line = { bytesPerSecond: 200_000, latency: 150, slowdown: 4 };

/** A first start may take so many times what its bytes take alone. */
const MOST_TIMES = 1.5;
const MOST_MS_FROM_TAP = 3000;

const KINDS: [name: string, ending: RegExp][] = [
  ['scripts', /\.js$/],
  ['font', /\.woff2$/],
  ['sheets', /config\.json$/],
  ['pictures', /\.(png|jpg)$/],
  ['other', /./],
];

const kB = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
const s = (ms: number) => `${(ms / 1000).toFixed(1)} s`;
const within = (value: number, limit: number, show: (value: number) => string) =>
  `${show(value)}${value > limit ? '!' : ''} (at most ${show(limit)})`;

/** Prints what a first and a second start take on a slow line. Gives the faults that the game has met. */
export async function measureStart(listsRequests: boolean): Promise<string[]> {
  const dist = `${root}.cache/bench`;
  const served = await serveVisited({ dist, ...(await build({ out: dist })) });
  const phone = await Phone.open();
  try {
    const first = await phone.visit(served.url, SLOW_4G);
    const second = await phone.visit(served.url, SLOW_4G);
    console.log(
      `Slow 4G, the processor slowed ${SLOW_4G.slowdown} times. Times grow with the machine's load: ${loadavg()[0].toFixed(1)}.`,
    );

    const alone = (first.bytes / SLOW_4G.bytesPerSecond) * 1000;
    console.log(`\nFirst start:  ${within(first.bytes, MOST_BYTES.first, kB)}, which take ${s(alone)} alone`);
    // Reading the notice is the player's time.
    const waited = first.server - first.began + first.whole - first.tap;
    console.log(`  the player waits ${within(waited, alone * MOST_TIMES, s)} in all`);
    print(first, listsRequests);
    console.log(missing(first));

    console.log(`\nSecond start: ${within(second.bytes, MOST_BYTES.second, kB)}`);
    console.log(`  the scene comes after ${within(second.scene - second.tap, MOST_MS_FROM_TAP, s)}`);
    print(second, listsRequests);
    return [...first.faults, ...second.faults];
  } finally {
    await phone.close();
    await served.close();
  }
}

function print({ began, server, tap, scene, whole, requests }: Visit, listsRequests: boolean): void {
  const wire = requests.filter(({ bytes, isMusic }) => bytes && !isMusic);
  const kinds = KINDS.map((kind) => {
    const own = wire.filter(({ path }) => KINDS.find(([, ending]) => ending.test(path)) === kind);
    return `${kind[0]} ${kB(own.reduce((sum, { bytes }) => sum + bytes, 0))}`;
  });
  console.log(
    `  server screen ${s(server - began)}; from the tap at ${s(tap - began)}: scene ${s(scene - tap)}, whole ${s(whole - tap)}`,
  );
  console.log(`  ${wire.length} requests: ${kinds.join(', ')}`);
  console.log(
    `  one after the other: ${chain(wire, began, server)} to the server screen, ${chain(wire, tap, whole)} from the tap`,
  );
  if (!listsRequests) return;
  for (const { path, bytes, start, end } of requests)
    console.log(`${s(start - began).padStart(10)}${s(end - began).padStart(8)}${kB(bytes).padStart(8)}  ${path}`);
}

/** Backwards from a moment: each time the request that ended last before this one began. Read from times, not causes. */
function chain(requests: Request[], from: number, to: number): number {
  const [last] = requests
    .filter(({ start, end }) => start < to && end <= to && end > from)
    .sort((a, b) => b.end - a.end);
  return last ? 1 + chain(requests, from, last.start) : 0;
}
