import type { Player } from '../../game/Player';
import { Refusal } from '../../game/Refusal';
import { needRow, row, rowsOf } from '../../sheets';
import { passPoint, showPoints } from '../pve/scenes';
import { follow, goodsOf, hand, isOffered, pointWon, questsOf, take } from '../quests/quests';

const DRAMA_FOLLOWERS = 1048;
const [MAJOR, OF_THE_STORY] = [1, 1];
const REACHED = 5;

/** Wins the story's fights up to that one. */
export function jumpToPoint(player: Player, pointId: number) {
  const last = row('pvePoint', pointId)?.order ?? player.refuse('這不是主線關卡');
  const points = rowsOf('pvePoint').filter(({ order = 0 }) => order > 0 && order <= last);
  for (const { id } of points.sort((a, b) => a.order! - b.order!)) {
    passPoint(player, id!);
    pointWon(player, id!);
  }
}

/**
 * Plays the main quests until the player holds that one, and tells how far that came. The client hears nothing of it,
 * since it would begin every dialogue on the way: it logs in again afterwards.
 */
export function jumpToQuest(player: Player, target: number): [reached: number, error: string] {
  const { finished } = questsOf(player);
  const ahead = rowsOf('quests').flatMap(({ id, type }) => (type === MAJOR && !finished.includes(id!) ? id! : []));
  if (!ahead.includes(target)) player.refuse('這個任務不在前面的主線上');
  const connection = player.connection!;
  let current = ahead[0];
  connection.inPlay = false;
  try {
    for (; current !== target; current = needRow('quests', current).next!) play(player, current);
    begin(player, target);
    return [current, ''];
  } catch (fault) {
    if (fault instanceof Refusal) return [current, fault.message];
    throw fault;
  } finally {
    connection.inPlay = true;
  }
}

/** A drama has the number of the quest that it belongs to; those without a quest of their own lead to the first. */
function begin(player: Player, questId: number) {
  const { simpleData } = player.profile;
  for (const { id = 0, type, scene, quests, finishFollow } of rowsOf('drama')) {
    const isOpening = !quests && (!scene || scene === rowsOf('pveScene')[0].id);
    if (type !== OF_THE_STORY || simpleData.finishDrama.includes(id) || !(isOpening || id < questId)) continue;
    simpleData.finishDrama.push(id);
    follow(player, DRAMA_FOLLOWERS, finishFollow, id);
  }
  if (!questsOf(player).held[questId] || isOffered(player, questId)) take(player, questId);
}

/** Leaves the scenes as the quest would, and hands it in. */
function play(player: Player, questId: number) {
  const template = needRow('quests', questId);
  const targets = (template.needParams ?? []).filter((id): id is number => !!row('pvePoint', id));
  begin(player, questId);
  for (const id of targets) passPoint(player, id);
  if (template.needType === 'collect') showPoints(player, [], targets);
  if (template.needType === 'handItemList') {
    player.bag.give(goodsOf(template).filter(({ id, num }) => player.bag.count(id) < num));
  }
  questsOf(player).held[questId].status = REACHED;
  hand(player, questId);
}
