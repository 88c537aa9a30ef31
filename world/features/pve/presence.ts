// Players of one server who are in the same scene see each other.

import { personOfPlayer } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { type Place, placeOf, walkOf } from './scenes';

/** The kind of scene in which a player is alone. */
export const IDLING = 6;

export const [WALKS, LEFT, CAME] = [2103, 2104, 2105] as const;

const othersNear = (player: Player): Player[] =>
  player.world.online.filter(
    (other) =>
      other !== player &&
      other.profile.sceneType !== IDLING &&
      other.server === player.server &&
      walkOf(other).scene === walkOf(player).scene,
  );

/** None for somebody whose last walk had no step: he stands nowhere. */
function figureOf(player: Player) {
  const place = placeOf(player);
  const { id, name, warriorTitle: title, warriorTitleColor: titleColor } = player.profile;
  return place && { id, name, title, titleColor, bodyAssets: personOfPlayer(player).bodyAssets, ...place };
}

/** The player has come into his scene. Gives those who are there. */
export function arrive(player: Player) {
  const others = othersNear(player);
  for (const other of others) other.push(CAME, figureOf(player)!);
  return others.flatMap((other) => figureOf(other) ?? []);
}

export function depart(player: Player) {
  for (const other of othersNear(player)) other.push(LEFT, player.profile.id);
}

export function showWalk(player: Player, path: Place[]) {
  for (const other of othersNear(player)) other.push(WALKS, [player.profile.id, path]);
}
