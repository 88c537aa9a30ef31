import { type RowOf, sheet } from '../../../game/sheet';
import { goal } from '../../quests/goals';
import { PASS_EXPERIENCE, PASS_QUESTS, passQuests } from '../hunt';

export default sheet<RowOf<'quests'>>(
  passQuests.map(({ id, needType, needNum, exp }) => ({
    id,
    name: '開鋒懸賞',
    type: PASS_QUESTS,
    ...goal(needType, needNum),
    items: [{ id: PASS_EXPERIENCE, num: exp }],
  })),
);
