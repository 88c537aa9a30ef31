import { GoodsCard, limitText, ShelfShopView, type Ware } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { Button } from '@/engine';
import type { ContestExchange } from '@/model/meta/career/ContestExchange';
import { CONTEST_TOKEN, getContestActivity } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';

/** Between the time and the tokens. */
const RULE_X = 386;

/** Raises "E_EXCHANGE" with its record. */
class ContestExchangeViewItem extends GoodsCard<ContestExchange> {
  protected override readonly events = { buy: 'E_EXCHANGE' };

  protected describe(exchange: ContestExchange): Ware {
    const { award, consume, limit } = exchange.getTemplate();
    return {
      award: award!,
      price: consume,
      limit: limit > 0 ? limitText('限購', limit - exchange.count, limit) : '',
      soldOut: !exchange.checkLimitBuyNum(),
    };
  }
}

/** What the tokens of the contest buy. */
export class ContestExchangeView extends ShelfShopView {
  readonly ruleBtn = new Button(skinUrl('rule'));

  constructor() {
    super({ title: '大賽兌換', card: ContestExchangeViewItem });
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.ruleBtn).pos(RULE_X, this.timeBox.y - 7).name = 'ruleBtn';
    this.setCurrency(CONTEST_TOKEN);
    this.setTime(getContestActivity()?.stopTime ?? 0, { pattern: '<#g>{0}<#n>後結束' });
    this.setGoods(Object.values(GameData.contestData.exchangeMap));
  }
}
