import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FarmerService } from '@/model/service/common/career/FarmerService';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples } from '../../../../../test/sample';
import { farmerOf, ownLands } from '../../../../../world/features/career/farmer';
import {
  FarmerCmd,
  FarmerLevelAwardCmd,
  FarmerUnlockCmd,
  FarmLogCmd,
  FarmPlantPhotoDetailCmd,
  FarmSellCmd,
} from '../../commands';
import { FarmerGroundViewMediator } from './ground/FarmerGroundViewMediator';

const tab = (featureId: number): Sample => ({
  open: () => FarmerCmd.start(GameData.featureData.getFeature(featureId)),
});
const farm = tab(1003060302);
const farms = { ...farm, taps: ['otherBtn'] };

const FIELD = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const OWN_PLOTS = 3107;
const BURST_EVERY = 2000;
let bursts = -1;

/** Each plot throws all the icons that it can. */
function burst(): void {
  const ground = Facade.getMediators().find((one) => one instanceof FarmerGroundViewMediator);
  for (const pos of FIELD) ground?.view.awardFly(pos, 240200000 + (pos % 6) + 1);
}

function reapOn(_game: Game, ms: number): void {
  const round = Math.floor(ms / BURST_EVERY);
  if (round !== bursts) burst();
  bursts = round;
}

export default {
  farm,
  harvest: { ...farm, switches: ['作物全熟'], taps: ['allReapBtn', 500] },
  heavyHarvest: {
    ...farm,
    setUp({ player }: Game) {
      for (const plot of farmerOf(player).plots) {
        Object.assign(plot, { level: 3, plant: (plot.pos % 6) + 1, startTime: player.world.clock.now(), events: [] });
      }
      player.push(OWN_PLOTS, ownLands(player));
    },
    taps: [burst, 900],
    heavy: reapOn,
  },
  drought: { ...farm, switches: ['土地乾旱', '作物生蟲'] },
  seeds: { ...farm, taps: ['land1'] },
  noSeeds: {
    ...farm,
    setUp: ({ player }: Game) => void player.bag.empty(25),
    taps: ['land1'],
  },
  unlock: { open: () => FarmerUnlockCmd.start(GameData.careerData.farmerInfo.farmLandMap[6]) },
  upgrade: { ...farm, taps: [() => Facade.getService(FarmerService).upgradeLand(3)] },
  farms,
  neighbours: { ...farms, taps: ['otherBtn', '本服'] },
  visit: { ...farms, taps: ['otherBtn', 'farm0', 1600] },
  stolen: { ...farms, taps: ['otherBtn', 'farm0', 1600, 'reap', 500] },
  /** The third theft wakes the dog. */
  caught: {
    ...farms,
    setUp: ({ player }: Game) => void (farmerOf(player).thefts = 2),
    taps: ['otherBtn', 'farm0', 1600, 'reap', 2500],
  },
  helped: { ...farms, taps: ['otherBtn', 'farm3', 1600, 'water', 500] },
  log: { open: FarmLogCmd },
  noLog: { setUp: ({ player }: Game) => void (farmerOf(player).news = []), open: FarmLogCmd },
  info: tab(1003060301),
  album: tab(1003060303),
  records: {
    ...tab(1003060304),
    switches: ['別人創下豐收紀錄'],
    allow: { midnight: 'leaving them marks them as read' },
  },
  levels: { open: FarmerLevelAwardCmd },
  detail: { open: () => FarmPlantPhotoDetailCmd.start(GameConfig.getItemTemplate(240200003)!) },
  sale: { open: FarmSellCmd, taps: ['全選'] },
} satisfies Samples;
