import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { isSettled } from '@/core/mvc';
import { Image, type Sprite } from '@/engine';
import { GameUtil } from '@/model/meta/GameUtil';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { writeIn } from '../control/writeIn';
import { SkillView_106_96 } from '../warrior/SkillView';
import type layout from './EquipChainSkillSelectView.layout';
import type { OfferedSkill } from './EquipChainSkillViewSkillItem';

// biome-ignore lint/correctness/noUnusedVariables: it merges with the class only with the same parameters
export interface EquipChainSkillSelectView<Skill extends OfferedSkill> extends Named<typeof layout> {}

/** Tells what a skill of a chain does, before `selectBtn` takes it. */
export class EquipChainSkillSelectView<Skill extends OfferedSkill> extends AbstractPopup implements GuideClient {
  static readonly GUIDE = 16508;

  constructor(readonly chainSkill: Skill) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { skillId } = this.chainSkill;
    const isUsed = isSettled(this.chainSkill.selected);
    const skill = GameConfig.getSkillTemplate(skillId);
    this.skillBox.addChild(new SkillView_106_96()).dataSource = skill;
    if (skill?.trend) this.skillBox.addChild(new Image(`ui/warrior/skill_trend_${skill.trend}.png`)).pos(2, -4);
    const level = skill?.level ? ` ${GameUtil.getShowLevel(skill.level)}` : '';
    const kind = skill?.getTypeTemplate() ? `[${skill.getTypeTemplate()?.name}]　` : '';
    writeIn(this.nameBox, skill && skill.name + level, { font: 'title', size: 32 });
    writeIn(this.noteBox, kind + (isUsed ? '<#g>使用中<#n>' : '每種啟靈只能使用一個技能'), { color: onPaper.soft });
    writeIn(this.descBox, skill?.getDesc(skill.level), { size: 24, align: 'center' });
  }

  getGuideList(): number[] {
    return [EquipChainSkillSelectView.GUIDE];
  }

  getGuideTarget(): Sprite {
    return this.selectBtn;
  }

  getGuideRect(): null {
    return null;
  }
}
