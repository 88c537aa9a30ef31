import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { fisherOf, groundOf } from '../../../../../world/features/career/fisher';
import {
  FishDetailCmd,
  FisherCmd,
  FisherGroundPhotoCmd,
  FisherLevelAwardCmd,
  FishPopupBagCmd,
  FishSellCmd,
} from '../../commands';

const tab = (featureId: number): Sample => ({
  open: () => FisherCmd.start(GameData.featureData.getFeature(featureId)),
});
const ground = (id: number) => () => FisherGroundPhotoCmd.start(GameData.careerData.fisherInfo.allFishGroundMap[id]);

export default {
  info: { open: FisherCmd },
  beginner: { ...tab(1003060101), switches: [['職業等級 (職業 級)', '1 1']] },
  master: { ...tab(1003060101), switches: [['職業等級 (職業 級)', '1 10'], '裝滿魚簍'] },
  grounds: tab(1003060102),
  album: tab(1003060103),
  forgotten: {
    setUp: ({ player }) => void (fisherOf(player).fishTypeActived = []),
    open: () => {
      GameData.careerData.fisherInfo.fishTypeActived = [];
      FisherCmd.start(GameData.featureData.getFeature(FeatureId.FISH_ALBUM));
    },
  },
  records: {
    ...tab(1003060104),
    switches: ['別人創下釣魚紀錄'],
    allow: { midnight: 'leaving them marks them as read' },
  },
  levels: { open: FisherLevelAwardCmd },
  ferry: { open: ground(101) },
  whole: {
    setUp: ({ player }) => void groundOf(player, 101).fishTypeActived.push(5),
    open: () => {
      GameData.careerData.fisherInfo.allFishGroundMap[101].addFish(5);
      ground(101)();
    },
  },
  detail: { open: () => FishDetailCmd.start(GameConfig.getItemTemplate(190100003)!) },
  basket: { open: FishPopupBagCmd },
  sale: { open: FishSellCmd, taps: ['全選'] },
} satisfies Samples;
