import { AREA_LEFT, AREA_NOTICE, AREA_PLOT, FeatureLayoutUtil } from '@/component/feature/FeatureLayoutUtil';
import { MoreFeaturesView } from '@/component/feature/MoreFeaturesView';
import { Sight } from '@/component/guide/Sight';
import { placeOver } from '@/component/message/placeOver';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { InnFeature } from '@/conf/inn/InnConstants';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Facade } from '@/core/mvc';
import { GuideView, ProgressView, TipsView } from '@/core/ui';
import { Button, Ease, List, Point, type PointerEvt, Rect, Sprite, signsIn, Tween } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureData } from '@/model/meta/feature/FeatureData';
import { PromptData } from '@/model/meta/feature/PromptData';
import { GameData } from '@/model/meta/GameData';
import { PROLOGUE } from '@/model/meta/pve/DramaData';
import { GUIDE_ACCEPTED, GUIDE_COMPASSABLE, MAJOR_GUIDE, WANTS_GUIDE } from '@/model/meta/quests/Quests';
import type { UIStatus } from '@/model/meta/UIStatus';
import { follow } from '@/model/meta/Updater';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { ActivityPromptView } from './ActivityPromptView';
import { ChatTipView } from './ChatTipView';
import { FeatureForeshowEnterView } from './FeatureForeshowEnterView';
import { PromptView } from './PromptView';
import { PveSceneAwardFeature } from './PveSceneAwardFeature';
import { QuestsBranchView } from './QuestsBranchView';
import { QuestsPathView } from './QuestsPathView';

const SLIDE_MS = 240;
const FADE_MS = 160;
const EDGE = 12;
/** Round buttons bring a margin of their own. */
const BUTTON_EDGE = 4;

// Distances from the foot of the stage
const TRACKER_FOOT = 124;
const CHAT_FOOT = 226;
const PROMPTS_TOP = 290;
const RIGHT_FOOT = 354;
const BRANCH_TOP = 602;
const FORESHOW_TOP = 744;
/** No further to the right: the middle belongs to the scene. */
const FORESHOW_LAST = 180;
const SCENE_AWARD_FOOT = 766;
const PLOT_FOOT = 114;

/** Below the resource bar, and below the map in the corner of the scene. */
const TOP = 112;
const BELOW_MAP = 296;
/** In the inn, below its badge. */
const BELOW_BADGE = 132;
const ACTIVITY_TOP = 220;

/** It lies at the right as the switch of the branch quests does at the left. */
const UNFOLD_SIZE = 44;

/** So many buttons stand at the right, also where the stage has room for more: the others fold, and the ground is the hero's. */
const MOST_RIGHT = 6;
/** And in the inn, where the guests need the ground. */
const MOST_RIGHT_IN_INN = 4;

const PROMPT_GAP = 10;
/** So many find room beside the chat, and in the inn beside the tracker. */
const MOST_PROMPTS = 5;
/** What stays of the chat's band when it is pushed aside. */
const CHAT_STRIP = 28;

/** Everything that floats over the scene. Beside and between its parts the scene takes the taps. */
export class SurfaceView extends Sprite implements GuideClient {
  readonly questsPathView = this.addChild(new QuestsPathView());
  readonly chatTipView = this.addChild(new ChatTipView());
  readonly questsBranchView = this.addChild(new QuestsBranchView());
  /** What nobody needs on his way: it folds while the hero walks, and comes back when he stands, or for a tap. */
  private readonly idleLayer = this.addChild(new Sprite());
  readonly unfoldBtn = this.addChild(new Button('ui/main/button_quests_left.png'));
  readonly plotArea = this.idleLayer.addChild(new Sprite());
  readonly rightArea = this.idleLayer.addChild(new Sprite());
  readonly noticeArea = this.idleLayer.addChild(new Sprite());
  readonly promptListView = this.idleLayer.addChild(new List());
  readonly leftArea = this.idleLayer.addChild(new Sprite());
  readonly pveSceneAwardView = this.idleLayer.addChild(new PveSceneAwardFeature());
  readonly foreshowEnterView = this.idleLayer.addChild(new FeatureForeshowEnterView());
  readonly moreView = this.idleLayer.addChild(
    new MoreFeaturesView(this.rightArea, [
      [AREA_LEFT, this.leftArea],
      [AREA_NOTICE, this.noticeArea],
    ]),
  );
  activityPromptView: ActivityPromptView | null = null;

