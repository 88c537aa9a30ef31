import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import type { CDPSession, Frame } from 'playwright-core';
import { build } from '../../tools/build';
import { root } from '../../tools/setup.mjs';
import { Phone } from '../start/Phone';
import { type ServedBuild, serveVisited } from '../start/serveBuild';
import { SLOWDOWN, Trace } from '../Trace';
import { moments, pressIn } from './moments';

/** Script a frame, in ms: what half of the frames keep, and 95 of 100. */
const FRAME = { median: 8, most: 16.7 };
/** From the tap to the screen, and the longest that the picture stands still meanwhile. */
const OPENING = { whole: 500, frame: 100 };
/** Further openings of a screen that breaks one of these. */
const AGAIN = 2;

const [SECONDS, SHORT_SECONDS] = [15, 5];
/** Openings in a short run, and screens that are opened again. */
const FEW = 10;
/** So long after a screen has closed the pools have given back what they don't keep. */
const AWAY_MS = 1500;
/** What comes in the moments after the first scene is no part of it. */
const SETTLING_MS = 5000;
/** Between the races of the pets. */
const NOW = Date.UTC(2027, 0, 6, 4, 10);

/** What this measures by name, besides all. */
export const playNames = [...Object.keys(moments), 'openings'];

/** The first opening of a screen, in ms. */
interface Opening {
  id: number;
  name: string;
  whole: number;
  frame: number;
}

/** How much of its budget an opening has used: above 1 it is broken. */
const usedBy = ({ whole, frame }: Opening) => Math.max(whole / OPENING.whole, frame / OPENING.frame);

/** Plays the built game and prints what a cheap phone would need for it. Gives the faults, broken budgets among them. */
export async function measurePlay(words: string[], isShort: boolean): Promise<string[]> {
  const dist = `${root}.cache/bench`;
  const built = await build({ out: dist, exposed: ['core/mvc/Facade', 'model/meta/GameData'] });
  const served = await serveVisited({ dist, ...built }, { now: NOW, runs: true });
  const player = new Player(served);
  const isMeant = (name: string) => !words.length || words.includes(name);
  const names = Object.keys(moments).filter(isMeant);
  try {
    if (names.length)
      await player.enter(async () => {
        console.log('For a phone that is six times slower, at the median and at 95 %:');
        for (const name of names) await player.play(name, isShort ? SHORT_SECONDS : SECONDS);
      });
    if (isMeant('openings')) await player.openAll(isShort ? FEW : Number.POSITIVE_INFINITY);
  } finally {
    await served.close();
  }
  const { broken, faults } = player;
  return broken ? [...faults, `\n${broken} budgets are broken.`] : faults;
}

class Player {
  /** How many budgets are. */
  broken = 0;
  readonly faults: string[] = [];

  private game!: Frame;
  private session!: CDPSession;

  constructor(private readonly served: ServedBuild) {}

  /** Goes into the game on a phone that has never seen it, and leaves when `play` is over. */
  async enter(play: () => Promise<void>): Promise<void> {
    const phone = await Phone.open();
    try {
      const { faults } = await phone.visit(this.served.url, null, async (page) => {
        this.game = page.frames().at(-1)!;
        this.session = await page.context().newCDPSession(page);
        await this.game.evaluate(readFileSync(`${root}bench/play/watch.js`, 'utf8'));
        // What shares its work out over several frames does so as on that phone.
        await this.game.evaluate(`zemEngine.setSources({ stopwatch: () => performance.now() * ${SLOWDOWN} })`);
        await sleep(SETTLING_MS);
        await play();
      });
      this.faults.push(...faults);
    } finally {
      await phone.close();
    }
  }

  private readonly run = async (code: string): Promise<void> => {
    await this.game.evaluate(`(async () => { await ${code || 'null'}; await bench.rest(); })()`);
  };

  async play(name: string, seconds: number): Promise<void> {
    const { world } = this.served;
    await moments[name]({ world, press: pressIn(world), run: this.run });
    await this.run('');
    const { median, most } = (await Trace.of(this.session, () => sleep(seconds * 1000))).frames();
    console.log(`${this.within(median, FRAME.median)}${this.within(most, FRAME.most)}  ${name}`);
    await this.run('bench.closeAll()');
  }

  /** Opens each screen that has a button, for the first time. */
  async openAll(atMost: number): Promise<void> {
    let openings: Opening[] = [];
    await this.enter(async () => {
      const ids = (await this.game.evaluate<number[]>('bench.features()')).slice(0, atMost);
      openings = await this.open(ids);
      for (const id of ids.slice(0, FEW)) await this.comeBackTo(id);
    });
    console.log(
      '\nFirst openings on a phone that is six times slower, and the longest that the picture stands still meanwhile:',
    );
    for (const opening of openings) {
      const isKept = usedBy(opening) <= 1;
      const { id, name, whole, frame } = isKept ? opening : await this.openAgain(opening);
      const figures = `${this.within(whole, OPENING.whole)}${this.within(frame, OPENING.frame)}`;
      console.log(`${figures}  ${name} (${id})${isKept ? '' : `, the middle one of ${1 + AGAIN} openings`}`);
    }
  }

  /**
   * Opens a screen that has broken its budget first thing on new phones, and gives the middle one of all its openings. Now and
   * then the browser takes long for reasons of its own, mostly to find memory; a fault of the screen shows in most of them.
   */
  private async openAgain(first: Opening): Promise<Opening> {
    const all = [first];
    for (let i = 0; i < AGAIN; i++)
      await this.enter(async () => {
        // One in which the screen doesn't come is no better.
        all.push((await this.open([first.id]))[0] ?? first);
      });
    return all.sort((a, b) => usedBy(a) - usedBy(b))[AGAIN / 2];
  }

  /**
   * Closes a screen and opens it again. It shouldn't wait for anything: that was here a moment ago. As slow as a phone, since a
   * fast machine has its pictures within the same frame.
   */
  private async comeBackTo(id: number): Promise<void> {
    const slowDown = (rate: number) => this.session.send('Emulation.setCPUThrottlingRate', { rate });
    await this.game.evaluate(`bench.open(${id})`);
    await this.run('bench.closeAll()');
    await sleep(AWAY_MS);
    await slowDown(SLOWDOWN);
    const name = await this.game.evaluate<string | null>(`bench.open(${id})`);
    if (await this.game.evaluate('bench.hasWaited')) this.faults.push(`${name} (${id}) waits when it is opened again.`);
    await slowDown(1);
    await this.run('bench.closeAll()');
  }

  /** Opens features one after another. Those without a screen are left out. */
  private async open(ids: number[]): Promise<Opening[]> {
    const names: (string | null)[] = [];
    const trace = await Trace.of(this.session, async () => {
      for (const id of ids) {
        names.push(await this.game.evaluate<string | null>(`bench.open(${id})`));
        await this.run('bench.closeAll()');
      }
    });
    return ids.flatMap((id, i) => {
      const name = names[i];
      if (!name) return [];
      const whole = trace.times('RunTask', `open ${id}`, `shown ${id}`).reduce((sum, ms) => sum + ms, 0);
      const frame = Math.max(...trace.times('RunTask', `open ${id}`, `open for long ${id}`));
      return { id, name, whole, frame };
    });
  }

  private within(ms: number, limit: number): string {
    const isKept = ms <= limit;
    if (!isKept) this.broken++;
    return `${ms.toFixed(1).padStart(7)} ms${isKept ? ' ' : '!'}`;
  }
}
