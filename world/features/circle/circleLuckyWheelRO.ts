import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import { remote } from '../../game/remote';
import { luckyWheel } from '../activity/luckyWheelRO';

const wheel = luckyWheel(luckyWheels.circleLuckyWheel, { turn: 53011, final: 53012, gift: 53013, state: 53014 });

export default remote({
  activities: [wheel.timed],
  today: [['buyGift', 101]],

  methods: wheel.methods,
  paidGoods: wheel.paidGoods,
  switches: {
    四時下次最終大獎: wheel.switches.下次轉到最終大獎,
    四時下次用完一種: wheel.switches.下次用完一種獎勵,
  },
  areas: (player) => ({ circleLuckyWheelData: wheel.recordOf(player) }),
  playerOwns: { [luckyWheels.circleLuckyWheel.key]: 30 },
});
