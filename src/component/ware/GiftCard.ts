import type { Named } from '@/component/layout';
import { skins, skinUrl } from '@/component/layout/skins';
import { gold, onPaper, quality } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import type { Updater } from '@/model/meta/Updater';
import { AwardCell } from '../claim/AwardCell';
import { AwardStrip } from '../claim/AwardStrip';
import { showRedDot } from '../control/showRedDot';
import { writeIn } from '../control/writeIn';
import { type ItemLike, templateOf } from '../item/shown';
import { type Events, RecordCell } from '../list/RecordCell';
import { drawTag } from './drawTag';
import type layout from './GiftCard.layout';
import { dressNoPrice, dressPrice, type Price, purseOf } from './price';
import { type Barred, WareCover } from './WareCover';

export interface Gift extends Barred {
  title: string;
  /** The first is the large one. */
  awards: readonly ItemLike[];
  price: Price;
  /** How many are left, as `limitText` writes it. */
  limit?: string;
  /** On a ribbon: "超值". */
  tag?: string;
  /** On the card, while it can be bought. What is free has one on its price anyway. */
  dot?: boolean;
}

/** `middle`: of the large award. */
const FORMS = {
  large: { width: 212, height: 386, middle: 136, disc: skins.wareDisc.width, cell: 104 },
  small: { width: 198, height: 278, middle: 114, disc: 132, cell: 88 },
};
/** A large award without others comes down and is larger. */
const ALONE = { drop: 32, scale: 1.1 };
const SMALL_CELL = 58;

export interface GiftCard extends Named<typeof layout> {}

/**
 * A pack of awards for a price. A tap on it is the action `buy`, on a locked one `locked`, and nothing once it is sold out; its
 * awards tell what they are.
 */
export abstract class GiftCard<Source = unknown> extends RecordCell<Source, Gift, 'buy' | 'locked'> {
  protected override readonly events: Events<'buy' | 'locked'> = { buy: 'E_BUY' };
  readonly mainAward: AwardCell;
  readonly awardList = new AwardStrip(SMALL_CELL, 'center');
  private readonly tagLayer = new Sprite();
  private readonly cover: WareCover;

  /** The small form shows only the first award. */
  constructor(private readonly form: keyof typeof FORMS = 'large') {
    super();
    const { width, height, middle, cell } = FORMS[form];
    this.createView('GiftCard');
    this.size(width, height);
    this.mainAward = new AwardCell(cell);
    this.awardList.pos(14, 214);
    this.awardList.visible = form === 'large';
    this.cover = new WareCover(width, height, middle);
    this.addChildren(this.mainAward, this.awardList, this.tagLayer, this.cover);
    this.pays = true;
    this.on('click', this, this.onTap);
  }

  protected override drawsFrom({ price }: Gift): Updater[] {
    return purseOf(price);
  }

  protected override reset(): void {
    this.awardList.rewind();
    this.cover.reset();
  }

  protected draw(gift: Gift): void {
    const [first = null, ...others] = gift.awards;
    this.awardList.width = this.width - 28;
    this.cover.width = this.width;
    writeIn(this.titleBox, gift.title, { on: 'dark', font: 'title', size: 26, color: gold[100], align: 'center' });
    this.showMain(first, this.awardList.visible && !others.length);
    if (this.awardList.visible) this.awardList.setAwards(others);
    // What it requires stands in their place.
    const hasReason = typeof gift.locked === 'string';
    this.button.visible = !hasReason;
    writeIn(this.limitBox, hasReason ? '' : gift.limit, { size: 20, color: onPaper.soft, align: 'center' });
    if (gift.locked || gift.soldOut) dressNoPrice(this.button, gift.locked ? '待解鎖' : '售罄');
    else dressPrice(this.button, gift.price);
    showRedDot(this, !!gift.dot && !gift.locked && !gift.soldOut, this.width - 8, 8);
    this.tagLayer.graphics.clear();
    drawTag(this.tagLayer.graphics, gift.tag, -3, 54);
    this.cover.show(gift);
  }

  /** The large award before its disc. Without others it takes their room. */
  private showMain(award: ItemLike | null, isAlone: boolean): void {
    const { mainAward, discBox, cover, width } = this;
    const { middle, disc, cell } = FORMS[this.form];
    const scale = isAlone ? ALONE.scale : 1;
    const y = isAlone ? middle + ALONE.drop : middle;
    const grade = Math.max(0, Math.min(quality.length, templateOf(award)?.color ?? 1) - 1);
    const tint = quality[grade].line;
    const size = disc * scale;
    discBox.graphics.clear();
    drawPicture(discBox.graphics, skinUrl('wareDisc'), (width - size) / 2, y - size / 2 + 4, size, size, { tint });
    mainAward.scale(scale).pos((width - cell * scale) / 2, y - (cell * scale) / 2);
    mainAward.dataSource = award;
    cover.middle = y;
  }

  private onTap(): void {
    const { data } = this;
    if (data && !data.soldOut) this.raise(data.locked ? 'locked' : 'buy');
  }
}
