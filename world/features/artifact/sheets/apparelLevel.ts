import { type RowOf, sheet } from '../../../game/sheet';
import { apparels, levels } from '../apparels';

export default sheet<RowOf<'apparelLevel'>>(
  apparels.flatMap(({ id, color, assets, lightAssets, strong }) =>
    levels.map(({ level, consumeNum, share }, i) => {
      const of = (value: number) => Math.round(value * color * share);
      const isTop = i === levels.length - 1;
      return {
        id,
        level,
        consumeNum,
        showAssetsId: (isTop && lightAssets) || assets,
        hp: of(120),
        phyAtt: of(12),
        magAtt: of(12),
        [strong]: of(strong === 'hp' ? 300 : 30),
      };
    }),
  ),
  { id: 'apparel', showAssetsId: 'assets' },
  ['id', 'level'],
);
