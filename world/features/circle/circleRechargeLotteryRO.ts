import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import { remote } from '../../game/remote';
import { rechargeLottery } from '../activity/rechargeLotteryRO';

const ring = rechargeLottery(rechargeLotteries.circleRechargeLottery, { state: 53111, draw: 53112, money: 53113 });

export default remote({
  activities: [ring.timed],
  today: [ring.drawAll],
  methods: ring.methods,
  switches: { 四時下次抽中大獎: ring.switches.下次抽中大獎 },
  areas: (player) => ({ circleRechargeLotteryData: ring.recordOf(player) }),
});
