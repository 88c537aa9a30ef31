import { type RowOf, sheet } from '../../../game/sheet';
import { PASS_EXPERIENCE, PASS_QUESTS, passQuests } from '../hunt';

export default sheet<RowOf<'quests'>>(
  passQuests.map(({ id, needType, needNum, desc, exp }) => ({
    id,
    name: '開鋒懸賞',
    type: PASS_QUESTS,
    needType,
    needNum,
    desc,
    items: [{ id: PASS_EXPERIENCE, num: exp }],
  })),
);
