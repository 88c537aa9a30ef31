/** Formations and results of every kind, for the operator's console. */
import { FightOp, type FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow, row } from '../../sheets';
import { experienceFor } from '../warrior/growth';
import { OFF_FIELD } from './fightLineup';
import { openDecided, openFight } from './fights';

const [ARENA, MAZE, MIRAGE, BRANCH, AREA_ARENA, SHARP_PLUS, ELEMENTS] = [3, 11, 12, 14, 19, 25, 34];
const [WEASEL, OTTER, LANTERN, NARROW_LANTERN, SHADOW] = [10050021, 10050041, 10080021, 10080022, 10080023];
const ELEMENT_POINT = 7101;
const RIVAL = '聽雨樓主';
const RIVALS = [211, 206, 207, 209, 210];

const EXPERIENCE = 10200001;
const SPARE_EXPERIENCE = 120;
const GOODS = [
  10100001, 10100011, 10100021, 10100025, 10100151, 10100121, 10300002, 10300003, 10300005, 10200023, 10100091,
  10100141, 10100034, 10100071,
];

/** Every third hero is wounded, and every third has fallen. */
function wound({ warriorList = [], candidateList = [] }: FightFormationRecord) {
  for (const list of [warriorList, candidateList]) {
    list.forEach((hero, i) => {
      hero.hp = Math.round(hero.maxHp! * [1, 0.4, 0][i % 3]!);
    });
  }
}

/** Somebody stands behind the player's heroes who must be protected. */
function escort({ warriorList = [] }: FightFormationRecord) {
  const pos = [7, 8, 6, 5].find((cell) => warriorList.every((hero) => hero.pos !== cell)) ?? OFF_FIELD;
  warriorList.push({ id: 20_001, templateId: 215, type: 4, pos, level: 10, hp: 900, maxHp: 900 });
}

/** Another player's heroes, as far grown as the player's own. */
const rivalsOf = ({ profile: { level } }: Player): FightWarriorRecord[] =>
  RIVALS.map((templateId, i) => ({
    id: 10_001 + i,
    templateId,
    pos: 2 * i,
    level,
    star: 3,
    fc: 120 * level,
    hp: 200 * level,
    maxHp: 200 * level,
    morale: 2,
  }));

/** Fights to arrange, by what is particular about them. */
export const arrangements: Record<string, (player: Player) => void> = {
  普通: (player) => openFight(player, BRANCH, OTTER),
  限位: (player) => openFight(player, BRANCH, NARROW_LANTERN),
  護送: (player) => openFight(player, BRANCH, OTTER, { prepare: escort }),
  體力: (player) => openFight(player, BRANCH, LANTERN),
  迷宮: (player) => openFight(player, MAZE, OTTER, { prepare: wound }),
  引導: (player) => openFight(player, BRANCH, WEASEL),
  演武: (player) => openFight(player, ARENA, 1, { name: RIVAL, enemies: rivalsOf(player) }),
  幻境: (player) => openFight(player, MIRAGE, 1, { name: '幻境守將', prepare: wound }),
  鋒芒: (player) => openFight(player, SHARP_PLUS, SHADOW),
  五行: (player) => openFight(player, ELEMENTS, ELEMENT_POINT),
};

/** Who is fought in the kinds whose defender is no point of a scene, by fight type. */
const defenders: Record<number, [id: number, name?: string] | undefined> = {
  3: [1, RIVAL],
  6: [28, '嚙骨獸'],
  12: [5, '幻境守將'],
  15: [1, RIVAL],
  16: [1, RIVAL],
  17: [1, needRow('demon', 1).name],
  18: [1, needRow('demon', 1).name],
  19: [1, RIVAL],
  21: [1, '磨影'],
  24: [needRow('warriorUpBoss', 1).pointId!],
  26: [1, RIVAL],
  27: [1, RIVAL],
  37: [17, '守葉童子'],
  38: [1, RIVAL],
  39: [39000001],
  41: [1, '守塔蠱'],
  42: [1, RIVAL],
  43: [1, RIVAL],
};

/** So many different awards, and experience. */
export const goods = (count: number, exp = 0): Goods[] => [
  ...(exp ? [{ id: EXPERIENCE, num: exp }] : []),
  ...GOODS.slice(0, count).map((id, i) => ({ id, num: 3 ** i })),
];

/** A victory with so many awards. Without `levels` it brings no experience. */
export function showVictory(player: Player, type: number, awards: number, levels?: number) {
  const exp = levels === undefined ? 0 : experienceFor(player, levels) + SPARE_EXPERIENCE;
  showResult(player, type, { score: 1, reliableList: goods(awards, exp) });
}

/** A defeat. Bosses bring awards all the same. */
export function showDefeat(player: Player, type: number, awards: number) {
  showResult(player, type, { score: 0, reliableList: goods(awards), stars: [3] });
}

function showResult(player: Player, type: number, outcome: Partial<FightResultAction>) {
  if (!row('fightType', type)) player.refuse('沒有這種戰鬥');
  const [id, name] = defenders[type] ?? [OTTER];
  const result = {
    ...outcome,
    defendLoss: 48_260,
    hurt: 48_260,
    ...(outcome.score ? { oldRank: 128, rank: 96, winScore: 24 } : { oldRank: 128, rank: 128, winScore: -12 }),
  };
  if (type !== AREA_ARENA) return openDecided(player, type, id, { name, result });
  const waves = [1, 0, outcome.score];
  const actions = waves.map((won, i) => ({ op: FightOp.WAVE_RESULT, wave: i + 1, result: won }));
  openDecided(player, type, id, { name, enemies: rivalsOf(player), result, actions });
}
