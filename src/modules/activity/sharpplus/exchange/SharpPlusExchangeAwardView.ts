import { type Exchange, ExchangeRow, jadeForMissing, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { SharpPlusExchangeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { addPageHead } from '../pageHead';
import type layout from './SharpPlusExchangeAwardView.layout';

export class SharpPlusExchangeAwardViewItem extends ExchangeRow<SharpPlusExchangeTemplate> {
  protected describe(exchange: SharpPlusExchangeTemplate): Exchange {
    const { sharpData } = GameData;
    const { award, consumeList: costs, limitNum: limit } = exchange;
    return {
      award: award ?? new AwardItem(),
      costs,
      makeUp: sharpData.nextNoConfirm ? jadeForMissing(costs) : undefined,
      limit,
      count: sharpData.getExchangeCount(exchange),
      remind: sharpData.isReminded(exchange),
    };
  }

  protected override alsoFollows() {
    return [GameData.sharpData];
  }
}

export interface SharpPlusExchangeAwardView extends Named<typeof layout> {}

/** What the event's goods are exchanged for. Rows raise "E_EXCHANGE" and "E_CHECKBOX". */
export class SharpPlusExchangeAwardView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    addPageHead(this.headBox, { picture: 'exchange', title: '鋒芒兌換', mark: '兌', rule: 4006 });
    this.itemList.itemRender = SharpPlusExchangeAwardViewItem;
    new ListEntrance(this.itemList, 'slide');
    follow(this, GameData.sharpData, this.draw);
    this.draw();
  }

  /** What is sold out lies below the rest. */
  private draw(): void {
    const { sharpData } = GameData;
    const exchanges = GameConfig.getSheetList('sharpPlusExchange', 'id');
    this.itemList.array = exchanges.sort((a, b) => +sharpData.isSoldOut(a) - +sharpData.isSoldOut(b) || a.id - b.id);
    this.nothingView.visible = !exchanges.length;
  }
}
