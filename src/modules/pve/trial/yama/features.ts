import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { YamaBossAwardCmd, YamaBossCmd, YamaTierCmd } from '../../commands';

const BOSS_STAGE = 3;

/** Until the week's end everybody climbs the tree, and then fights its boss. */
function openTree() {
  const activity = GameData.areaActivityData.getAreaActivity(AreaActivityId.YAMA);
  if (!activity?.isRunning()) TipsView.showAlert('活動未開啟');
  else if (activity.stage < BOSS_STAGE) YamaTierCmd.start();
  else YamaBossCmd.start();
}

export const features: FeatureTable = {
  10050108: openTree,
  100501081: (feature) => YamaBossAwardCmd.start(feature.id === 100501081 ? null : feature),
};
