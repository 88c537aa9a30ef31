import { GameData } from '@/model/meta/GameData';
import type { Harm } from '../../world/game/Faults';
import type { NamedSample } from '../sample';
import { Luck } from './Luck';
import { Run } from './Run';
import type { Finding, Start, Step, Way } from './steps';
import { hasOwnScreen, Whims } from './Whims';

/** In this order one button can meet all of them: the first two leave it to be tapped again. */
export const HARMS: Harm[] = ['refuse', 'cutBefore', 'cutAfter', 'loseAnswer'];
/** How many of the calls that have met all of them are harmed once more. */
const HARMED_SHARE = 0.1;

/** In turn. A reconnect brings all goods anew and so hides a wrong count, and who is poor sees other screens. */
const VISITS = [
  { isRich: true, isCalm: false },
  { isRich: true, isCalm: true },
  { isRich: false, isCalm: false },
];
/** A visit of a sample is short, so that the way to a finding is. */
const VISIT_STEPS = 30;
/** What the start of a game costs, counted in steps. */
const START_COST = 8;
const STEPS_AFTER_AIM = 4;
/** After the profile has come again, the scene and the services ask for theirs. */
const RETURN_MS = 1000;
const HOME_EVERY = 80;
const FEATURE_STEPS = 12;
/** Real time for harms that are aimed. Each may lead to calls that have met none, and a run tells nothing before its end. */
const AIM_MS = 180_000;

/** A call that the player's steps have led to. */
interface Known {
  struck: Set<Harm>;
  /** The shortest one seen. Its last step makes the call. */
  way: Way;
}

/** Many runs of one player, who aims each harm at each call that he comes to know. */
export class Session {
  readonly findings = new Map<string, Finding>();
  readonly calls = new Map<string, Known>();
  readonly screens = new Set<string>();
  steps = 0;
  runs = 0;
  /** What is played now. */
  private now = '';

  private readonly luck: Luck;
  private readonly whims: Whims;

  constructor(
    seed: number,
    private readonly samples: NamedSample[] = [],
  ) {
    this.luck = new Luck(seed);
    this.whims = new Whims(this.luck);
  }

  get progress(): string {
    return `${this.steps} steps in ${this.runs} runs, ${this.findings.size} found, now ${this.now}`;
  }

  /** The whole game, from the login on. */
  async playGame(account: string, steps: number): Promise<void> {
    await this.explore({ account, isRich: false, seed: this.luck.seed() }, async (run) => {
      while (run.steps.length < steps && !run.isOver) {
        await run.take((run.steps.length + 1) % HOME_EVERY ? this.whims.next(run) : this.whims.step('home'));
      }
    });
  }

  /** Goes from the main view to one feature after the other: by taps alone he would see few of them. */
  async playFeatures(account: string, steps: number): Promise<void> {
    await this.explore({ account, isRich: false, seed: this.luck.seed() }, async (run) => {
      while (run.steps.length < steps && !run.isOver) {
        await run.take(this.whims.step('home'));
        if (!run.isOver) await run.take(this.whims.visit());
        for (let i = 0; i < FEATURE_STEPS && !run.isOver; i++) await run.take(this.whims.next(run));
      }
    });
  }

  /** Visits each sample, and again in turn until the steps are spent. Then aims at the calls that got off lightly, or at one. */
  async playSamples(steps: number, only?: string): Promise<void> {
    const { samples } = this;
    for (let i = 0; i < samples.length || this.steps + this.runs * START_COST < steps; i++) {
      const sample = samples[i % samples.length];
      const { isRich, isCalm } = VISITS[((i % samples.length) + Math.floor(i / samples.length)) % VISITS.length];
      await this.explore(
        { sample: sample.name, isRich: isRich && sample.from !== 'login', seed: this.luck.seed() },
        async (run) => {
          run.isCalm = isCalm;
          await run.take({ ...this.whims.step('open'), wait: 0 });
          for (const index of sample.taps?.keys() ?? []) {
            if (!run.isAstray) await run.take({ ...this.whims.step('sample', `${index}`), wait: 0 });
          }
          await this.wander(run, VISIT_STEPS);
        },
      );
    }
    const end = performance.now() + AIM_MS;
    // Those that he comes to know on the way have their turn, too.
    for (const [call, { struck, way }] of this.calls) {
      if (only && call !== only) continue;
      for (const harm of HARMS) {
        if (!struck.has(harm) && performance.now() < end) await this.aimAt(way, { harm, call });
      }
    }
  }

