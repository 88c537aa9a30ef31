import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { hunterOf } from '../../../../../world/features/career/hunter';
import { HunterCmd, HunterGroundInfoCmd, HunterLevelAwardCmd, HuntPreyDetailCmd } from '../../commands';

const tab = (featureId: number): Sample => ({
  open: () => HunterCmd.start(GameData.featureData.getFeature(featureId)),
});

export default {
  grounds: { open: HunterCmd },
  info: tab(1003060201),
  beginner: { ...tab(1003060201), switches: [['職業等級 (職業 級)', '2 1']] },
  activated: { ...tab(1003060201), taps: ['啟動'] },
  album: tab(1003060203),
  newPhotos: {
    setUp: ({ player }) => {
      const ofEach = (num: number) =>
        Object.fromEntries(GameConfig.getSheetList('prey', 'id').map(({ id }) => [id, num]));
      for (const record of [hunterOf(player), GameData.careerData.hunterInfo]) {
        Object.assign(record, { preyTypeActived: [], huntCountInfo: ofEach(3), huntAgeInfo: ofEach(720) });
      }
    },
    ...tab(1003060203),
  },
  records: {
    ...tab(1003060204),
    switches: ['別人創下狩獵紀錄'],
    allow: { midnight: 'leaving them marks them as read' },
  },
  levels: { open: HunterLevelAwardCmd },
  prey: { open: () => HunterGroundInfoCmd.start(102) },
  detail: { open: () => HuntPreyDetailCmd.start(GameConfig.getPreyTemplate(3)!) },
} satisfies Samples;
