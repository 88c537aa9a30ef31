import { Facade } from '@/core/mvc';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const lucky = () => FestivalCmd.start(501818);
const fortune = () => FestivalCmd.start(501821);
const guess: [string, string] = ['幸運數字猜中幾個 (0–3)', '2'];
/** After the second digit, the last one, and the draw of the pools. */
const [SECOND, LAST, POOLS] = [Date.UTC(2027, 0, 6, 12, 46), Date.UTC(2027, 0, 6, 13, 1), Date.UTC(2027, 0, 6, 14, 1)];

const secondTier = () => Facade.getService(FestivalLuckyService).getFestivalLuckyAwardProfile(2, 1);

/** The picks end, three digits come, and then the pools are drawn. */
async function toTheDraw(game: Game) {
  for (let i = 0; i < 5; i++) await game.press('到下個抽獎時刻');
}

export default {
  pad: { open: lucky, taps: ['inputBtn', 'num3', 'num8'] },
  picked: { open: lucky, taps: ['inputBtn', 'num3', 'num8', 'num0', 'confirmBtn', 500] },
  lanterns: { now: SECOND, switches: [guess], open: lucky, taps: [5500] },
  result: { now: LAST, switches: [guess], open: lucky, taps: [900] },
  tiers: { now: LAST, open: lucky, taps: ['awardBtn', 400] },
  winners: { now: LAST, open: lucky, taps: ['awardBtn', 400, secondTier, 400] },
  pools: { open: fortune, heavy: true },
  joined: { open: fortune, taps: ['pool1', 'joinBtn', 500] },
  quests: { open: fortune, taps: ['questBtn'] },
  questDue: { open: fortune, taps: [(game) => game.world.advance(31 * 60_000), 1500, 'questBtn'] },
  fortuneResult: {
    open: fortune,
    taps: ['joinBtn', 500, toTheDraw, 2500],
  },
  drawn: { now: POOLS, open: fortune },
} satisfies Samples;
