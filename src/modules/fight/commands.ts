import { Command, Facade } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { type Callback, runCallback, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightSkill } from '@/model/meta/fight/FightSkill';
import { GameData } from '@/model/meta/GameData';

/** Screens of fights and their formations. */
abstract class FightCommand<C = undefined> extends Command<C> {
  static override readonly module = 'fight';
}

/** A fight that no screen has taken must not stand in the way of the next one. */
abstract class FightRecordCommand extends FightCommand<FightRecord> {
  override initRes(): string[] {
    return [this.context.getBackground()];
  }

  /** What has ended on its way would lie over the scene for ever. */
  override run(): void {
    if (GameData.fightData.fight === this.context) super.run();
  }

  override notOpened(): void {
    Facade.notify('FIGHT_NOT_OPENED', this.context);
  }
}

export class FightCmd extends FightRecordCommand {
  /** Fighters who come without a body, or a blow without its number, would spoil the beginning. */
  override initRes(): string[] {
    return AssetsUtil.getFightResources(this.context);
  }
}

export interface FightResultContext {
  result: FightResultAction;
  record: FightRecord;
  /** Seconds until the result closes by itself; 0: it stays. */
  countDown: number;
  /** Runs when it has closed. */
  callback?: Callback;
}

/** Without a screen a few words tell how the fight has ended. */
export class FightResultCmd extends FightCommand<FightResultContext> {
  override notOpened(): void {
    const { record } = this.context;
    TipsView.showAlert(record.isWin() ? '戰鬥勝利' : '戰鬥失敗');
    Facade.notify('FIGHT_NOT_OPENED', record);
  }
}
export class SwordTrainFightResultCmd extends FightResultCmd {}

export interface FightSkillLearnContext {
  skill: FightSkill;
  /** Adds the skill to those that can be chosen. */
  callback: Callback;
  /** The first free one among those that can be chosen: there it flies. */
  slot: () => Sprite | null;
}

/** The protagonist has learnt a skill during the fight. */
export class FightSkillLearnCmd extends FightCommand<FightSkillLearnContext> {
  override notOpened(): void {
    runCallback(this.context.callback);
  }
}

/** Formations before a fight, by its kind. */
export class FightFormationCmd extends FightRecordCommand {}
export class ApexPreFightFormationCmd extends FightRecordCommand {}
export class ArenaFightFormationCmd extends FightRecordCommand {}
export class ClanBattleFightFormationCmd extends FightRecordCommand {}
export class DragonPreFightFormationCmd extends FightRecordCommand {}
/** Here the server knows of no fight yet. */
export class GuTowerFightFormationCmd extends FightCommand<FightRecord> {
  override notOpened(): void {
    Facade.notify('GU_TOWER_FORMATION_RETURN');
  }
}
/** What the stars of that point of the gu tower ask for. */
export class GuTowerConditionCmd extends FightCommand<number> {}
export class ResonateArenaFightFormationCmd extends FightRecordCommand {}
export class SharpPlusFightFormationCmd extends FightRecordCommand {}
/** The teams that the player keeps for a kind of fights, by its type of formation. */
export class ArenaFormationCmd extends FightCommand<number> {}
export class ResonateArenaFormationCmd extends FightCommand<number> {}
/** Between two waves of a fight that is on. */
export class SwordTrainFightFormationCmd extends FightRecordCommand {}
