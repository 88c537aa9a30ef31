import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { DateUtil } from '@/utils/DateUtil';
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

let since = 0;
/** Six bags hang over the track, and each second a skill lands. */
function throng(game: Game, ms: number) {
  const [view] = game.all(PetRaceSceneView);
  for (let id = 101; id <= 106; id++) if (!view.bagViewMap[id]) view.addSilkBagView({ id, type: 1 + (id % 3) });
  since += ms;
  if (since < 1000) return;
  since = 0;
  const time = DateUtil.now();
  const templateId = 1 + (Math.floor(time / 1000) % 3);
  const addBuff = { id: time, templateId, profileId: 0, startTime: time, endTime: time + 8000, rate: 0 };
  race().notify('PET_RACE_ACTION_BUFF', { templateId, addBuff });
}

export default {
  page: { now, open: () => FestivalCmd.start(501820) },
  track: { now, open, allow: { midnight: 'the next race has begun' } },
  bet: { now, open, taps: [tapPet] },
  soon: { now, open, taps: [(game) => game.press('十秒後開賽'), later(8200), 400] },
  race: { now, open, taps: running, heavy: throng },
  cast: { now, open, taps: [...running, openBag, 900, tapSkill] },
  end: { now, open, taps: [...running, later(100_000), 3500] },
  records: { now, open, taps: ['guessBtn'] },
  rank: { now, open, taps: ['guessBtn', 'feature501820012'] },
  shop: { now, open: PetRaceShopCmd },
  count: { now, open: PetRaceShopCmd, taps: ['40'] },
  quests: { now, open: () => PetRaceQuestsCmd.start() },
} satisfies Samples;
