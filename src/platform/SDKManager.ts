import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { type Callback, clock, runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MovieGiftTipCmd } from '@/modules/common/commands';
import { page } from './page';

const LINE_CHECK_MS = 100;

type RoleReport = 'selectServer' | 'enterGame' | 'createProfile' | 'changeName' | 'levelUp';

export interface ShareText {
  title: string;
  imageUrl: string;
}

/** The one way to the publisher's SDK. Nothing here waits for an answer; callbacks run on success alone. */
export class SDKManager {
  /** The SDK of this build; null where there is none. */
  static get instance() {
    return page.getSdk?.() ?? null;
  }

  static selectServer(): void {
    SDKManager.report('selectServer');
  }

  static enterGame(): void {
    SDKManager.report('enterGame');
  }

  static createProfile(): void {
    page.createRole?.(SDKManager.roleRecord('createProfile'));
  }

  static changeName(): void {
    SDKManager.report('changeName');
  }

  /** The protagonist has reached another level. */
  static levelUp(): void {
    SDKManager.report('levelUp');
  }

  /** Starts a payment with the server's record of it. `ended` hears how the publisher's window has closed. */
  static pay(info: unknown, ended: (isPaid: boolean) => void = () => {}): void {
    page.sdkPay?.(
      info,
      () => ended(true),
      () => ended(false),
    );
  }

  /** The player looks at goods that are paid with money. */
  static openRecharge(): void {
    SDKManager.trackSdk('OPEN_RECHARGE', {});
  }

  static trackSdkActivity(): void {
    SDKManager.trackSdk('OPEN_ACTIVITY', {});
  }

  static trackSdkMall(): void {
    SDKManager.trackSdk('OPEN_MALL', {});
  }

  /** Reports a step of the player to those who watch how new players fare. */
  static trackSdk(event: string, data: object): void {
    SDKManager.instance?.track?.(event, JSON.stringify(data));
  }

  static isShareOpen(): boolean {
    return !!SDKManager.instance?.share;
  }

  static share(done: Callback, data: ShareText): void {
    SDKManager.instance?.share?.(JSON.stringify(data), () => SDKManager.afterReturn(done), SDKManager.tell);
  }

  /** Where no platform has videos, the game plays one of its own. */
  static showAd(gift: { id?: number }, done: Callback): void {
    const sdk = SDKManager.instance;
    if (sdk?.showAd) sdk.showAd(JSON.stringify({ id: gift?.id }), () => SDKManager.afterReturn(done), SDKManager.tell);
    else MovieGiftTipCmd.start(done);
  }

  /** The SDK has no check of its own, so every message goes out. */
  static msgCheck(_message: unknown, send: Callback): void {
    runCallback(send);
  }

  static sendChatMsg(message: { content?: string }): void {
    SDKManager.trackSdk('CHAT', { length: message.content?.length ?? 0 });
  }

  /** In a mini-game the player is who he is on its platform. */
  static showSwitchUserBtn(): boolean {
    return ClientConfig.extra.switchUserBtn === '1' && !ClientConfig.isZkMiniGame() && !ClientConfig.isWmWxGame();
  }

  /** Leaves the account; the SDK asks for another one. */
  static switchUser(): void {
    page.doLogout?.();
  }

  /** Leads to the operator's customer service. */
  static openService(): void {
    page.open?.(ClientConfig.serviceUrl, '_blank', 'noopener');
  }

  /** Closes the app, where its shell can do that. */
  static exitApp(): void {
    SDKManager.instance?.exitApp?.();
  }

  /** Starts the game anew, with the player whom the SDK knows. A test, whose page would go with it, puts its own here. */
  static reload = (): void => {
    page.parent?.setReloadVersionGameData?.(null);
    page.location?.reload();
  };

  private static report(type: RoleReport): void {
    page.sdkRoleInfo?.(SDKManager.roleRecord(type));
  }

  /** Everything as text. Before a role is loaded its fields are blank. */
  private static roleRecord(type: RoleReport): Record<string, string> {
    const { profile, serverData, inited } = GameData;
    const role = inited || profile.id > 0 ? profile : null;
    const { selected } = serverData;
    return {
      type,
      serverId: String(selected?.sid ?? ''),
      serverName: String(selected?.name ?? ''),
      roleId: String(role?.id ?? ''),
      roleName: role?.name ?? '',
      roleLevel: String(role?.level ?? ''),
      vip: String(role?.vip ?? ''),
      fc: String(role?.fc ?? ''),
      createTime: String(role?.createTime ?? ''),
    };
  }

  /**
   * What the player did outside of the game may end before he is back in it, and the line may have broken meanwhile: the server
   * hears of it once it can.
   */
  private static afterReturn(done: Callback): void {
    const caller = {};
    const stop = () => {
      clock.clear(null, caller, tryIt);
      Facade.removeAllNotify(caller);
    };
    const tryIt = () => {
      if (!Service.isHeard() || GameData.reconnect) return;
      stop();
      runCallback(done);
    };
    // The clock stands still until he is back.
    clock.loop(null, LINE_CHECK_MS, caller, tryIt);
    Facade.addNotify('DATA_RESET', caller, stop);
  }

  private static tell(message: string): void {
    page.sdkError?.(message);
  }
}
