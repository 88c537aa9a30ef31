import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { credit } from '../../../../world/features/shop/payments';
import { needRow } from '../../../../world/sheets';
import { DailyFirstRechargeCmd } from '../commands';

const pay =
  (good: number) =>
  ({ player }: Game) =>
    credit(player, needRow('shopItem', good), 1);

export default {
  unpaid: { from: 'scene', taps: ['feature30001'] },
  due: { open: DailyFirstRechargeCmd, setUp: pay(7101) },
  taken: { open: DailyFirstRechargeCmd, setUp: pay(7101), taps: ['receiveBtn'] },
} satisfies Samples;
