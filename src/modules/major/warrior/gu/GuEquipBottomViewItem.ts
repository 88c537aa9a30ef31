import { GuItemView, showRedDot } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import type { WarriorGu } from '@/model/meta/gu/WarriorGu';
import { follow } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';

const SIZE = 96;
const PLUS = 36;

/** A slot through which a gu serves a hero. A tap raises "E_SLOT" with it. */
export class GuEquipBottomViewItem extends Sprite {
  static readonly SIZE = SIZE;

  readonly bgSp = this.addChild(new Sprite()).size(SIZE, SIZE);
  private readonly guView = this.addChild(new GuItemView(SIZE, SIZE - 8));

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.guView.mouseEnabled = false;
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_SLOT', this.dataSource));
  }

  override get dataSource(): WarriorGu | null {
    return super.dataSource;
  }

  override set dataSource(slot: WarriorGu | null) {
    super.dataSource = slot;
    follow(this, slot, this.draw);
    this.draw();
  }

  draw(): void {
    const { dataSource: slot, bgSp, guView } = this;
    const { graphics } = bgSp;
    graphics.clear();
    if (!slot) return;
    this.name = `guSlot${slot.pos}`;
    guView.visible = !!slot.gu;
    guView.dataSource = slot.gu;
    showRedDot(this, !slot.gu && slot.isOpen() && slot.warrior.showsFlag(Warrior.FLAG_GU), SIZE - 8, 10);
    if (slot.gu) return;
    TextureUtil.drawSkin(graphics, 'cellEmpty', 0, 0, SIZE, SIZE);
    if (slot.isOpen()) {
      drawPicture(graphics, skinUrl('plus'), (SIZE - PLUS) / 2, (SIZE - PLUS) / 2, PLUS, PLUS);
      return;
    }
    const { width, height } = skins.lock;
    const { level, star } = GameConfig.getGuPosOpenTemplate(slot.pos)!;
    const style = { font: 'body', size: 18, bold: true, color: onPaper.soft, align: 'center' } as const;
    drawPicture(graphics, skinUrl('lock'), (SIZE - width) / 2, 8, width, height);
    graphics.fillText(`${level}級`, SIZE / 2, 46, style);
    graphics.fillText(`${star}星`, SIZE / 2, 67, style);
  }
}
