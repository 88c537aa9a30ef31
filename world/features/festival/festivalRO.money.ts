import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { activity } from '../activity/blocks';
import { copper, flowers, goods, jade } from './goods';

const [DATA, DAILY, GIVEN] = [65309, 65310, 65311] as const;

const purse = activity(6018);
const dailyAward = flowers(20);

/** People who stand in the scenes anyway, what they say, and what is in their envelopes. */
const givers = [
  { pointId: 10010004, dialogue: 5018101, awards: [jade(88), copper(8888)] },
  { pointId: 10080002, dialogue: 5018102, awards: [flowers(66), goods(32000002, 6)] },
];

const desc =
  '年關將近，霧燈渡口的鵝帳房與石磨谷的石七都備好了紅包。活動期間找到他們，選「討紅包」說句吉祥話，每人可領一次；每日還能在這裡領一份燈花。';

const givenOf = purse.area('festivalMoney', () => ({ points: [] as number[] }));

const showData = (player: Player) =>
  player.push(
    DATA,
    purse.isOn(player.world) ? { voList: givers, dailyAward, desc, receiveds: [...givenOf(player).points] } : null,
  );

/** Red envelopes: one a day on the page, and one of each giver. */
export default remote({
  today: [['receiveFestivalMoneyDailyAward']],

  methods: {
    getFestivalMoneyData: showData,

    receiveFestivalMoneyDailyAward(player) {
      const { festivalData } = player.profile;
      purse.need(player);
      if (player.world.clock.isToday(festivalData.festivalMoneyDailyAwardTime ?? 0)) player.refuse('今日獎勵已領取');
      festivalData.festivalMoneyDailyAwardTime = player.world.clock.now();
      player.bag.give([dailyAward], true);
      player.push(DAILY, [dailyAward]);
    },

    receiveFestivalMoney: takes([int], (player, pointId) => {
      purse.need(player);
      const { points } = givenOf(player);
      const giver = givers.find((one) => one.pointId === pointId) ?? player.refuse('這裡沒有紅包');
      if (points.includes(pointId)) player.refuse('已領過這份紅包');
      points.push(pointId);
      player.bag.give(giver.awards, true);
      player.push(GIVEN, pointId);
    }),
  },

  activities: [purse],
});
