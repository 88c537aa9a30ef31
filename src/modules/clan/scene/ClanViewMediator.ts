import { ChatTab } from '@/conf/ChannelConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractFullPopupMediator, screens } from '@/view';
import type { ClanCmd } from '../commands';
import { closeWithClan, ownClan } from '../members';
import type { NewClanView } from './NewClanView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The screen of one of the buildings has closed. */
    CLAN_FEATURE_CLOSE: undefined;
  }
}

export class ClanViewMediator extends AbstractFullPopupMediator<NewClanView, ClanCmd> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(ownClan());
    view.on('POINT_CLICK', this, ({ id }: RoleData) => this.open(id));
    view.chatBox.on('click', this, () => this.notify('CHAT_OPEN_CHAT_VIEW', ChatTab.CLAN));
    this.open(this.command.context);

    GameData.clanData.shopRed = false;
    this.getService(ClanService).checkTip();
    this.getService(ClanForestService).checkClanForestTips();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_FEATURE_CLOSE', () => this.view.bgPanel.goBack());
    closeWithClan(this, () => this.leave());
  }

  override preLoadAssets(): void {
    if (GameData.featureData.isFeatureOpen(FeatureId.CLAN_BOSS))
      AssetsUtil.preLoad(AssetsUtil.getUIBgUrl('clan_boss_bg.jpg'));
  }

  override onStartAgain(featureId?: number): void {
    this.open(featureId);
  }

  /** All that was opened from here closes, too. A fight that is on leads out when it ends. */
  private leave(): void {
    if (this.view.visible) screens.closeSince(this);
    this.removeMediator(this);
  }

  private open(featureId = 0): void {
    if (featureId > 0) this.getService(FeatureService).openFeature(featureId);
  }
}
