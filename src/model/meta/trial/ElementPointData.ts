import { Updater } from '@/model/meta/Updater';

/** The tiers of the element trials. */
export class ElementPointData extends Updater {
  elementTierMap: Record<number, any> = {};
  elementTierRecordList: any[] = [];
  currentTier: any = null;
}
