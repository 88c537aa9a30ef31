import { Command, Facade } from '@/core/mvc';
import type { FightResultAction } from '@/model/meta/FightAction';
import type { FightRecord } from '@/model/meta/FightRecord';
import { AssetsUtil } from '@/utils/AssetsUtil';

/** Screens of fights and their formations. */
abstract class FightCommand<C = any> extends Command<C> {
  static override readonly module = 'fight';
}

/** A fight that no screen has taken must not stand in the way of the next one. */
abstract class FightRecordCommand extends FightCommand<FightRecord> {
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

export class FightResultCmd extends FightCommand<{
  result: FightResultAction;
  record: FightRecord;
  countDown: number;
}> {}

/** Formations before a fight, by its kind. */
export class FightFormationCmd extends FightRecordCommand {}
export class ApexPreFightFormationCmd extends FightRecordCommand {}
export class ArenaFightFormationCmd extends FightRecordCommand {}
export class ClanBattleFightFormationCmd extends FightRecordCommand {}
export class DragonPreFightFormationCmd extends FightRecordCommand {}
export class ResonateArenaFightFormationCmd extends FightRecordCommand {}
export class SharpPlusFightFormationCmd extends FightRecordCommand {}