  sceneAwardFeature: Feature | null = null;
  private promptData: PromptData | null = null;
  private featureData: FeatureData | null = null;
  private uiStatus: UIStatus | null = null;
  /** A guide points at something, and the prompts would be in its way. */
  private promptsRest = false;
  private isHeroWalking = false;
  private isFolded = false;

  constructor() {
    super();
    this.questsPathView.visible = this.chatTipView.visible = false;
    this.questsPathView.on(QuestsPathView.CHANGED, this, this.onQuestsChange);
    const { promptListView: list } = this;
    list.itemRender = PromptView;
    list.repeatY = 1;
    list.spaceX = PROMPT_GAP;
    list.hScrollBarSkin = '';
    this.foreshowEnterView.setData(GameData.profile.simpleData);
    const { unfoldBtn } = this;
    unfoldBtn.name = 'unfoldBtn';
    unfoldBtn.visible = false;
    unfoldBtn.size(UNFOLD_SIZE, UNFOLD_SIZE);
    unfoldBtn.hitArea = new Rect(-EDGE, -EDGE, UNFOLD_SIZE + 2 * EDGE, UNFOLD_SIZE + 2 * EDGE);
    unfoldBtn.clickHandler = (e: PointerEvt) => {
      e.stopPropagation();
      this.fold(false);
      this.checkLayout();
      Facade.notify('SURFACE_TURNED');
    };
  }

  setPromptData(promptData: PromptData | null): void {
    this.promptData = promptData;
    follow(this, promptData, this.onPromptUpdate);
    if (promptData) this.onPromptUpdate();
  }

  setFeatureData(featureData: FeatureData | null): void {
    this.featureData?.off('FEATURE_UPDATE', this, this.featuresChanged);
    this.featureData = featureData;
    featureData?.on('FEATURE_UPDATE', this, this.featuresChanged);
  }

  setPveSceneAwardFeature(feature: Feature | null): void {
    this.sceneAwardFeature = feature;
    follow(this, feature, this.onSceneAwardFeatureUpdate);
    if (feature) this.onSceneAwardFeatureUpdate();
  }

  /** Dramas, dialogues and gears change what shows, too. */
  setUiStatus(uiStatus: UIStatus | null): void {
    const { dramaData, questsData } = GameData;
    for (const data of [this.uiStatus, this.uiStatus && dramaData, this.uiStatus && questsData]) {
      data?.offUpdate(this, this.checkLayoutLater);
    }
    this.uiStatus = uiStatus;
    if (!uiStatus) return;
    for (const data of [uiStatus, dramaData, questsData]) data.onUpdate(this, this.checkLayoutLater);
    this.checkLayout();
  }

  layout(): void {
    const { width, height } = ClientConfig;
    this.size(width, height);
    this.layoutQuestsView();
    this.layoutPromptView();
    this.questsBranchView.pos(EDGE, height - BRANCH_TOP);
    this.unfoldBtn.pos(width - EDGE - UNFOLD_SIZE, height - BRANCH_TOP);
    this.pveSceneAwardView.y = height - this.pveSceneAwardView.height - SCENE_AWARD_FOOT;
    this.layoutChatTipView();
    this.layoutAreas();
    // The scene has its new place by then.
    this.callLater(this, this.layoutForeshow);
    GuideView.check();
  }

  layoutQuestsView(slides = false): void {
    const { questsPathView: view } = this;
    const y = ClientConfig.height - TRACKER_FOOT - view.height;
    view.x = EDGE;
    if (view.y === y) return;
    if (slides && view.y > 0) Tween.to(view, { y }, SpeedUtil.transformTime(SLIDE_MS), Ease.sineInOut, null, 0, true);
    else {
      Tween.clearAll(view);
      view.y = y;
    }
  }

