import type { NoticeOf } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { FightViewMediator } from '../FightViewMediator';

/** Drives the fight against a boss whom another one may replace while it runs. */
export abstract class BossFightViewMediator extends FightViewMediator {
  /** Tells that he has been replaced. */
  protected abstract get bossChange(): NoticeOf;

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.bossChange, this.clearFight);
  }

  /** The server's answer closes the screen, as after any retreat. What is decided already plays on to its result. */
  clearFight(): void {
    const { data, finish, replay, review } = this.record;
    if (this.view.destroyed || finish || replay || review) return;
    TipsView.showAlert('首領已刷新，本場戰鬥結束');
    this.rpc('fightRO', 'giveUp', [data.id]);
  }
}