  /** Plays a way as it is written, or until it shows a finding. */
  async replay({ steps, ...start }: Way, title = ''): Promise<Run> {
    return this.play(start, async (run) => {
      for (const step of steps) if (!run.isOver && !findingOf(run, title)) await run.take(step);
    });
  }

  /** Leaves out ever smaller stretches of steps as long as the finding stays, and the time lasts. */
  async shorten(finding: Finding, ms: number): Promise<Finding> {
    const end = performance.now() + ms;
    let best = finding;
    const attempt = async (steps: Step[]) => {
      const found = findingOf(await this.replay({ ...best, steps }, best.title), best.title);
      if (found) best = found;
      return !!found;
    };
    const first = finding.steps.findLastIndex((step) => step.do === 'open' || step.do === 'sample') + 1;
    for (let size = best.steps.length - first - 1; size >= 1; size = size > 1 ? Math.ceil(size / 2) : 0) {
      for (let at = first; at < best.steps.length - 1 && performance.now() < end; ) {
        const kept = best.steps.filter((_, i, { length }) => i < at || i >= at + size || i === length - 1);
        if (!(await attempt(kept))) at += size;
      }
    }
    return best;
  }

  private async aimAt({ steps, ...start }: Way, aim: Step['aim']): Promise<void> {
    const way = [...steps.slice(0, -1), { ...steps.at(-1)!, aim }];
    await this.explore(start, async (run) => {
      const { chooseHarm } = run;
      run.chooseHarm = () => undefined;
      for (const step of way) if (!run.isOver) await run.take(step);
      run.chooseHarm = chooseHarm;
      await this.wander(run, STEPS_AFTER_AIM);
    });
  }

  /** Until the steps are taken or he has left the sample's screens. */
  private async wander(run: Run, steps: number): Promise<void> {
    const hadScreen = hasOwnScreen(run);
    for (let i = 0; i < steps && !run.isOver && (!hadScreen || hasOwnScreen(run)); i++) {
      await run.take(this.whims.next(run));
    }
  }

  /** A run that counts, and ends at home. */
  private async explore(start: Start, play: (run: Run) => Promise<void>): Promise<void> {
    const run = await this.play(start, async (run) => {
      run.chooseHarm = (call, step) => this.chooseHarm(run, call, step);
      await play(run);
      if (!run.isOver) await run.take(this.whims.step('home'));
    });
    this.runs++;
    this.steps += run.steps.length;
    for (const screen of run.screens) this.screens.add(screen);
    for (const { name, harm } of run.network.calls) if (harm) this.calls.get(name)?.struck.add(harm);
    for (const finding of run.findings) {
      const known = this.findings.get(finding.title);
      if (!known || known.steps.length > finding.steps.length) this.findings.set(finding.title, finding);
    }
  }

  private async play({ sample: name, account, isRich, seed }: Start, play: (run: Run) => Promise<void>): Promise<Run> {
    const sample = this.samples.find((sample) => sample.name === name) ?? { account, from: 'login' as const };
    const run = new Run({ sample: name, account, isRich, seed }, sample);
    this.now = name ?? `the game of ${account}`;
    try {
      await run.begin();
      await play(run);
    } finally {
      run.end();
    }
    return run;
  }

  private chooseHarm(run: Run, call: string, step: Step): Harm | undefined {
    // What every reconnect asks for belongs to no feature.
    const isReconnect = GameData.reconnect || run.network.now < run.loggedInAt + RETURN_MS;
    if (step.do === 'home' || (run.start.sample && isReconnect)) return undefined;
    const way = { ...run.start, steps: [...run.steps] };
    const known = this.calls.get(call) ?? { struck: new Set(), way };
    if (way.steps.length < known.way.steps.length) known.way = way;
    this.calls.set(call, known);
    // A sample would wait in vain for what its next tap needs.
    if (run.isCalm || step.aim || step.do === 'open' || step.do === 'sample') return undefined;
    const harm = HARMS.find((harm) => !known.struck.has(harm));
    if (harm) known.struck.add(harm);
    return harm ?? (this.luck.next() < HARMED_SHARE ? this.luck.pick(HARMS) : undefined);
  }
}

/** Where exactly a player gets stuck may change when steps are left out. */
function findingOf(run: Run, title: string): Finding | undefined {
  const kindOf = (text: string) => text.replace(/^(dead end).*/, '$1');
  return run.findings.find((finding) => kindOf(finding.title) === kindOf(title));
}
