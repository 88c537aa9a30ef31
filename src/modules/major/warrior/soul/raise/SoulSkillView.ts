import { SkillView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, View } from '@/engine';
import type layout from './SoulSkillView.layout';

export interface SoulSkillView extends Named<typeof layout> {}

/** The skill that a forging has given, or the place where it will be. */
export class SoulSkillView extends View {
  private readonly icon = new SkillView();

  constructor(private readonly caption = '') {
    super();
    this.createView('SoulSkillView');
    this.iconBox.addChild(this.icon);
    this.mouseEnabled = false;
  }

  setSkill(skillId: number): this {
    const skill = GameConfig.getSkillTemplate(skillId);
    const { graphics } = this.iconBox;
    this.icon.dataSource = skill;
    graphics.clear();
    if (!skill) {
      drawPicture(graphics, skinUrl('cellEmpty'), 0, 0, 90, 94);
      drawPicture(graphics, skinUrl('lock'), 30, 28, 30, 34);
    }
    writeIn(this.nameBox, `<#o>${this.caption}<#n>${skill?.name ?? '尚未神鑄'}`, { font: 'title', size: 28 });
    writeIn(this.descBox, skill?.getDesc(skill.level) ?? '神鑄後隨機獲得一條神鑄屬性', { color: onPaper.soft });
    return this;
  }
}
