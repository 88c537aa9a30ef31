import { type Fields, Updater } from '@/model/meta/Updater';
import { Career } from './Career';
import { FisherInfo, type FisherRecord } from './FisherInfo';

export const CareerType = { FISHER: 1, HUNTER: 2, FARMER: 3 } as const;

export type CareerRecord = { templateId: number } & Fields<Career>;

interface CareersRecord {
  careers?: CareerRecord[];
  fisherInfo?: FisherRecord;
}

/** The careers: fishing, hunting and farming. */
export class CareerData extends Updater {
  readonly careerMap: Record<number, Career> = Object.fromEntries(
    Object.values(CareerType).map((type) => [type, new Career(type)]),
  );
  readonly fisherInfo = new FisherInfo();
  hunterInfo: any = null;
  farmerInfo: any = null;

  getCareerByType(type: number): Career | null {
    return this.careerMap[type] ?? null;
  }

  override setData({ careers = [], fisherInfo }: CareersRecord): void {
    for (const record of careers) this.careerMap[record.templateId]?.setData(record);
    if (fisherInfo) this.fisherInfo.setData(fisherInfo);
    this.update();
  }

  /** Screens keep the careers themselves. */
  override dropData(): void {
    for (const data of [this.fisherInfo, ...Object.values(this.careerMap)]) data.dropData();
    this.hunterInfo = this.farmerInfo = null;
  }
}
