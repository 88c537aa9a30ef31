import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { goal } from '../../quests/goals';
import { fiveDays, sevenDays } from '../dayThemes';

const questsOf = (first: number, days: typeof sevenDays, points: number, about: (day: number) => RowOf<'quests'>) =>
  days.flatMap(([name, ...goals], i) =>
    goals.map(([needType, needNum], part) => ({
      id: first + (i + 1) * 100 + part + 1,
      name,
      ...goal(needType, needNum),
      ...about(i + 1),
      items: [
        { id: points, num: 10 },
        { id: JADE, num: 20 + 10 * i },
      ],
    })),
  );

/** Three for each of the five days after a merge, and of a new player's seven. */
export default sheet<RowOf<'quests'>>([
  ...questsOf(78100000, fiveDays, 10100171, (day) => ({ type: 26, fiveDaysTab: 100 + day })),
  ...questsOf(78200000, sevenDays, 10100034, (day) => ({ type: 8, sevenDaysTab: 200 + day })),
]);
