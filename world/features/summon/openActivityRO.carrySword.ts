import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { activity } from '../activity/blocks';

const TAKEN = 23001;
const PAID = 23002;
const DRAWN = 23003;

const BY_SUMMONS = 2;

const carrySword = activity(3016);

carrySword.on({
  join({ profile }) {
    Object.assign(profile.simpleData, { carrySwordReceiveds: [], carrySwordRecharge: 0, lotteryCardCount: 0 });
  },
  paid: (player, money) => player.push(PAID, (player.profile.simpleData.carrySwordRecharge += money)),
  summoned: (player, _pool, count) => player.push(DRAWN, (player.profile.simpleData.lotteryCardCount += count)),
});

/** Milestones for paying and for summoning. */
export default remote({
  activities: [carrySword],

  today: [['receiveCarrySwordAward', 121]],

  methods: {
    receiveCarrySwordAward: takes([int], (player, id) => {
      const { stage = 0, type, grade = 0, awards = [] } = row('carrySwordAward', id) ?? player.refuse('獎勵不存在');
      carrySword.need(player, stage);
      const { carrySwordReceiveds, carrySwordRecharge, lotteryCardCount } = player.profile.simpleData;
      if (carrySwordReceiveds.includes(id)) player.refuse('獎勵已領取');
      if ((type === BY_SUMMONS ? lotteryCardCount : carrySwordRecharge) < grade) player.refuse('獎勵尚未達成');
      carrySwordReceiveds.push(id);
      player.bag.give(awards);
      player.push(TAKEN, id);
    }),
  },

  switches: {
    '攜劍進度 (儲值 召喚)': (player, value) => {
      const [money = 0, cards = 0] = value.split(/\D+/).filter(Boolean).map(Number);
      carrySword.need(player);
      Object.assign(player.profile.simpleData, { carrySwordRecharge: money, lotteryCardCount: cards });
      player.push(PAID, money);
      player.push(DRAWN, cards);
    },
  },
});
