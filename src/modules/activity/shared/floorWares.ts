import { CountPopup, limitText, mostToBuy } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { type Goods, TipsView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator, openPopup } from '@/view';

/** A ware of a `FloorShopView` of which one can take several. */
export interface FloorWare {
  award: AwardItem | null;
  consume: Goods | null;
  /** 0: any number. */
  limit: number;
  left: number;
}

type Exchange = (count: number) => void;

/** How many of a ware. */
class FloorWareCountView extends CountPopup {
  constructor(
    { award, consume, limit, left }: FloorWare,
    readonly exchange: Exchange,
  ) {
    super({
      title: '兌換',
      buyLabel: '兌換',
      item: award ?? undefined,
      max: () => mostToBuy({ left: limit > 0 ? left : undefined, price: consume }),
      limit: () => (limit > 0 ? limitText('限兌', left, limit) : ''),
      price: (count) => consume && { id: consume.id, num: consume.num * count },
    });
  }
}

export class FloorWareCountViewMediator extends AbstractPopupMediator<FloorWareCountView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(this, (count) => {
      view.exchange(count);
      this.removeMediator(this);
    });
  }
}

/** Asks how many where there are several. */
export function exchangeWare(ware: FloorWare, exchange: Exchange, mediator = FloorWareCountViewMediator): void {
  if (ware.consume && !GameUtil.checkItemConsume(ware.consume, true, true)) return;
  if (ware.left > 1) openPopup(mediator, FloorWareCountView, ware, exchange);
  else exchange(1);
}

/** `rest`: what must still be spent. */
export function tellWhatOpensFloor(rest: Goods | null | undefined): void {
  if (!rest) return;
  const lack = `${rest.num}${GameConfig.getItemTemplate(rest.id)?.name ?? ''}`;
  TipsView.showAlert(GameResource.fill('再消耗{0}可解鎖本層禮包', lack));
}
