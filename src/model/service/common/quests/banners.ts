import { DreamFinishContext } from '@/model/meta/quests/DreamFinishContext';
import type { DreamInfo } from '@/model/meta/quests/DreamInfo';
import type { DreamStage } from '@/model/meta/quests/DreamStage';
import { DreamFinishAlertCmd } from '@/modules/common/commands';

/** The banners that tell how a line of quests goes on. */
export const Banner = { PATH: 1, UPDATE: 2, FINISH: 3, DREAM_RESULT: 4 } as const;

/** One of the dream's endings has been reached. */
export function showDreamFinish(dream: DreamInfo, stage: DreamStage): void {
  DreamFinishAlertCmd.start(new DreamFinishContext(dream, stage.finishCount === 1));
}
