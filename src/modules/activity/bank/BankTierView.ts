import { AwardCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite, View } from '@/engine';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import type layout from './BankTierView.layout';
import { awardsOf, JADE } from './tiers';

/** The days lie in lines of two and three in turn. */
const LINES = [2, 2, 3];
const CELL = 84;
const STEP = { x: 98, y: 160 };

export interface BankTierView extends Named<typeof layout> {}

/** One of the bank's tiers, with an award of each day. */
export class BankTierView extends View {
  constructor(readonly shopItemId: number) {
    super();
    this.createView('BankTierView');
    const template = GameConfig.getShopItemTemplate(shopItemId);
    const days = GameConfig.getSheetList('bank', 'id');
    this.nameLabel.text = template?.name ?? '';
    this.buyBtn.label = GameResource.getResource('{0}NT$', template?.getPayItemTemplate()?.money ?? 0);
    let index = 0;
    for (const [line, count] of LINES.entries()) {
      for (let column = 0; column < count && index < days.length; column++) {
        const x = this.width / 2 + (column - (count - 1) / 2) * STEP.x;
        const awards = AwardItem.newAwardItemList(awardsOf(days[index++], shopItemId));
        this.addDay(awards, index, index === days.length, x, line * STEP.y);
      }
    }
    const jade = days.reduce(
      (sum, day) => sum + (awardsOf(day, shopItemId).find(({ id }) => id === JADE)?.num ?? 0),
      0,
    );
    writeIn(this.sumBox, `共返 ${TextUtil.getSmallPriceText(jade, JADE, onPaper.good)}`, { size: 24, align: 'center' });
  }

  /** Jade comes every day. The last one has something more. */
  private addDay(awards: AwardItem[], day: number, isLast: boolean, x: number, y: number): void {
    const cell = this.dayBox.addChild(new AwardCell(CELL)).pos(x - CELL / 2, y);
    cell.dataSource = awards.at(isLast ? -1 : 0) ?? null;
    const caption = this.dayBox.addChild(new Sprite().size(STEP.x, 28)).pos(x - STEP.x / 2, y + CELL + 6);
    writeIn(caption, GameResource.getResource('第{0}天', day), { size: 20, align: 'center', color: onPaper.soft });
  }
}
