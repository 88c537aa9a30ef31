import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { beginner, wishFor } from '../../../../test/summon';
import { WarriorLotteryEnterCmd as open } from '../commands';

const TICKET = 32400002;

const spendTickets = ({ player }: Game) => {
  player.counter(CounterId.FREE_DRAWS).spend();
  player.bag.take([{ id: TICKET, num: player.bag.count(TICKET) - 3 }]);
};
const earnJade = (game: Game) => {
  beginner.setUp!(game);
  game.player.bag.give([{ id: JADE, num: 1000 }], true);
};
const wished = wishFor(51040);

export default {
  common: { from: 'scene', taps: ['feature5008'] },
  relation: { open, taps: ['relationTab'] },
  forJade: { setUp: spendTickets, open },
  askForJade: { setUp: spendTickets, open, taps: ['tenBtn'] },
  weekFull: { switches: [['本週召喚次數', '320']], open, taps: ['tenBtn'] },
  first: { ...beginner, open },
  lastDraws: { ...beginner, switches: [['新手召喚剩餘', '7']], setUp: earnJade, open },
  noWish: { open, taps: ['feature500804'] },
  wish: { open, taps: wished.slice(0, -1) },
  limitedWish: { open, taps: ['feature500804', 'switchBtn', '限定夥伴'] },
  meet: { open, taps: wished },
  swirl: { open, taps: [...wished, 'tenBtn', 240] },
} satisfies Samples;
