import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';
import { stages } from '../revelStages';

const REVEL = 16;

export default sheet<RowOf<'quests'>>(
  stages.flatMap(({ id: stage, title, needType, other, goods }, i) => {
    const quest = (part: number, asked: Goal, needNum: number, num: number): RowOf<'quests'> => ({
      id: 76000000 + (i + 1) * 100 + part,
      name: `狂歡·${title}`,
      type: REVEL,
      stage,
      ...goal(asked, needNum),
      items: [{ id: 10100001, num }, goods[part % goods.length]],
    });
    return [quest(1, needType, 3, 50), quest(2, needType, 10, 120), quest(3, ...other, 80)];
  }),
);
