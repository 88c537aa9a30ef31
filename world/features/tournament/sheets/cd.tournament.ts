import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2081, name: '品劍挑戰', max: 10, prices: [20, 40, 60] },
  { id: 2082, name: '品劍換人', max: 1 },
  { id: 2083, name: '品劍膜拜', max: 1 },
  { id: 2111, name: '潛龍挑戰', max: 10, prices: [20, 40, 60] },
  { id: 2112, name: '潛龍膜拜', max: 1 },
  { id: 2181, name: '三才挑戰', max: 10, prices: [20, 40, 60] },
  { id: 2182, name: '三才膜拜', max: 1 },
]);
