import type { PlantPhotoTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FarmRecordLog } from '@/model/meta/career/FarmerInfo';
import { GameData } from '@/model/meta/GameData';
import { FarmerService } from '@/model/service/common/career/FarmerService';
import { GameResource } from '@/utils/GameResource';
import { FarmPlantPhotoDetailCmd } from '../../commands';
import type { CareerLook } from '../careerLook';
import { farmerExp } from './farmerExp';

/** Who buys crops. */
export const BUYER = 10059539;
/** Crops and seeds share it. */
export const STORE = 25;

export const photoOf = ({ id }: { id: number }): string => AssetsUtil.getFarmerUrl(`photo_${id}.png`);

export const FARMER: CareerLook<PlantPhotoTemplate, FarmRecordLog, FarmerService> = {
  service: FarmerService,
  rule: 7009,
  scene: { picture: 'farm_bg.jpg', foot: 600 },
  exp: farmerExp,
  info: () => GameData.careerData.farmerInfo,

  levelAwards: {
    refresh: 'FARM_LEVEL_AWARD_REFRESH',
    receive: (service, level) => service.receiveFarmerLevelAward(level),
  },

  album: {
    kinds: () => GameConfig.getSheetList('plantPhoto', 'id'),
    updates: ['FARM_PLANT_RECORD_UPDATE', 'FARM_PLANT_PHOTO_ACTIVE_SUCC'],
    photo: photoOf,
    best: ({ id }) => GameResource.fill('最多{0}斤', GameData.careerData.farmerInfo.plantReapInfo[id] ?? 0),
    unknown: '還沒獲得這個作物，無法查看圖鑑',
    activate: (service, plant) => service.activePlantPhoto(plant),
    open: ({ itemTemplateId }) => FarmPlantPhotoDetailCmd.start(GameConfig.getItemTemplate(itemTemplateId)!),
  },

  log: {
    update: 'FARM_LOG_GET_SUCC',
    key: 'plantLogTime',
    ask: (service) => service.getFarmerRecordLog(),
    check: (service) => service.checkFarmerTip(),
    kind: (id) => GameConfig.getPlantPhotoTemplate(id),
    photo: photoOf,
    text: '{0}鴻運當頭，收穫了{1}的{2}，創造了本服新紀錄！',
    unit: '斤',
    record: ({ reap }) => reap,
    lastRecord: ({ lastReap }) => lastReap,
  },
};
