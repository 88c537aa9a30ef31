import { AwardCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper, quality } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { drawPicture, Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './BankTierView.layout';
import { awardsOf } from './tiers';

/** The days lie in two lines of three. The last one, which pays something more, stands below them before a disc. */
const COLUMNS = 3;
const CELL = 84;
const STEP = { x: 98, y: 134 };
const LAST = { size: 120, y: 306, disc: 184 };

export interface BankTierView extends Named<typeof layout> {}

/** One of the bank's tiers, with an award of each day. */
export class BankTierView extends View {
  constructor(readonly shopItemId: number) {
    super();
    this.createView('BankTierView');
    const template = GameConfig.getShopItemTemplate(shopItemId);
    const days = GameConfig.getSheetList('bank', 'id');
    this.nameLabel.text = template?.name ?? '';
    this.buyBtn.label = GameResource.fill('{0}NT$', template?.getPayItemTemplate()?.money ?? 0);
    for (const [i, day] of days.entries()) {
      const awards = AwardItem.generate(awardsOf(day, shopItemId));
      const x = this.width / 2 + ((i % COLUMNS) - 1) * STEP.x;
      const caption = GameResource.fill('第{0}天', i + 1);
      if (i < days.length - 1) this.addDay(awards[0], caption, x, Math.floor(i / COLUMNS) * STEP.y, CELL);
      else this.addLastDay(awards.at(-1), caption);
    }
    const all = AwardItem.generate(
      days.flatMap((day) => awardsOf(day, shopItemId)),
      true,
    );
    writeIn(this.sumBox, `共返 ${listOf(all)}`, { size: 20, align: 'center' });
  }

  private addLastDay(award: AwardItem | undefined, caption: string): void {
    const { size, y, disc } = LAST;
    const middle = this.width / 2;
    const tint = quality[Math.max(0, (award?.getTemplate()?.color ?? 1) - 1)].line;
    const [left, top] = [middle - disc / 2, y + (size - disc) / 2];
    drawPicture(this.dayBox.graphics, skinUrl('wareDisc'), left, top, disc, disc, { tint });
    this.addDay(award, `${caption}：${award?.getTemplate()?.name ?? ''}`, middle, y, size);
  }

  private addDay(award: AwardItem | undefined, caption: string, x: number, y: number, size: number): void {
    const cell = this.dayBox.addChild(new AwardCell(size)).pos(x - size / 2, y);
    cell.dataSource = award ?? null;
    const box = this.dayBox.addChild(new Sprite().size(this.width, 28)).pos(x - this.width / 2, y + size + 6);
    writeIn(box, caption, { size: 20, align: 'center', color: onPaper.soft });
  }
}

const listOf = (goods: readonly AwardItem[]) =>
  goods
    .map(({ id, num }) => TextUtil.getSmallPriceText(GameResource.getLongNumber(num), id, onPaper.good, true))
    .join(' ');
