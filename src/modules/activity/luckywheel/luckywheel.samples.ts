import { Facade } from '@/core/mvc';
import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { CircleLuckyWheelService } from '@/model/service/activity/draw/CircleLuckyWheelService';
import { LuckyWheelService } from '@/model/service/activity/draw/LuckyWheelService';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { CircleActivityCmd, LuckyWheelCmd } from '../commands';
import { LuckyWheelView } from './LuckyWheelView';

const open = () => LuckyWheelCmd.start(luckyWheels.luckyWheel);
const choose = () => Facade.getService(LuckyWheelService).setLuckyWheelFinalAward(2);
const inCircle = () => CircleActivityCmd.start(GameData.featureData.getFeature(luckyWheels.circleLuckyWheel.featureId));
const ROUND_MS = 4800;
let passed = 0;

/** Turns again and again. Between two turns a sector closes, until few are left. */
function keepTurning(game: Game, ms: number) {
  const [view] = game.all(LuckyWheelView);
  const before = passed;
  passed = (passed + ms) % ROUND_MS;
  if (passed > before) return;
  const { wheelData } = view;
  const left = wheelData.luckyWheelItemList.filter(({ hasNum }) => hasNum > 0);
  if (left.length > 6) left[0].hasNum = 0;
  else for (const item of wheelData.luckyWheelItemList) item.hasNum = item.getTemplate().num;
  wheelData.sortWheelItemList();
  if (left.length > 6) wheelData.refreshItems();
  else view.refresh();
  // The screen waits for a turn of its own, and so shows no awards.
  view.context = { endTemplate: 6, resultAwards: [], record: null! };
  view.turnAni();
  view.context = null;
}

const toFinal = '下次轉到最終大獎';

export default {
  wheel: { open },
  choice: { open, taps: ['finalAward'] },
  chosen: { open, taps: [choose, 2000] },
  turning: { open, taps: [choose, 'btnOnce', 2400], heavy: keepTurning },
  won: { switches: ['下次用完一種獎勵'], open, taps: [choose, 'btnOnce', 6000] },
  closing: {
    switches: ['下次用完一種獎勵'],
    open,
    taps: [choose, 'btnOnce', 6000, (game) => game.tapAt(360, 200), 1250],
  },
  finalPrize: { switches: [toFinal], open, taps: [choose, 'btnOnce', 4500] },
  finish: { switches: [toFinal], open, taps: [choose, 'btnFiveTimes', 9000] },
  gifts: { open, taps: ['giftBtn'] },
  circle: { open: inCircle },
  circleChoice: { open: inCircle, taps: ['finalAward'] },
  circleGifts: { open: inCircle, taps: ['giftBtn'] },
  circleFinish: {
    switches: ['四時下次最終大獎'],
    open: inCircle,
    taps: [() => Facade.getService(CircleLuckyWheelService).setLuckyWheelFinalAward(1), 'btnFiveTimes', 9000],
  },
} satisfies Samples;
