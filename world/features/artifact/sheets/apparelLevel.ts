import { type RowOf, sheet } from '../../../game/sheet';
import { apparels } from '../apparels';

export default sheet<RowOf<'apparelLevel'>>(
  apparels.map(({ id, color, shown, strong }) => ({
    ...{ id, level: 1, showAssetsId: shown, hp: 120 * color, phyAtt: 12 * color, magAtt: 12 * color },
    [strong]: (strong === 'hp' ? 300 : 30) * color,
  })),
  { id: 'apparel' },
  ['id', 'level'],
);
