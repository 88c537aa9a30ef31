/*
 * Makes two warriors for each wave, leader first. The index picks both name and figure, so
 * warriorsOf and figures must keep the same order.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { swordStages, warriorsOf } from '../swordStages';

export default sheet<RowOf<'pveWarrior'>>(
  swordStages.flatMap(({ type, figures, waves }) =>
    waves.flatMap(({ point, level }) =>
      warriorsOf(point).map((id, i) => ({
        id,
        name: i ? ['銅人', '鐵衣衛'][type - 1] : '守陣人',
        level,
        unit: figures[i],
      })),
    ),
  ),
);
