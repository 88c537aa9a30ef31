import type { Named } from '@/component/layout';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { AbstractPopup } from '@/view';
import { MajorSkillInfo } from './MajorSkillInfo';
import type layout from './MajorSkillInfoEquipView.layout';

export interface MajorSkillInfoEquipView extends Named<typeof layout> {}

/** A skill that the protagonist wears. */
export class MajorSkillInfoEquipView extends AbstractPopup {
  constructor(readonly skill: MajorSkill) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.infoBox.addChild(new MajorSkillInfo()).setData(this.skill);
    this.unequipBtn.disabled = !this.skill.mayTakeOff();
  }
}
