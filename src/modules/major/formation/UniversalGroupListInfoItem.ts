import { WarriorView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { drawPicture, Sprite } from '@/engine';
import type { Warrior } from '@/model/meta/warrior/Warrior';

const SIZE = 60;

/** One cell of a formation in small: a hero's head, nobody, or a lock. */
export class UniversalGroupListInfoItem extends Sprite {
  private readonly head = this.addChild(new WarriorView(SIZE, SIZE - 2, false));

  constructor() {
    super();
    this.head.showStar = false;
  }

  setData(warrior: Warrior | null, isOpen: boolean): void {
    const { graphics, head } = this;
    head.dataSource = warrior;
    head.visible = !!warrior;
    graphics.clear();
    if (warrior) return;
    TextureUtil.drawSkin(graphics, 'well', 0, 0, SIZE, SIZE);
    if (!isOpen) drawPicture(graphics, skinUrl('lock'), 18, 16, 24, 27, { alpha: 0.6 });
  }
}
