import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501813);
const choose = (place: number) => () =>
  Facade.getService(FestivalService).selectGoldenEggAwardType(
    GameData.profile.festivalData.getGoldenEggByStage()[place].id,
  );
const due: [string, string] = ['多砸幾次金蛋 (次數)', '3'];

export default {
  eggs: { open },
  types: { open, taps: ['egg1'] },
  chosen: { open, taps: [choose(0), 600] },
  hammer: { open, taps: [choose(0), 600, 'egg1', 20] },
  broken: { open, taps: [choose(0), 600, 'egg1', 1500] },
  others: { open, taps: [choose(0), 600, 'egg1', 2700] },
  renewed: { open, taps: [choose(0), 600, 'egg1', 6000] },
  specialDue: { switches: [due], open },
  white: { switches: [due], open, taps: ['egg2', 440] },
  nextStage: { switches: [due], open, taps: ['egg2', 6500] },
  quests: { open, taps: ['questsBtn'] },
  gifts: { open, taps: ['giftBtn'] },
  awards: { open, taps: ['tipBtn'] },
} satisfies Samples;
