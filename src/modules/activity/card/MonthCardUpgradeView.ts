/*
 * Sets the card's present level beside the next one and shows the price of the step. The rows and
 * the cost are built once, and setData fills both from the month card templates of the two levels.
 */
import { AttrRows, CostRow } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Card } from '@/model/meta/shop/Card';
import { AbstractPopup } from '@/view';
import type layout from './MonthCardUpgradeView.layout';

export interface MonthCardUpgradeView extends Named<typeof layout> {}

/** What the month card's next level adds, and what it costs. */
export class MonthCardUpgradeView extends AbstractPopup {
  card = new Card(Card.MONTH);

  private readonly rows = new AttrRows({ width: 500 });
  private readonly costRow = new CostRow({ width: 500 });

  override createChildren(): void {
    super.createChildren();
    this.rowsBox.addChild(this.rows);
    this.costBox.addChild(this.costRow);
  }

  setData(card: Card): void {
    this.card = card;
    const now = GameConfig.getMonthCardTemplate(card.level);
    // At the highest level there is no next template, so the present one is compared with itself.
    const next = GameConfig.getMonthCardTemplate(card.level + 1) ?? now;
    // Goes by the next level's awards and finds today's amount by id: 5 now and 8 then give 5 and
    // 8, while an award that is new at that level starts from 0.
    const daily = (next?.awards ?? []).map((award) => ({
      name: `每日${award.getTemplate().name}`,
      value: now?.awards.find(({ id }) => id === award.id)?.num ?? 0,
      next: award.num,
    }));
    this.rows.setData([{ name: '月卡等級', value: card.level, next: next?.level }, ...daily]);
    // The price stands in the template of the level that is left, not of the one that is reached.
    this.costRow.setData(now?.item ? [ConsumeItem.createBy(now.item.id, now.item.num)] : []);
  }
}
