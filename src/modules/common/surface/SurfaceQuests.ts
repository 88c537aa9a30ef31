import { GameConfig } from '@/conf/GameConfig';
import { PveSceneTemplate } from '@/conf/pve/pve';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { ScreenPart } from '@/core/mvc';
import { AlertContext } from '@/core/ui';
import { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { QuestsElfTreasure } from '@/model/meta/elf/QuestsElfTreasure';
import { GameData } from '@/model/meta/GameData';
import { DreamContext } from '@/model/meta/quests/DreamContext';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { Quests, WANTS_GUIDE } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import {
  InnTakeoutCmd,
  LAST_MAJOR,
  QuestsDreamInfoCmd,
  QuestsDreamInfoPanelCmd,
  QuestsLastMajorCmd,
  QuestsSeeInfoCmd,
} from '@/modules/common/commands';
import type { SurfaceViewMediator } from './SurfaceViewMediator';

const HIDDEN_MAP_TIP = 'ALERT_TIP_PVE_CHANGE_FROM_HIDE';

const GUIDE_BRANCH = 15404;

const CLICK_MAJOR = 3;
const CLICK_BRANCH = 4;

/** Goals whose first parameter is a point of a scene. */
const POINT_GOALS = ['collect', 'pvePointList', 'npcDrama'];

/** The quests over the scene: what the tracker and the branch panel show, and where a tap on them leads. */
export class SurfaceQuests extends ScreenPart<SurfaceViewMediator> {
  override listNotify(): void {
    GameData.questsData.on('MAJOR_UPDATE', this, this.updateBranchQuests);
    this.onNotify('QUESTS_PATH_UPDATE', this.updateBranchQuests);
    // Raised for every change of any quest; the next quest of a dream has no news of its own.
    this.onNotify('QUESTS_DREAM_INFO_UPDATE_LIST', () => this.view.callLater(this, this.updateBranchQuests));
    this.onNotify('QUESTS_PATH_UPDATE_LAST_QUEST', ({ data: line }) => this.track(line ?? null));
    this.onNotify('RECONNECTED', this.updateBranchQuests);
  }

  /** A line of the branch panel was tapped. It is chosen even while the player is still being asked. */
  chooseBranch(parent: QuestsParent): void {
    this.pathQuests(parent);
    this.view.questsBranchView.updateSelectQuests(parent);
    this.getService(ProfileService).finishGuide(GUIDE_BRANCH);
    const quests = parent.getQuests();
    quests?.removeFlag(Quests.FLAG_NEW);
    this.updateBranchQuests();
    if (!quests) return;
    const { id, name } = quests.getTemplate();
    this.getService(ProfileService).logProfileClick(CLICK_BRANCH, id, name);
  }

  /** Sends the player along a line of quests. He is asked first when that leads him out of a hidden map. */
  pathQuests(parent: QuestsParent): void {
    const isHidden = !!GameData.pveData.currScene?.getTemplate().hasSceneFlag(PveSceneTemplate.FLAG_HIDDEN);
    const goOn = () => this.pathOn(parent);
    if (!isHidden || staysInScene(parent)) goOn();
    else askUnless(silencedToday(HIDDEN_MAP_TIP), new AlertContext('當前處於隱藏地圖中，是否離開並前往任務？', goOn));
  }

  private pathOn(parent: QuestsParent): void {
    if (parent instanceof DreamInfo) this.pathDream(parent);
    else if (parent instanceof QuestsSeeInfo) this.pathReview(parent);
    else if (parent instanceof QuestsElfTreasure || parent instanceof OpenTreasureFragment) this.pathTreasure(parent);
    else if (parent.getQuestsType() === QuestsTemplate.TYPE_INN_TAKEOUT) this.pathTakeout(parent);
    else if (parent instanceof Quests && parent.getTemplate().isMajor()) {
      this.pathMajor();
      const { id, name } = parent.getTemplate();
      this.getService(ProfileService).logProfileClick(CLICK_MAJOR, id, name);
    }
  }

  private pathMajor(): void {
    const { majorQuests } = GameData.questsData;
    if (!majorQuests) return;
    if (majorQuests.templateId === LAST_MAJOR) QuestsLastMajorCmd.start();
    this.getService(ProfileService).finishQuestsGuide(majorQuests);
    majorQuests.removeGuideFlag(WANTS_GUIDE);
    this.follow(majorQuests, majorQuests);
  }

  private pathDream(dream: DreamInfo): void {
    const quests = GameData.questsData.questsDic?.[dream.quest];
    if (!quests) QuestsDreamInfoCmd.start();
    else if (quests.isFinished() && dream.checkEndingQuests(quests.templateId)) {
      QuestsDreamInfoPanelCmd.start(new DreamContext(dream.templateId));
    } else this.follow(dream, quests);
  }

  private pathReview(entry: QuestsSeeInfo): void {
    const quests = GameData.questsData.seeQuestsMap[entry.questsId];
    if (entry.isCompassable()) QuestsSeeInfoCmd.start(entry.templateId);
    else if (quests) this.follow(entry, quests);
  }

  private pathTreasure(parent: QuestsElfTreasure | OpenTreasureFragment): void {
    const quests = parent.getQuests();
    if (!quests) return;
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', parent);
    this.getService(QuestsPathService).pathQuests(quests.templateId);
  }

  private pathTakeout(order: QuestsParent): void {
    const quests = order.getQuests();
    if (quests?.isFinished()) InnTakeoutCmd.start();
    else if (quests) this.getService(QuestsPathService).pathQuests(quests.templateId);
  }

  /** The check of the story may have set out for the quest already; the same path never starts twice. */
  private follow(line: QuestsParent, quests: Quests): void {
    const service = this.getService(QuestsPathService);
    const { questsData } = GameData;
    questsData.lastQuests = quests;
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', line);
    service.stopPath();
    this.getService(QuestsStoryService).checkQuestsAndDrama();
    if (questsData.pathQuests !== quests) service.pathQuests(quests.templateId);
  }

  /** After a lost connection the main quest comes before the others: the lines wait until all are here. */
  private updateBranchQuests(): void {
    if (GameData.reconnect) return;
    this.view.questsPathView.initQuests();
    this.view.questsBranchView.refreshQuests();
  }

  /** The story walks on along the line that the tracker shows, and the panel offers the way back to the main quest. */
  track(line: QuestsParent | null): void {
    GameData.questsData.lastQuests = line?.getQuests() ?? null;
    this.view.questsPathView.follow(line);
    this.view.questsBranchView.refreshQuests();
  }
}

/** Of the story review only: its award waits on a screen, or its next step lies in this very scene. */
function staysInScene(parent: QuestsParent): boolean {
  if (!(parent instanceof QuestsSeeInfo)) return false;
  if (parent.isCompassable()) return true;
  const point = GameConfig.getPvePointTemplate(nextPointOf(GameData.questsData.seeQuestsMap[parent.questsId]));
  return !!point && point.scene === GameData.pveData.currScene?.templateId;
}

function nextPointOf(quests: Quests | undefined): number {
  if (!quests) return 0;
  const { acceptNpc, handNpc, needType, needParams } = quests.getTemplate();
  const goal = Number.parseInt(String(needParams[0] ?? 0), 10) || 0;
  if (quests.status === 1 || quests.isAcceptable()) return acceptNpc;
  if (quests.isAccepted()) return POINT_GOALS.includes(needType) ? goal : 0;
  if (!quests.isCompassable()) return 0;
  return handNpc > 0 || needType !== 'npc' ? handNpc : goal;
}
