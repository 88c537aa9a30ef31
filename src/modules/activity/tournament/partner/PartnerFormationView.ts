import { LocalFormation } from '@/component/formation/LocalFormation';
import type { FormationTypeTemplate } from '@/conf/fight/fight';
import { GameConfig } from '@/conf/GameConfig';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { UniversalWarrior } from '@/model/meta/fight/UniversalWarrior';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type { PartnerData } from '@/model/meta/tournament/PartnerData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { PartnerFormationHead } from './PartnerFormationHead';

/** Lines up the partners whom a tournament has lent. */
export class PartnerFormationView extends LocalFormation {
  readonly head = new PartnerFormationHead();

  constructor(readonly data: PartnerData) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.formationGroupBtn.visible = false;
    this.addChild(this.head);
  }

  /** Takes the saved formation, and drops what was edited. */
  takeSaved(): void {
    const placed = this.data.recruitedList.filter(({ pos }) => pos >= 0);
    this.setTempWarriorList(this.copyOf(placed));
  }

  getFormationTypeTemplate(): FormationTypeTemplate | null {
    return GameConfig.getFormationTypeTemplate(this.data.terms.formationType);
  }

  override getCandidates(): ApexWarrior[] {
    return this.data.recruitedList;
  }

  /** They are always well, also when the server doesn't tell their life. */
  override getWarriorFormationHp(partner: Warrior): number {
    return super.getWarriorFormationHp(partner) || 1;
  }

  /** Spirits stay at home. */
  override getFc(): number {
    return this.tempWarriorList.reduce((fc, entry) => fc + entry.getFc(), 0);
  }

  protected override createEntry(templateId: number, pos: number): FightWarrior {
    return UniversalWarrior.of(this.data.getWarrior(templateId)!, pos);
  }
}
