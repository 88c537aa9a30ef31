import { GameConfig } from '@/conf/GameConfig';
import { CircleTreasureContext } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd, CircleTreasureExploreCmd, CircleTreasureResultCmd } from '../../commands';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(3100807));
const withFinds = () => {
  const finds = [1, 9, 2, 17, 10].map((treasureId) => ({ treasureId, pickTime: DateUtil.now() }));
  GameData.circleTreasureData.setData({ recordList: finds });
  open();
};
const compass = () => {
  const treasure = GameConfig.getCircleTreasureTemplate(1)!;
  CircleTreasureExploreCmd.start(new CircleTreasureContext(treasure, 50, { x: 400, y: 900 }));
};
const mound = () => CircleTreasureResultCmd.start(2);

export default {
  hunt: { open },
  found: { open: withFinds },
  compass: { open: compass, taps: [900] },
  mound: { open: mound },
  digging: { open: mound, taps: ['heavyBtn', 400] },
  gentle: { open: mound, taps: ['gentleBtn', 400] },
  revealed: { open: mound, taps: ['gentleBtn', 4000] },
} satisfies Samples;
