import type { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Updater } from '@/model/meta/Updater';
import { AbstractPopupMediator } from '@/view';
import type { ExchangeView } from './ExchangeView';

/** Drives a page of exchanges. */
export abstract class ExchangeViewMediator extends AbstractPopupMediator<ExchangeView> {
  /** Holds the exchanges. */
  protected abstract get data(): Updater;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_EXCHANGE', this, ({ templateId, consumeItem }: FestivalExchange) => {
      if (GameUtil.checkItemConsume(consumeItem, true, true)) this.exchange(templateId);
    });
    this.view.setData(this.data);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MONSTER_GET_EXCHANGE_DATA_SUCC', () => this.view.setData(this.data));
  }

  protected abstract exchange(templateId: number): void;
}
