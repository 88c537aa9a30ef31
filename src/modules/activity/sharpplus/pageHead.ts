import { ActivityHead } from '@/component';
import type { Box } from '@/engine';
import { SHARP_PLUS_ACTIVITY } from '@/model/meta/activity/SharpPlusData';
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
  head.setTime(GameData.activityData.getActivity(SHARP_PLUS_ACTIVITY)?.stopTime ?? 0);
  head.scene.addChild(new SharpPlusScoreView()).pos(434, -120);
}
