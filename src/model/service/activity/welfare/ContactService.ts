import { ActivityId } from '@/conf/activity/ActivityId';
import { Service } from '@/core/mvc';
import type { VipPassTemplate, WeChatTemplate } from '@/model/meta/activity/CommonActivityData';
import { GameData } from '@/model/meta/GameData';
import { REMOTE } from '../DailyService';

const OFFICIAL_ACCOUNT = 5029;

declare module '@/core/mvc' {
  interface Answers {
    // Null while there is none.
    46101: VipPassTemplate | null;
    46102: WeChatTemplate | null;
  }
}

/** The codes by which a player reaches his steward and the game's official account. */
export class ContactService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(46101, this.setVipPassTemplate);
    this.onRpc(46102, this.setWeChatTemplate);
    this.onActivity(ActivityId.VIP_PASS, { start: this.getVipPassTemplate });
    this.onActivity(ActivityId.WE_CHAT, { start: this.getWeChatTemplate });
  }

  override onInitialize() {
    super.onInitialize();
    this.getVipPassTemplate();
    this.getWeChatTemplate();
  }

  getVipPassTemplate(): void {
    this.rpc(REMOTE, 'getVipPassTemplate');
  }

  getWeChatTemplate(): void {
    this.rpc(REMOTE, 'getWeChatTemplate');
  }

  private setVipPassTemplate(template: VipPassTemplate | null) {
    GameData.commonActivityData.vipPassTemplate = template;
    GameData.commonActivityData.update();
  }

  private setWeChatTemplate(template: WeChatTemplate | null) {
    GameData.commonActivityData.weChatTemplate = template;
    GameData.featureData.openFeatureList(OFFICIAL_ACCOUNT);
    GameData.commonActivityData.update();
  }
}
