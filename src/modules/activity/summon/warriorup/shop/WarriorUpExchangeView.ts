import { type Exchange, ExchangeRow, fillParent, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { WarriorUpExchangeTemplate } from '@/conf/summon/summon';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import type layout from './WarriorUpExchangeView.layout';

/** Raises "EXCHANGE" with its exchange. */
class WarriorUpExchangeViewItem extends ExchangeRow<WarriorUpExchangeTemplate> {
  protected override readonly events = { exchange: 'EXCHANGE' };

  protected describe(exchange: WarriorUpExchangeTemplate): Exchange {
    const { award, consumeList: costs, limitNum: limit } = exchange;
    const count = GameData.upData.typeDic[exchange.type].exchangeInfo[exchange.id] ?? 0;
    const limitText = count >= limit ? '' : undefined;
    return { award: award!, costs, count, limit, limitPattern: '本期兌換{0}', limitText };
  }

  protected override alsoFollows({ type }: WarriorUpExchangeTemplate) {
    return [GameData.upData.typeDic[type]];
  }
}

export interface WarriorUpExchangeView extends Named<typeof layout> {}

/** What can be had for the tokens of the theme. */
export class WarriorUpExchangeView extends View {
  constructor(readonly upType: WarriorUpType) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    fillParent(this);
    this.createView('WarriorUpExchangeView');
    const { exchangeList } = this.upType;
    this.exchangeList.itemRender = WarriorUpExchangeViewItem;
    new ListEntrance(this.exchangeList, 'rise');
    this.exchangeList.array = exchangeList;
    this.nothingView.visible = !exchangeList.length;
  }
}
