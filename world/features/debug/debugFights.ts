import { FightOp, type FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { type Check, int, listOf, number, record } from '../../game/args';
import type { Player } from '../../game/Player';
import { row, rowsOf } from '../../sheets';
import { simulateFight } from '../fight/battle/simulateFight';
import { lineUp, powerOf } from '../fight/fightLineup';
import { enemiesOf, storedFights, storeFight } from '../fight/fights';
import { fightingCapacity } from '../warrior/warriors';

/** The kind of fight: it has a place for spirits, and needs nothing but its two sides. */
const STORY_FIGHT = 1;
const [ATTACKER, DEFENDER] = [1, 2];

const attributeNames = rowsOf('warriorFightAttr').map(({ id }) => id!);

const attributes: Check<Record<string, number>> = (value) =>
  Object.fromEntries(attributeNames.map((name) => [name, number(Object(value)[name] ?? 0)]));

/** A side as the developer has edited it. */
export const editedSide = record({
  playerId: int,
  attrRate: number,
  qi: int,
  warriorList: listOf(record({ templateId: int, pos: int, extraAttr: attributes, attrRate: number, morale: int })),
});

type EditedSide = ReturnType<typeof editedSide>;

/** The player's own line-up, or who stands at a point. */
export function sideOf(player: Player, playerId: number): FightFormationRecord {
  const { id, name } = player.profile;
  const point = row('pvePoint', playerId);
  if (playerId !== id && !point?.warriors) player.refuse(`${playerId} 不是關卡，也不是這個角色`);
  const side: FightFormationRecord = point
    ? { name: point.name, warriorList: enemiesOf(STORY_FIGHT, point.warriors) }
    : { name, ...lineUp(player, { type: STORY_FIGHT, point: 0 }) };
  return { ...side, playerId, fc: powerOf(side.warriorList) };
}

/** What the fighters had before their life was edited, by their ids. */
const bodiesIn = new WeakMap<FightInit, Record<number, number>>();

/** A fight between two edited sides, before anything has happened in it. */
export function setUp(player: Player, sides: EditedSide[], haveElf: boolean, bgMap: string): FightInit {
  const bodies: Record<number, number> = {};
  const [attacker, defender] = [ATTACKER, DEFENDER].map((id, i) => applyEdits(player, id, sides[i], haveElf, bodies));
  const id = storedFights(player.world).next++;
  const fight: FightInit = {
    id,
    type: STORY_FIGHT,
    name: defender.name,
    bgMap,
    maxRound: 20,
    firstFormationId: ATTACKER,
    attacker,
    defender,
  };
  bodiesIn.set(fight, bodies);
  return fight;
}

/** Fights it once, for whoever wants to watch. */
export function fightOnce({ world }: Player, data: FightInit): FightInit {
  const fight = { ...data, actionList: actionsOf(data, 0) };
  storeFight(world, fight);
  return fight;
}

/** How often the attacker wins, and how many rounds a fight takes on average. */
export function fightOften(data: FightInit, count: number) {
  const fights = Array.from({ length: count }, (_, i) => actionsOf(data, i));
  const wins = fights.filter((actions) => (actions.at(-1) as FightResultAction).score > 0).length;
  const rounds = fights.flat().filter(({ op }) => op === FightOp.ROUND).length;
  return { count, wins, rounds: Math.round((10 * rounds) / count) / 10 };
}

const actionsOf = (data: FightInit, turn: number) =>
  simulateFight({ data, seed: 1000 * data.id + turn, byHand: false, choices: [], bodies: bodiesIn.get(data) });

function applyEdits(
  player: Player,
  id: number,
  edited: EditedSide,
  haveElf: boolean,
  bodies: Record<number, number>,
): FightFormationRecord {
  const { warriorList: placed = [], candidateList = [], elfList = [], ...side } = sideOf(player, edited.playerId);
  const cells = new Set(edited.warriorList.map(({ pos }) => row('formationPos', pos) ?? player.refuse('位置不存在')));
  if (!cells.size || cells.size < edited.warriorList.length) player.refuse('每一方都要有人上陣，一格一人');
  // Both sides may be the same line-up, and no two fighters may have one id.
  const idOf = (place: number) => 100_000 * id + place;
  const warriorList = edited.warriorList.map(({ templateId, pos, extraAttr, attrRate, morale }) => {
    const own =
      [...placed, ...candidateList].find((one) => one.templateId === templateId) ?? player.refuse('夥伴不存在');
    const rate = attrRate * edited.attrRate;
    const hp = Math.max(1, Math.round(own.maxHp! * rate + extraAttr.hp));
    const fc = Math.max(1, Math.round(own.fc! * rate + fightingCapacity({ ...extraAttr, hp: 0 })));
    bodies[idOf(pos)] = own.maxHp! * rate;
    return { ...own, id: idOf(pos), pos, morale, fc, hp, maxHp: hp };
  });
  const spirits = haveElf ? elfList.map((elf) => ({ ...elf, id: idOf(100 + elf.pos!) })) : [];
  return { ...side, id, qi: edited.qi, fc: powerOf(warriorList), warriorList, elfList: spirits };
}
