import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Luck } from './Luck';
import type { Run } from './Run';
import type { Step } from './steps';
import { findTargets, type Target } from './targets';

/** How often each kind of step is taken, of about a hundred. */
const STEPS = {
  tap: 58,
  doubleTap: 14,
  hold: 2,
  drag: 5,
  anywhere: 2,
  back: 2,
  wait: 3,
  resize: 0.5,
};
const FAULTS = {
  cut: 2,
  silence: 0.5,
  stall: 1.5,
  restart: 1,
  pause: 1.5,
  midnight: 1.5,
};
const WAITS = [0, 80, 160, 320, 480, 480, 800, 1600];
const LONG_WAIT = 4000;

/** Names that are likely to lead on in the story, and to end a visit before it has begun. */
const LEADS_ON = /QuestsPath|DialogueAction|start|login|okBtn|autoFormation/i;
const CLOSES = /\/(close|back|return|Sprite)\w*$/i;

const ODD_TEXTS = [
  '',
  '   ',
  '阿青',
  '青石小七',
  '12',
  '-1',
  '1e99',
  '<b>粗</b>',
  '<img src="x">',
  "<font color='#f00' size=300>大",
  '<a href="event:1">連</a>',
  '[color=#ff0000]紅[/color]',
  '</',
  '&lt;&#x110000;&',
  '$&$1$`',
  '__proto__',
  '甲#乙',
  '"\\\'',
  '👨‍👩‍👧‍👦😀🇹🇼',
  '\ud83d',
  '\u202eabc\u0000',
  '一\n二\n\n三',
  '長'.repeat(3000),
  'W'.repeat(500),
];

/** Decides what the player does next. He remembers what he has tried, also in earlier runs, and is drawn to the rest. */
export class Whims {
  private readonly tapped = new Map<string, number>();
  /** He tries once more what a fault has spoilt. */
  private wish = '';

  constructor(private readonly luck: Luck) {}

  step(kind: Step['do'], on?: string): Step {
    return { do: kind, on, seed: this.luck.seed(), wait: kind === 'wait' ? LONG_WAIT : this.luck.pick(WAITS) };
  }

  /** Some feature that is open, and that he has seen the least of. */
  visit(): Step {
    const open = Object.values(GameData.featureData.featureDic).filter((feature) => feature.open && feature.display);
    const { id } = this.luck.weighted(open, ({ id }) => (1 + (this.tapped.get(`${id}`) ?? 0)) ** -6);
    this.tapped.set(`${id}`, (this.tapped.get(`${id}`) ?? 0) + 1);
    return this.step('visit', `${id}`);
  }

  next(run: Run): Step {
    const { luck } = this;
    const last = run.steps.at(-1);
    if (last?.aim && last.aim.harm !== 'cutAfter' && last.do !== 'home') {
      if (last.do !== 'again') this.wish = last.on ?? '';
      return this.step('again');
    }
    if (run.finger.field && last?.do !== 'type') return this.step('type', luck.pick(ODD_TEXTS));

    const step = this.step(luck.key(run.isCalm ? STEPS : { ...STEPS, ...FAULTS }));
    const targets = findTargets(new Luck(step.seed));
    const { wish } = this;
    this.wish = '';
    if (last?.do === 'again' && targets.some(({ id }) => id === wish)) return { ...step, do: 'tap', on: wish };
    if (!targets.length) return { ...step, do: 'wait', wait: 1000 };
    if (!['tap', 'doubleTap', 'hold', 'drag'].includes(step.do)) return step;
    const { id, name } = luck.weighted(targets, (target) => this.appealOf(target, targets, run));
    this.tapped.set(name, (this.tapped.get(name) ?? 0) + 1);
    return { ...step, on: id };
  }

  private appealOf({ name, screen }: Target, all: Target[], run: Run): number {
    // A hundred rows tempt no more than ten.
    const appeal = 1 / Math.sqrt(all.filter((other) => other.name === name).length);
    if (!run.start.sample) return appeal * (LEADS_ON.test(name) ? 2 : (1 + (this.tapped.get(name) ?? 0)) ** -1.5);
    const leadsAway = CLOSES.test(name) || (!!screen && run.ground.includes(screen) && hasOwnScreen(run));
    return appeal * (leadsAway ? 0.02 : (1 + (this.tapped.get(name) ?? 0)) ** -0.7);
  }
}

/** More is open than the main view and the scene. */
export const hasOwnScreen = (run: Run) => Facade.getMediators().some((screen) => !run.ground.includes(screen));
