import { GameData } from '@/model/meta/GameData';

/** The event during which gifts cost goods in place of a video. */
export const SALE = {
  activityId: 3011,
  get isOn(): boolean {
    return GameData.activityData.isActivityRunning(SALE.activityId);
  },
};
