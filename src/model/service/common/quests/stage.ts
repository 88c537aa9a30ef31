import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { GameApp, GuideView, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { FightService } from '@/model/service/pve/fight/FightService';
import { QuestsPathService } from './QuestsPathService';
import { QuestsStoryService } from './QuestsStoryService';

const { POPUP_FLAG_DIALOGUE, POPUP_FLAG_PRELUDE, POPUP_FLAG_LEVEL_UP, POPUP_FLAG_CLEARANCE } = UIStatus;
/** A screen may take so long to come, and some buttons open none. */
const OPENING_MS = 3000;
const LOOK_MS = 400;
const SHOWS = POPUP_FLAG_DIALOGUE | POPUP_FLAG_PRELUDE | POPUP_FLAG_LEVEL_UP | POPUP_FLAG_CLEARANCE;

/** Something is being told, fought or celebrated: what opens unasked has to wait. */
export function isStageTaken(): boolean {
  const { dramaData, questsData, fightData, pveData, profile, uiStatus } = GameData;
  const isTold = !!dramaData.drama || !!questsData.dialogue || ClientConfig.isInDramaTransition;
  const isCelebrated = pveData.showClearance || !!profile.commonData.ejectedFeature;
  return isTold || isCelebrated || !!fightData.fight || uiStatus.hasPopupFlag(SHOWS);
}

/** The player stands in the scene, and nothing lies or is announced over it. */
export function isSceneClear(): boolean {
  const app = GameApp.getInstance();
  const isQuiet = !isStageTaken() && !TipsView.isAnnouncing;
  return isQuiet && app.pveSceneExit && !app.hasPopup && GuideView.current()?.mask !== 1;
}

/** The player stands still while a screen that has opened by itself is looked at. Gives what lets the story go on. */
export function holdStory(reason: string): () => void {
  const quests = Facade.getService(QuestsPathService);
  quests.stopPath();
  GameData.questsData.lockPath(reason);
  return () => {
    GameData.questsData.unlockPath(reason);
    Facade.getService(QuestsStoryService).checkQuestsAndDrama();
  };
}

/**
 * To be asked before the player's tap opens a screen, which has the stage to itself: he stands still, and goes on to his
 * quest once he is back. False while a fight is coming, which would show over it.
 */
export function leaveScene(): boolean {
  const { questsData, pveData } = GameData;
  if (Facade.getService(FightService).isFightComing()) return false;
  if (questsData.pathQuests) restFrom(questsData.pathQuests);
  else if (questsData.pathType || pveData.currScene?.role?.path) takeLead();
  return true;
}

/** The player has chosen where to go: whatever way the game had begun for him ends, also one that only rests. */
export function takeLead(): void {
  GameData.questsData.restsFrom = null;
  Facade.getService(QuestsPathService).stopPath();
}

function restFrom(quests: Quests): void {
  const { questsData } = GameData;
  const service = Facade.getService(QuestsPathService);
  service.stopPath();
  questsData.restsFrom = quests;
  const latest = clock.now + OPENING_MS;
  let wasAway = false;
  const look = () => {
    // In the inn he has another scene.
    if (!GameData.inited || GameData.uiStatus.isInInn || questsData.restsFrom !== quests) return;
    const isBack = isSceneClear();
    wasAway ||= !isBack;
    if (!isBack || (!wasAway && clock.now < latest)) {
      clock.once(null, LOOK_MS, quests, look);
      return;
    }
    questsData.restsFrom = null;
    if (!questsData.pathType) service.pathQuests(quests.templateId);
  };
  clock.once(null, LOOK_MS, quests, look);
}