  /** Pushed aside, only the button that brings it back stays on the stage. */
  layoutChatTipView(shown = !this.chatTipView.showBtn.visible): void {
    const { chatTipView: view } = this;
    view.setShown(shown);
    view.y = ClientConfig.height - CHAT_FOOT - view.height;
    const x = shown ? EDGE : CHAT_STRIP - view.width;
    if (x !== view.x) Tween.to(view, { x }, SpeedUtil.transformTime(SLIDE_MS), Ease.sineInOut, null, 0, true);
  }

  /** It stands as high as the hero. For somebody at the left of him it goes up, or aside where the column is full. */
  private layoutForeshow(): void {
    const { foreshowEnterView: view, idleLayer, questsBranchView } = this;
    const app = GameApp.getInstance();
    const scenes = app.children.slice(0, app.sceneCount);
    const others = idleLayer.children.filter((other) => other !== view);
    const sight = Sight.ofNews(signsIn([...scenes, questsBranchView, ...others]));
    const usual = new Point(EDGE, ClientConfig.height - FORESHOW_TOP);
    const within = (last: number) => placeOver(view, usual, { xs: [EDGE, last], ys: [TOP, usual.y], sight });
    let place = within(EDGE);
    if (sight.lossAt(new Rect(place.x, place.y, view.width, view.height))) place = within(FORESHOW_LAST);
    view.pos(place.x, place.y);
  }

  /** Beside the chat. In the inn, where guests queue there, the prompts have the place of the scene's buttons. */
  private layoutPromptView(): void {
    const { width, height } = ClientConfig;
    const { promptListView: list, activityPromptView: activity, chatTipView: chat } = this;
    const { isInInn } = GameData.uiStatus;
    const count = Math.min(MOST_PROMPTS, list.length);
    list.size(Math.max(0, count * (PromptView.SIZE + PROMPT_GAP) - PROMPT_GAP), PromptView.SIZE);
    if (isInInn) list.pos(width - EDGE - list.width, height - PLOT_FOOT - PromptView.SIZE);
    else list.pos(EDGE + chat.width + PROMPT_GAP, height - PROMPTS_TOP);
    activity?.pos(Math.round((width - activity.width) / 2), ACTIVITY_TOP);
  }

  private get rightTop(): number {
    return GameData.uiStatus.isInInn ? BELOW_BADGE : BELOW_MAP;
  }

  private layoutAreas(): void {
    const { width, height } = ClientConfig;
    const { STEP_X, STEP_Y } = FeatureLayoutUtil;
    const { plotArea, rightArea, leftArea, noticeArea } = this;
    const mostRight = GameData.uiStatus.isInInn ? MOST_RIGHT_IN_INN : MOST_RIGHT;
    const roomRight = Math.min(height - RIGHT_FOOT - this.rightTop, mostRight * STEP_Y);
    const roomLeft = height - SCENE_AWARD_FOOT - this.pveSceneAwardView.height - TOP;
    plotArea.size(STEP_X * 4, STEP_Y).pos(width - STEP_X * 4 - BUTTON_EDGE, height - PLOT_FOOT - STEP_Y);
    // One column at each side: the middle belongs to the scene.
    rightArea.size(STEP_X, roomRight).pos(width - STEP_X - BUTTON_EDGE, this.rightTop);
    leftArea.size(STEP_X, roomLeft).pos(BUTTON_EDGE, TOP);
    noticeArea.size(STEP_X * 4, STEP_Y).pos(BUTTON_EDGE + STEP_X, TOP);
    FeatureLayoutUtil.layoutFeatureList(AREA_PLOT, plotArea);
    this.moreView.layout();
  }

