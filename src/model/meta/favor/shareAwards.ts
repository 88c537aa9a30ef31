import { ActivityId } from '@/conf/activity/ActivityId';
import type { ShareAwardTemplate } from '@/conf/favor/favor';
import { GameData } from '@/model/meta/GameData';

/** Kinds of awards, by what the players who joined have reached. */
export const [BY_COUNT, BY_POWER, BY_LEVEL, BY_RECHARGE] = [1, 2, 3, 4];

/** How often the player has taken the award. */
export const timesReceived = ({ id }: ShareAwardTemplate): number =>
  GameData.profile.simpleData.shareAwardTotalReceivedMap[id] ?? 0;

/** How many of those who joined have what it asks for. The first kind asks for their number. */
export function playersWith({ type, need }: ShareAwardTemplate): number {
  const { simpleData } = GameData.profile;
  if (type === BY_POWER) return simpleData.getShareMaxFc(need);
  if (type === BY_LEVEL) return simpleData.getShareMaxProfileLevel(need);
  if (type === BY_RECHARGE) return simpleData.getShareMaxRechargeNum(need);
  return simpleData.shareInfoList.length;
}

export function canReceive(award: ShareAwardTemplate): boolean {
  const times = timesReceived(award);
  if (times >= award.playerNum) return false;
  return award.type === BY_COUNT ? playersWith(award) >= award.need : playersWith(award) > times;
}

/** Levels count only for who was there before the event began, and in its first run. */
export function hasLevelAwards(): boolean {
  const event = GameData.activityData.getActivity(ActivityId.SHARING);
  return !event || (GameData.profile.createTime <= event.launchTime && event.runCount === 0);
}
