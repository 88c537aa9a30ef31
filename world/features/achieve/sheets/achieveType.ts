import { type RowOf, sheet } from '../../../game/sheet';

/** Lists of achievements, and the features that carry their red dots. */
export default sheet<RowOf<'achieveType'>>(
  [
    { type: 1, name: '成長', feature: 180010101 },
    { type: 2, name: '遊歷', feature: 180010102 },
    { type: 3, name: '征戰', feature: 180010103 },
    { type: 4, name: '隱藏', feature: 180010104 },
  ],
  { feature: 'feature' },
  ['type'],
);
