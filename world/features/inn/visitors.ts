import type { NpcRecord } from '@/model/meta/inn/InnNpc';
import type { Player } from '../../game/Player';
import { assetsOf } from './art/figures';
import { innOf } from './inn';

const COMES = 4324;
const GOES = 4326;
const MAKES_TROUBLE = 4342;

export const [EXPLORER, MERCHANT, LANTERN_SELLER, TROUBLEMAKER, FEAST_HOST] = [1, 2, 3, 4, 5];

const FIRST_ID = 800_000_000;
const HALF_HOUR = 1_800_000;

type Visitor = [name: string, figure: string, stays: number, point?: number];

/** By their types. A stay of 0 has no end. */
export const visitors: Record<number, Visitor> = {
  [EXPLORER]: ['探險客', 'explorer', HALF_HOUR],
  [MERCHANT]: ['行腳商人', 'merchant', 0],
  [LANTERN_SELLER]: ['節慶商人', 'lanternSeller', 0],
  [FEAST_HOST]: ['宴席主人', 'host', 0],
};

/** By their troubles. */
export const troublemakers: Record<number, Visitor> = {
  1: ['醉漢', 'drunkard', 4 * HALF_HOUR, 20019511],
  2: ['小賊', 'thief', 4 * HALF_HOUR, 20019512],
  3: ['可疑的箱子', 'crate', 4 * HALF_HOUR, 20019513],
};

export const visitorsOf = (player: Player): NpcRecord[] =>
  innOf(player).visitors.filter(
    (one) => !one.continueTime || one.refreshTime + one.continueTime > player.world.clock.now(),
  );

/** Each kind is there once at most, and always under the same id. */
export function letIn(player: Player, npcType: number, troubleId = 0) {
  const [name, figure, continueTime, troublePoint = 0] = troubleId ? troublemakers[troubleId] : visitors[npcType];
  const id = FIRST_ID + npcType * 100 + troubleId;
  const refreshTime = player.world.clock.now();
  const visitor = {
    id,
    npcType,
    name,
    bodyAssets: assetsOf(figure),
    refreshTime,
    continueTime,
    troubleId,
    troublePoint,
  };
  forget(player, id);
  innOf(player).visitors.push(visitor);
  player.push(troubleId ? MAKES_TROUBLE : COMES, visitor);
}

/** False when none of that type is there. */
export function sendOff(player: Player, npcType: number): boolean {
  const visitor = visitorsOf(player).find((one) => one.npcType === npcType);
  if (!visitor) return false;
  forget(player, visitor.id);
  player.push(GOES, { id: visitor.id });
  return true;
}

export function forget(player: Player, id: number) {
  innOf(player).visitors = visitorsOf(player).filter((one) => one.id !== id);
}
