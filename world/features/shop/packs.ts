import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow } from '../../sheets';

const RECEIVED = 1601;
const SHARE = 301;

/** The packs of the sheet "gift" that a player has got. */
export const packsOf = area(
  'packs',
  () => ({}) as Record<number, { templateId: number; received: boolean; receiveTime: number }>,
);

/** Each is given once. */
export function givePack(player: Player, templateId: number) {
  const packs = packsOf(player);
  if (packs[templateId]) player.refuse('獎勵已領取');
  packs[templateId] = { templateId, received: true, receiveTime: player.world.clock.now() };
  const { type, awardItems = [] } = needRow('gift', templateId);
  // Only this kind has a popup for its awards.
  player.bag.give(awardItems, type === SHARE);
  player.push(RECEIVED, [packs[templateId]]);
}
