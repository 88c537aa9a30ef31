import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { CommonRuleView, GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { SoulGain } from '@/model/service/common/gu/GuSoulService';
import { GuSoulService } from '@/model/service/common/gu/GuSoulService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ItemPathCmd } from '@/modules/common/commands';
import { GuMuSoulLevelUpCmd, GuMuSoulUpgradeCmd } from '@/modules/major/commands';
import { AbstractPopupMediator, openPopup } from '@/view';
import { GuMuSoulPreviewView } from './GuMuSoulPreviewView';
import { GuMuSoulPreviewViewMediator } from './GuMuSoulPreviewViewMediator';
import type { GuMuSoulView } from './GuMuSoulView';

const RULE = 7802;
const AUTO_MS = 300;
const CLICK_TALK_MS = 5000;
const GUIDES = { way: 27701, care: 27605 };
const [EAT, BATH, PLAY] = [1, 2, 3];

export class GuMuSoulViewMediator extends AbstractPopupMediator<GuMuSoulView> {
  private readonly service = this.getService(GuSoulService);
  private readonly profiles = this.getService(ProfileService);
  private readonly guMu = GameData.guData.guMu;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(this.guMu);
    view.eatBtn.on('click', null, () => this.onFinishEvent(EAT));
    view.bathBtn.on('click', null, () => this.onFinishEvent(BATH));
    view.playBtn.on('click', null, () => this.onFinishEvent(PLAY));
    view.trainBtn.on('click', this, this.onTrain);
    view.autoBtn.on('click', this, this.onAuto);
    view.cancelBtn.on('click', this, this.stopAuto);
    view.upgradeBtn.on('click', this.service, this.service.guMuSoulUpgrade);
    view.previewBtn.on('click', null, () => openPopup(GuMuSoulPreviewViewMediator, GuMuSoulPreviewView));
    view.addBtn.on('click', this, this.consumePath);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('E_UPGRADE_END', this, this.upgradeEffEnd);
    this.profiles.finishGuide(GUIDES.way, false);
    view.setSoulFeature(GameData.featureData.getFeature(FeatureId.GU_SOUL));
    GuideView.check();
  }

  override onRemove(): void {
    this.stopAuto();
    super.onRemove();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_SOUL_TRAIN_SUCC', this.trainSucc);
    this.onNotify('GU_MU_SOUL_EVENT_FINISH', this.onCared);
    this.onNotify('GU_MU_SOUL_UPGRADE_SUCC', ({ data }: Notice<'GU_MU_SOUL_UPGRADE_SUCC'>) =>
      this.view.showUpgrade(data),
    );
    this.onNotify('REQUEST_REFUSED', ({ data }: Notice<'REQUEST_REFUSED'>) => {
      if (data.method === 'guMuSoulTrain') this.stopAuto();
    });
    this.onNotify('SOCKET_CLOSE', this.stopAuto);
  }

  override onReconnected(): void {
    this.stopAuto();
    this.view.ballView.initBall();
    this.view.draw();
  }

  /** Tells what stands against a training. */
  private canTrain(): boolean {
    const next = this.guMu.getNextSoulStageTemplate();
    if (!next) TipsView.showAlert('已滿級');
    return !!next && !this.guMu.isFullGuMuSoul && GameUtil.checkItemConsume(next.trainConsume!, true, true);
  }

  private onTrain(): void {
    if (this.canTrain()) this.service.guMuSoulTrain();
  }

  private onAuto(): void {
    const { view } = this;
    if (!this.guMu.getNextSoulStageTemplate()) {
      TipsView.showAlert('已滿級');
      return;
    }
    if (view.isAuto) {
      this.stopAuto();
      return;
    }
    view.stopAction(false);
    view.timerLoop(AUTO_MS, this, this.toRefine);
    this.toRefine();
  }

  /** It rests while the player looks at a fight. */
  private toRefine(): void {
    if (!this.guMu.getNextSoulStageTemplate() || !this.view.isSeen) return;
    if (this.canTrain()) this.service.guMuSoulTrain();
    else this.stopAuto();
  }

  private stopAuto(): void {
    const { view } = this;
    if (!view.isAuto) return;
    view.clearTimer(this, this.toRefine);
    view.stopAction(true);
  }

  private trainSucc({ data }: Notice<'GU_MU_SOUL_TRAIN_SUCC'>): void {
    if (data.crRate > 1) TipsView.showCr(data.crRate);
    if (data.ballIndex < 0) this.view.showTrainSucc();
    this.addExp(data);
  }

  private addExp({ addExp, changeToBall, ballIndex }: SoulGain): void {
    const { ballView } = this.view;
    const ball = ballView.ballList[ballIndex];
    if (ball) ballView.actionFosterLight(ball, addExp);
    else this.view.showBar(addExp, changeToBall);
  }

  private consumePath(): void {
    const cost = this.guMu.getNextSoulStageTemplate()?.trainConsume;
    if (cost) ItemPathCmd.start(cost.id);
  }

  private onFinishEvent(eventId: number): void {
    const { view, guMu } = this;
    if (guMu.guMuSoulCurrEvent <= 0) {
      view.hideBubble();
      const words = GameConfig.getGuMuSoulEventTemplate(eventId)?.randomClickDialogue;
      if (words) view.showBubble(words, CLICK_TALK_MS);
      return;
    }
    if (GameData.profile.getCd(CounterId.GU_CARES).getValue() <= 0) {
      TipsView.showAlert('照料次數不足');
      return;
    }
    this.service.guMuSoulFinishEvent(eventId);
    if (guMu.guMuSoulTrainConsumes > 0) this.profiles.finishGuide(GUIDES.care);
  }

  private onCared({ data }: Notice<'GU_MU_SOUL_EVENT_FINISH'>): void {
    this.view.showCare(data.effectName);
    this.view.showBubble(data.showBubble, CLICK_TALK_MS);
    this.addExp(data);
  }

  private upgradeEffEnd({ oldStage, oldLevel }: { oldStage: number; oldLevel: number }): void {
    if (oldStage !== this.guMu.guMuSoulStage) {
      GuMuSoulUpgradeCmd.start();
      return;
    }
    const oldTem = GameConfig.getGuMuSoulStageTemplate(oldStage, oldLevel + 1);
    const newTem = GameConfig.getGuMuSoulStageTemplate(oldStage, this.guMu.guMuSoulLevel + 1);
    if (oldTem && newTem) GuMuSoulLevelUpCmd.start({ oldTem, newTem });
    else this.profiles.updateProfileFc();
  }
}
