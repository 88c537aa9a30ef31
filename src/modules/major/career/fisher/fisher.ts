import type { FishTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FishRecordLog } from '@/model/meta/career/FisherInfo';
import { GameData } from '@/model/meta/GameData';
import { FisherService } from '@/model/service/common/career/FisherService';
import { GameResource } from '@/utils/GameResource';
import { FishDetailCmd } from '../../commands';
import type { CareerLook } from '../careerLook';
import { fisherExp } from './fisherExp';

export const FISHERMAN = 9900150;

/** Who buys fish. */
export const BUYER = 10059531;
export const BASKET = 20;

export const photoOf = ({ id }: { id: number }): string => AssetsUtil.getFisherUrl(`photo_${id}.png`);

export const FISHER: CareerLook<FishTemplate, FishRecordLog, FisherService> = {
  service: FisherService,
  rule: 6701,
  scene: { picture: 'fish_game_bg.jpg', foot: 790 },
  exp: fisherExp,
  info: () => GameData.careerData.fisherInfo,

  levelAwards: {
    refresh: 'FISHER_LEVEL_AWARD_REFRESH',
    receive: (service, level) => service.receiveFisherLevelAward(level),
  },

  album: {
    kinds: () => GameConfig.getSheetList('fish', 'id').filter(({ hidePhoto }) => !hidePhoto),
    updates: ['FISH_RECORD_UPDATE'],
    photo: photoOf,
    best: ({ id }) => GameResource.fill('最重{0}斤', GameData.careerData.fisherInfo.fishWeightInfo[id] ?? 0),
    unknown: '想知道這是什麼魚就先釣到它吧！',
    activate: (service, fish) => service.activeFishPhoto(fish),
    open: ({ itemTemplateId }) => FishDetailCmd.start(GameConfig.getItemTemplate(itemTemplateId)!),
  },

  log: {
    update: 'FISH_LOG_GET_SUCC',
    key: 'fishLogTime',
    ask: (service) => service.getFishLog(),
    check: (service) => service.checkFisherTip(),
    kind: (id) => GameConfig.getFishTemplate(id),
    photo: photoOf,
    text: '{0}鴻運當頭，釣到了一條{1}的{2}，創造了本服新紀錄！',
    unit: '斤',
    record: ({ weight }) => weight,
    lastRecord: ({ lastWeight }) => lastWeight,
  },
};
