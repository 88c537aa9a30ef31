import { GameConfig } from '@/conf/GameConfig';
import type { EquipChainTemplate } from '@/conf/gear/gear';
import { Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { EquipChainSkill } from './EquipChainSkill';

/** A level of a warrior's equipment that offers skills. The player chooses one of them. */
export class EquipChain extends Updater {
  isLock = true;
  /** 0: none is chosen yet. */
  selectSkillId = 0;
  readonly skillList: EquipChainSkill[];
  readonly skillMap: Record<number, EquipChainSkill> = {};

  constructor(
    readonly warrior: Warrior,
    readonly templateId: number,
  ) {
    super();
    this.skillList = this.getTemplate().skillList.map((skillId, i) => {
      this.skillMap[skillId] = new EquipChainSkill(this, skillId, i + 1);
      return this.skillMap[skillId];
    });
  }

  getTemplate(): EquipChainTemplate {
    return GameConfig.getEquipChainTemplate(this.templateId)!;
  }

  /** Takes over what the worn equipment has reached and what the player has chosen. */
  refresh(isLock: boolean, selectSkillId: number): void {
    if (isLock === this.isLock && selectSkillId === this.selectSkillId) return;
    this.isLock = isLock;
    this.selectSkillId = selectSkillId;
    for (const skill of this.skillList) skill.update();
    this.update();
  }
}
