import { type RowOf, sheet } from '../../../game/sheet';

/** Who fights for the story. */
export default sheet<RowOf<'pveWarrior'>>(
  [
    { id: 101, name: '山賊頭目', level: 10, unit: 1 },
    { id: 102, name: '山賊', level: 8, unit: 1 },
    { id: 201, name: '偷油鼬', level: 1, unit: 2 },
    { id: 202, name: '小鼬', level: 1, unit: 3 },
    { id: 211, name: '撕頁獺', level: 1, unit: 4 },
    { id: 215, name: '石七', level: 2, unit: 7 },
    { id: 221, name: '空殼燈', level: 2, unit: 5 },
    { id: 231, name: '磨影', level: 3, unit: 6 },
    { id: 241, name: '閘底水鬼', level: 3, unit: 9 },
    { id: 242, name: '箱中客', level: 3, unit: 10 },
    { id: 243, name: '攔路客', level: 3, unit: 11 },
    { id: 301, name: '馱霧牛', level: 5, unit: 8 },
  ],
  { unit: 'pveUnit' },
);
