import { type RowOf, sheet } from '../../../game/sheet';

/** Dreams: the story as it might have gone. */
export default sheet<RowOf<'dreamInfo'>>(
  [
    {
      ...{ id: 1, name: '燈滅之前', questsId: 10000110, open: true, initStage: 101, finishIds: [1, 2] },
      awards: [{ id: 10100001, num: 200 }],
    },
    { id: 2, name: '磨坊主人', questsId: 10006669, initStage: 201, finishIds: [3] },
  ],
  { questsId: 'quests', initStage: 'dreamStage', finishIds: 'dreamFinishAward', awards: 'item' },
);
