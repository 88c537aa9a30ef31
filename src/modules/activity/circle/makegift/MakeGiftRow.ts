import { AwardStrip, dressButton, dressGround, type Events, limitText, RecordCell, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';
import type { MakeGift } from '@/model/meta/circle/MakeGift';
import type { MakeGiftSlot } from '@/model/meta/circle/MakeGiftSlot';
import { GameResource } from '@/utils/GameResource';
import type layout from './MakeGiftRow.layout';
import { SlotCell } from './SlotCell';

/** A slot on the page. */
export class CircleMakeAwardItemView extends SlotCell {
  protected override readonly events = { pick: 'MAKE_AWARD' };

  constructor() {
    super(88);
  }
}

interface Pack {
  name: string;
  slots: readonly MakeGiftSlot[];
  gift: MakeGift;
}

const MOST_SLOTS = 4;
const SLOT_STEP = 102;

export interface MakeGiftRow extends Named<typeof layout> {}

/** A pack with its slots. Actions: `make` while one is empty, then `buy`. */
export class MakeGiftRow extends RecordCell<MakeGift, Pack, 'make' | 'buy'> {
  protected override readonly events: Events<'make' | 'buy'> = { make: 'E_MAKE', buy: 'E_BUY' };
  private readonly slots = Array.from({ length: MOST_SLOTS }, () => new CircleMakeAwardItemView());
  private readonly awardList = new AwardStrip(54);
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('MakeGiftRow');
    const { slotBox, awardBox, stateBox } = this;
    for (const [i, slot] of this.slots.entries()) slotBox.addChild(slot).x = i * SLOT_STEP;
    awardBox.addChild(this.awardList).width = awardBox.width;
    stateBox.addChild(this.stamp).pos(stateBox.width / 2, stateBox.height / 2);
    writeIn(this.sureBox, '必得', { font: 'title', size: 22, color: onPaper.soft });
    this.button.clickHandler = () => this.raise(this.dataSource?.isWhole() ? 'buy' : 'make');
  }

  protected describe(gift: MakeGift): Pack {
    return { name: gift.name, slots: gift.selectAwardList, gift };
  }

  protected override reset(): void {
    this.stamp.reset();
  }

  protected draw({ name, slots, gift }: Pack): void {
    const template = gift.getTemplate();
    const isSoldOut = !gift.checkLimitBuy();
    const isWhole = gift.isWhole();
    this.name = `pack${gift.id}`;
    this.titleLabel.text = name;
    dressGround(this.ground, isWhole && !isSoldOut ? 'wareCardDue' : 'wareCard');
    const limit = limitText('本期限購', gift.left, gift.limitNum).replace(onPaper.good, onDark.good);
    writeIn(this.limitBox, limit, { on: 'dark', size: 21, color: onDark.soft, align: 'right' });
    for (const [i, cell] of this.slots.entries()) {
      cell.visible = i < slots.length;
      cell.dataSource = slots[i] ?? null;
    }
    this.awardList.setAwards(template?.otherAwards ?? []);
    const price = GameResource.fill('{0}NT$', template?.getPayItemTemplate()?.money ?? 0);
    const label = isWhole ? price : '去搭配';
    dressButton(this.button, isSoldOut ? null : { label, kind: isWhole ? 'primary' : 'secondary' });
    this.stamp.show(isSoldOut ? '已購買' : '');
  }
}
