import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { HuntRecordLog } from '@/model/meta/career/HunterInfo';
import { GameData } from '@/model/meta/GameData';
import { HunterService } from '@/model/service/common/career/HunterService';
import { GameResource } from '@/utils/GameResource';
import { HuntPreyDetailCmd } from '../../commands';
import type { CareerLook } from '../careerLook';
import { hunterExp } from './hunterExp';

export const photoOf = ({ id }: { id: number }): string => AssetsUtil.getHunterUrl(`photo_${id}.png`);

export const HUNTER: CareerLook<PreyTemplate, HuntRecordLog, HunterService> = {
  service: HunterService,
  rule: 7001,
  scene: { picture: 'hunt_bg.jpg', foot: 470 },
  exp: hunterExp,
  info: () => GameData.careerData.hunterInfo,

  levelAwards: {
    refresh: 'HUNTER_LEVEL_AWARD_REFRESH',
    receive: (service, level) => service.receiveHunterLevelAward(level),
  },

  album: {
    kinds: () => GameConfig.getSheetList('prey', 'id'),
    updates: ['HUNT_RECORD_UPDATE', 'HUNTER_PHOTO_ACTIVE_SUCC'],
    photo: photoOf,
    best: ({ id }) => GameResource.fill('最老{0}年', GameData.careerData.hunterInfo.huntAgeInfo[id] ?? 0),
    unknown: '還沒捕獲這個獵物，無法查看圖鑑',
    activate: (service, prey) => service.activePreyPhoto(prey),
    open: (prey) => HuntPreyDetailCmd.start(prey),
  },

  log: {
    update: 'HUNT_LOG_GET_SUCC',
    key: 'huntLogTime',
    ask: (service) => service.getHuntLog(),
    check: (service) => service.checkHunterTip(),
    kind: (id) => GameConfig.getPreyTemplate(id),
    photo: photoOf,
    text: '{0}鴻運當頭，獵到了一隻{1}的{2}，創造了本服新紀錄！',
    unit: '年',
    record: ({ age }) => age,
    lastRecord: ({ lastAge }) => lastAge,
  },
};
