import { type RowOf, sheet } from '../../../game/sheet';
import { around, friends } from '../friends';
import { talks } from '../talks';
import { ownTalkIds } from './favorDialogue';
import { giftIds } from './item.favor';

const TALKS = talks.map((_, i) => i + 1);
const TALKS_EACH = 3;

const thanks = [
  '給我的？你倒是會挑時候。',
  '我收下了。下回輪到我請你。',
  '這個……我早就想要了，你怎麼知道？',
  '放在這裡吧，我會常常看見它。',
  '你再這樣，我可要當真了。',
  '好東西。可惜沒有你有趣。',
];

/** Of 沈無聲, who never speaks. */
const gestures = [
  '（他接過去，收進了離心口最近的口袋。）',
  '（他朝你一揖，比平常低了一寸。）',
  '（他把舊的那個解下來，換上你送的。）',
];
const SILENT = 211;

export default sheet<RowOf<'favorNpc'>>(
  friends.map(({ id, warriorId, name, game, taste }) => ({
    id,
    warriorId,
    name,
    favorNum: 10,
    interactType: game,
    likeGifts: around(giftIds, taste, 2),
    dialogues: [...ownTalkIds(warriorId), ...around(TALKS, taste * 3, TALKS_EACH)].slice(0, TALKS_EACH),
    sendDialogues: warriorId === SILENT ? gestures : around(thanks, taste * 2, 3),
  })),
  { warriorId: 'warrior', interactType: 'favorInteract', likeGifts: 'item', dialogues: 'favorDialogue' },
);
