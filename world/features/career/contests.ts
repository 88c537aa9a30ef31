import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { rowsOf } from '../../sheets';
import { activity, areaActivity, Ranking } from '../activity/blocks';
import { showPoints } from '../pve/scenes';

const GLOBAL_INFO = 103;

export const fishContest = areaActivity(1005);
export const huntContest = areaActivity(1007);
export const farmContest = areaActivity(1010);
export const festivalKitchen = activity(6010);

export const [FISHING, HUNTING, FARMING] = [1, 2, 3] as const;
/** The bands of the awards, by the last place of each among the residents. */
const BANDS = [20, 24, 40, 50, Number.POSITIVE_INFINITY];

const rankingOf = (contest: typeof fishContest, type: number, title: string, top: number) =>
  new Ranking(contest, `contestRank${type}`, {
    title,
    top,
    awards: rowsOf('contestRankAward')
      .filter((row) => row.type === type)
      .map(({ awardItems = [] }, i) => ({ upTo: BANDS[i], awards: awardItems })),
  });

/** By the type of the contest. */
export const contestRanks: Record<number, Ranking> = {
  [FISHING]: rankingOf(fishContest, FISHING, '釣魚大賽', 1800),
  [HUNTING]: rankingOf(huntContest, HUNTING, '狩獵大賽', 900),
  [FARMING]: rankingOf(farmContest, FARMING, '種植大賽', 1500),
};

/** Of fishers and hunters the best round counts, of farmers all that they reap. */
export function scoreInContest(player: Player, type: number, score: number) {
  const ranking = contestRanks[type];
  if (type === FARMING) ranking.add(player, score);
  else if (score > ranking.score(player)) ranking.set(player, score);
}

/** The stage in which teams may fish. */
const COMPETING = 1;
const BOW = 4;
/** The kind of plant that the farmers' contest asks for. */
const VEGETABLES = 1;

/** Where contests and the festival are held, and when that stands in the scene. */
const grounds: [pointId: number, isOn: (world: World) => boolean][] = [
  [10010033, (world) => huntContest.isOn(world)],
  [10010034, (world) => isFishingTime(world)],
  [10010035, (world) => festivalKitchen.isOn(world)],
];

/** Shows and hides the grounds of the contests, as their time has come. */
export function showGrounds(player: Player) {
  const there = grounds.filter(([, isOn]) => isOn(player.world)).map(([id]) => id);
  showPoints(
    player,
    there,
    grounds.map(([id]) => id).filter((id) => !there.includes(id)),
  );
}

/** Tells everybody which contest is on. */
function tellContest(world: World) {
  const contest = {
    contestType: 1 + [fishContest, huntContest, farmContest].findIndex((one) => one.isOn(world)),
    huntContestBow: huntContest.isOn(world) ? BOW : 0,
    farmContestPlantType: farmContest.isOn(world) ? VEGETABLES : 0,
  };
  Object.assign(globalInfoOf(world), contest);
  for (const player of world.online) {
    player.push(GLOBAL_INFO, contest);
    showGrounds(player);
  }
}

const showAll = (world: World) => {
  for (const player of world.online) showGrounds(player);
};
festivalKitchen.on({ start: showAll, stop: showAll });

for (const contest of [fishContest, huntContest, farmContest]) {
  contest.on({ start: tellContest, stage: tellContest, stop: tellContest });
}

export const isFishingTime = (world: World) => fishContest.isOn(world) && fishContest.run(world).stage === COMPETING;
