import { ClientConfig } from '@/conf/ClientConfig';
import { GuideView } from '@/core/ui';
import { clock, reportFault, TICK_MS } from '@/engine';
import type { FightAction } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import type { AbstractCmd } from './cmd/AbstractCmd';
import { HPCmd } from './cmd/HPCmd';
import { MoraleCmd } from './cmd/MoraleCmd';
import { QiCmd } from './cmd/QiCmd';
import { WarriorAddCmd } from './cmd/WarriorAddCmd';
import { type EffectContext, ORDER_USUAL } from './EffectContext';
import { FightTeamSkillEffect } from './FightTeamSkillEffect';
import type { FightView } from './FightView';
import { SmoothMotion } from './SmoothMotion';
import { translators } from './translate';

/** The fighters come in so many frames after the start. */
const LINE_UP_DELAY = 10;
/** Nothing is translated before this frame, so never. */
const NEVER = Number.MAX_SAFE_INTEGER;

/**
 * Plays a fight: turns the server's actions into commands, frame by frame, and runs them. An action waits until the frame
 * `regTime` has passed, which the commands before it push ahead by their locks.
 */
export class FightTimeline {
  readonly commands: AbstractCmd[] = [];
  readonly effectList: EffectContext[] = [];

  /** The next action is translated after this frame. */
  regTime = 0;
  currentTime = 0;
  /** Length of a frame at usual speed (ms). */
  delay = TICK_MS;
  /** Its length now; -1: the fight stands still. */
  interval = -1;
  adjustType = ORDER_USUAL;
  /** The rest has been played without being seen. */
  isQuickEnd = false;

  /** Nobody sees what is played now. */
  isSkipping = false;

  private readonly motion = new SmoothMotion();
  private sinceFrame = 0;

  constructor(private readonly view: FightView) {}

  private get record(): FightRecord {
    return this.view.record;
  }

  /** Brings both sides onto the field. */
  lineUp(): void {
    const { record, view, currentTime } = this;
    // Who has just been put on his cell stays there; the first action waits as long as for those who fly in.
    const stands = record.isArranging();
    for (const warrior of [...record.attacker.warriorList, ...record.defender.warriorList]) {
      const cmd = stands
        ? WarriorAddCmd.create(view, currentTime, 1, LINE_UP_DELAY + WarriorAddCmd.lockTime)
        : WarriorAddCmd.create(view, currentTime + LINE_UP_DELAY);
      cmd.warrior = warrior;
      this.register(cmd);
    }
  }

  /** Puts a command on the timeline. The next action waits for its lock. */
  register(cmd: AbstractCmd): void {
    this.commands.push(cmd);
    this.regTime = Math.max(this.regTime, cmd.regTime + cmd.lockTime);
  }

  /** Nothing plays any more. */
  clear(): void {
    this.stop();
    this.motion.clear();
    while (this.commands.length) this.commands.pop()!.recover();
    this.endEffects();
  }

  /** How much faster than real time the fight plays from now on. */
  speed(rate: number | undefined): void {
    this.interval = this.delay / (rate || 1);
    this.view.timerLoop(this.interval, this, this.onTimer);
    clock.eachFrame(this.view, this, this.drawMotion);
  }

  stop(): void {
    this.interval = -1;
    this.view.clearTimer(this, this.onTimer);
    this.view.clearTimer(this, this.drawMotion);
  }

  /** Plays one frame. False: somebody talks, and the fight stands still. */
  update(quickEnd = false): boolean {
    const { record, view } = this;
    if (record.talking) return false;
    if (this.currentTime > this.regTime) {
      this.regTime = this.currentTime;
      this.translate(record);
      view.prepare();
    }
    this.runCommands();
    this.updateEffects(!record.quickEndMode);
    for (const id in view.warriorMap) view.warriorMap[id]!.update(!quickEnd);
    this.currentTime++;
    return true;
  }

