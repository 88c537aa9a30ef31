import { ActivityHead, GoodsCard, limitText, SheetHeight, Shelves, type Ware } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import type { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { GameData } from '@/model/meta/GameData';
import { follow, type Updater } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './ExchangeView.layout';

export interface ExchangeLook {
  activityId: number;
  picture: string;
  title: string;
  /** The character of the seal. */
  mark: string;
  exchanges(): FestivalExchange[];
}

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

export interface ExchangeView extends Named<typeof layout> {}

/** What the goods of an event are exchanged for, four on a shelf. */
export abstract class ExchangeView extends AbstractFullPopup {
  private readonly shelves = new Shelves(FestivalExchangeViewItem, PER_SHELF);
  private head!: ActivityHead;

  constructor(private readonly look: ExchangeLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { activityId, picture, title, mark } = this.look;
    const activity = GameData.activityData.getActivity(activityId);
    this.head = this.headBox.addChild(new ActivityHead({ picture, focus: 0.75, title, mark }));
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.shelfBox.addChild(this.shelves);
    this.addChild(new SheetHeight(this.shelves));
  }

  /** Follows the data that holds the exchanges from now on. */
  setData(data: Updater): void {
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    const exchanges = this.look.exchanges();
    this.shelves.array = exchanges;
    this.nothingView.visible = !exchanges.length;
    // Its button leads to where more of it comes from.
    this.head.currencyView.itemId = exchanges[0]?.consumeItem.id ?? 0;
  }
}
