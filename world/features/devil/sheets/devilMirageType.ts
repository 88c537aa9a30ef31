import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'devilMirageType'>>(
  ['魄晶幻境', '深層幻境', '仙淵幻境'].map((name, i) => ({
    ...{ type: i + 1, name },
    fastConsume: { id: 34000003, num: i + 1 },
  })),
  { fastConsume: 'item' },
  ['type'],
);
