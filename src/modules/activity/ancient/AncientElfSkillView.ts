import { SkillView, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';

const [WIDTH, HEIGHT, ICON] = [560, 132, 90];
const TEXT = { x: 132, width: WIDTH - 156 };

/** The first skill of a spirit, with its name and all that it does. */
export class AncientElfSkillView extends Sprite {
  constructor(skillId: number) {
    super();
    const skill = GameConfig.getSkillTemplate(skillId);
    this.size(WIDTH, HEIGHT);
    TextureUtil.drawSkin(this.graphics, 'veil', 0, 0, WIDTH, HEIGHT);
    this.addChild(new SkillView(ICON, ICON - 10)).pos(24, (HEIGHT - ICON) / 2).dataSource = skill;
    const name = this.addChild(new Sprite()).size(TEXT.width, 36).pos(TEXT.x, 14);
    const desc = this.addChild(new Sprite()).size(TEXT.width, 68).pos(TEXT.x, 52);
    writeIn(name, skill?.name, { on: 'dark', font: 'title', size: 26, color: gold[100] });
    writeIn(desc, skill?.getDesc(1), { on: 'dark', size: 20, wraps: true });
  }
}
