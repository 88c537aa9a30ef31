import type { Player } from '../../game/Player';
import { type Run, warriorRecords } from './runs';

/** Gives all, or one of the heroes, so much life of his whole. The dead stay dead. */
export function heal(player: Player, run: Run, amountOf: (totalHp: number) => number, only?: number) {
  const hurt = warriorRecords(player, run).filter(({ templateId, hp = 0 }) => hp > 0 && (!only || templateId === only));
  run.life ??= {};
  for (const { templateId, hp = 0, totalHp = 0 } of hurt) {
    run.life[templateId] = Math.min(1, (hp + amountOf(totalHp)) / totalHp);
  }
  return warriorRecords(player, run).filter(({ templateId }) => hurt.some((one) => one.templateId === templateId));
}
