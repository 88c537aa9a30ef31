import { type Fields, Updater } from '@/model/meta/Updater';
import { Career } from './Career';
import { FisherInfo, type FisherRecord } from './FisherInfo';
import { HunterInfo, type HunterRecord } from './HunterInfo';

export const CareerType = { FISHER: 1, HUNTER: 2, FARMER: 3 } as const;

export type CareerRecord = { templateId: number } & Fields<Career>;

interface CareersRecord {
  careers?: CareerRecord[];
  fisherInfo?: FisherRecord;
  hunterInfo?: HunterRecord;
}

/** The careers: fishing, hunting and farming. */
export class CareerData extends Updater {
  readonly careerMap: Record<number, Career> = Object.fromEntries(
    Object.values(CareerType).map((type) => [type, new Career(type)]),
  );
  readonly fisherInfo = new FisherInfo();
  readonly hunterInfo = new HunterInfo();
  farmerInfo: any = null;

  getCareerByType(type: number): Career | null {
    return this.careerMap[type] ?? null;
  }

  override setData({ careers = [], fisherInfo, hunterInfo }: CareersRecord): void {
    for (const record of careers) this.careerMap[record.templateId]?.setData(record);
    if (fisherInfo) this.fisherInfo.setData(fisherInfo);
    if (hunterInfo) this.hunterInfo.setData(hunterInfo);
    this.update();
  }

  /** Screens keep the careers themselves. */
  override dropData(): void {
    for (const data of [this.fisherInfo, this.hunterInfo, ...Object.values(this.careerMap)]) data.dropData();
    this.farmerInfo = null;
  }
}
