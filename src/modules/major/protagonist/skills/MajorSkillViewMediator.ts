import type { ButtonTabData } from '@/component';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import type { MajorSkillSlot } from '@/model/meta/warrior/MajorSkillSlot';
import type { MajorSkillTitle } from '@/model/meta/warrior/MajorSkillTitle';
import { AbstractPopupMediator } from '@/view';
import { MajorSkillInfoCmd, MajorSkillInfoEquipCmd, MajorSkillReplaceCmd } from '../../commands';
import type { MajorSkillView } from './MajorSkillView';

const RULE = 5301;

export class MajorSkillViewMediator extends AbstractPopupMediator<MajorSkillView> {
  /** The popup that replaces a skill is open. */
  private hide = false;

  override onRegister(): void {
    const { view } = this;
    const { majorSkillData } = GameData;
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<MajorSkillTitle>) => view.setTitle(tab.data));
    view.on('SKILL_CLICK', this, (skill: MajorSkill) => MajorSkillInfoCmd.start(skill));
    view.on('SKILL_INFO', this, (skill: MajorSkill) => MajorSkillInfoEquipCmd.start(skill));
    view.on('SKILL_REPLACE', this, (slot: MajorSkillSlot) => MajorSkillReplaceCmd.start(slot));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.setTitle(majorSkillData.titleList[0]);
    majorSkillData.onUpdate(this, this.draw);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAJOR_SKILL_TITLE_UPDATE', this.onTitleUpdate);
    this.onNotify('MAJOR_SKILL_REPLACE_POP_CHANGE', ({ data: isOpen }) => {
      this.hide = isOpen;
      this.draw();
    });
  }

  /** With the dots, a hidden skill may have come within reach. */
  private onTitleUpdate(): void {
    this.view.checkTipNum();
    this.draw();
  }

  private draw(): void {
    this.view.draw(this.hide);
  }
}
