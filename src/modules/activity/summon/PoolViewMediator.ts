import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractPopupMediator } from '@/view';
import { WarriorLotteryResultCmd } from '../commands';
import { loadScreenAhead } from './loadScreenAhead';
import type { PoolView } from './PoolView';

/** Drives the page of a pool. */
export abstract class PoolViewMediator<V extends PoolView> extends AbstractPopupMediator<V> {
  protected readonly service = this.getService(WarriorLotteryService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.oneBtn.on('click', this, () => this.lottery(1));
    view.tenBtn.on('click', this, () => this.lottery(TEN));
  }

  /** Whoever may draw here has the cards by then. */
  override preLoadAssets(): void {
    super.preLoadAssets();
    loadScreenAhead(new WarriorLotteryResultCmd());
  }

  protected abstract lottery(count: number): void;
}
