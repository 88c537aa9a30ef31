/*
 * Holds two groups of quests: the tracking quests that take turns, and the conditions for the next
 * tracking level. checkQuests finds the first group by type and in the order of the rows, while
 * elfTreasureLevel names the second by id.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { COPPER, JADE } from '../kinds';

/**
 * The first number has to equal TRACKING_QUESTS in the tracking code, which uses it to pick quests
 * and to notice when one is handed in.
 */
const [TRACKING, UNLOCK] = [11, 27];
const [SCALE_MAN, GOOSE_CLERK] = [10010002, 10010004];

/** The role walks by itself. Somebody gives each of them, so that none begins under the cards of the last. */
const tracking = { type: TRACKING, flags: 1 | 2, needNum: 1, items: [{ id: COPPER, num: 200 }] };
/**
 * Shared by the conditions; each row adds what is to be reached, and endQuest and the use of a map
 * report two of these.
 */
const unlock = { type: UNLOCK, level: 0, items: [{ id: JADE, num: 30 }] };

export default sheet<RowOf<'quests'>>([
  {
    id: 50000010,
    name: '水邊的腳印',
    ...tracking,
    acceptNpc: SCALE_MAN,
    acceptDialogue: 5000001001,
    needType: 'npc',
    needParams: [GOOSE_CLERK],
    handDialogue: 5000001004,
    desc: '替秤伯問問鵝帳房',
    intro: '腳印走到水邊就沒了。水裡沒有腳印，只有圈。去問問<#o>秤伯<#n>吧。',
  },
  {
    id: 50000020,
    name: '蘆葦裡的光',
    ...tracking,
    acceptNpc: GOOSE_CLERK,
    acceptDialogue: 5000002001,
    needType: 'pveScene',
    needParams: [1005],
    handDialogue: 5000002004,
    desc: '替鵝帳房看看蘆花灘',
    intro: '<#o>鵝帳房<#n>說，昨夜蘆花灘有一點光，風吹不滅。',
  },

  { id: 57000010, name: '身手', ...unlock, needType: 'profileFc', needNum: 120_000, desc: '戰力達到{0}' },
  { id: 57000020, name: '腳力', ...unlock, needType: 'elfTreasure', needNum: 2, desc: '完成{0}次尋蹤任務' },
  { id: 57000030, name: '眼力', ...unlock, needType: 'elfEgg', needNum: 0, desc: '敲開一枚靈卵' },
]);
