import { type RowOf, sheet } from '../../../game/sheet';
import { around, friends } from '../friends';
import { giftIds } from './item.favor';

const TALKS = Array.from({ length: 12 }, (_, i) => i + 1);

const thanks = [
  '給我的？你倒是會挑時候。',
  '我收下了。下回輪到我請你。',
  '這個……我早就想要了，你怎麼知道？',
  '放在這裡吧，我會常常看見它。',
  '你再這樣，我可要當真了。',
  '好東西。可惜沒有你有趣。',
];

export default sheet<RowOf<'favorNpc'>>(
  friends.map(({ id, warriorId, name, game, taste }) => ({
    id,
    warriorId,
    name,
    favorNum: 10,
    interactType: game,
    likeGifts: around(giftIds, taste, 2),
    dialogues: around(TALKS, taste * 3, 3),
    sendDialogues: around(thanks, taste * 2, 3),
  })),
  { warriorId: 'warrior', interactType: 'favorInteract', likeGifts: 'item', dialogues: 'favorDialogue' },
);
