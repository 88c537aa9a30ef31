import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import type { MakeGift } from '@/model/meta/circle/MakeGift';
import { MakeGiftSlot } from '@/model/meta/circle/MakeGiftSlot';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './CircleMakeGiftInfoView.layout';
import { CircleMakeGiftOtherAwardItemView } from './CircleMakeGiftOtherAwardItemView';
import { SlotCell } from './SlotCell';

const SLOT = 104;
const STEP = 136;
/** Of the options, and what stands above and below them. */
const [COLUMNS, ROW, REST] = [4, 158, 440];

class CircleMakeGiftSelectAwardView extends SlotCell {
  protected override readonly events = { pick: 'E_SELECT' };

  constructor() {
    super(SLOT);
  }
}

export interface CircleMakeGiftInfoView extends Named<typeof layout> {}

/** Fills the slots of a pack. Raises "E_SELECT" with a slot, and "E_MAKE" with an option for the one that is selected. */
export class CircleMakeGiftInfoView extends AbstractPopup {
  constructor(readonly makeGift: MakeGift) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { slotBox, makeGift } = this;
    const { selectAwardList: slots } = makeGift;
    dressTitle(this, makeGift.name);
    this.optionList.itemRender = CircleMakeGiftOtherAwardItemView;
    const left = (slotBox.width - (slots.length - 1) * STEP - SLOT) / 2;
    for (const [i, slot] of slots.entries()) {
      const cell = slotBox.addChild(new CircleMakeGiftSelectAwardView());
      cell.pos(left + i * STEP, (slotBox.height - SLOT) / 2).dataSource = slot;
    }
    const { makeGiftOtherAwardList: options } = GameData.circleActivityData;
    const counts = slots.map((slot) => options.filter(({ giftGroup }) => giftGroup === slot.giftGroup).length);
    const room = Math.ceil(Math.max(...counts) / COLUMNS) * ROW;
    this.optionList.height = room;
    this.height = room + REST;
    this.nextBtn.visible = slots.length > 1;
    this.onUpdate();
  }

  /** The slot whose options show. */
  get selected(): MakeGiftSlot | null {
    return this.makeGift.selectAwardList.find((slot) => slot.hasFlag(MakeGiftSlot.FLAG_SELECTED)) ?? null;
  }

  onUpdate(): void {
    const { selected } = this;
    const { makeGiftOtherAwardList: options } = GameData.circleActivityData;
    this.optionList.array = options.filter(({ giftGroup }) => giftGroup === selected?.giftGroup);
    this.optionLabel.text = selected ? '選擇獎勵' : '選擇空位';
  }
}
