import { ClientConfig } from '@/conf/ClientConfig';
import { GuideView } from '@/core/ui';
import { clock, reportFault, TICK_MS } from '@/engine';
import { type FightAction, FightOp, innerActions } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import type { FightField } from './FightField';
import type { FightView } from './FightView';
import { SmoothMotion } from './SmoothMotion';
import { type Translator, translators } from './translate';
import { flyIn } from './translate/moves';

/** The fighters come in so many frames after the start. */
const LINE_UP_DELAY = 10;
const LINE_UP_LOCK = 10;
/** Nothing is translated before this frame, so never. */
const NEVER = Number.MAX_SAFE_INTEGER;

/** Runs on each of its frames, from 1, and learns which one is the last. */
type Run = (frame: number, isLast: boolean) => void;

interface Timing {
  /** The frame of its first run; by itself the one on which the next action begins. */
  at?: number;
  /** It runs for so many frames; at least for one. */
  frames?: number;
  /** From its first frame on the next action waits so long. */
  lock?: number;
  /** Clears away what it has put on the stage. It also runs when the fight is skipped or left before the last frame. */
  end?: () => void;
}

interface Scene {
  at: number;
  frames: number;
  run: Run;
  end: Timing['end'];
}

/** The screen around the field, as far as a fight concerns it. */
type FightScreen = Pick<
  FightView,
  | 'shake'
  | 'checkFightInfo'
  | 'startDialogue'
  | 'learnSkill'
  | 'checkAutoSelectSkill'
  | 'prepare'
  | 'waitAction'
  | 'clearWaitView'
  | 'showSkipped'
  | 'openResult'
>;

/** Actions that follow each other. */
interface Series {
  /** The frame on which the next of them begins. */
  held: number;
  /** Those of a group that haven't begun. */
  actions: FightAction[];
  /** Groups that play now. The next action waits for them. */
  groups: Series[];
  /** Whoever waits for it waits so many frames more. */
  rest: number;
}

/** An action that is to happen on a frame, and what shows it then. */
interface Due {
  at: number;
  action: FightAction;
  shown?: () => void;
}

/**
 * Plays a fight, frame by frame. It alone says when the next action may begin: on the frame after `regTime`, which what plays
 * pushes ahead by its locks. A translator lets its action happen by `happen`, and shows it by `play`. It runs when the turn of its
 * action has come, also in a group, so it finds everybody as all earlier actions have left him.
 */
export class FightTimeline {
  currentTime = 0;
  /** Nobody sees what happens now: it is drawn at the end. */
  isSkipping = false;
  /** How many texts of buffs this action has stacked over each fighter. */
  readonly buffTexts = new Map<number, number>();

  /** All of its actions follow each other. */
  private readonly fight: Series = { held: 0, actions: [], groups: [], rest: 0 };
  /** To which the action belongs that is being translated. */
  private series = this.fight;
  private readonly scenes: Scene[] = [];
  private readonly due: Due[] = [];
  private readonly motion = new SmoothMotion();
  /** Length of a frame, and how much of it has passed (ms). */
  private interval = TICK_MS;
  private sinceFrame = 0;

  constructor(
    readonly record: FightRecord,
    readonly field: FightField,
    readonly screen: FightScreen,
  ) {}

  /** The frame on which the action that is being translated begins, and up to which the next one waits. */
  get regTime(): number {
    return this.series.held;
  }

  /** Brings both sides onto the field. */
  lineUp(): void {
    const { record, currentTime } = this;
    // Who has just been put on his cell stays there; the first action waits as long as for those who fly in.
    const stands = record.isArranging();
    const timing = stands
      ? { at: currentTime, frames: 1, lock: LINE_UP_DELAY + LINE_UP_LOCK }
      : { at: currentTime + LINE_UP_DELAY, lock: LINE_UP_LOCK };
    for (const { id } of [...record.attacker.warriorList, ...record.defender.warriorList]) flyIn(this, id, timing);
  }

