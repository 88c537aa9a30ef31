import { DAY } from '@/utils/spans';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { row, rowsOf } from '../../sheets';

const ACTIVE = 21201;
const CHANGED = 21202;

const MONTH = 1;
const PRIVILEGE = 2;
/** Days that a purchase lasts. */
const TERM = 30;

const cardsOf = area('cards', () => {
  const blank = { level: 0, activateTime: 0, endTime: 0, receiveTime: 0 };
  return { [MONTH]: { type: MONTH, ...blank }, [PRIVILEGE]: { type: PRIVILEGE, ...blank } };
});

type Card = ReturnType<typeof cardsOf>[typeof MONTH];

/** The client works out by itself when a month card ends. */
const told = ({ endTime, ...card }: Card) => (card.type === MONTH ? card : { ...card, endTime });

function buyCard(player: Player, type: typeof MONTH | typeof PRIVILEGE, num: number) {
  const card = cardsOf(player)[type];
  const now = player.world.clock.now();
  if (card.endTime <= now) card.activateTime = now;
  card.endTime = Math.max(now, card.endTime) + num * TERM * DAY;
  if (type === MONTH) card.level ||= 1;
  player.push(ACTIVE, told(card));
}

/** The month card, as long as it is valid. */
function monthCard(player: Player) {
  const card = cardsOf(player)[MONTH];
  return card.endTime > player.world.clock.now() ? card : player.refuse('月卡尚未啟動');
}

export default remote({
  methods: {
    upgradeMonthCard(player) {
      const card = monthCard(player);
      const { item } = row('monthCard', card.level) ?? {};
      if (!item) return player.refuse('月卡已達最高等級');
      player.bag.take([item]);
      card.level++;
      player.push(CHANGED, told(card));
    },

    monthCardReceive(player) {
      const card = monthCard(player);
      const { clock } = player.world;
      if (clock.isToday(card.receiveTime)) player.refuse('今日獎勵已領取');
      card.receiveTime = clock.now();
      player.bag.give(row('monthCard', card.level)?.awards ?? []);
      player.push(CHANGED, told(card));
    },
  },

  areas: (player) => ({ cardData: Object.values(cardsOf(player)).map(told) }),

  moreUses(player, counter) {
    const isValid = cardsOf(player)[PRIVILEGE].endTime > player.world.clock.now();
    const own = isValid ? rowsOf('privilegeCard').filter(({ cd }) => cd === counter) : [];
    const [free, toBuy] = [1, 2].map((kind) => own.find((privilege) => privilege.kind === kind)?.value ?? 0);
    return { free, toBuy };
  },

  paidGoods: {
    // The client knows when a month card began, and gives it one term.
    7101: {
      isRight: true,
      isOnOffer: (player) => cardsOf(player)[MONTH].endTime <= player.world.clock.now(),
      sold: (player, num) => buyCard(player, MONTH, num),
    },
    7201: { sold: (player, num) => buyCard(player, PRIVILEGE, num) },
  },

  switches: {
    卡片到期: (player) => {
      const now = player.world.clock.now();
      for (const card of Object.values(cardsOf(player))) {
        if (card.endTime <= now) continue;
        // A while ago: the phone's clock may lag a little behind ours.
        const endTime = now - 60_000;
        Object.assign(card, { activateTime: endTime - TERM * DAY, endTime });
        player.push(CHANGED, told(card));
      }
    },
    特權卡剩72小時: (player) => {
      const card = cardsOf(player)[PRIVILEGE];
      card.endTime = player.world.clock.now() + 3 * DAY;
      player.push(ACTIVE, card);
    },
  },
});
