/*
 * Describes each dream: the quest it is tied to, the stage it begins with, the endings it can
 * reach, and the letter and rewards that go with it. Stages and endings are kept in dreamStage and
 * dreamFinishAward and are linked from here by id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * The last quest of the main line, whose goal is of the kind version and which has no next. Dreams
 * 2 to 4 are tied to it.
 */
const NOT_YET = 10006669;

/** Dreams: the story as it might have gone. */
export default sheet<RowOf<'dreamInfo'>>(
  [
    {
      id: 1,
      name: '燈滅之前',
      questsId: 10000110,
      open: true,
      initStage: 101,
      finishIds: [1, 2, 4],
      letter:
        '點燈的人：\n\n　　燈亮了，你卻總在想，它本來可以不滅。\n　　今夜早些睡吧。夢裡的渡口還是三夜之前的樣子，油壺是滿的，船也還沒有開。\n　　你只來得及顧一頭。選錯了也不要緊，夢可以再做一回。',
      awards: [
        { id: 10100001, num: 200 },
        { id: 10100011, num: 10_000 },
      ],
    },
    {
      id: 2,
      name: '磨坊主人',
      questsId: NOT_YET,
      open: true,
      initStage: 201,
      finishIds: [3],
      letter: '推磨的人：\n\n　　歇一夜吧。麥子等得起。',
      awards: [{ id: 10100001, num: 200 }],
    },
    { id: 3, name: '鵝的十年', questsId: NOT_YET },
    { id: 4, name: '紙城不夜', questsId: NOT_YET },
  ],
  { questsId: 'quests', initStage: 'dreamStage', finishIds: 'dreamFinishAward', awards: 'item' },
);
