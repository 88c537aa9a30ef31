import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/PetRaceService';
import type { Game } from '../../../../../test/play';
import type { Samples, Step } from '../../../../../test/sample';
import { FestivalCmd, PetRaceQuestsCmd, PetRaceShopCmd } from '../../commands';
import { PetRaceSceneView } from './PetRaceSceneView';

/** Between two races. */
const now = Date.UTC(2027, 0, 6, 4, 10);
const race = () => Facade.getService(PetRaceService);
const open = () => race().getPetRaceInfo();
const bet = () => race().onRacePetBet(1, 2);
const later =
  (ms: number): Step =>
  ({ world }: Game) =>
    world.advance(ms);
/** The player has bet, and the pets have run for some seconds. */
const running: Step[] = [bet, 300, (game) => game.press('十秒後開賽'), later(10_000), 300, later(31_000), 300];
const tapPet = (game: Game) => game.all(PetRaceSceneView)[0].petRoleMap[1].content.event('click');
const openBag = () => race().receiveSilk(1);
const tapSkill = (game: Game) => {
  const [view] = game.all(PetRaceSceneView);
  view.skillCells.find(({ template }) => GameData.petRaceData.raceBuffMap[template!.id])?.event('click');
};

export default {
  page: { now, open: () => FestivalCmd.start(501820) },
  track: { now, open },
  bet: { now, open, taps: [tapPet] },
  soon: { now, open, taps: [(game) => game.press('十秒後開賽'), later(8200), 400] },
  race: { now, open, taps: running },
  cast: { now, open, taps: [...running, openBag, 900, tapSkill] },
  end: {
    ...{ now, open, taps: [...running, later(100_000), 3500] },
    allow: { leftBehind: 'A notice of the server has waited for the stage.' },
  },
  records: { now, open, taps: ['guessBtn'] },
  rank: { now, open, taps: ['guessBtn', 'feature501820012'] },
  shop: { now, open: PetRaceShopCmd },
  count: { now, open: PetRaceShopCmd, taps: ['40'] },
  quests: { now, open: PetRaceQuestsCmd },
} satisfies Samples;
