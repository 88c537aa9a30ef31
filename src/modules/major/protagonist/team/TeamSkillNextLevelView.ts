import type { Named } from '@/component/layout';
import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';
import { AbstractPopup } from '@/view';
import { MajorSkillTypeItemView, writeDesc } from '../skillParts';
import type layout from './TeamSkillNextLevelView.layout';

export interface TeamSkillNextLevelView extends Named<typeof layout> {}

/** What a team skill does at the level that its detail shows, and at the next one. */
export class TeamSkillNextLevelView extends AbstractPopup {
  constructor(private readonly skill: TeamSkill) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { skill } = this;
    const template = skill.getTemplate();
    const level = Math.max(1, skill.level);
    this.iconBg.addChild(new MajorSkillTypeItemView(106)).dataSource = skill;
    this.nameLabel.text = template.name;
    this.nowLabel.text = `${level}級效果`;
    this.nextLabel.text = `${level + 1}級效果`;
    writeDesc(this.nowTxt, template.getDesc(level));
    writeDesc(this.nextTxt, template.getDesc(level + 1));
  }
}