  /** Shows each part while no open screen hides it and its feature is open. */
  checkLayout(): void {
    const { uiStatus, featureData, dramaData, questsData } = GameData;
    this.layoutPromptView();
    // The player has come into the inn, or has left it.
    if (this.rightArea.y !== this.rightTop) this.layoutAreas();
    const isOffered = !uiStatus.offerFlag.visible;
    this.giveWay(!uiStatus.groundFlag.visible, isOffered);
    this.promptListView.visible =
      uiStatus.promptFlag.visible && !isOffered && !this.promptsRest && this.promptListView.length > 0;
    this.questsPathView.visible =
      !!dramaData.finished[PROLOGUE] && !this.questsPathView.noQuests && uiStatus.questsFlag.visible;
    this.questsBranchView.visible = uiStatus.branchQuestFlag.visible && featureData.isFeatureOpen(InnFeature.INN);
    const canChat = featureData.isFeatureOpen(FeatureId.CHAT);
    this.chatTipView.visible = canChat && uiStatus.chatFlag.visible;
    const { topChatBtn } = GameApp.getInstance();
    if (topChatBtn) {
      const isStory = !!dramaData.drama || !!questsData.dialogue || questsData.showGear;
      topChatBtn.visible = canChat && !isStory && uiStatus.topChatFlag.visible && !this.chatTipView.visible;
    }
    this.rightArea.visible = uiStatus.rightFlag.visible;
    this.unfoldBtn.visible = this.isFolded && this.rightArea.visible;
    if (!this.rightArea.visible || !uiStatus.surfaceFlag.visible) this.moreView.fold();
    this.leftArea.visible = uiStatus.leftFlag.visible;
    this.plotArea.visible = uiStatus.plotAreaFeatureFlag.visible;
    const hangUpBtn = FeatureLayoutUtil.featureMap[FeatureId.HANG_UP];
    if (hangUpBtn) hangUpBtn.visible = uiStatus.guajiFlag.visible;
    this.noticeArea.visible = uiStatus.noticeFlag.visible;
    if (this.activityPromptView) this.activityPromptView.visible = uiStatus.hidePromptFlag.visible && !isOffered;
    this.pveSceneAwardView.visible = !!this.sceneAwardFeature?.open && uiStatus.hidePveSceneAwardFlag.visible;
    const isForeshown =
      uiStatus.featureForeshowFlag.visible &&
      uiStatus.featureForeshowShow &&
      featureData.isFeatureOpen(FeatureId.FORESHOW);
    // It finds its place beside all others, so they show first.
    if (isForeshown && !this.foreshowEnterView.visible) this.layoutForeshow();
    this.foreshowEnterView.visible = isForeshown;
    TipsView.changeCircleTreasureUseViewVisible(uiStatus.hideCircleTreasureFlag.visible);
  }

  /** The buttons leave an offer alone. What the player has opened, or is pointed at, stays while the hero walks on. */
  private giveWay(isWalking: boolean, isOffered: boolean): void {
    this.questsBranchView.giveWay(isWalking || isOffered);
    if (isWalking === this.isHeroWalking) return;
    this.isHeroWalking = isWalking;
    const target = GuideView.isHasGuideView() ? GuideView.lastGuideTarget : null;
    this.fold(isWalking && !this.moreView.visible && !(target && this.idleLayer.contains(target)));
  }

