// Players of one server who are in the same scene see each other.

import { type Place, placeOf, scenesOf } from '../features/pve/scenes';
import { personOfPlayer } from './neighbours';
import type { Player } from './Player';

export const [WALKS, LEFT, CAME] = [2103, 2104, 2105];

const othersNear = (player: Player): Player[] =>
  player.world.online.filter(
    (other) => other !== player && other.server === player.server && scenesOf(other).scene === scenesOf(player).scene,
  );

function figureOf(player: Player) {
  const { id, name, warriorTitle: title, warriorTitleColor: titleColor } = player.profile;
  return { id, name, title, titleColor, bodyAssets: personOfPlayer(player).bodyAssets, ...placeOf(player) };
}

/** The player has come into his scene. Gives those who are there. */
export function arrive(player: Player) {
  const others = othersNear(player);
  for (const other of others) other.push(CAME, figureOf(player));
  return others.map(figureOf);
}

export function depart(player: Player) {
  for (const other of othersNear(player)) other.push(LEFT, player.profile.id);
}

export function showWalk(player: Player, path: Place[]) {
  for (const other of othersNear(player)) other.push(WALKS, [player.profile.id, path]);
}
