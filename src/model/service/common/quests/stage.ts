import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { GameApp, GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsService } from './QuestsService';

const { POPUP_FLAG_DIALOGUE, POPUP_FLAG_PRELUDE, POPUP_FLAG_LEVEL_UP, POPUP_FLAG_CLEARANCE } = UIStatus;
const SHOWS = POPUP_FLAG_DIALOGUE | POPUP_FLAG_PRELUDE | POPUP_FLAG_LEVEL_UP | POPUP_FLAG_CLEARANCE;

/** Something is being told, fought or celebrated: what opens unasked has to wait. */
export function isStageTaken(): boolean {
  const { dramaData, questsData, fightData, pveData, profile, uiStatus } = GameData;
  const isTold = !!dramaData.drama || !!questsData.dialogue || ClientConfig.isInDramaTransition;
  const isCelebrated = pveData.showClearance || !!profile.commonData.ejectedFeature;
  return isTold || isCelebrated || !!fightData.fight || uiStatus.hasPopupFlag(SHOWS);
}

/** The player stands in the scene, and nothing lies over it. */
export function isSceneClear(): boolean {
  const app = GameApp.getInstance();
  return !isStageTaken() && app.pveSceneExit && !app.hasPopup && GuideView.current()?.mask !== 1;
}

/** The player stands still while a screen that has opened by itself is looked at. Gives what lets the story go on. */
export function holdStory(reason: string): () => void {
  const quests = Facade.getService(QuestsService);
  quests.stopPath();
  GameData.questsData.lockPath(reason);
  return () => {
    GameData.questsData.unlockPath(reason);
    quests.checkQuestsAndDrama();
  };
}
