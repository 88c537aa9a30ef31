import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GoldenHouseService } from '@/model/service/activity/draw/GoldenHouseService';
import { DateUtil } from '@/utils/DateUtil';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { GoldenHouseGiftCmd, GoldenHouseSelectCmd, GoldenHouseCmd as open } from '../commands';
import { GoldenHouseViewItem } from './GoldenHouseViewItem';

const WHOLE_POOL = 8;
const choose = async (game: Game) => {
  Facade.getService(GoldenHouseService).selectBigAwardId(GameData.goldenHouseData.bigAwardList[0].id);
  await game.rest();
};
const othersDraw = (game: Game) => game.press('俠士們在黃金屋抽獎 (次數)', '200');
/** The digits never come to rest. */
const fillPool = () => GameData.goldenHouseData.setBoxNum(GameData.goldenHouseData.boxNum + 20, DateUtil.now());
const next = (cell: number): [string, string] => ['黃金屋下次抽中', String(cell)];

export default {
  house: { open },
  nobodyYet: {
    open(game) {
      Object.assign(GameData.goldenHouseData, { bigAwardNum: 0, recordList: [] });
      return game.open(open);
    },
    allow: { midnight: 'somebody has won meanwhile' },
  },
  fullPool: { open, taps: [() => GameData.goldenHouseData.setBoxNum(12_345_678, DateUtil.now()), 4000] },
  chosen: { open, taps: [choose, 600] },
  drawing: { open, taps: [choose, othersDraw, 'oneBtn', 300], heavy: fillPool },
  won: { switches: [next(9)], open, taps: [choose, 'oneBtn', 9000] },
  after: { switches: [next(5)], open, taps: [choose, 'tenBtn', 9000, (game) => game.tapAt(360, 60), 2500] },
  othersDraw: { open, taps: [600, othersDraw, 4000] },
  poolTip: { open, taps: ['tipBtn', 400] },
  shareTip: { open, taps: [(game) => game.tap(game.all(GoldenHouseViewItem)[WHOLE_POOL]), 400] },
  select: { open: GoldenHouseSelectCmd },
  gifts: { open: GoldenHouseGiftCmd },
} satisfies Samples;
