import { ActivityHead } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Box } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SharpPlusScoreView } from './SharpPlusScoreView';

interface PageLook {
  picture: string;
  title: string;
  mark: string;
  rule: number;
}

/** The head of one of the event's pages, with the points at its foot. */
export function addPageHead(headBox: Box, { picture, ...look }: PageLook): void {
  const head = headBox.addChild(
    new ActivityHead({ ...look, picture: `ui/bg/sharpplus/head_${picture}.jpg`, focus: 1 }),
  );
  head.setTime(GameData.activityData.getActivity(ActivityId.SHARP_PLUS)?.stopTime ?? 0);
  head.scene.addChild(new SharpPlusScoreView()).pos(434, -120);
}
