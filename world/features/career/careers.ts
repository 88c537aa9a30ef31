/*
 * Keeps a level and experience for each career of a player. Both ways of changing a career look it
 * up through careerOf, alter the stored record in place and push that record to the player, so
 * nothing has to be written back.
 */
import type { SheetName } from '@/conf/GameConfig';
import { CareerType } from '@/model/meta/career/CareerData';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, row } from '../../sheets';

const CAREER_CHANGED = 1631;

/** The levels of each career. */
const LEVELS: Record<number, SheetName> = {
  [CareerType.FISHER]: 'fisherLevel',
  [CareerType.HUNTER]: 'hunterLevel',
  [CareerType.FARMER]: 'farmerLevel',
};

const careersOf = area('careers', () => ({
  careers: Object.values(CareerType).map((templateId) => ({ templateId: templateId as number, level: 1, exp: 0 })),
}));

export const careerRecords = (player: Player) => careersOf(player).careers;

/**
 * An unknown type ends in a refusal, so callers can use the result unchecked.
 */
export const careerOf = (player: Player, type: number) =>
  careerRecords(player).find(({ templateId }) => templateId === type) ?? player.refuse('職業不存在');

/** Experience in a career, through as many levels as it reaches. */
export function gainCareerExp(player: Player, type: number, exp: number) {
  const career = careerOf(player, type);
  career.exp += exp;
  // Experience counts within the level. If levels 1 and 2 need 100 and 150, a gain of 260 at level
  // 1 leads to level 3 with 10 left. Without a row for the next level the loop stops and the rest
  // stays on the record.
  while (row(LEVELS[type], career.level + 1)) {
    const { exp: need = 0 } = needRow<{ exp?: number }>(LEVELS[type], career.level);
    if (career.exp < need) break;
    career.exp -= need;
    career.level++;
  }
  player.push(CAREER_CHANGED, career);
}

export function setCareerLevel(player: Player, type: number, level: number) {
  const career = Object.assign(careerOf(player, type), { level, exp: 0 });
  player.push(CAREER_CHANGED, career);
}
