import type { FarmFightTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';

/** Who guards the farm of a farmer of that level. */
export const farmGuardOf = (farmerLevel: number): FarmFightTemplate | null =>
  GameConfig.getSheetList('farmFight', 'level').findLast(({ level }) => level <= Math.max(1, farmerLevel)) ?? null;
