import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'huntGround'>>(
  [
    { id: 101, name: '燈後林', pointId: 10010032, categoryList: [1, 2], preyList: [1, 2, 4, 5] },
    { id: 102, name: '蘆影坡', pointId: 10050062, categoryList: [1, 2, 3], preyList: [2, 3, 4, 7, 8] },
    {
      id: 201,
      name: '大賽',
      contest: true,
      pointId: 10010033,
      categoryList: [1, 2, 3],
      preyList: [1, 2, 3, 4, 5, 6, 7, 8, 9],
    },
  ],
  { pointId: 'pvePoint', categoryList: 'preyCategory', preyList: 'prey' },
);
