import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FestivalEggService } from '@/model/service/activity/festival/FestivalEggService';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';
import { FestivalGoldenEggView } from './FestivalGoldenEggView';

const open = () => FestivalCmd.start(501813);
const choose = (place: number) => () =>
  Facade.getService(FestivalEggService).selectGoldenEggAwardType(
    GameData.festivalData.eggs.getGoldenEggByStage()[place].id,
  );
const due: [string, string] = ['多砸幾次金蛋 (次數)', '3'];

const ROUND_MS = 5000;
let passed = ROUND_MS;

/** Egg after egg, each with the two others and three new ones. */
function keepSmashing(game: Game, ms: number) {
  passed += ms;
  if (passed < ROUND_MS) return;
  passed = 0;
  const award = (num: number) => ({ id: 10100001, num });
  const otherAwards = [award(12), award(24)];
  const result = { index: 2, targetAward: award(20), otherAwards, rateCount: 2, special: true };
  game.all(FestivalGoldenEggView)[0].setAward(result);
}

export default {
  eggs: { open },
  types: { open, taps: ['egg1'] },
  chosen: { open, taps: [choose(0), 600] },
  hammer: { open, taps: [choose(0), 600, 'egg1', 20] },
  broken: { open, taps: [choose(0), 600, 'egg1', 1500] },
  others: { open, taps: [choose(0), 600, 'egg1', 2700] },
  renewed: { open, taps: [choose(0), 600, 'egg1', 6000] },
  smashes: { open, taps: [choose(0), 600], heavy: keepSmashing },
  specialDue: { switches: [due], open },
  white: { switches: [due], open, taps: ['egg2', 440] },
  nextStage: { switches: [due], open, taps: ['egg2', 6500] },
  quests: { open, taps: ['questsBtn'] },
  gifts: { open, taps: ['giftBtn'] },
  awards: { open, taps: ['tipBtn'] },
} satisfies Samples;
