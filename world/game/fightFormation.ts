/*
 * Rearranges the attacker's side of an opened fight while its status is still ARRANGING, be it a
 * single formation or a team of several. Both exported functions get the fight from arrangedFight,
 * change its records in place and push the outcome to the player. In a team fight, data.attacker
 * has to be the first formation of the list, so both set it anew. The steps after a check rely on
 * player.refuse not returning.
 */
import type { FightFormationRecord } from '@/model/meta/FightFormation';
import type { FightWarriorRecord } from '@/model/meta/FightWarrior';
import { row, rowsOf } from '../sheets';
import { ARRANGING, type Fight, openedFight, powerOf } from './fights';
import { PROTAGONIST } from './heroes';
import type { Player } from './Player';

const FORMATION_CHANGED = 1102;
const ORDER_CHANGED = 1104;

const OFF_FIELD = -1;
/** Who must be protected stands where he stands. */
const ALLIES = [3, 4];
const isAlly = ({ type = 0 }: FightWarriorRecord) => ALLIES.includes(type);

/** Puts a hero on a cell of one of the formations, or takes him off the field. */
export function changePosition(player: Player, id: number, index: number, templateId: number, pos: number) {
  const fight = arrangedFight(player, id);
  if (!fight) return;
  const { attacker, attackerTeam } = fight.data;
  // Without a team the index is ignored; in a team, one that names no formation is refused below.
  const formation = attackerTeam ? attackerTeam.formationList?.[index] : attacker;
  const candidates = attackerTeam?.candidateList ?? attacker.candidateList ?? [];
  const field = formation?.warriorList ?? player.refuse('隊伍不存在');
  const hero = [...field, ...candidates].find((one) => one.templateId === templateId) ?? player.refuse('夥伴不存在');
  if (isAlly(hero)) player.refuse('被保護對象不能改變位置');

  if (pos === OFF_FIELD) leave(player, fight, field, candidates, hero);
  else enter(player, fight, field, candidates, hero, pos);
  // The moves changed the formation's own list, so its power is counted only now.
  formation!.fc = powerOf(field);
  if (attackerTeam && index === 0) fight.data.attacker = formation!;
  sendFormation(player, fight, index, formation!);
}

/** The teams fight in another order; each is named by its place before. */
export function changeFormationOrder(player: Player, id: number, order: number[]) {
  const data = arrangedFight(player, id)?.data;
  const team = data?.attackerTeam;
  if (!team?.formationList) return;
  const { formationList } = team;
  // Equal length and every place from 1 up leave no room for duplicates: of three, [3,1,2] passes,
  // while [1,1,3] lacks 2.
  const isOrder = order.length === formationList.length && formationList.every((_, i) => order.includes(i + 1));
  if (!isOrder) player.refuse('出戰順序有誤');
  team.formationList = order.map((place) => formationList[place - 1]);
  data!.attacker = team.formationList[0];
  player.push(ORDER_CHANGED, { fightId: id, order });
}

function arrangedFight(player: Player, id: number): Fight | null {
  const fight = openedFight(player, id);
  if (fight && fight.data.status !== ARRANGING) player.refuse('戰鬥已經開始');
  return fight;
}

function leave(
  player: Player,
  { data }: Fight,
  field: FightWarriorRecord[],
  candidates: FightWarriorRecord[],
  hero: FightWarriorRecord,
) {
  if (hero.templateId === PROTAGONIST && !formationType(data.type)?.noMajor) player.refuse('主角不能下陣');
  if (field.length <= 1) player.refuse('夥伴不能全部下陣');
  move(hero, field, candidates, OFF_FIELD);
}

function enter(
  player: Player,
  { data }: Fight,
  field: FightWarriorRecord[],
  candidates: FightWarriorRecord[],
  hero: FightWarriorRecord,
  pos: number,
) {
  const point = row('pvePoint', data.defender.playerId!);
  const { level } = player.profile;
  // A cell without a row or a required level is closed at any level.
  const needed = row('formationPos', pos)?.levelReq ?? Number.POSITIVE_INFINITY;
  if (level < needed || point?.limitPosList?.includes(pos)) player.refuse('該位置尚未開放');

  const other = field.find((one) => one.pos === pos && one !== hero);
  if (other && isAlly(other)) player.refuse('被保護對象不能改變位置');
  // Who is already on the field only swaps cells, so the checks for newcomers below don't concern
  // him.
  if (field.includes(hero)) {
    if (other) other.pos = hero.pos;
    hero.pos = pos;
    return;
  }

  const type = formationType(data.type);
  if (!hero.hp) player.refuse('陣亡夥伴不可上陣');
  if (hero.templateId !== PROTAGONIST && hero.level! < (type?.levelLimit ?? 0)) player.refuse('夥伴等級不足');
  // Whoever holds the cell leaves before the heads are counted, so a full field still allows a
  // replacement: 5 of 5 become 4, and the newcomer fits.
  if (other) {
    if (other.templateId === PROTAGONIST && !type?.noMajor) player.refuse('主角不能下陣');
    move(other, field, candidates, OFF_FIELD);
  }
  // Takes the last step the level reaches, which needs the rows in ascending order of level.
  const byLevel = rowsOf('formationNum').findLast((step) => step.level! <= level)?.num ?? 0;
  const limit = point?.formationLimit ?? 0;
  // The fight type's number, or else the one by level, is capped by the point's limit if that is
  // above 0, otherwise by level. With 4 by level, no number and a limit of 3 give 3; a number of 6
  // and no limit give 4.
  const most = Math.min(type?.warriorNum || byLevel, limit > 0 ? limit : byLevel);
  // Protected allies take up no place in this count.
  if (field.filter((one) => !isAlly(one)).length >= most) player.refuse('上陣人數已達上限！');
  move(hero, candidates, field, pos);
}

const formationType = (type: number) => row('formationType', row('fightType', type)?.formationType ?? 0);

function move(hero: FightWarriorRecord, from: FightWarriorRecord[], to: FightWarriorRecord[], pos: number) {
  from.splice(from.indexOf(hero), 1);
  to.push(hero);
  hero.pos = pos;
}

function sendFormation(player: Player, { data }: Fight, formationIndex: number, formation: FightFormationRecord) {
  player.push(FORMATION_CHANGED, { fightId: data.id, formation, formationIndex, fightTeam: data.attackerTeam });
}
