import { GameConfig } from '@/conf/GameConfig';
import type { ElementTierTemplate } from '@/conf/trial/trial';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { refill } from '@/model/meta/refill';
import { type Fields, Updater } from '@/model/meta/Updater';
import { ElementTier, type ElementTierData, ElementTierRecord } from './ElementTier';

interface ElementRecord {
  currentTier: number;
  tierList: ElementTierData[];
  recordList: ({ tier: number } & Fields<ElementTierRecord>)[];
}

/** The tiers of the elements. */
export class ElementPointData extends Updater {
  elementTierMap: Record<number, ElementTier | undefined> = {};
  elementTierRecordList: ElementTierRecord[] = [];
  elementTierRecordMap: Record<number, ElementTierRecord | undefined> = {};
  /** The tier that the player fights. */
  currentTier = 0;
  readonly #tiers = new LastingObjects(ElementTier);

  override setData({ currentTier, tierList, recordList }: ElementRecord): void {
    const tiers = GameConfig.getSheetList('elementTier', 'id');
    this.currentTier = currentTier || (tiers[0]?.id ?? 0);
    this.elementTierMap = this.#tiers.renewAll(tiers, tierList);
    const records = this.elementTierRecordMap as Record<number, ElementTierRecord>;
    this.elementTierRecordList = refill(records, recordList, 'tier', () => new ElementTierRecord());
  }

  getBattleElementTier(): ElementTier | null {
    return this.elementTierMap[this.currentTier] ?? null;
  }

  /** The tiers with a big award. */
  getBigAwardList(): ElementTier[] {
    return Object.values(this.elementTierMap).filter((tier): tier is ElementTier => !!tier?.getTemplate().bigAward);
  }

  /** The next tier with a big award that is still to be taken. */
  getNextBigAwardFloor(): ElementTierTemplate | null {
    const next = GameConfig.getSheetList('elementTier', 'id').find(
      ({ id, bigAward }) => bigAward && !this.elementTierMap[id]?.receivePass,
    );
    return next ?? null;
  }
}
