import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { fontSize, onDark, onPaper } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { measureRichText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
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
/** Of what a locked good requires: lines wrap at `width`, and are drawn no wider than `room`. */
const REASON = { y: 100, height: 60, width: 156, room: 120 };
const LINE_BREAK = /<br\s*\/?>|\n/g;

export interface GoodsCard extends Named<typeof layout> {}

/** One good on a shelf. A tap is the action `buy`; a good that is locked or sold out says so instead. */
export abstract class GoodsCard<Source = unknown> extends RecordCell<Source, Ware, 'buy'> {
  protected override readonly events = { buy: 'E_BUY' };
  readonly award = new AwardCell(CELL);
  private readonly tagLayer = new Sprite();
  private readonly cover: WareCover;
  private readonly reasonPlate = new Sprite();
  private readonly reasonBox = new Sprite().size(REASON.width, REASON.height);

  constructor() {
    super();
    this.createView('GoodsCard');
    this.cover = new WareCover(this.width, this.height, 56);
    this.addChildren(this.award, this.tagLayer, this.cover, this.reasonPlate);
    TextureUtil.drawSkin(this.reasonPlate.graphics, 'veil', 8, REASON.y, this.width - 16, REASON.height);
    this.reasonPlate
      .addChild(this.reasonBox)
      .pivot(REASON.width / 2, 0)
      .pos(this.width / 2, REASON.y);
    this.pays = true;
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
    const reason = typeof ware.locked === 'string' ? ware.locked : '';
    this.award.pos((this.width - CELL) / 2, limit || reason ? 11 : 22).dataSource = ware.award;
    writeIn(this.limitBox, limit, { size: 18, color: onPaper.soft, align: 'center' });
    dressPrice(button, ware.price);
    // On the button it would hide the count.
    showRedDot(button, false);
    showRedDot(this, !isBarred && (ware.dot ?? isFree(ware.price)), this.width - 8, 8);
    tagLayer.graphics.clear();
    drawTag(tagLayer.graphics, ware.discount, -4, 10);
    this.cover.show({ soldOut: ware.soldOut, locked: !!ware.locked });
    button.visible = !reason;
    this.drawReason(reason);
  }

  /** It stands in place of the price. A long line gets narrower, since smaller letters couldn't be read. */
  private drawReason(reason: string): void {
    const { width } = measureRichText(TextUtil.parse(reason), {
      font: 'body',
      size: fontSize.tiny,
      color: onDark.text,
    });
    this.reasonPlate.visible = !!reason;
    this.reasonBox.scaleX = Math.min(1, REASON.room / Math.min(width || 1, REASON.width));
    writeIn(this.reasonBox, reason, { on: 'dark', size: fontSize.tiny, align: 'center' });
  }

  private onTap(): void {
    const { locked, soldOut } = this.data ?? {};
    if (locked === true) return;
    if (locked) TipsView.showAlert(locked.replace(LINE_BREAK, ''));
    else if (soldOut) TipsView.showAlert('已售罄');
    else this.raise('buy');
  }
}
