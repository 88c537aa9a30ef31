import type { NoticeOf } from '@/core/mvc';
import { FightViewMediator } from '../FightViewMediator';

/** Drives the fight against a boss whom another one may replace while it runs. */
export abstract class BossFightViewMediator extends FightViewMediator {
  /** Tells that he has been replaced. */
  protected abstract get bossChange(): NoticeOf;

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.bossChange, this.clearFight);
  }

  /** The server's answer closes the screen, as after any retreat. */
  clearFight(): void {
    if (!this.view.destroyed) this.rpc('fightRO', 'giveUp', [this.record.data.id]);
  }
}
