import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ADD_HOME_DONE, ADD_HOME_RECEIVED } from '@/model/meta/platform/addHome';
import { Gift } from '@/model/meta/shop/Gift';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ZkMiniGameUtil } from '@/platform/ZkMiniGameUtil';
import { CallLater } from '@/utils/CallLater';

const FEATURE_ADD_HOME = 5025;

declare module '@/core/mvc' {
  interface Answers {
    44471: number; // the state of the task
    44472: null; // the award of the task was taken
  }
  interface Notifications {
    /** The state of the task. */
    ALIGAME_ADD_HOME_PAGE_UPDATE: number;
  }
}

/** What the Alipay mini-game rewards: adding the game to the home page, and coming from the game centre. */
export class AliGameService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(44471, this.setAddHomePageUpdate);
    this.onRpc(44472, this.setAddHomePageAward);
    this.onNotify('ON_SHOW', this.onShow);
  }

  override onInitialize() {
    super.onInitialize();
    this.checkAddHomePageConsult();
    this.checkAddHomePageTip();
    this.checkGameCenterQuests();
  }

  /** Takes the award, once the task is done. */
  addHomePageAward(): void {
    if (GameData.profile.simpleData.alipayAddHome === ADD_HOME_DONE) this.rpcOnce('aliGameRO', 'addHomePageAward');
  }

  /** Does the task for a developer, who has no platform around the game. */
  addHomePageDebug(): void {
    this.rpc('aliGameRO', 'addHomePageDebug');
  }

  /** The player does the task outside of the game. */
  private onShow() {
    if (!ClientConfig.isZkAliGame() || !GameData.inited) return;
    this.checkAddHomePageConsult();
    this.checkGameCenterQuests();
  }

  private checkAddHomePageConsult() {
    const state = GameData.profile.simpleData.alipayAddHome;
    if (state !== ADD_HOME_DONE && state !== ADD_HOME_RECEIVED) this.rpc('aliGameRO', 'addHomePageConsult');
  }

  private checkGameCenterQuests() {
    if (ZkMiniGameUtil.isFromAlipayGameCenter()) this.getService(QuestsService).clientCheck('alipayGameCenter');
  }

  private checkAddHomePageTip() {
    CallLater.add(this, this.doCheckAddHomePageTip);
  }

  private doCheckAddHomePageTip() {
    const { featureData, profile } = GameData;
    featureData.getFeature(FEATURE_ADD_HOME).setTipNum(profile.simpleData.alipayAddHome === ADD_HOME_RECEIVED ? 0 : 1);
  }

  private setAddHomePageUpdate(state: number) {
    GameData.profile.simpleData.alipayAddHome = state;
    this.notify('ALIGAME_ADD_HOME_PAGE_UPDATE', state);
    GameData.featureData.openFeatureList();
    this.checkAddHomePageTip();
  }

  private setAddHomePageAward() {
    this.answered('addHomePageAward');
    this.setAddHomePageUpdate(ADD_HOME_RECEIVED);
    const gift = GameConfig.getGiftTemplate(Gift.COLLECT_HW);
    if (gift) AwardResultView.alert({ awardList: gift.awardItems });
  }
}
