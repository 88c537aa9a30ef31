import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import type { Samples } from '../../../../test/sample';
import { RechargeLotteryCmd } from '../commands';

const open = () => RechargeLotteryCmd.start(rechargeLotteries.rechargeLottery);
const allow = { leftBehind: 'the horn outlives the ring' };
const isLucky = '下次抽中大獎';

export default {
  ring: { open },
  drawing: { open, taps: ['drawBtn', 1800], heavy: true },
  won: { switches: [isLucky], open, taps: ['drawBtn', 9000], allow },
  drawn: { switches: [isLucky], open, taps: ['drawBtn', 9000, (game) => game.tapAt(360, 200), 1500], allow },
  beginner: { account: 'new', open },
} satisfies Samples;
