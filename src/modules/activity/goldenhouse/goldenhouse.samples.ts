import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GoldenHouseService } from '@/model/service/activity/GoldenHouseService';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { GoldenHouseGiftCmd, GoldenHouseSelectCmd, GoldenHouseCmd as open } from '../commands';
import { GoldenHouseViewItem } from './GoldenHouseViewItem';

const WHOLE_POOL = 8;
const choose = async (game: Game) => {
  Facade.getService(GoldenHouseService).selectBigAwardId(GameData.goldenHouseData.bigAwardList[0].id);
  await game.rest();
};
const next = (cell: number): [string, string] => ['黃金屋下次抽中', String(cell)];
const allow = { leftBehind: 'the horn outlives the ring' };

export default {
  house: { open },
  nobodyYet: {
    open(game) {
      Object.assign(GameData.goldenHouseData, { bigAwardNum: 0, recordList: [] });
      return game.open(open);
    },
  },
  chosen: { open, taps: [choose, 600] },
  drawing: { open, taps: [choose, 'oneBtn', 1800], heavy: true },
  won: { switches: [next(9)], open, taps: [choose, 'oneBtn', 9000], allow },
  after: { switches: [next(5)], open, taps: [choose, 'tenBtn', 9000, (game) => game.tapAt(360, 60), 2500], allow },
  othersDraw: { open, taps: [600, (game) => game.press('俠士們在黃金屋抽獎 (次數)', '90'), 4000] },
  poolTip: { open, taps: ['tipBtn', 400] },
  shareTip: { open, taps: [(game) => game.tap(game.all(GoldenHouseViewItem)[WHOLE_POOL]), 400] },
  select: { open: GoldenHouseSelectCmd },
  gifts: { open: GoldenHouseGiftCmd },
} satisfies Samples;
