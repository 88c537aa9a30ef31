import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { AbstractPopupMediator } from '@/view';
import { GUIDE_WEAR, type MajorSkillReplaceView } from './MajorSkillReplaceView';
import type { MajorSkillReplaceItem } from './MajorSkillReplaceViewItem';

declare module '@/core/mvc' {
  interface Notifications {
    /** Whether the popup is open now. */
    MAJOR_SKILL_REPLACE_POP_CHANGE: boolean;
  }
}

export class MajorSkillReplaceViewMediator extends AbstractPopupMediator<MajorSkillReplaceView> {
  override closeOtherPopup = false;
  override hideNavigator = false;

  override onRegister(): void {
    const { view } = this;
    view.on('USE_SKILL', this, this.onEquip);
    view.on('REPLACE_SKILL', this, this.onEquip);
    view.on('UNEQUIP_SKILL', this, this.onUnequip);
    super.onRegister();
    this.notify('MAJOR_SKILL_REPLACE_POP_CHANGE', true);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAJOR_SKILL_EQUIP_SUCC', () => this.closeWith('技能更換成功'));
    this.onNotify('MAJOR_SKILL_UNEQUIP_SUCC', () => this.closeWith('技能卸下成功'));
  }

  /** What it offers may be out of date; the tab behind it shows how things stand. */
  override onReconnected(): void {
    this.closeHandler();
  }

  override onRemove(): void {
    this.notify('MAJOR_SKILL_REPLACE_POP_CHANGE', false);
    super.onRemove();
  }

  private onEquip({ skill, pos }: MajorSkillReplaceItem): void {
    this.getService(SkillService).equipSkill(skill.skillId, pos);
    this.getService(ProfileService).finishGuide(GUIDE_WEAR);
  }

  private onUnequip({ skill }: MajorSkillReplaceItem): void {
    this.getService(SkillService).unequipSkill(skill.skillId);
  }

  /** The answer may be about the position before, for which this popup has been open, too. */
  private closeWith(message: string): void {
    const { skill, skillPos, type } = this.view;
    const slot = GameData.majorSkillData.getSkillEquipListByType(type).find(({ pos }) => pos === skillPos);
    if (slot?.skill !== skill) this.closeHandler();
    TipsView.showAlert(message);
  }
}
