import { Updater } from '@/model/meta/Updater';

/** The careers: fishing, hunting and farming. */
export class CareerData extends Updater {
  careerMap: Record<number, any> = {};
  fisherInfo: any = null;
  hunterInfo: any = null;
  farmerInfo: any = null;

  getCareerByType(id: number): any {
    return this.careerMap[id] ?? null;
  }
}
