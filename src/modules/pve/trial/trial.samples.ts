import { AreaActivityId } from '@/conf/activity/ActivityId';
import { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import type { Samples } from '../../../../test/sample';

function announceTournament() {
  const { areaActivityData } = GameData;
  const activity = (areaActivityData.activityMap[AreaActivityId.DRAGON] ??= new AreaActivity());
  activity.launchTime = DateUtil.now() + 30 * 3_600_000;
  areaActivityData.update();
}

export default {
  map: { from: 'scene', everyday: true, taps: ['試煉', 400] },
  acrossServers: { from: 'scene', taps: ['試煉', '跨服', announceTournament, 400] },
  locked: {
    from: 'scene',
    setUp: ({ player }) => player.changeProfile({ level: 25 }),
    taps: [() => GameData.featureData.openFeatureList(), '試煉', 400],
  },
} satisfies Samples;
