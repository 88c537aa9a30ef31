import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { MajorSkillTypeItemView, writeDesc } from '../skillParts';
import type layout from './MajorSkillInfo.layout';

export interface MajorSkillInfo extends Named<typeof layout> {}

/** What a skill is and does at its level; at the first one while it isn't learnt. */
export class MajorSkillInfo extends View {
  private readonly icon = new MajorSkillTypeItemView(106);

  constructor() {
    super();
    this.createView('MajorSkillInfo');
    this.iconBox.addChild(this.icon).mouseEnabled = false;
  }

  setData(skill: MajorSkill): void {
    const template = skill.getTemplate();
    const cost = template.moraleCost ? `消耗${template.moraleCost}神` : skill.isActiveSkill() ? '不耗神' : '裝配後生效';
    this.icon.dataSource = skill;
    this.nameLabel.text = template.name;
    this.kindLabel.text = [template.getTypeTemplate()?.name, cost].filter(Boolean).join('　');
    writeDesc(this.descTxt, template.getDesc(Math.max(1, skill.level)));
  }
}
