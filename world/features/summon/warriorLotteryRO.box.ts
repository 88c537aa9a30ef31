import { MINUTE } from '@/utils/spans';
import { random } from '../../art/draw';
import { int } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow } from '../../sheets';
import { sendLetter } from '../mail/letters';
import { BLUE, BOX, cardsOf, ORANGE, oneEach, PURPLE, RED } from './goods';
import { roll, takeGoodCards } from './pools';

const DRAWN = 2240;
const SAVED = 2241;
const CHOSEN = 2242;

const DRAWS = 100;
const CARDS = oneEach(cardsOf(BLUE, PURPLE, ORANGE, RED));
const PLACES = ['currList', 'firstList', 'secondList'] as const;

type Draws = Record<(typeof PLACES)[number], Goods[]> & { lotteryNum: number; currIsSave: boolean };

const drawsOf = (box: Item): Draws =>
  (box.instance ??= { lotteryNum: 0, currIsSave: false, currList: [], firstList: [], secondList: [] });

const boxesOf = ({ bag }: Player) => bag.items.filter(({ templateId }) => templateId === BOX);
const timeLeft = ({ world }: Player, box: Item) => box.createTime + needRow('item', BOX).term! - world.clock.now();

function boxOf(player: Player, id: number): Item {
  const box = player.bag.item(id);
  if (box.templateId !== BOX) player.refuse('這不是千機寶匣');
  if (timeLeft(player, box) <= 0) player.refuse('千機寶匣已過期');
  return box;
}

/** Nine by chance, and one that is good. */
function drawTen(player: Player, box: Item) {
  const draws = drawsOf(box);
  const luck = random(`box ${player.profile.id} ${box.id} ${draws.lotteryNum}`);
  const [goodCards, sure] = [takeGoodCards(player), Math.floor(luck() * 10)];
  draws.currList = Array.from({ length: 10 }, (_, i) => roll(CARDS, luck, i < goodCards || i === sure ? ORANGE : BLUE));
  draws.currIsSave = false;
  draws.lotteryNum++;
}

/** A box that has expired mails its latest result; one that was never opened is drawn once for that. */
function expire(player: Player) {
  for (const box of boxesOf(player)) {
    if (timeLeft(player, box) > 0) continue;
    if (!drawsOf(box).currList.length) drawTen(player, box);
    const attachment = drawsOf(box).currList;
    player.bag.takeItems([box]);
    sendLetter(player, {
      title: '千機寶匣已過期',
      content: '寶匣的期限到了，最後一次召喚的夥伴都在這裡。',
      attachment,
    });
  }
}

function expireInTime(player: Player) {
  const now = player.world.clock.now();
  player.remind(
    'boxes',
    boxesOf(player).map((box) => now + timeLeft(player, box)),
    (later) => {
      if (!later.connection) return;
      expire(later);
      expireInTime(later);
    },
  );
}

const anyBox = (player: Player) => boxesOf(player)[0] ?? player.refuse('沒有千機寶匣');

/** The thousand box. Its cards are the player's only when he has chosen. */
export default remote({
  methods: {
    thousandLottery: takes([int], (player, id) => {
      const box = boxOf(player, id);
      if (drawsOf(box).lotteryNum >= DRAWS) player.refuse('使用次數已達上限，請選擇結果');
      if (!drawsOf(box).lotteryNum) expireInTime(player);
      drawTen(player, box);
      player.push(DRAWN, box);
    }),

    saveLotteryResult: takes([int, int], (player, id, pos) => {
      const box = boxOf(player, id);
      const draws = drawsOf(box);
      if (pos !== 1 && pos !== 2) player.refuse('方案不存在');
      if (!draws.currList.length) player.refuse('沒有可保存的結果');
      draws[PLACES[pos]] = [...draws.currList];
      draws.currIsSave = true;
      player.push(SAVED, box);
    }),

    selectThousandLotteryAward: takes([int, int], (player, id, pos) => {
      const box = boxOf(player, id);
      const awardItems = drawsOf(box)[PLACES[pos] ?? player.refuse('方案不存在')];
      if (!awardItems.length) player.refuse('選擇列表為空');
      player.bag.takeItems([box]);
      player.bag.give(awardItems, true);
      player.push(CHOSEN, { id, awardItems });
    }),
  },

  singleItems: [BOX],
  playerOwns: { [BOX]: 1 },
  arrive: expire,
  daily: expire,
  enter: expireInTime,

  switches: {
    寶匣已抽99次(player) {
      const box = anyBox(player);
      drawTen(player, box);
      drawsOf(box).lotteryNum = DRAWS - 1;
      player.bag.pushItem(box);
    },
    寶匣一分鐘後到期(player) {
      const box = anyBox(player);
      box.createTime += MINUTE - timeLeft(player, box);
      player.bag.pushItem(box);
      expireInTime(player);
    },
  },
});
