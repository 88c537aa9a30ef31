import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractPopupMediator } from '@/view';
import { loadCardsAhead } from './loadCardsAhead';
import type { PoolView } from './PoolView';

/** Drives the page of a pool. */
export abstract class PoolViewMediator<V extends PoolView> extends AbstractPopupMediator<V> {
  protected readonly service = this.getService(WarriorLotteryService);
  override readonly preLoadAssets = loadCardsAhead;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.oneBtn.on('click', this, () => this.lottery(1));
    view.tenBtn.on('click', this, () => this.lottery(TEN));
  }

  protected abstract lottery(count: number): void;
}
