import { UnreadChatMark } from '@/component/chat/UnreadChatMark';
import { AlertView } from '@/component/dialog/AlertView';
import { mustWait } from '@/component/message/turns';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { clock, type PointerEvt, Stage } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { isStageTaken, leaveScene } from '@/model/service/common/quests/stage';
import { AbstractHudMediator, GameApp } from '@/view';
import { FcUpdateView } from './FcUpdateView';
import { type MainView, WAYS_BACK } from './MainView';
import { ResListViewMediator } from './ResListViewMediator';

const CLICK_NAVIGATION = 1;
/** From the inn to the clan. */
const GUIDE_CLAN = 14802;
const LOOK_AGAIN_MS = 500;
/** Who has tapped nowhere for so long may look for his way. */
const STILL_MS = 5000;

/** The fighting capacity would cover a fight, a new level, a result or a question. */
const wantsStage = () =>
  isStageTaken() ||
  GameApp.getInstance().isCelebrating ||
  Facade.getMediators().some(({ viewComponent }) => viewComponent instanceof AlertView);

/** Drives the bars of the main view from the start of play until the player logs out. */
export class MainViewMediator extends AbstractHudMediator<MainView> {
  private tappedAt = 0;

  override onRegister(): void {
    super.onRegister();
    const app = GameApp.getInstance();
    app.mainView = this.view;
    app.initFcm();
    if (!app.topChatBtn) {
      const chat = app.enableChat();
      chat.addChild(new UnreadChatMark()).pos(chat.width - 6, 6);
    }
    this.view.checkLayout();
    this.view.on('OPEN_FEATURE', this, this.onOpenFeature);
    GameData.uiStatus.onUpdate(this, this.onUiStatusUpdate);
    GameData.featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
    this.registerMediator(new ResListViewMediator(this.view.resView));
    FcUpdateView.begin(GameData.profile.fc);
    Stage.root.on('mouseup', this, this.onRelease);
    this.view.timerLoop(LOOK_AGAIN_MS, this, this.checkStill);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FC_UPDATE', this.showFc);
  }

  override onRemove(): void {
    GameApp.getInstance().mainView = null;
    super.onRemove();
  }

  private onOpenFeature(feature: Feature): void {
    const service = this.getService(ProfileService);
    if (feature.id === FeatureId.SCENE && this.endsGuide()) {
      service.finishGuide(GuideView.lastGuideTemplateId);
      GameData.warriorData.removeGuideFlag();
    }
    if (feature.open && feature.id !== FeatureId.SCENE && !leaveScene()) return;
    if (feature.id === FeatureId.CLAN) service.finishGuide(GUIDE_CLAN);
    this.getService(FeatureService).openFeature(feature.id);
    if (feature.open) service.logProfileClick(CLICK_NAVIGATION, feature.id, feature.getTemplate()?.name);
  }

  /** The way back to the scene was the last thing that a guide has shown. */
  private endsGuide(): boolean {
    const { lastGuideTemplateId, lastGuideTarget } = GuideView;
    if (lastGuideTemplateId <= 0 || GameConfig.getGuideTemplate(lastGuideTemplateId + 1)) return false;
    return !!lastGuideTarget && lastGuideTarget === this.view.getFeatureGuideTarget(FeatureId.SCENE);
  }

  private onRelease({ target }: PointerEvt): void {
    const isObeyed = target && GuideView.lastGuideTarget?.contains(target);
    if (isObeyed) for (const step of WAYS_BACK) this.getService(ProfileService).finishGuide(step);
    GuideView.isPlayerStill = false;
    this.tappedAt = clock.now;
  }

  /** Who is told something, fights or is led somewhere isn't standing about. */
  private checkStill(): void {
    if (isStageTaken() || GameData.questsData.isLed) this.tappedAt = clock.now;
    const isStill = clock.now - this.tappedAt >= STILL_MS;
    if (isStill === GuideView.isPlayerStill) return;
    GuideView.isPlayerStill = isStill;
    GuideView.check(false);
  }

  private onUiStatusUpdate(): void {
    this.view.checkLayout();
    if (wantsStage()) this.hideFc();
  }

  private onFeatureUpdate(): void {
    this.view.callLater(this.view, this.view.layout);
  }

  private showFc(): void {
    const { topLayer, hasPopup } = GameApp.getInstance();
    const isTurn = FcUpdateView.isShown || hasPopup || !mustWait();
    if (wantsStage() || !isTurn) this.view.timerOnce(LOOK_AGAIN_MS, this, this.showFc);
    else FcUpdateView.show(topLayer, GameData.profile.fc, () => this.hideFc());
  }

  /** It comes again afterwards. */
  private hideFc(): void {
    if (FcUpdateView.giveWay()) this.showFc();
  }
}
