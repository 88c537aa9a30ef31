import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { needRow } from '../../sheets';
import { constant, templateOf } from '../item/things';
import { lineupOf } from '../warrior/warriors';
import { ORANGE } from './stones';

const ORANGE_STONES = 1419;
const TRUE_STONES = 1422;
/** Stones of a tier that open the next mirage and the tier's forge. */
const NEEDED = [7411, 7412];

export const WORN = 10;

declare module '../../game/profile' {
  interface Profile {
    /** Most orange devil stones that the line-up has worn at a time, and most of a higher tier. */
    devilStoneEquipMaxNum: number;
    devilHighEquipMaxNum: number;
  }
}

export const tierOf = ({ templateId }: Item) => needRow('devilStone', templateId, 1).mixLevel!;

/** Whether so many stones of the tier were worn that the next mirage and the tier's forge are open. */
export function hasWornEnough({ profile }: Player, mixLevel: number): boolean {
  const most = [profile.devilStoneEquipMaxNum, profile.devilHighEquipMaxNum][mixLevel];
  return most === undefined || most >= Number(constant(NEEDED[mixLevel]));
}

/** Keeps how many good stones the line-up has worn at a time. */
export function countWornStones(player: Player, least = [0, 0]) {
  const lineup = lineupOf(player);
  const worn = player.bag.items.filter(
    (item) => item.packIndex === WORN && lineup.includes(item.pos) && templateOf(item).color! >= ORANGE,
  );
  const [orange, higher] = [0, 1].map((tier) =>
    Math.max(least[tier], worn.filter((item) => tierOf(item) >= tier).length),
  );
  const { profile } = player;
  if (orange > profile.devilStoneEquipMaxNum) {
    profile.devilStoneEquipMaxNum = orange;
    player.push(ORANGE_STONES, orange);
  }
  if (higher > profile.devilHighEquipMaxNum) {
    profile.devilHighEquipMaxNum = higher;
    player.push(TRUE_STONES, higher);
  }
}

/** As if the line-up had worn enough of the tier. */
export const openTier = (player: Player, mixLevel: number) =>
  countWornStones(
    player,
    NEEDED.map((id, tier) => (tier <= mixLevel ? Number(constant(id)) : 0)),
  );
