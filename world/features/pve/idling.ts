import type { HangUpTimes } from '@/model/service/pve/pve/PveHangUpService';
import { MINUTE } from '@/utils/spans';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow, rowsOf } from '../../sheets';
import { IDLING } from './presence';

const [STATUS, TABLE] = [2117, 2119] as const;
/** Time that nobody has watched brings one set of the scene's awards for each such stretch. */
const UNSEEN_SET_MS = 10 * MINUTE;

export const idlingOf = area('idling', () => ({
  /** What the fight under way brings, once it has been seen. */
  pending: [] as Goods[],
  /** The line broke while he was idling. */
  isPaused: false,
}));

/** They lie in the profile, and reach the client with it. */
export function timesOf({ profile: { commonData } }: Player): HangUpTimes & { hangUpAwardList: Goods[] } {
  for (const kind of ['Start', 'Fight', 'Sum', 'Receive', 'Total']) commonData[`hangUp${kind}Time`] ??= 0;
  commonData.hangUpAwardList ??= [];
  return commonData as ReturnType<typeof timesOf>;
}

export const fullTime = () => Number(needRow('constant', 4801).value) * MINUTE;

export function usedTime(player: Player): number {
  const { hangUpStartTime: start, hangUpSumTime: sum } = timesOf(player);
  return Math.min(fullTime(), sum + (start ? player.world.clock.now() - start : 0));
}

/** Where he has idled last, or else the first place to do so. */
export const idleSceneOf = ({ profile }: Player) =>
  needRow(
    'pveScene',
    profile.scenes.find(({ type }) => type === IDLING)?.sceneId ?? rowsOf('pveScene').find(({ hangUp }) => hangUp)!.id!,
  );

export function showStatus(player: Player, more: { skipStop?: boolean; skipHangUp?: boolean } = {}) {
  const { hangUpStartTime, hangUpFightTime, hangUpSumTime, hangUpReceiveTime, hangUpTotalTime } = timesOf(player);
  player.push(STATUS, { hangUpStartTime, hangUpFightTime, hangUpSumTime, hangUpReceiveTime, hangUpTotalTime, ...more });
}

/** Counts the time until now and `more` ms, and lets the clock run on or stand. */
export function countTime(player: Player, runsOn: boolean, more = 0) {
  const times = timesOf(player);
  const used = Math.min(fullTime(), usedTime(player) + more);
  times.hangUpTotalTime += used - times.hangUpSumTime;
  times.hangUpSumTime = used;
  times.hangUpStartTime = runsOn ? player.world.clock.now() : 0;
}

/** What a fight has brought that the player didn't see to its end goes to the table, too. */
export function settleFight(player: Player) {
  const unseen = idlingOf(player).pending.splice(0);
  putOnTable(player, unseen);
  if (unseen.length) showTable(player);
}

export function stopIdling(player: Player) {
  settleFight(player);
  idlingOf(player).isPaused = false;
  if (!timesOf(player).hangUpStartTime) return;
  countTime(player, false);
  showStatus(player);
}

export function putOnTable(player: Player, awards: Goods[]) {
  const table = timesOf(player).hangUpAwardList;
  for (const { id, num } of awards) {
    const pile = table.find((goods) => goods.id === id);
    if (pile) pile.num += num;
    else table.push({ id, num });
  }
}

export const showTable = (player: Player) => player.push(TABLE, timesOf(player).hangUpAwardList);

export function awardTime(player: Player, ms: number) {
  const sets = Math.ceil(ms / UNSEEN_SET_MS);
  if (sets > 0)
    putOnTable(
      player,
      idleSceneOf(player).awardList!.map(({ id, num }) => ({ id, num: num * sets })),
    );
  showTable(player);
}

/** Today's time is used up, without what it would have brought. */
export function idleToday(player: Player) {
  stopIdling(player);
  countTime(player, false, fullTime());
  showStatus(player);
}
