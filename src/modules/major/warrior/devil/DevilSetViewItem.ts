import { showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, ink, lacquer, onDark, quality } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Dispatcher, drawPicture, measureTextWidth, Sprite, View } from '@/engine';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { follow } from '@/model/meta/Updater';
import { AssetsUtil } from '@/utils/AssetsUtil';

export const SIZE = 112;
const [MIDDLE, RADIUS] = [SIZE / 2, 50];
const PICTURE = 84;
const LABEL = 18;
const OPEN_LEVELS = 7410;
const TIPS = WarriorDevilStone.FLAG_SLOT_BETTER_STONE | WarriorDevilStone.FLAG_SLOT_UPGRADE;

/** A socket of the ring with its stone. A tap raises "CLICK_DEVIL_STONE" with its position. */
export class DevilSetViewItem extends View {
  private readonly face = this.addChild(new Sprite());
  private slot: WarriorDevilStone | null = null;

  constructor(readonly position: number) {
    super();
    this.name = `slot${position}`;
    this.size(SIZE, SIZE);
    this.mouseEnabled = true;
    this.on('click', this, () => Dispatcher.dispatch(this, 'CLICK_DEVIL_STONE', position));
  }

  setData(slot: WarriorDevilStone): void {
    this.slot?.offFlagChange(this, this.draw);
    this.slot = slot;
    follow(this, slot, this.draw);
    slot?.onFlagChange(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { slot, face } = this;
    const { graphics } = face;
    graphics.clear();
    showRedDot(this, !!slot && !slot.warrior.noPosAndLevel() && slot.hasFlag(TIPS), SIZE - 16, 14);
    if (!slot) return;
    const { item } = slot;
    const { line, deep } = quality[item ? item.template.color - 1 : 0];
    const isSelected = slot.hasFlag(WarriorDevilStone.FLAG_SLOT_SELECTED);
    if (isSelected) graphics.drawCircle(MIDDLE, MIDDLE, RADIUS + 5, null, gold[100], 4);
    graphics.drawCircle(MIDDLE, MIDDLE, RADIUS, item ? deep : lacquer[700], ink[900], 3);
    graphics.drawCircle(MIDDLE, MIDDLE, RADIUS - 4, null, item ? line : gold[700], 3.5);
    if (item) {
      const at = (SIZE - PICTURE) / 2;
      drawPicture(graphics, AssetsUtil.getItemUrl(item.templateId), at, at, PICTURE, PICTURE);
      this.drawLabel(`${item.getInstance(DevilStone)?.strengthenLevel ?? 1}級`);
    } else if (slot.isOpen()) drawPicture(graphics, skinUrl('plus'), MIDDLE - 21, MIDDLE - 21, 42, 42);
    else {
      drawPicture(graphics, skinUrl('lock'), MIDDLE - 15, MIDDLE - 20, 30, 34);
      this.drawLabel(`${ConstantTemplate.getValueList(OPEN_LEVELS)[slot.pos - 1]}級解鎖`);
    }
  }

  private drawLabel(text: string): void {
    const { graphics } = this.face;
    const width = measureTextWidth(text, LABEL, 'body', true) + 20;
    const style = { font: 'body', size: LABEL, bold: true, color: onDark.text } as const;
    drawPicture(graphics, skinUrl('levelTag'), MIDDLE - width / 2, SIZE - 26, width, 26, {
      grid: skinGrid('levelTag'),
    });
    graphics.fillText(text, MIDDLE, SIZE - 13, { ...style, align: 'center', valign: 'middle' });
  }
}
