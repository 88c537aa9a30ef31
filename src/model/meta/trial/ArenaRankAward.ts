import { GameConfig } from '@/conf/GameConfig';
import type { ArenaRankTargetTemplate } from '@/conf/trial/trial';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** What is paid once for having reached a rank. */
export class ArenaRankAward extends Flagable {
  received = false;
  canReceive = false;

  constructor(readonly templateId = 0) {
    super();
  }

  /** All those of a ladder, the easiest first. */
  static listOf(ladder: number): ArenaRankAward[] {
    return GameConfig.getGroup('arenaRankTarget', 'type', ladder).map(({ id }) => new ArenaRankAward(id));
  }

  getTemplateId(): number {
    return this.templateId;
  }

  getTemplate(): ArenaRankTargetTemplate {
    return GameConfig.getArenaRankTargetTemplate(this.templateId)!;
  }

  isCanReceive(): boolean {
    return this.canReceive;
  }

  isReceived(): boolean {
    return this.received;
  }

  /** It waits to be claimed. */
  get isDue(): boolean {
    return this.canReceive && !this.received;
  }

  /** Takes its state from the profile. */
  refresh(canReceive: boolean): void {
    const received = GameData.profile.commonData.arenaRankReceiveds.includes(this.templateId);
    if (received === this.received && canReceive === this.canReceive) return;
    this.received = received;
    this.canReceive = canReceive;
    this.update();
  }
}
