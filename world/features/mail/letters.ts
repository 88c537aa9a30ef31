import { COPPER, JADE } from '@/conf/goods';
import { DAY, HOUR } from '@/utils/spans';
import { area } from '../../game/area';
import { sumGoods } from '../../game/goods';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';

export interface Letter {
  id: number;
  title: string;
  content: string;
  sendTime: number;
  readFlag: boolean;
  attachFlag: boolean;
  attachment: Goods[];
}

const CHANGED = 1715;

const LIFE = 30 * DAY;

const SPIRIT = 10100071;
const ARENA_TOKEN = 10300002;

type Text = Pick<Letter, 'title' | 'content'> & { attachment?: Goods[] };

const welcome: Text = {
  title: '渡口來信',
  content: '遠道而來的旅人：\n渡口風大，先收下這點盤纏。客棧的燈給你留著，路上若有難處，隨時回來。\n\n老掌櫃',
  attachment: [
    { id: JADE, num: 100 },
    { id: COPPER, num: 5000 },
  ],
};

/** Letters of every state, with the time since each was sent. */
const collected: [ago: number, letter: Text, state?: Partial<Letter>][] = [
  [2 * HOUR, welcome],
  [
    LIFE - 2 * HOUR,
    {
      title: '舊物招領',
      content: '你落在茶棚的東西，替你收了快一個月。再不來取，就要歸入公庫了。',
      attachment: [{ id: SPIRIT, num: 3 }],
    },
  ],
  [LIFE - 20 * HOUR, { title: '夜渡改期', content: '近來河上起霧，夜渡一律改到天明之後。請各位旅人早做打算。' }],
  [
    3 * DAY,
    {
      title: '維護補償',
      content: '昨夜修繕棧道，讓各位久等了。\n一點心意，請查收附件。',
      attachment: [
        { id: JADE, num: 200 },
        { id: COPPER, num: 20_000 },
        { id: SPIRIT, num: 5 },
        { id: ARENA_TOKEN, num: 2 },
      ],
    },
  ],
  [5 * DAY, { title: '燈會將近', content: '河燈已經紮好三百盞，只等月圓。屆時請到渡口一聚。' }],
  [
    6 * DAY,
    {
      title: '擂台謝禮',
      content: '多謝你替擂台撐場。這份謝禮，還請笑納。',
      attachment: [{ id: COPPER, num: 8000 }],
    },
    { readFlag: true, attachFlag: true },
  ],
  [8 * DAY, { title: '告示', content: '山道西段落石，行人請繞行南坡。' }, { readFlag: true }],
];

const mailbox = area('mail', (player) => {
  const now = player.world.clock.now();
  const begun = player.practised ? collected : [[0, welcome] as (typeof collected)[0]];
  const list = begun.map(([ago, text, state], i) => ({ ...written(i + 1, now - ago, text), ...state }));
  return { list, nextId: list.length + 1 };
});

const written = (id: number, sendTime: number, { title, content, attachment = [] }: Text): Letter => ({
  id,
  title,
  content,
  sendTime,
  attachment,
  readFlag: false,
  attachFlag: false,
});

/** The player's letters, without those that were kept long enough. */
export function lettersOf(player: Player): Letter[] {
  const box = mailbox(player);
  const oldest = player.world.clock.now() - LIFE;
  if (box.list.some(({ sendTime }) => sendTime <= oldest)) {
    box.list = box.list.filter(({ sendTime }) => sendTime > oldest);
  }
  return box.list;
}

export const isPending = ({ attachFlag, attachment }: Letter) => !attachFlag && attachment.length > 0;

export function sendLetter(player: Player, text: Text) {
  const letter = written(mailbox(player).nextId++, player.world.clock.now(), text);
  lettersOf(player).push(letter);
  player.push(CHANGED, letter);
}

/** What an event that is over, or that begins anew each day, still has for him, if anything. */
export function sendRest(player: Player, event: string, awards: readonly Goods[], isDaily = false) {
  const attachment = sumGoods(awards);
  const content = `${isDaily ? `${event}每天重新計算` : `本期${event}已經結束`}，你還沒領取的獎勵隨信送上。`;
  if (attachment.length) sendLetter(player, { title: `${event}獎勵`, content, attachment });
}

export function deleteLetters(player: Player, ids: number[]) {
  const box = mailbox(player);
  box.list = box.list.filter(({ id }) => !ids.includes(id));
}
