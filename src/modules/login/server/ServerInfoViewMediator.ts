import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AccountService } from '@/model/service/common/account/AccountService';
import { page } from '@/platform/page';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { openPopup, PlainMediator } from '@/view';
import { LoginScreenMediator } from '../LoginScreenMediator';
import { AgeTipsView } from './AgeTipsView';
import { AgreementView } from './AgreementView';
import { ConsentViewMediator } from './ConsentViewMediator';
import { NoticeView } from './NoticeView';
import { NoticeViewMediator } from './NoticeViewMediator';
import { PageViewMediator } from './PageViewMediator';
import { PrivacyAlertView } from './PrivacyAlertView';
import { PrivacyAlertViewMediator } from './PrivacyAlertViewMediator';
import { PrivacyView } from './PrivacyView';
import { SdkNoticeView } from './SdkNoticeView';
import type { ServerInfoView } from './ServerInfoView';
import { ServerListView } from './ServerListView';
import { ServerListViewMediator } from './ServerListViewMediator';

const MUSIC = 's_zem1_06_yunguhefeng';
/** The newest notice that has opened by itself on this device. */
const NEWEST_NOTICE = 'noticeListUpdate';

const OPENING_CHECK = 1000;
const MAINTENANCE_CHECK = 30_000;
/** Doubled with each refresh, so that a server that opens late isn't asked for all the time. */
const REFRESH_PAUSE = 5000;

const DOUBLE_TAP = 400;

/** Keeps the servers up to date while the player chooses, and logs him in. */
export class ServerInfoViewMediator extends LoginScreenMediator<ServerInfoView> {
  protected override readonly popupFlag = UIStatus.POPUP_FLAG_SERVER;
  private lastCheckTime = 0;
  private checkCount = 0;
  private lastTap = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { serverData } = GameData;
    view.setServerData(serverData);
    view.contentView.on('click', this, () => openPopup(ServerListViewMediator, ServerListView, true));
    view.loginBtn.on('click', this, this.onLogin);
    view.fcmBtn.on('click', this, () => openPopup(PlainMediator, AgeTipsView));
    view.noticeBtn.on('click', this, this.openNotices);
    view.buttonAgreement.on('click', this, this.onAgreement);
    view.buttonPrivacy.on('click', this, this.onPrivacy);
    view.ipView.on('click', this, this.onTapAddress);
    view.kefuBtn.on('click', null, () => SDKManager.openService());
    SoundUtil.playMusic(MUSIC);

    const account = this.getService(AccountService);
    serverData.onUpdate(this, this.checkNotice);
    account.checkNoticeList();
    this.checkNotice();
    account.askAddress();
    view.timerLoop(OPENING_CHECK, this, this.checkNextOpenServer);
    view.timerLoop(MAINTENANCE_CHECK, this, this.checkMainTain);
    this.getSdkNotice();
    this.checkPrivacyAlert();
    AssetsUtil.preLoadPrivacyRes();
    AssetsUtil.preLoadAgreementRes();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PRIVACY_AGREE', this.onAgreePrivacy);
  }

  private onLogin(): void {
    const { agreeBox, agreeCheck } = this.view;
    const { selected } = GameData.serverData;
    if (!selected) {
      TipsView.showAlert('請先選擇伺服器！');
      this.checkMainTain();
    } else if (agreeBox.visible && !agreeCheck.selected) TipsView.showAlert('請詳細閱讀用戶協議並勾選同意');
    else {
      this.view.mouseEnabled = false;
      this.getService(AccountService).checkServerCdn(selected);
    }
  }

  /** A server that has opened since the list came shows with the next list. */
  private checkNextOpenServer(): void {
    const now = DateUtil.now();
    const servers = Object.values(GameData.serverData.serverMap);
    if (!servers.some((server) => server.isHide() && now > server.openTime)) return;
    if (this.lastCheckTime > 0 && now <= this.lastCheckTime + REFRESH_PAUSE * 2 ** this.checkCount) return;
    this.lastCheckTime = now;
    this.checkCount++;
    this.getService(AccountService).getServerInfo();
  }

  private checkMainTain(): void {
    const { selected, serverMap, serverPages, rolesLoaded } = GameData.serverData;
    const hasLists = rolesLoaded && serverPages.length > 0 && Object.keys(serverMap).length > 0;
    if (selected?.isMainTain() || !hasLists) this.getService(AccountService).getServerInfo();
  }

  /** A new notice opens by itself, once on this device. */
  private checkNotice(): void {
    const { notices } = GameData.serverData;
    if (!notices.length) return;
    const newest = String(Math.max(...notices.map(({ id }) => id)));
    if (GameData.getLocalString(NEWEST_NOTICE) === newest) return;
    GameData.setLocalValue(NEWEST_NOTICE, newest);
    this.openNotices();
  }

  private openNotices(): void {
    openPopup(NoticeViewMediator, NoticeView, GameData.serverData, true);
  }

  private getSdkNotice(): void {
    const { sdkNotice } = ClientConfig;
    if (sdkNotice) openPopup(ConsentViewMediator, SdkNoticeView, sdkNotice);
  }

  private checkPrivacyAlert(): void {
    const { agreeBox, agreeCheck } = this.view;
    if (!agreeBox.visible || agreeCheck.selected) return;
    openPopup(PrivacyAlertViewMediator, PrivacyAlertView, true);
  }

  private onAgreePrivacy(): void {
    this.view.agreeCheck.selected = true;
  }

  private onAgreement(): void {
    if (hasSdkPages()) page.sdkAgreeMent?.();
    else if (hasOwnPages()) openPopup(PageViewMediator, AgreementView, true);
  }

  private onPrivacy(): void {
    if (hasSdkPages()) page.sdkPrivacy?.();
    else if (hasOwnPages()) openPopup(PageViewMediator, PrivacyView, true);
  }

  /** Two quick taps tell the player's address, which support asks for. */
  private onTapAddress(): void {
    const isSecond = clock.now - this.lastTap < DOUBLE_TAP;
    this.lastTap = isSecond ? 0 : clock.now;
    if (isSecond && ClientConfig.userip) TipsView.showAlert(ClientConfig.userip);
  }
}

/** The publisher's SDK shows agreement and privacy policy itself. */
const hasSdkPages = () => ClientConfig.isZk() || ClientConfig.isZkIOS() || ClientConfig.isZkQd();
const hasOwnPages = () => ClientConfig.isZkQgGame() || ClientConfig.isZkQQGame();