  /** Turns the next actions into commands, up to the first one that has to be waited for. */
  translate(record: FightRecord): void {
    GuideView.check();
    const major = record.attacker.getMajorWarrior();
    if (record.actionIndex >= record.actionList.length && !GameData.fightData.formationPause) {
      if (record.majorWaitStartTime <= 0) record.majorWaitStartTime = DateUtil.now();
      this.view.waitAction();
      major?.event('WAIT_UPDATE');
      return;
    }
    major?.event('WAIT_UPDATE');
    this.view.clearWaitView();
    while (this.currentTime >= this.regTime) {
      const action = record.actionList[record.actionIndex];
      if (!action) return;
      record.buffOffset = {};
      this.translateOne(action);
      record.actionIndex++;
    }
  }

  /** An action that fails holds nobody up: the fight must reach its result. */
  translateOne(action: FightAction): void {
    const translate = translators[action.op ?? 0];
    if (!translate) {
      console.error(`unknown fight action op: ${action.op}`);
      if (ClientConfig.debug) this.regTime = NEVER;
      return;
    }
    try {
      translate(this.view, action);
    } catch (fault) {
      reportFault(fault, `fight action ${action.op}`);
    }
  }

  /** Lets the changes of life, morale and qi happen that are due. An action that sets numbers outright would else come before them. */
  settleNumbers(): void {
    this.runCommands((cmd) => cmd instanceof HPCmd || cmd instanceof MoraleCmd || cmd instanceof QiCmd);
  }

  /** Plays all that is known without showing it. */
  quickEnd(): void {
    const { record, isQuickEnd: wasQuickEnd, currentTime: from } = this;
    this.isQuickEnd = this.isSkipping = true;
    this.motion.clear();
    while (this.commands.length || (record.actionIndex < record.actionList.length && this.regTime < NEVER)) {
      if (!this.update(true)) break;
    }
    this.isSkipping = false;
    if (wasQuickEnd && this.currentTime === from) return;
    this.endEffects();
    this.view.showSkipped();
  }

  private onTimer(): void {
    this.sinceFrame = 0;
    if (this.record.quickEndMode) {
      this.quickEnd();
      // Where nothing is left to play, the frame asks for what is missing.
      this.update(true);
      return;
    }
    const picture = FightTeamSkillEffect.instance?.children ?? [];
    this.motion.begin([...this.view.container.children, ...this.view.textLayer.children, ...picture]);
    this.update();
    this.motion.end();
  }

  private drawMotion(ms: number): void {
    if (this.record.quickEndMode || this.record.talking) return;
    this.motion.draw(this.sinceFrame / this.interval);
    this.sinceFrame += ms;
  }

  private runCommands(which?: (cmd: AbstractCmd) => boolean): void {
    const { commands, currentTime } = this;
    for (let i = 0; i < commands.length; ) {
      const cmd = commands[i]!;
      if (cmd.regTime > currentTime || (which && !which(cmd))) {
        i++;
        continue;
      }
      let goesOn = currentTime < cmd.regTime + cmd.duration - 1;
      try {
        cmd.run(currentTime);
      } catch (fault) {
        reportFault(fault, cmd.constructor.name);
        goesOn = false;
      }
      if (goesOn) {
        i++;
        continue;
      }
      // Whatever it has opened may have closed the fight.
      if (commands[i] !== cmd) return;
      commands.splice(i, 1);
      cmd.recover();
    }
  }

  /** Moves the effects on. The earliest one that asks for an order of the fighters gets it. */
  private updateEffects(render: boolean): void {
    const { effectList } = this;
    let adjustType = ORDER_USUAL;
    for (let i = effectList.length - 1; i >= 0; i--) {
      const context = effectList[i]!;
      if (!context.effect.parent) {
        effectList.splice(i, 1);
        context.effect.recover();
        continue;
      }
      context.effect.update(render);
      adjustType = context.adjustType || adjustType;
    }
    if (adjustType === this.adjustType) return;
    this.adjustType = adjustType;
    this.view.adjustDepth();
  }

  private endEffects(): void {
    for (const { effect } of this.effectList.splice(0)) effect.recover();
  }
}
