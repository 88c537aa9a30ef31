import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { ResonateTrough, type TroughRecord } from './ResonateTrough';
import type { Warrior } from './Warrior';

const PARTNERS = 5;
const OPEN_COST = 7420;
const FINISH_COLD_COST = 7421;

/** The platform on which the five best heroes stand, and the slots that lend their talent and cultivation to others. */
export class ResonateTroughData extends Updater {
  static readonly TALENT = 1;
  static readonly FOSTER = 2;

  troughList: ResonateTrough[] = [];

  get isActivated(): boolean {
    return !!GameData.profile.commonData.openResonateTrough;
  }

  get openCosts(): ConsumeItem[] {
    return ConstantTemplate.getConsumeItemList(OPEN_COST);
  }

  get finishColdCosts(): ConsumeItem[] {
    return ConstantTemplate.getConsumeItemList(FINISH_COLD_COST);
  }

  /** The resonance partners: the five whose own talent and cultivation together stand highest. */
  get warriorList(): Warrior[] {
    const growthOf = (warrior: Warrior) => warrior.getTalentLevel() + warrior.getFosterLevel();
    return GameData.warriorData.recruitedList
      .filter(({ troughPosId }) => troughPosId <= 0)
      .sort((a, b) => growthOf(b) - growthOf(a) || a.templateId - b.templateId)
      .slice(0, PARTNERS);
  }

  /** The partners who could go into a slot. */
  getNotFormWarriorList(): Warrior[] {
    const best = this.warriorList;
    return GameData.warriorData
      .getRecruitedList()
      .filter((warrior) => !warrior.isMajor() && warrior.troughPosId <= 0 && !best.includes(warrior));
  }

  /** The lowest among the resonance partners. */
  getResonateTroughTalentOrFosterLevel(kind: number): number {
    const levels = this.warriorList.map((warrior) =>
      kind === ResonateTroughData.TALENT ? warrior.getTalentLevel() : warrior.getFosterLevel(),
    );
    return levels.length ? Math.min(...levels) : 0;
  }

  getResonateTroughById(templateId: number): ResonateTrough | null {
    return this.troughList.find((trough) => trough.templateId === templateId) ?? null;
  }

  getNextLockTrough(): ResonateTrough | null {
    return this.troughList.find(({ unLock }) => !unLock) ?? null;
  }

  getOpenNum(): number {
    return this.troughList.filter(({ unLock }) => unLock).length;
  }

  /** Slots without a record are locked. */
  override setData({ troughList = [] }: { troughList: TroughRecord[] }): void {
    this.troughList = GameConfig.getSheetList('resonateTrough', 'id').map(({ id }) => {
      const trough = this.getResonateTroughById(id) ?? new ResonateTrough(id);
      trough.setData(troughList.find(({ templateId }) => templateId === id) ?? new ResonateTrough(id));
      return trough;
    });
  }
}
