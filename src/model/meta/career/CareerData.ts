/*
 * Holds one progress object for each career type, and beside them the fuller data of fisher,
 * hunter and farmer. These objects are made once with the instance: setData hands each part of a
 * record to its owner and then calls update once for the whole, and dropData passes the call on to
 * each of them instead of replacing them.
 */
import { type Fields, Updater } from '@/model/meta/Updater';
import { Career } from './Career';
import { FarmerInfo, type FarmerRecord } from './FarmerInfo';
import { FisherInfo, type FisherRecord } from './FisherInfo';
import { HunterInfo, type HunterRecord } from './HunterInfo';

export const CareerType = { FISHER: 1, HUNTER: 2, FARMER: 3 } as const;

export type CareerRecord = { templateId: number } & Fields<Career>;

interface CareersRecord {
  careers?: CareerRecord[];
  fisherInfo?: FisherRecord;
  hunterInfo?: HunterRecord;
  farmerInfo?: FarmerRecord;
}

/** The careers: fishing, hunting and farming. */
export class CareerData extends Updater {
  readonly careerMap: Record<number, Career> = Object.fromEntries(
    Object.values(CareerType).map((type) => [type, new Career(type)]),
  );
  readonly fisherInfo = new FisherInfo();
  readonly hunterInfo = new HunterInfo();
  readonly farmerInfo = new FarmerInfo();

  getCareerByType(type: number): Career | null {
    return this.careerMap[type] ?? null;
  }

  /**
   * A part that the record lacks stays as it was. An entry of careers whose templateId isn't a key
   * of careerMap, say 4, is passed over.
   */
  override setData({ careers = [], fisherInfo, hunterInfo, farmerInfo }: CareersRecord): void {
    for (const record of careers) this.careerMap[record.templateId]?.setData(record);
    if (fisherInfo) this.fisherInfo.setData(fisherInfo);
    if (hunterInfo) this.hunterInfo.setData(hunterInfo);
    if (farmerInfo) this.farmerInfo.setData(farmerInfo);
    this.update();
  }

  /** Screens keep the careers themselves. */
  override dropData(): void {
    const { fisherInfo, hunterInfo, farmerInfo, careerMap } = this;
    for (const data of [fisherInfo, hunterInfo, farmerInfo, ...Object.values(careerMap)]) data.dropData();
  }
}
