import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'innTrouble'>>(
  [
    { id: 1, type: 1, goodsType: 1, dialogues: [200190101, 200190102] },
    { id: 2, type: 2, goodsType: 1 },
    { id: 3, type: 2, goodsType: 2 },
    {
      id: 4,
      type: 3,
      troubleEffect: 'inn_trouble_broken',
      workEffect: 'inn_work_hammer',
      tipText: '{name}把桌腳釘好了。',
    },
    {
      id: 5,
      type: 4,
      troubleEffect: 'inn_trouble_fire',
      workEffect: 'inn_work_water',
      tipText: '{name}一桶水潑下去，好險！',
    },
    {
      id: 6,
      type: 5,
      troubleEffect: 'inn_trouble_cobweb',
      workEffect: 'inn_work_broom',
      tipText: '{name}把蜘蛛請去隔壁了。',
    },
  ],
  { dialogues: 'dialogue', troubleEffect: 'effect', workEffect: 'effect' },
);