  /** Something is to be seen. The next action waits for its lock. */
  play(run: Run, { at = this.regTime, frames = 0, lock = 0, end }: Timing = {}): void {
    this.scenes.push({ at, frames, run, end });
    this.hold(at + lock);
  }

  /** The course takes the action on that frame, so by itself at once. What `shown` does is left out when the fight is skipped before. */
  happen(action: FightAction, shown?: () => void, at = this.regTime): void {
    const due = { at, action, shown };
    if (at <= this.currentTime) this.take(due);
    else this.due.push(due);
  }

  /** The next action waits until this frame. */
  hold(frame: number): void {
    this.series.held = Math.max(this.series.held, frame);
  }

  /** From that frame on the actions of a group follow each other. The next action after the group waits for them. */
  playGroup(actions: readonly FightAction[], at = this.regTime, rest = 0): void {
    this.series.groups.push({ held: at, actions: [...actions], groups: [], rest });
  }

  /** Translates something as if its turn were on that frame. Gives the one until which the next would have to wait for it. */
  aside(frame: number, translate: () => void): number {
    const { series } = this;
    const { held } = series;
    series.held = frame;
    translate();
    const end = series.held;
    series.held = held;
    return end;
  }

  /** The frame on which all that plays now is over. */
  get end(): number {
    return Math.max(this.regTime, ...this.scenes.map(({ at, frames }) => at + frames));
  }

  /** Nothing plays any more. */
  clear(): void {
    this.stop();
    this.endScenes();
    this.field.endEffects();
  }

  /** How much faster than real time the fight plays from now on. */
  speed(rate: number | undefined): void {
    this.interval = TICK_MS / (rate || 1);
    this.field.timerLoop(this.interval, this, this.onTimer);
    clock.eachFrame(this.field, this, this.drawMotion);
  }

  stop(): void {
    this.field.clearTimer(this, this.onTimer);
    this.field.clearTimer(this, this.drawMotion);
  }

  /** Plays one frame. While somebody talks, the fight stands still. */
  update(): void {
    if (this.record.talking) return;
    this.takeDue();
    if (this.playGroups(this.fight) && this.currentTime > this.fight.held) {
      this.fight.held = this.currentTime;
      this.translate();
      this.screen.prepare();
    }
    this.runScenes();
    this.field.update();
    this.currentTime++;
  }

  /** An action that fails holds nobody up: the fight must reach its result. */
  translateOne(action: FightAction): void {
    const translate = this.translatorOf(action);
    try {
      translate?.(this, action);
    } catch (fault) {
      reportFault(fault, `fight action ${action.op}`);
    }
  }

  /** Skips all that is known: the course goes on to its end, which is drawn once. Only dialogues are still read. */
  quickEnd(): void {
    const { record, fight, due, scenes, field, screen } = this;
    const { actionList } = record;
    const begun = [...due.map(({ action }) => action), ...restOf(fight)];
    const isOver = !scenes.length && !begun.length && record.actionIndex >= actionList.length;
    if (isOver || record.talking) return;
    this.isSkipping = true;
    this.endScenes();
    let hasResult = false;
    due.length = fight.groups.length = 0;
    for (const action of begun) hasResult = this.pass(action) || hasResult;
    while (!record.talking && fight.held < NEVER && record.actionIndex < actionList.length) {
      hasResult = this.pass(actionList[record.actionIndex++]!);
    }
    this.isSkipping = false;
    this.motion.clear();
    field.show(record.course);
    screen.showSkipped();
    if (hasResult) screen.openResult();
  }

  private onTimer(): void {
    this.sinceFrame = 0;
    const { record, field } = this;
    if (record.quickEndMode) {
      this.quickEnd();
      // Where nothing is left to play, the frame asks for what is missing.
      if (!record.talking) this.translate();
      return;
    }
    this.motion.begin([field.ground, field.words, field.picture].flatMap((layer) => layer?.children ?? []));
    this.update();
    this.motion.end();
  }

