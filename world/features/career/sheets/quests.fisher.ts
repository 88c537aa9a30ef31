import { sheet } from '../../../game/sheet';
import type { QuestRow } from '../../quests/quests';

const SEE = 5;
/** He walks to whoever gives it. The way back begins when he leaves the water. */
const WALKS_THERE = 1;
const SCALE_MAN = 10010002;
const OLD_DOCK = 10010036;

export default sheet<QuestRow>([
  {
    id: 20000060,
    name: '船塢底下的老住戶',
    type: SEE,
    acceptNpc: SCALE_MAN,
    handNpc: SCALE_MAN,
    flags: WALKS_THERE,
    needType: 'fishCount',
    needNum: 1,
    needParams: [OLD_DOCK],
    opens: [OLD_DOCK],
    acceptDialogue: 2000006001,
    acceptedDialogue: 2000006002,
    handDialogue: 2000006004,
    desc: '替秤伯釣起老船塢的大魚',
    intro: '秤伯說船塢底下住著一條魚，比他的秤還老，欠他三斤六兩。',
    items: [{ id: 10100011, num: 300 }],
  },
]);
