import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import type { CDPSession, Frame } from 'playwright-core';
import { root } from '../../tools/setup.mjs';
import { Phone } from '../start/Phone';
import { type ServedBuild, serveBuild } from '../start/serveBuild';
import { SLOWDOWN, Trace } from '../Trace';
import { moments, pressIn } from './moments';

/** Script a frame, in ms: what half of the frames keep, and 95 of 100. */
const FRAME = { median: 8, most: 16.7 };
/** From the tap to the screen, and the longest that the picture stands still meanwhile. */
const OPENING = { whole: 500, frame: 100 };

const [SECONDS, SHORT_SECONDS] = [15, 5];
/** Openings in a short run. */
const FEW = 10;
/** What comes in the moments after the first scene is no part of it. */
const SETTLING_MS = 5000;
/** Between the races of the pets. */
const NOW = Date.UTC(2027, 0, 6, 4, 10);

/** What this measures by name, besides all. */
export const playNames = [...Object.keys(moments), 'openings'];

/** Plays the built game and prints what a cheap phone would need for it. Gives the faults, broken budgets among them. */
export async function measurePlay(words: string[], isShort: boolean): Promise<string[]> {
  const served = await serveBuild({
    exposed: ['core/mvc/Facade', 'model/meta/GameData'],
    world: { now: NOW, runs: true },
  });
  const phone = await Phone.open();
  const isMeant = (name: string) => !words.length || words.includes(name);
  let broken = 0;
  try {
    const { faults } = await phone.visit(served.url, null, async (page) => {
      const game = page.frames().at(-1)!;
      await game.evaluate(readFileSync(`${root}bench/play/watch.js`, 'utf8'));
      // What shares its work out over several frames does so as on that phone.
      await game.evaluate(`zemEngine.setSources({ stopwatch: () => performance.now() * ${SLOWDOWN} })`);
      const player = new Player(game, await page.context().newCDPSession(page), served);
      await sleep(SETTLING_MS);
      console.log('For a phone that is six times slower, at the median and at 95 %:');
      for (const name of Object.keys(moments))
        if (isMeant(name)) await player.play(name, isShort ? SHORT_SECONDS : SECONDS);
      if (isMeant('openings')) await player.openAll(isShort ? FEW : Number.POSITIVE_INFINITY);
      broken = player.broken;
    });
    return broken ? [...faults, `\n${broken} budgets are broken.`] : faults;
  } finally {
    await phone.close();
    await served.close();
  }
}

class Player {
  /** How many budgets are. */
  broken = 0;

  constructor(
    private readonly game: Frame,
    private readonly session: CDPSession,
    private readonly served: ServedBuild,
  ) {}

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
    const ids = (await this.game.evaluate<number[]>('bench.features()')).slice(0, atMost);
    const names: (string | null)[] = [];
    const trace = await Trace.of(this.session, async () => {
      for (const id of ids) {
        names.push(await this.game.evaluate<string | null>(`bench.open(${id})`));
        await this.run('bench.closeAll()');
      }
    });
    console.log('\nFirst openings, and the longest that the picture stands still meanwhile:');
    for (const [i, id] of ids.entries()) {
      const name = names[i];
      if (!name) continue;
      const whole = trace.times('RunTask', `open ${id}`, `shown ${id}`).reduce((sum, ms) => sum + ms, 0);
      const frame = Math.max(...trace.times('RunTask', `open ${id}`, `open for long ${id}`));
      console.log(`${this.within(whole, OPENING.whole)}${this.within(frame, OPENING.frame)}  ${name} (${id})`);
    }
  }

  private within(ms: number, limit: number): string {
    const isKept = ms <= limit;
    if (!isKept) this.broken++;
    return `${ms.toFixed(1).padStart(7)} ms${isKept ? ' ' : '!'}`;
  }
}
