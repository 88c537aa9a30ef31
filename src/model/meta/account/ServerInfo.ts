import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** One game server, and the player's role on it. */
export class ServerInfo extends Updater {
  static readonly STATUS_SMOOTH = 0;
  static readonly STATUS_NEW = 1;
  static readonly STATUS_BUSY = 2;
  static readonly STATUS_MAINTAIN = 3;

  sid = '';
  name = '';
  platformId = 0;
  domain = '';
  gamePort = 0;
  sslPort = 0;
  status = ServerInfo.STATUS_SMOOTH;
  /** ms */
  openTime = 0;
  /** The game version that the server runs; empty when it is everybody's. */
  cdn = '';

  hasRole = false;
  profileName = '';
  level = 0;
  /** ms; 0 when nobody knows. */
  logoutTime = 0;
  avatarUrl = '';
  loginCount = 0;

  private hidden = false;

  isMainTain(): boolean {
    return this.status === ServerInfo.STATUS_MAINTAIN;
  }

  /**
   * It had not opened when the list came. It stays hidden past that moment, until the next list shows it to all. Where the player
   * has a role it has opened, whatever his phone's clock says.
   */
  isHide(): boolean {
    return this.hidden && !this.hasRole;
  }

  /** Takes an entry of the operator's list, where numbers are texts and times are seconds. */
  setEntry(entry: any): void {
    this.sid = String(entry.sid ?? entry.id ?? '');
    this.name = String(entry.name ?? '');
    this.domain = String(entry.domain ?? '');
    this.cdn = String(entry.cdn ?? '').trim();
    this.gamePort = numberOf(entry.gamePort);
    this.sslPort = numberOf(entry.sslPort);
    this.status = numberOf(entry.status);
    this.openTime = numberOf(entry.openTime) * 1000;
    this.hidden = this.openTime > DateUtil.now();
  }

  /** Takes the player's role on this server; its time is a date text. */
  setRole(role: any): void {
    this.hasRole = true;
    this.profileName = String(role?.profileName ?? '');
    this.level = numberOf(role?.level);
    this.logoutTime = DateUtil.parse(String(role?.time ?? '')) || 0;
    this.avatarUrl = String(role?.avatarUrl ?? '');
    this.loginCount = numberOf(role?.loginCount);
  }

  /** What a new start of the game needs to come back here. */
  toRecord() {
    const { sid, name, platformId, domain, gamePort, sslPort, status, openTime, cdn, hasRole } = this;
    return { sid, name, platformId, domain, gamePort, sslPort, status, openTime, cdn, hasRole };
  }
}

function numberOf(text: unknown): number {
  return Number(text) || 0;
}
