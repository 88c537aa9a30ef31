import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { row } from '../../sheets';
import { spiritsOf } from '../elf/spirits';
import { PROTAGONIST } from '../warrior/heroes';
import { ATTACKER, recordOf } from './battle/Battle';
import { playFight } from './battle/simulateFight';
import {
  armProtagonist,
  type Cells,
  fitInto,
  formationTypeOf,
  isAlly,
  OFF_FIELD,
  powerOf,
  roomOn,
} from './fightLineup';
import { ARRANGING, currentFight, type Fight, groundOf, isPaused, kindOf, openedFight } from './fights';

const FORMATION_CHANGED = 1102;
const ORDER_CHANGED = 1104;

const LATE_MS = 3000;

const slownessOf = area('lateFormation', () => ({ late: false }));

/** The answer to the next move takes its time. */
export function answerLate(player: Player) {
  slownessOf(player).late = true;
}

/** Puts a hero on a cell of one of the formations, or takes him off the field. */
export function changePosition(player: Player, id: number, index: number, templateId: number, pos: number) {
  const open = currentFight(player);
  if (open?.data.id === id && isPaused(open)) return moveBetweenWaves(player, open, templateId, pos);
  rearrange(player, id, index, (fight, field, candidates) => {
    const hero = [...field, ...candidates].find((one) => one.templateId === templateId) ?? player.refuse('夥伴不存在');
    const staysPut = isAlly(hero) && (pos === OFF_FIELD || !kindOf(player, fight.data.type).movesAllies);
    if (staysPut) player.refuse('被保護對象不能改變位置');
    if (pos !== OFF_FIELD) enter(player, fight, field, candidates, hero, pos);
    else if (field.includes(hero)) takeOff(player, fight.data.type, field, candidates, hero);
  });
}

/** These heroes stand in one of the formations in place of all others, as far as they are free and the fight allows it. */
export function takeField(player: Player, id: number, wished: Cells, index = 0) {
  rearrange(player, id, index, ({ data }, field, candidates) => {
    for (const hero of field.filter((one) => !isAlly(one))) move(hero, field, candidates, OFF_FIELD);
    const room = roomOn(player, groundOf(data));
    const open = room.open.filter((cell) => !field.some(({ pos }) => pos === cell));
    const heroes = candidates
      .filter(({ templateId, hp }) => hp && templateId in wished)
      .sort((a, b) => a.templateId - b.templateId);
    const cells = fitInto({ ...room, open }, heroes, wished);
    for (const hero of heroes) if (hero.templateId in cells) move(hero, candidates, field, cells[hero.templateId]);
  });
}

type Change = (fight: Fight, field: FightWarriorRecord[], candidates: FightWarriorRecord[]) => void;

function rearrange(player: Player, id: number, index: number, change: Change) {
  const fight = arrangedFight(player, id);
  if (!fight) return;
  const { attacker, attackerTeam } = fight.data;
  const formation = attackerTeam ? attackerTeam.formationList?.[index] : attacker;
  const candidates = attackerTeam?.candidateList ?? attacker.candidateList ?? [];
  const field = formation?.warriorList ?? player.refuse('隊伍不存在');
  change(fight, field, candidates);
  if (!field.length) player.refuse('夥伴不能全部下陣');
  armProtagonist(player, field);
  formation!.fc = powerOf(field);
  if (attackerTeam && index === 0) fight.data.attacker = formation!;
  sendFormation(player, fight, index, formation!);
}

/** The player has moved his spirits: a fight that he is still arranging takes them as they stand now. */
export function changeSpirits(player: Player) {
  const fight = currentFight(player);
  if (fight?.data.status !== ARRANGING || !row('fightType', fight.data.type)?.posElf) return;
  const { attacker, attackerTeam } = fight.data;
  attacker.elfList = spiritsOf(player);
  for (const formation of attackerTeam?.formationList ?? []) formation.elfList = attacker.elfList;
  sendFormation(player, fight, 0, attacker);
}

/** The teams fight in another order; each is named by its place before. */
export function changeFormationOrder(player: Player, id: number, order: number[]) {
  const data = arrangedFight(player, id)?.data;
  const team = data?.attackerTeam;
  if (!team?.formationList) return;
  const { formationList } = team;
  const isOrder = order.length === formationList.length && formationList.every((_, i) => order.includes(i + 1));
  if (!isOrder) player.refuse('出戰順序有誤');
  team.formationList = order.map((place) => formationList[place - 1]);
  data!.attacker = team.formationList[0];
  player.push(ORDER_CHANGED, { fightId: id, order });
}

/** Those who still stand change their cells; nobody comes or goes. */
function moveBetweenWaves(player: Player, fight: Fight, templateId: number, pos: number) {
  const field = playFight(fight)
    .of(ATTACKER)
    .map((one) => ({ ...recordOf(one), pos: fight.cells?.[one.id] ?? one.pos }));
  const hero = field.find((one) => one.templateId === templateId);
  if (!hero || pos === OFF_FIELD) player.refuse('戰鬥中不能上下陣');
  enter(player, fight, field, [], hero, pos);
  fight.cells = Object.fromEntries(field.map((one) => [one.id, one.pos]));
  sendFormation(player, fight, 0, { ...fight.data.attacker, warriorList: field });
}

function arrangedFight(player: Player, id: number): Fight | null {
  const fight = openedFight(player, id);
  if (fight && fight.data.status !== ARRANGING) player.refuse('戰鬥已經開始');
  return fight;
}

function takeOff(
  player: Player,
  type: number,
  field: FightWarriorRecord[],
  candidates: FightWarriorRecord[],
  hero: FightWarriorRecord,
) {
  if (hero.templateId === PROTAGONIST && !formationTypeOf(type)?.noMajor) player.refuse('主角不能下陣');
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
  const { open, most, mayJoin } = roomOn(player, groundOf(data));
  if (!open.includes(pos)) player.refuse('該位置尚未開放');

  const { movesAllies = false } = kindOf(player, data.type);
  const other = field.find((one) => one.pos === pos && one !== hero);
  const isSwap = field.includes(hero);
  if (other && isAlly(other) && !(movesAllies && isSwap)) player.refuse('被保護對象不能改變位置');
  if (isSwap) {
    if (other) other.pos = hero.pos;
    hero.pos = pos;
    return;
  }

  if (!hero.hp) player.refuse('陣亡夥伴不可上陣');
  if (!mayJoin(hero)) player.refuse('夥伴等級不足');
  if (other) takeOff(player, data.type, field, candidates, other);
  // Who has fallen takes nobody's place.
  const standing = field.filter((one) => one.hp && (movesAllies || !isAlly(one)));
  if (standing.length >= most) player.refuse('上陣人數已達上限！');
  move(hero, candidates, field, pos);
}

function move(hero: FightWarriorRecord, from: FightWarriorRecord[], to: FightWarriorRecord[], pos: number) {
  from.splice(from.indexOf(hero), 1);
  to.push(hero);
  hero.pos = pos;
}

function sendFormation(player: Player, { data }: Fight, formationIndex: number, formation: FightFormationRecord) {
  const answer = { fightId: data.id, formation, formationIndex, fightTeam: data.attackerTeam };
  const { tellMove = () => player.push(FORMATION_CHANGED, answer) } = kindOf(player, data.type);
  const send = () => tellMove(player, answer);
  if (slownessOf(player).late) player.world.after(LATE_MS, send);
  else send();
  slownessOf(player).late = false;
}
