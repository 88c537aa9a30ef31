import { RecordCell } from '@/component';
import type { Named } from '@/component/layout';
import { PROPS } from '@/conf/goods';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { Skill } from '@/model/meta/warrior/Skill';
import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';
import { MajorSkillTypeItemView, showProficiency } from '../skillParts';
import { getLimitConditionText } from './conditions';
import type layout from './TeamSkillViewItem.layout';

const PADDING = 30;

export interface TeamSkillViewItem extends Named<typeof layout> {}

/** A team skill's banner, with its proficiency or with what keeps it locked. A tap raises "TEAM_SKILL_CLICK" with it. */
export class TeamSkillViewItem extends RecordCell<TeamSkill, TeamSkill, 'open'> {
  protected override readonly events = { open: 'TEAM_SKILL_CLICK' };
  private readonly icon = new MajorSkillTypeItemView(106);

  constructor() {
    super();
    this.createView('TeamSkillViewItem');
    this.iconBg.addChild(this.icon);
    this.on('click', this, () => this.raise('open'));
  }

  protected describe(skill: TeamSkill): TeamSkill {
    return skill;
  }

  protected override alsoFollows() {
    return [GameData.itemData.getItemPack(PROPS), GameData.warriorData.getMajorWarrior()];
  }

  protected draw(skill: TeamSkill): void {
    const { lockView, lockText } = this;
    const isLocked = !skill.isLearn();
    this.bg.skin = AssetsUtil.getTeamSkillUrl(skill.skillId);
    this.icon.dataSource = skill;
    this.nameLabel.text = skill.getTemplate().name;
    this.usedImg.visible = skill.isUse();
    this.tipView.visible = skill.hasFlag(Skill.FLAG_READY);
    this.maskView.visible = lockView.visible = isLocked;
    this.barView.visible = !isLocked;
    showProficiency(this.expBar, skill);
    lockText.text = isLocked ? getLimitConditionText(skill) : '';
    lockView.width = lockText.x + lockText.width + PADDING;
  }
}
