import { GameConfig } from '@/conf/GameConfig';
import type { TowerPointTemplate } from '@/conf/trial/trial';
import { ALONE, LOWER, UPPER } from './FightResultInfoWinView';

type Line = [y: number, pattern: string, name: string];

const nameOf = (point: TowerPointTemplate) => point.getPvePointTemplate()?.name ?? '';

/** The floor of the trial tower that follows on the same level. */
export function nextOnLevel(pointId: number): TowerPointTemplate | null {
  const passed = GameConfig.getTowerPointTemplate(pointId);
  const next = GameConfig.getTowerPointTemplate(passed?.nextPoint ?? 0);
  return next && next.level === passed?.level ? next : null;
}

/** Who was beaten on a floor of the trial tower, and who comes next. */
export function passedLines(pointId: number, next = nextOnLevel(pointId)): Line[] {
  const passed = GameConfig.getTowerPointTemplate(pointId);
  if (!passed) return [];
  const line: Line = [next ? UPPER : ALONE, '恭喜您戰勝{0}', nameOf(passed)];
  return next ? [line, [LOWER, '解鎖<#o>{0}<#n>', nameOf(next)]] : [line];
}
