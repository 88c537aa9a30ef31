import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { CircleActivityCmd, RechargeLotteryCmd } from '../commands';

const open = () => RechargeLotteryCmd.start(rechargeLotteries.rechargeLottery);
const inCircle = () =>
  CircleActivityCmd.start(GameData.featureData.getFeature(rechargeLotteries.circleRechargeLottery.featureId));
const isLucky = '下次抽中大獎';

export default {
  ring: { open },
  drawing: { open, taps: ['drawBtn', 1800], heavy: true },
  won: { switches: [isLucky], open, taps: ['drawBtn', 9000] },
  drawn: { switches: [isLucky], open, taps: ['drawBtn', 9000, (game) => game.tapAt(360, 200), 1500] },
  circle: { open: inCircle },
  circleWon: { switches: ['四時下次抽中大獎'], open: inCircle, taps: ['drawBtn', 9000] },
  beginner: { account: 'new', open },
} satisfies Samples;