  private drawMotion(ms: number): void {
    if (this.record.quickEndMode || this.record.talking) return;
    this.motion.draw(this.sinceFrame / this.interval);
    this.sinceFrame += ms;
  }

  /** Turns the next actions into what is to be seen, up to the first one that has to be waited for. */
  private translate(): void {
    GuideView.check();
    const { record, screen } = this;
    const { actionList } = record;
    const major = record.attacker.getMajorWarrior();
    if (record.actionIndex >= actionList.length && !GameData.fightData.formationPause) {
      // Whoever still reads of his new skill can't choose it yet.
      if (record.majorWaitStartTime <= 0 && !record.learning) record.majorWaitStartTime = DateUtil.now();
      screen.waitAction();
      major?.event('WAIT_UPDATE');
      return;
    }
    major?.event('WAIT_UPDATE');
    screen.clearWaitView();
    while (
      this.playGroups(this.fight) &&
      this.currentTime >= this.fight.held &&
      record.actionIndex < actionList.length
    ) {
      this.buffTexts.clear();
      this.translateOne(actionList[record.actionIndex]!);
      record.actionIndex++;
    }
  }

  /** Goes on with the groups for which the next action of a series waits. True: there are none any more. */
  private playGroups(series: Series): boolean {
    series.groups = series.groups.filter((group) => {
      while (this.playGroups(group) && this.currentTime >= group.held) {
        const action = group.actions.shift();
        if (!action) {
          series.held = Math.max(series.held, group.held + group.rest);
          return false;
        }
        this.series = group;
        this.translateOne(action);
        this.series = this.fight;
      }
      return true;
    });
    return !series.groups.length;
  }

  /** Lets an action happen that nobody sees. True: it was the fight's result. */
  private pass(action: FightAction): boolean {
    if (!this.translatorOf(action)) return false;
    this.record.course.take(action);
    for (const ids of dialoguesOf(action)) this.screen.startDialogue(ids);
    return action.op === FightOp.RESULT;
  }

  private translatorOf({ op = 0 }: FightAction): Translator | undefined {
    const translator = translators[op];
    if (translator) return translator;
    console.error(`unknown fight action op: ${op}`);
    if (ClientConfig.debug) this.fight.held = NEVER;
    return undefined;
  }

  private takeDue(): void {
    const { due, currentTime } = this;
    for (let i = 0; i < due.length; ) {
      if (due[i]!.at > currentTime) i++;
      else this.take(due.splice(i, 1)[0]!);
    }
  }

  private take({ action, shown }: Due): void {
    try {
      this.record.course.take(action);
      shown?.();
    } catch (fault) {
      reportFault(fault, `fight action ${action.op}`);
    }
  }

  private runScenes(): void {
    const { scenes, currentTime } = this;
    for (let i = 0; i < scenes.length; ) {
      const scene = scenes[i]!;
      const frame = currentTime - scene.at + 1;
      if (frame < 1) {
        i++;
        continue;
      }
      let isLast = frame >= scene.frames;
      try {
        scene.run(frame, isLast);
      } catch (fault) {
        reportFault(fault, 'a scene of a fight');
        isLast = true;
      }
      // Whatever it has opened may have closed the fight.
      if (scenes[i] !== scene) return;
      if (isLast) {
        scenes.splice(i, 1);
        scene.end?.();
      } else i++;
    }
  }

  private endScenes(): void {
    for (const { end } of this.scenes.splice(0)) end?.();
  }
}

/** What hasn't begun in the groups of a series. */
const restOf = ({ groups }: Series): FightAction[] => groups.flatMap((group) => [...restOf(group), ...group.actions]);

/** What has to be read in an action, or in those that it consists of. */
const dialoguesOf = (action: FightAction): number[][] => [
  ...(action.talkList ?? []).flatMap(({ dialogue }) => (dialogue?.length ? [dialogue] : [])),
  ...innerActions(action).flatMap(dialoguesOf),
];
