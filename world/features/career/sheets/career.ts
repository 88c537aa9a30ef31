import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'career'>>(
  [
    { id: 1, name: '漁夫', type: 1, feature: 10030601 },
    { id: 2, name: '獵人', type: 2, feature: 10030602 },
    { id: 3, name: '農夫', type: 3, feature: 10030603 },
  ],
  { feature: 'feature' },
);
