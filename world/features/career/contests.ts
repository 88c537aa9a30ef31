import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { activity, areaActivity } from '../activity/blocks';
import { showPoints } from '../pve/scenes';

const GLOBAL_INFO = 103;

export const fishContest = areaActivity(1005);
export const huntContest = areaActivity(1007);
export const farmContest = areaActivity(1010);
export const festivalKitchen = activity(6010);

/** The stage in which teams may fish. */
const FISHING = 1;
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

export const isFishingTime = (world: World) => fishContest.isOn(world) && fishContest.run(world).stage === FISHING;
