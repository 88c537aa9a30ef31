import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { QuestsData } from '@/model/meta/quests/QuestsData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { GameUtil } from '@/utils/GameUtil';

/** States of the task; in any other the game is not on the home page yet. */
const DONE = 2;
const RECEIVED = 3;

const FEATURE_ADD_HOME = 5025;
const ADD_HOME_GIFT = 301002;

declare module '@/core/mvc' {
  interface Answers {
    44471: number; // the state of the task
    44472: null; // its award was taken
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
    if (GameData.profile.simpleData.alipayAddHome === DONE) this.rpcOnce('aliGameRO', 'addHomePageAward');
  }

  /** The player does the task outside of the game. */
  private onShow() {
    if (!ClientConfig.isZkAliGame() || !GameData.inited) return;
    this.checkAddHomePageConsult();
    this.checkGameCenterQuests();
  }

  private checkAddHomePageConsult() {
    const state = GameData.profile.simpleData.alipayAddHome;
    if (state !== DONE && state !== RECEIVED) this.rpc('aliGameRO', 'addHomePageConsult');
  }

  private checkGameCenterQuests() {
    if (QuestsData.isFromAlipayGameCenter()) this.getService(QuestsService).clientCheck('alipayGameCenter');
  }

  private checkAddHomePageTip() {
    GameUtil.addCallLater(this, this.doCheckAddHomePageTip);
  }

  private doCheckAddHomePageTip() {
    const { featureData, profile } = GameData;
    featureData.getFeature(FEATURE_ADD_HOME).setTipNum(profile.simpleData.alipayAddHome === RECEIVED ? 0 : 1);
  }

  private setAddHomePageUpdate(state: number) {
    GameData.profile.simpleData.alipayAddHome = state;
    this.notify('ALIGAME_ADD_HOME_PAGE_UPDATE', state);
    GameData.featureData.openFeatureList();
    this.checkAddHomePageTip();
  }

  private setAddHomePageAward() {
    this.answered('addHomePageAward');
    this.setAddHomePageUpdate(RECEIVED);
    const gift = GameConfig.getGiftTemplate(ADD_HOME_GIFT);
    if (gift) AwardResultView.alert({ awardList: gift.awardItems });
  }
}
