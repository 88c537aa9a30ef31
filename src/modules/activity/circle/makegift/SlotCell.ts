import { AwardCell, RecordCell } from '@/component';
import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { paper } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Image, Sprite } from '@/engine';
import { MakeGiftSlot } from '@/model/meta/circle/MakeGiftSlot';

interface Slot {
  award: AwardItem | null;
  isSelected: boolean;
}

const CHANGE = 36;
/** Of the frame around the selected one. */
const RIM = 9;

/** A place in a pack: what the player has chosen for it, or a plus. A tap is the action `pick`. */
export abstract class SlotCell extends RecordCell<MakeGiftSlot, Slot, 'pick'> {
  private readonly award: AwardCell;
  private readonly frame = new Image(skinUrl('wareLight'));
  private readonly plus = new Image(skinUrl('plus'));
  private readonly change = new Sprite();

  constructor(size: number) {
    super();
    this.size(size, size);
    this.award = new AwardCell(size);
    this.frame.sizeGrid = skinGrid('wareLight') ?? '';
    this.frame.size(size + 2 * RIM, size + 2 * RIM).pos(-RIM, -RIM);
    this.plus
      .pivot(skins.plus.width / 2, skins.plus.height / 2)
      .pos(size / 2, size / 2)
      .scale(size / 60);
    this.change.pos(size - CHANGE + 8, -8);
    TextureUtil.drawSkin(this.change.graphics, 'sealMark', 0, 0, CHANGE, CHANGE);
    const style = { font: 'title', size: 20, color: paper[50], align: 'center', valign: 'middle' } as const;
    this.change.graphics.fillText('換', CHANGE / 2, CHANGE / 2, style);
    this.addChildren(this.award, this.plus, this.change, this.frame);
    this.award.showCell = true;
    this.award.tooltipDelay = 320;
    this.on('click', this, () => this.raise('pick'));
  }

  protected describe(slot: MakeGiftSlot): Slot {
    return { award: slot.getAwardItem(), isSelected: slot.hasFlag(MakeGiftSlot.FLAG_SELECTED) };
  }

  protected draw({ award, isSelected }: Slot): void {
    this.name = `slot${this.dataSource?.giftGroup}`;
    this.award.dataSource = award;
    this.plus.visible = !award;
    this.change.visible = !!award;
    this.frame.visible = isSelected;
  }
}
