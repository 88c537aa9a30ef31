import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'farmLandLevel'>>(
  [
    { level: 1, name: '薄田', rate: 1 },
    { level: 2, name: '沃土', rate: 1.2 },
    { level: 3, name: '靈壤', rate: 1.5 },
  ],
  {},
  ['level'],
);
