import { dressGround, RecordCell } from '@/component';
import type { Named } from '@/component/layout';
import { fontSize, onPaper } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { Skill } from '@/model/meta/warrior/Skill';
import { MajorSkillTypeItemView, showProficiency, writeDesc } from '../skillParts';
import type layout from './MajorSkillTypeViewItem.layout';

export interface MajorSkillTypeViewItem extends Named<typeof layout> {}

/** A skill in the panel; grey until it is learnt. A tap raises "SKILL_CLICK" with it. */
export class MajorSkillTypeViewItem extends RecordCell<MajorSkill, MajorSkill, 'open'> {
  protected override readonly events = { open: 'SKILL_CLICK' };
  private readonly icon = new MajorSkillTypeItemView();

  constructor() {
    super();
    this.createView('MajorSkillTypeViewItem');
    this.iconBox.addChild(this.icon);
    this.on('click', this, () => this.raise('open'));
  }

  protected describe(skill: MajorSkill): MajorSkill {
    return skill;
  }

  protected draw(skill: MajorSkill): void {
    const { icon, nameLabel, expBar } = this;
    const note = noteOf(skill);
    dressGround(this.bg, skill.pos ? 'rowOwn' : 'row');
    icon.dataSource = skill;
    icon.gray = !skill.isLearn();
    nameLabel.text = skill.getTemplate().name;
    nameLabel.color = skill.isLearn() ? onPaper.text : onPaper.soft;
    showProficiency(expBar, skill);
    expBar.visible = !note;
    this.noteLabel.text = note;
    this.usedLabel.visible = skill.pos > 0;
    this.tipView.visible = skill.hasFlag(Skill.FLAG_READY);
  }
}

/** Over the whole width, with what the skill does. */
export class DescribedSkillItem extends MajorSkillTypeViewItem {
  constructor() {
    super();
    this.width = 660;
  }

  protected override draw(skill: MajorSkill): void {
    super.draw(skill);
    const { descTxt } = this;
    writeDesc(descTxt, skill.getTemplate().getDesc(Math.max(1, skill.level)), fontSize.small);
    descTxt.y = Math.round((this.height - descTxt.height) / 2);
  }
}

/** Stands in place of the bar where proficiency doesn't count. */
function noteOf(skill: MajorSkill): string {
  if (skill.getMajorSkillTemplate().upByStarUp) return '隨主角星級提升';
  if (skill.isLearn()) return '';
  const { levelLimit = 0, starLimit = 0 } = skill.getNextLevelTemplate() ?? {};
  if (GameData.profile.level < levelLimit) return `主角${levelLimit}級可學習`;
  return GameData.warriorData.getMajorWarrior().getStar() < starLimit ? `主角${starLimit}星可學習` : '尚未學習';
}
