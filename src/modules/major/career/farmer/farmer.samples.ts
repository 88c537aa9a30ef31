import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { CareerService } from '@/model/service/common/career/CareerService';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples } from '../../../../../test/sample';
import { farmerOf } from '../../../../../world/features/career/farmer';
import {
  FarmerCmd,
  FarmerLevelAwardCmd,
  FarmerUnlockCmd,
  FarmLogCmd,
  FarmPlantPhotoDetailCmd,
  FarmSellCmd,
} from '../../commands';

const tab = (featureId: number): Sample => ({
  open: () => FarmerCmd.start(GameData.featureData.getFeature(featureId)),
});
const farm = tab(1003060302);
const farms = { ...farm, taps: ['otherBtn'] };

export default {
  farm: { open: FarmerCmd },
  harvest: { ...farm, switches: ['作物全熟'], taps: ['allReapBtn', 500] },
  drought: { ...farm, switches: ['土地乾旱', '作物生蟲'] },
  seeds: { ...farm, taps: ['land1'] },
  noSeeds: {
    ...farm,
    setUp: ({ player }: Game) => void player.bag.empty(25),
    taps: ['land1'],
  },
  unlock: { open: () => FarmerUnlockCmd.start(GameData.careerData.farmerInfo.farmLandMap[6]) },
  upgrade: { ...farm, taps: [() => Facade.getService(CareerService).upgradeLand(3)] },
  farms,
  neighbours: { ...farms, taps: ['otherBtn', '本服'] },
  visit: { ...farms, taps: ['otherBtn', 'farm0', 1600] },
  log: { open: FarmLogCmd },
  noLog: { setUp: ({ player }: Game) => void (farmerOf(player).news = []), open: FarmLogCmd },
  info: tab(1003060301),
  album: tab(1003060303),
  records: { ...tab(1003060304), switches: ['別人創下豐收紀錄'] },
  levels: { open: FarmerLevelAwardCmd },
  detail: { open: () => FarmPlantPhotoDetailCmd.start(GameConfig.getItemTemplate(240200003)!) },
  sale: { open: FarmSellCmd, taps: ['全選'] },
} satisfies Samples;
