import { WarriorView_88_80 } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, Image, Sprite, stamp } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { GuLink } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';

const SIZE = 88;
const PLUS = 34;
/** An eye on the head of a hero: a tap leads to him. */
const LOOK = 28;

/** It has room for two lines. */
const WHEN_OPEN = ['靈蠱{0}星', '解鎖'];
const LINES = { top: 41, height: 19 };

/** A place in which a gu serves a hero. A tap raises "GU_PATH_WARRIOR" with him, or with the protagonist while it is empty. */
export class GuLinkWarriorViewItem extends Sprite {
  private readonly head = this.addChild(new WarriorView_88_80());
  private readonly lookMark = this.addChild(new Image('ui/custom/button_magnify_yellow.png'));

  constructor(readonly link: GuLink) {
    super();
    this.size(SIZE, SIZE);
    this.head.mouseEnabled = this.lookMark.mouseEnabled = false;
    this.lookMark.size(LOOK, LOOK).pos(SIZE - LOOK + 8, -8);
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, this.onClick);
    this.draw();
  }

  private draw(): void {
    const { graphics, head, link } = this;
    head.visible = this.lookMark.visible = !!link.warrior;
    head.dataSource = link.warrior;
    if (link.warrior) return;
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, SIZE, SIZE);
    if (link.unlock) {
      drawPicture(graphics, skinUrl('plus'), (SIZE - PLUS) / 2, (SIZE - PLUS) / 2, PLUS, PLUS);
      return;
    }
    const { width, height } = skins.lock;
    const style = { font: 'body', size: 18, color: onDark.soft, align: 'center' } as const;
    drawPicture(graphics, skinUrl('lock'), (SIZE - width) / 2, 8, width, height);
    WHEN_OPEN.forEach((line, i) => {
      graphics.fillText(GameResource.fill(line, link.lockStar), SIZE / 2, LINES.top + i * LINES.height, style);
    });
  }

  private onClick(): void {
    const { unlock, warrior } = this.link;
    if (unlock) Dispatcher.dispatch(this, 'GU_PATH_WARRIOR', warrior ?? GameData.warriorData.getMajorWarrior());
    else TipsView.showAlert(GameResource.fill(WHEN_OPEN.join(''), this.link.lockStar));
  }
}