  private fold(folds: boolean): void {
    if (folds === this.isFolded) return;
    this.isFolded = folds;
    if (!folds) this.layoutForeshow();
    const { idleLayer } = this;
    idleLayer.visible = true;
    const hide = () => (idleLayer.visible = !folds);
    Tween.to(idleLayer, { alpha: folds ? 0 : 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineOut, hide, 0, true);
  }

  /** While a guide points at something, the prompts rest. */
  restPrompts(rest: boolean): void {
    this.promptsRest = rest;
    this.checkLayout();
  }

  onFeatureUpdate(): void {
    this.layoutAreas();
    this.checkLayout();
  }

  onSceneAwardFeatureUpdate(): void {
    const { sceneAwardFeature: feature, pveSceneAwardView: view } = this;
    if (feature?.open) {
      view.setFeature(feature);
      view.setData(GameData.pveData);
    }
    this.checkLayoutLater();
  }

  onPromptUpdate(): void {
    // The latest comes last, where no finger is on its way to another. If there are too many, the older ones wait behind them.
    const prompts = this.promptData!.getListByType(PromptData.TYPE_ICON);
    this.promptListView.array = [...prompts.slice(-MOST_PROMPTS), ...prompts.slice(0, -MOST_PROMPTS).reverse()];
    this.showActivityPrompt();
    this.checkLayout();
  }

  private showActivityPrompt(): void {
    const [prompt = null] = this.promptData!.getListByType(PromptData.TYPE_ACTIVITY);
    if (this.activityPromptView && this.activityPromptView.prompt !== prompt) {
      this.activityPromptView.destroy();
      this.activityPromptView = null;
    }
    if (!prompt || this.activityPromptView) return;
    // Below the board of 更多, which opens over it.
    const { idleLayer, moreView } = this;
    this.activityPromptView = idleLayer.addChildAt(new ActivityPromptView(), idleLayer.getChildIndex(moreView));
    this.activityPromptView.setPrompt(prompt);
  }

  /** Several changes at once cost one look. */
  private checkLayoutLater(): void {
    this.callLater(this, this.checkLayout);
  }

  private featuresChanged(): void {
    this.callLater(this, this.onFeatureUpdate);
  }

  /** With another height it slides. */
  private onQuestsChange(): void {
    this.layoutQuestsView(true);
    this.checkLayoutLater();
  }

  getGuideList(): number[] {
    return [MAJOR_GUIDE, GUIDE_ACCEPTED.id, GUIDE_COMPASSABLE.id];
  }

  getGuideTarget(): Sprite | null {
    return null;
  }

  getGuideRect(guideId: number): Rect | null {
    const { questsData, uiStatus } = GameData;
    const { majorQuests } = questsData;
    const { questParent, noQuests } = this.questsPathView;
    if (!uiStatus.questsFlag.visible || !questParent || noQuests) return null;
    // What he is offered where he stands comes first, and so does the board that he has opened: it may lie over the tracker.
    if (!uiStatus.offerFlag.visible || this.moreView.visible) return null;
    const shown = questParent.getQuests();
    if (!majorQuests || !shown?.getTemplate().isMajor()) return null;
    // Who is on his way, or at work, needs no finger.
    if (questsData.pathQuests === majorQuests || ProgressView.isShown()) return null;
    const template = majorQuests.getTemplate();
    const isWanted: Record<number, () => boolean> = {
      [MAJOR_GUIDE]: () => majorQuests.hasGuideFlag(WANTS_GUIDE),
      [GUIDE_ACCEPTED.id]: () =>
        majorQuests.isAccepted() &&
        (template.hasFlag(QuestsTemplate.FLAG_ACCEPT_PATH) || (!!majorQuests.getPath() && isAtLoss())) &&
        !majorQuests.hasGuideFlag(GUIDE_ACCEPTED.flag),
      [GUIDE_COMPASSABLE.id]: () =>
        majorQuests.isCompassable() &&
        template.hasFlag(QuestsTemplate.FLAG_FINISH_PATH) &&
        (template.handNpc > 0 || template.needType === 'npc') &&
        !majorQuests.hasGuideFlag(GUIDE_COMPASSABLE.flag),
    };
    return isWanted[guideId]?.() ? this.getMajorQuestsRect() : null;
  }

  /** The tracker's place on the stage. */
  getMajorQuestsRect(): Rect {
    return rectOf(this.questsPathView);
  }
}

/** He stands about, and nothing else is pointed at. */
function isAtLoss(): boolean {
  const step = GuideView.current();
  return GuideView.isPlayerStill && (!step || step.id === GUIDE_ACCEPTED.id);
}

function rectOf(view: Sprite): Rect {
  const { x, y } = view.localToGlobal(new Point());
  return new Rect(x, y, view.width, view.height);
}
