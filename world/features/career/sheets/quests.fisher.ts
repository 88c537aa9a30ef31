import { sheet } from '../../../game/sheet';
import type { QuestRow } from '../../quests/quests';

const SEE = 5;
const WALKS = 1 | 2;
const SCALE_MAN = 10010002;
const OLD_DOCK = 10010036;

export default sheet<QuestRow>([
  {
    ...{ id: 20000060, name: '船塢底下的老住戶', type: SEE, acceptNpc: SCALE_MAN, handNpc: SCALE_MAN, flags: WALKS },
    ...{ needType: 'fishCount', needNum: 1, needParams: [OLD_DOCK], opens: [OLD_DOCK] },
    ...{ desc: '在老船塢釣起那條大魚', intro: '秤伯說船塢底下住著一條魚，比他的秤還老，欠他三斤六兩。' },
    items: [{ id: 10100011, num: 300 }],
  },
]);
