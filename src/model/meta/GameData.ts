import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { LocalValues } from '@/utils/LocalValues';
import { UIStatus } from './UIStatus';
import { Updater } from './Updater';

class State {
  /** The player's data is loaded. */
  static inited = false;
  /** The first download of a login runs. */
  static firstLoad = false;
  static loginResult: { id: number } = { id: 0 };
  /** The current login is a re-login. */
  static reconnect = false;
  static tryReconnect = 0;
  static reportGamePlay = false;

  static quicklyLoginName = '';
  static quicklyLoginTimeout = '';
  static quicklyLoginKey = '';

  /** Another player logs in: the areas empty themselves, and what waits for the old one is forgotten. */
  static drop(): void {
    GameData.inited = false;
    CallLater.clear();
    for (const area of Object.values(GameData)) {
      if (area instanceof Updater) area.dropData();
    }
  }

  /** Back to the moment before the start: tests begin here. */
  static reset(): void {
    GameData.drop();
    GameData.uiStatus.closeAll();
    GameData.serverData.clear();
    DateUtil.reset();
    GameData.firstLoad = GameData.reconnect = GameData.reportGamePlay = false;
    GameData.tryReconnect = 0;
    GameData.loginResult = { id: 0 };
    GameData.quicklyLoginName = GameData.quicklyLoginTimeout = GameData.quicklyLoginKey = '';
  }

  /** A screen from which he logs in is open, and no role has come yet. It stays beyond that, until the first scene stands. */
  static isBeforeLogin(): boolean {
    const isOpen = GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LOGIN | UIStatus.POPUP_FLAG_SERVER);
    return isOpen && !GameData.inited && !GameData.reconnect;
  }

  /** Made once for this device. */
  static getDeviceUUID(): string | null {
    if (!LocalValues.has(DEVICE)) LocalValues.set(DEVICE, randomId());
    return LocalValues.get(DEVICE);
  }

  /** Keeps a value on the device. Keys that belong to one player start with `profile.id`. */
  static setLocalValue(key: string, value: string | number | boolean): void {
    LocalValues.set(key, String(value));
  }

  static hasLocalValue(key: string): boolean {
    return LocalValues.has(key);
  }

  static getLocalString(key: string): string {
    return LocalValues.get(key) ?? '';
  }

  static getLocalNumber(key: string): number {
    return Math.trunc(GameData.getLocalFloatNumber(key));
  }

  static getLocalFloatNumber(key: string): number {
    const value = Number(LocalValues.get(key));
    return Number.isFinite(value) ? value : 0;
  }

  static getLocalBoolean(key: string): boolean {
    return LocalValues.get(key) === 'true';
  }

  /** True when the daily reminder is due: it was not silenced on this day of the server. */
  static checkLocalTipTime(key: string): boolean {
    return !DateUtil.isToday(GameData.getLocalFloatNumber(key));
  }

  static setLocalTipTime(key: string): void {
    GameData.setLocalValue(key, DateUtil.now());
  }
}

/** The areas of the game by their names. `areas.ts` makes them, and declares them here. */
export interface Areas {}

/** All that the client knows of the logged-in player and his server, one object for each area of the game. */
export const GameData = State as typeof State & Areas;

const DEVICE = 'LOCAL_DEVICE_UUID';

function randomId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}
