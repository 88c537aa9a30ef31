import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Sprite } from '@/engine';
import type { Updater } from '@/model/meta/Updater';
import { AwardCell } from '../claim/AwardCell';
import { showRedDot } from '../control/showRedDot';
import { writeIn } from '../control/writeIn';
import type { ItemLike } from '../item/shown';
import { RecordCell } from '../list/RecordCell';
import { drawTag } from './drawTag';
import type layout from './GoodsCard.layout';
import { dressPrice, isFree, type Price, purseOf } from './price';
import { type Barred, WareCover } from './WareCover';

export interface Ware extends Barred {
  award: ItemLike;
  price: Price;
  /** How many are left, as `limitText` writes it. */
  limit?: string;
  /** On a ribbon: "8折". */
  discount?: string;
  /** Without it, what is free has one. */
  dot?: boolean;
}

const CELL = 80;
const LINE_BREAK = /<br\s*\/?>|\n/g;

export interface GoodsCard extends Named<typeof layout> {}

/** One good on a shelf. A tap is the action `buy`; a good that is locked or sold out says so instead. */
export abstract class GoodsCard<Source = unknown> extends RecordCell<Source, Ware, 'buy'> {
  protected override readonly events = { buy: 'E_BUY' };
  readonly award = new AwardCell(CELL);
  private readonly tagLayer = new Sprite();
  private readonly cover: WareCover;

  constructor() {
    super();
    this.createView('GoodsCard');
    this.cover = new WareCover(this.width, this.height, 56);
    this.addChildren(this.award, this.tagLayer, this.cover);
    this.on('click', this, this.onTap);
  }

  protected override drawsFrom({ price }: Ware): Updater[] {
    return purseOf(price);
  }

  protected override reset(): void {
    this.cover.reset();
  }

  protected draw(ware: Ware): void {
    const { button, tagLayer } = this;
    const isBarred = !!(ware.soldOut || ware.locked);
    const limit = ware.locked ? '' : ware.limit;
    this.award.pos((this.width - CELL) / 2, limit ? 11 : 22).dataSource = ware.award;
    writeIn(this.limitBox, limit, { size: 18, color: onPaper.soft, align: 'center' });
    dressPrice(button, ware.price);
    // On the button it would hide the count.
    showRedDot(button, false);
    showRedDot(this, !isBarred && (ware.dot ?? isFree(ware.price)), this.width - 8, 8);
    tagLayer.graphics.clear();
    drawTag(tagLayer.graphics, ware.discount, -4, 10);
    this.cover.show(ware);
  }

  private onTap(): void {
    const { locked, soldOut } = this.data ?? {};
    if (locked === true) return;
    if (locked) TipsView.showAlert(locked.replace(LINE_BREAK, ''));
    else if (soldOut) TipsView.showAlert('已售罄');
    else this.raise('buy');
  }
}
