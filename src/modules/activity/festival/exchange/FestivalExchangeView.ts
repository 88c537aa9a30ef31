import { ActivityHead, GoodsCard, limitText, Shelves, type Ware } from '@/component';
import type { Named } from '@/component/layout';
import type { FestivalData } from '@/model/meta/festival/FestivalData';
import type { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalExchangeView.layout';

const ACTIVITY = 6011;
const PER_SHELF = 4;

/** Raises "E_EXCHANGE" with the exchange. */
class FestivalExchangeViewItem extends GoodsCard<FestivalExchange> {
  protected override readonly events = { buy: 'E_EXCHANGE' };

  protected describe(exchange: FestivalExchange): Ware {
    const { award, consumeItem, count, limitBuy } = exchange;
    return {
      award: AwardItem.create(award),
      price: consumeItem,
      limit: limitText('限兌', limitBuy - count, limitBuy),
      soldOut: count >= limitBuy,
      dot: exchange.hasTip(),
    };
  }
}

export interface FestivalExchangeView extends Named<typeof layout> {}

/** What the festival's goods are exchanged for. */
export class FestivalExchangeView extends AbstractFullPopup {
  private readonly shelves = new Shelves(FestivalExchangeViewItem, PER_SHELF);
  private head!: ActivityHead;

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ACTIVITY);
    this.head = new ActivityHead({ picture: 'ui/bg/festival/exchange.jpg', title: '節慶兌換', mark: '兌' });
    this.headBox.addChild(this.head);
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.shelfBox.addChild(this.shelves);
  }

  setData(festivalData: FestivalData): void {
    follow(this, festivalData, this.draw);
    this.draw();
  }

  private draw(): void {
    const exchanges = GameData.festivalData.getExchangeList();
    this.shelves.array = exchanges;
    this.nothingView.visible = !exchanges.length;
    // Its button leads to where more of it comes from.
    this.head.currencyView.itemId = exchanges[0]?.consumeItem.id ?? 0;
  }
}
