/*
 * Brings the fishing screen to chosen moments, each described by its switches, the way it opens
 * and the steps taken then. Most samples are built by fishing, which puts the cast first; bite or
 * pull then moves the world's clock to the fish's own time, so that the picture does not depend on
 * how long a fish takes.
 */
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../../test/play';
import type { Sample, Samples } from '../../../../../../test/sample';
import { FishGameCmd } from '../../../commands';
import { FishGameBaseView } from './FishGameBaseView';

/**
 * Looks the ground up only when the sample opens, not when the module is loaded, because the map
 * belongs to the game's data.
 */
const openGround = (id: number) => () => FishGameCmd.start(GameData.careerData.fisherInfo.allFishGroundMap[id]);
const open = openGround(101);

/** The fish has taken the hook, and keeps it until the picture is made. */
const bite = async (game: Game) => {
  const { fisherInfo } = GameData.careerData;
  await game.pass(1000);
  // Stops 100 ms behind the bite: if it is due in 2500 ms, the clock jumps by 2600.
  game.world.advance(fisherInfo.currentFishBiteTime - game.world.clock.now() + 100);
  fisherInfo.currentFishBiteLoseTime += 60_000;
};
/**
 * This is the second tap on startBtn, as the first one has cast. The 60 ms between let the game
 * see the bite.
 */
const pull = async (game: Game) => {
  await bite(game);
  await game.pass(60);
  await game.tap('startBtn');
};

const fishing = (switches: Sample['switches'], ...taps: NonNullable<Sample['taps']>): Sample => ({
  switches,
  open,
  taps: ['startBtn', ...taps],
});
const SMALL = '下一條是小魚';

/** Nobody reels in until the fish's time is over. */
const letGo = (game: Game) => game.world.advance(60_000);

/**
 * Kept from one call of play to the next and looked up again once it is destroyed.
 */
let view: FishGameBaseView | undefined;
/** Holds the reel as a practised thumb does. */
function play(game: Game): void {
  if (!view || view.destroyed) [view] = game.all(FishGameBaseView);
  const { reel } = view.struggle;
  // Pulls below the middle of the green zone and lets go from there on. With a zone from 0.4 and a
  // width of 0.2, that is at 0.5.
  if (reel) reel.isAdd = reel.currForceBar < reel.forceGreenBarPre + reel.zoneWidth / 2;
}

const KITCHEN: Sample['switches'] = [['開啟活動', '6010']];

/**
 * Where a sample names its own open after the spread, it replaces ground 101.
 */
export default {
  festival: { switches: KITCHEN, open: openGround(301) },
  festivalCatch: { ...fishing(KITCHEN, pull, 4000), open: openGround(301) },
  quest: { open: openGround(401), taps: [300] },
  questBite: { ...fishing([], bite, 500), open: openGround(401) },
  questFight: { ...fishing([], pull, 1500), open: openGround(401) },
  water: { open },
  cast: fishing([SMALL], 420),
  waiting: fishing([SMALL], 1700),
  bite: fishing([SMALL], bite, 500),
  late: fishing(
    [SMALL],
    (game) => game.pass(1000),
    (game) => game.world.advance(9000),
    500,
  ),
  struggle: { ...fishing(['下一條是大魚'], pull, 1500), heavy: play },
  escaped: fishing(['下一條是大魚'], pull, 1500, letGo, 2500),
  catch: fishing([SMALL], pull, 1400),
  record: fishing([SMALL, ['下一條魚 (id)', '5']], pull, 4000),
  wonder: fishing([SMALL, '下一條引來龍魚仙境'], pull, 14_600),
  wonderLasts: fishing([SMALL, '下一條引來龍魚仙境'], pull, 17_000, 'startBtn', 1400),
  buyer: fishing([SMALL, '下一條引來收魚人'], pull, 15_000),
  common: {
    ...fishing([SMALL, ['下一條魚 (id)', '1']], pull, 2400),
    // He has caught a heavier one before.
    open: () => {
      open();
      // The switch brings fish 1 next, so the weight has to be set for that same fish.
      GameData.careerData.fisherInfo.fishWeightInfo[1] = 99;
    },
  },
} satisfies Samples;
