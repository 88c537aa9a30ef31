import { type RowOf, sheet } from '../../../game/sheet';
import { goal } from '../../quests/goals';
import { bounties, PASS_EXPERIENCE } from '../bounties';

const BATTLE_PASS = 18;

export default sheet<RowOf<'quests'>>(
  bounties.map(([id, , needType, needNum, num]) => ({
    id,
    name: '懸賞任務',
    type: BATTLE_PASS,
    ...goal(needType, needNum),
    items: [{ id: PASS_EXPERIENCE, num }],
  })),
);
