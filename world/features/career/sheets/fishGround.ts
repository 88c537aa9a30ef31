import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'fishGround'>>(
  [
    { id: 101, name: '霧燈渡口', level: 1, pointId: 10010031, fishList: [1, 2, 3, 4, 5, 12] },
    { id: 102, name: '蘆花灘', level: 5, pointId: 10050061, fishList: [2, 6, 7, 8, 9, 12] },
    { id: 201, name: '大賽水域', level: 1, pointId: 10010034, fishList: [1, 3, 4, 5, 7, 8, 9, 11] },
    { id: 301, kind: 2, name: '年節冰口', level: 1, pointId: 10010035, fishList: [21, 22, 23, 24] },
    { id: 401, kind: 3, name: '老船塢', level: 1, pointId: 10010036, fishList: [8] },
    { id: 103, name: '寒江', level: 8, fishList: [8, 9, 10, 11] },
  ],
  { pointId: 'pvePoint', fishList: 'fish' },
);
