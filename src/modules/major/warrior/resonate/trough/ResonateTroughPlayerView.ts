import { RoleView, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite } from '@/engine';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { growthTexts } from './growthText';

const [LOOKS_RIGHT, LOOKS_LEFT] = [2, 8];
const TAG = { y: 6, width: 96, line: 24 };

/** A resonance partner on the platform, with his talent and cultivation at his feet. Left of the middle he looks right. */
export class ResonateTroughPlayerView extends Sprite {
  show(warrior: Warrior): void {
    const { y, width, line } = TAG;
    this.addChild(new RoleView()).setData(warrior.getRoleData(0, 0, this.x > 0 ? LOOKS_LEFT : LOOKS_RIGHT), true);
    TextureUtil.drawSkin(this.addChild(new Sprite()).graphics, 'cellTag', -width / 2, y, width, 2 * line + 4);
    growthTexts(warrior).forEach((text, i) => {
      const box = this.addChild(new Sprite()).size(width, line);
      writeIn(box.pos(-width / 2, y + 2 + i * line), text, { on: 'dark', size: 18, align: 'center' });
    });
  }
}
