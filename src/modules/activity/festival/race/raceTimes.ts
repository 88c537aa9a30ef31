import { RacePetTemplate } from '@/conf/festival/RacePetTemplate';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY, HOUR } from '@/utils/spans';

/** How long until the next race, in ms. One that the server has announced for another time counts first. */
export function timeToRace(): number {
  const now = DateUtil.now();
  const [announced] = GameData.petRaceData.racePetList;
  if (announced?.startTime > now) return announced.startTime - now;
  const time = now - DateUtil.getDailyZero(now);
  const { DAY_START_TIME: first, DAY_END_TIME: last } = RacePetTemplate;
  if (time > last) return DAY + first - time;
  if (time <= first) return first - time;
  return HOUR - (time % HOUR);
}

/** "6月1日 14點場". The hour is cut down. */
export function raceName(time: number): string {
  const day = DateUtil.getPassDays(time) - DateUtil.getPassDays(DateUtil.getMonthZero(time)) + 1;
  const hour = Math.floor(DateUtil.getDailyTime(time) / HOUR);
  return GameResource.fill('{0}月{1}日 {2}點場', DateUtil.getMonth(time), day, hour);
}
