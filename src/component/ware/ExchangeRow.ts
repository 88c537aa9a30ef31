import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Service } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { Rect } from '@/engine';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Updater } from '@/model/meta/Updater';
import { payInTurn } from '@/model/service/common/pay/payInTurn';
import { payAsRead } from '@/model/service/common/pay/Quote';
import { GameResource } from '@/utils/GameResource';
import { dressButton } from '../control/dress';
import { Stamp } from '../control/Stamp';
import { writeIn } from '../control/writeIn';
import { CostCell } from '../item/CostCell';
import { ItemViewWithNameV_88_80 } from '../item/captioned';
import type { ItemLike } from '../item/shown';
import { type Events, RecordRow } from '../list/RecordCell';
import type layout from './ExchangeRow.layout';
import { dressPrice, purseOf } from './price';

export interface Exchange {
  award: ItemLike;
  costs: readonly ConsumeItem[];
  /** What makes up for goods that lack, once the player wants no question about it: the button names it. */
  makeUp?: Goods;
  /** How often it was made, and how often it may be. 0: without end. */
  count: number;
  limit: number;
  /** Has both at "{0}". */
  limitPattern?: string;
  /** In place of both, where other pages beside it tell what is left. */
  limitText?: string;
  /** The state of the box 兌換提醒. Without it there is none. */
  remind?: boolean;
}

const COST_CELL = 80;
/** Of the list: long counts are wider than their cell. */
const COST_MARGIN = 18;
const SIGN = { font: 'title', size: 36, color: onPaper.soft, align: 'center' } as const;

class Cost extends CostCell {
  constructor() {
    super(COST_CELL, COST_CELL - 8);
  }
}

export interface ExchangeRow extends Named<typeof layout> {}

/**
 * An award for some things of the bag. Actions: `exchange`, also while something is lacking, and `remind` with the state that
 * the player wishes. The box shows that at once, and after a refusal again what the record says.
 */
export abstract class ExchangeRow<Source = unknown> extends RecordRow<Source, Exchange, 'exchange' | 'remind'> {
  protected override readonly events: Events<'exchange' | 'remind'> = { exchange: 'E_EXCHANGE', remind: 'E_CHECKBOX' };
  readonly award = new ItemViewWithNameV_88_80();
  readonly stamp = new Stamp();
  /** How the player has left the box, until the server has answered. */
  private wished: boolean | null = null;

  constructor() {
    super();
    this.createView('ExchangeRow');
    const { stateBox, remindBox } = this;
    this.addChild(this.award).pos(22, 18);
    stateBox.addChild(this.stamp).pos(stateBox.width / 2, stateBox.height / 2);
    writeIn(this.equalsBox, '=', SIGN);
    this.costList.itemRender = Cost;
    this.button.clickHandler = () => this.exchange();
    remindBox.hitArea = new Rect(-12, -12, this.side.width, 48);
    remindBox.clickHandler = () => {
      this.wished = remindBox.selected;
      this.raise('remind', remindBox.selected);
    };
  }

  protected override drawsFrom({ costs, makeUp }: Exchange): Updater[] {
    return [...costs, makeUp].flatMap(purseOf);
  }

  /** What is there for it shows once the exchange before is answered. */
  private exchange(): void {
    const { dataSource: record, data } = this;
    if (record === null) return;
    const exchange = () => this.raiseFor(record, 'exchange');
    payInTurn(record, () => payAsRead(this.describe(record).makeUp, data?.makeUp, exchange));
  }

  protected override reset(): void {
    this.costList.scrollTo(0);
    this.stamp.reset();
    this.wished = null;
  }

  protected draw(exchange: Exchange): void {
    const { award, costs, makeUp, count, limit, limitPattern = '本期限兌{0}', limitText, remind } = exchange;
    const { stateBox, limitBox, remindBox } = this;
    const isDone = limit > 0 && count >= limit;
    const isPayable = GameUtil.checkItemConsumeList(costs);
    this.award.dataSource = award;
    this.drawCosts(costs);
    remindBox.visible = remind !== undefined;
    if (!Service.isChoosing) this.wished = null;
    remindBox.selected = this.wished ?? !!remind;
    stateBox.y = (this.height - stateBox.height + (remindBox.visible ? 36 : 0) - (limit > 0 ? limitBox.height : 0)) / 2;
    limitBox.y = stateBox.y + stateBox.height + 4;
    const kind = isPayable ? 'primary' : 'secondary';
    if (makeUp?.num && !isDone) dressPrice(this.button, makeUp);
    else dressButton(this.button, isDone ? null : { label: '兌換', kind, dot: isPayable });
    this.stamp.show(isDone ? '已兌換' : '');
    const made = `<${isDone ? onPaper.bad : onPaper.good}>${count}/${limit}<#n>`;
    const text = limit > 0 ? (limitText ?? GameResource.fill(limitPattern, made)) : '';
    writeIn(limitBox, text, { size: 20, color: onPaper.soft, align: 'center' });
  }

  private drawCosts(costs: readonly ConsumeItem[]): void {
    const { costList } = this;
    const { graphics, cellWidth, spaceX } = costList;
    costList.array = [...costs];
    graphics.clear();
    for (let i = 1; i < costs.length; i++) {
      graphics.fillText('+', COST_MARGIN + i * cellWidth - spaceX / 2, COST_CELL / 2, { ...SIGN, valign: 'middle' });
    }
  }
}
