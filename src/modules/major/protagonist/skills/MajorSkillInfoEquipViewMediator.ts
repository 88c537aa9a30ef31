import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { AbstractPopupMediator } from '@/view';
import { MajorSkillReplaceCmd } from '../../commands';
import type { MajorSkillInfoEquipView } from './MajorSkillInfoEquipView';

export class MajorSkillInfoEquipViewMediator extends AbstractPopupMediator<MajorSkillInfoEquipView> {
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.unequipBtn.on('click', this, () => this.getService(SkillService).unequipSkill(view.skill.skillId));
    view.replaceBtn.on('click', this, this.openReplaceSkill);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAJOR_SKILL_UNEQUIP_SUCC', this.onUnequipSucc);
  }

  /** It may have been taken off just as the line broke. */
  override onReconnected(): void {
    if (!this.view.skill.pos) this.closeHandler();
  }

  private openReplaceSkill(): void {
    const { skill } = this.view;
    MajorSkillReplaceCmd.start({ type: skill.getMajorSkillTemplate().type, pos: skill.pos, skill });
    this.closeHandler();
  }

  /** Another one may have been taken off before. */
  private onUnequipSucc({ data: skillId }: Notice<'MAJOR_SKILL_UNEQUIP_SUCC'>): void {
    if (skillId === this.view.skill.skillId) this.closeHandler();
    TipsView.showAlert('技能卸下成功');
  }
}
