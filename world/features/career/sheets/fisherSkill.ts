import { type RowOf, sheet } from '../../../game/sheet';

const LARGE_ONES = 2;

export default sheet<RowOf<'fisherSkill'>>(
  [
    { id: 1, name: '識鯉', type: LARGE_ONES, target: 3, rate: 0.07, desc: '錦尾鯉大魚機率增加' },
    { id: 2, name: '知魴', type: LARGE_ONES, target: 7, rate: 0.1, desc: '金線魴大魚機率增加' },
  ],
  { target: 'fish' },
);
