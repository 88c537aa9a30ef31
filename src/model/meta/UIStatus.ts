import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { Updater } from './Updater';

/** An area of the main screens that others can hide. */
export class HideFlag {
  private owners = new Set<unknown>();
  /** An open screen hides the area. */
  byScreen = false;

  get visible(): boolean {
    return !this.byScreen && this.owners.size === 0;
  }

  add(owner: unknown): void {
    this.owners.add(owner);
  }

  remove(owner: unknown): void {
    this.owners.delete(owner);
  }
}

/** What is open on the screen, and which parts of the main view rest meanwhile. */
export class UIStatus extends Updater {
  static readonly POPUP_FLAG_LOGIN = 1;
  static readonly POPUP_FLAG_SERVER = 2;
  static readonly POPUP_FLAG_PRELUDE = 4;
  static readonly POPUP_FLAG_RECONNECT = 8;
  static readonly POPUP_FLAG_REFUSED = 16;
  static readonly POPUP_FLAG_DIALOGUE = 32;
  static readonly POPUP_FLAG_FCM = 64;
  static readonly POPUP_FLAG_NAMING = 128;
  static readonly POPUP_FLAG_LEVEL_UP = 256;
  static readonly POPUP_FLAG_CLEARANCE = 1024;
  static readonly POPUP_FLAG_CHAT_SHOW = 2048;
  static readonly POPUP_FLAG_CLAN_BATTLE_PRE_OPEN = 4096;
  static readonly POPUP_FLAG_FULL_SHOW_DRAWING = 8192;
  static readonly POPUP_FLAG_FEAST = 16384;
  static readonly POPUP_FLAG_EQUIP_DETAIL = 32768;
  static readonly POPUP_FLAG_RECOMMEND = 65536;
  static readonly POPUP_FLAG_TEAM_FIGHT_FORMATION = 131072;
  static readonly POPUP_FLAG_APEX_TEAM_SHOW = 262144;
  static readonly POPUP_FLAG_FIRST_RECHARGE = 524288;

  static readonly SCENE_FLAG_PVE = 1;
  static readonly SCENE_FLAG_INN = 2;
  static readonly SCENE_FLAG_WORLD = 4;
  static readonly SCENE_FLAG_MAZE = 8;

  readonly mainFlag = new HideFlag();
  readonly resFlag = new HideFlag();
  readonly headFlag = new HideFlag();
  readonly navigatorFlag = new HideFlag();
  readonly surfaceFlag = new HideFlag();
  readonly chatFlag = new HideFlag();
  readonly topChatFlag = new HideFlag();
  readonly questsFlag = new HideFlag();
  readonly branchQuestFlag = new HideFlag();
  readonly rightFlag = new HideFlag();
  readonly leftFlag = new HideFlag();
  readonly plotAreaFeatureFlag = new HideFlag();
  readonly noticeFlag = new HideFlag();
  readonly featureForeshowFlag = new HideFlag();
  readonly promptFlag = new HideFlag();
  readonly hidePromptFlag = new HideFlag();
  readonly hideItemUseFlag = new HideFlag();
  readonly mapFlag = new HideFlag();
  readonly pveSceneContentFlag = new HideFlag();
  readonly hidePveSceneAwardFlag = new HideFlag();
  readonly hideCircleTreasureFlag = new HideFlag();
  /** What floats over the ground that the hero walks on. */
  readonly groundFlag = new HideFlag();
  /** What makes room when the hero is offered something where he stands. */
  readonly offerFlag = new HideFlag();
  readonly guajiFlag = new HideFlag();

  /** The player looks at the board of 更多: nothing of the game's own shows over the scene meanwhile. */
  isBoardOpen = false;
  /** The next feature may show over the scene. */
  featureForeshowShow = true;
  onLinkCloseView: Sprite | true | null = null;
  resViewLayout: number | null = null;

  private popups = 0;
  private scenes = 0;
  private locks = new Map<string, Set<unknown>>();

  addPopupFlag(bit: number): void {
    this.popups |= bit;
  }

  removePopupFlag(bit: number): void {
    this.popups &= ~bit;
  }

  /** With several bits: one of them is set. */
  hasPopupFlag(bit: number): boolean {
    return (this.popups & bit) !== 0;
  }

  addSceneFlag(bit: number): void {
    this.scenes |= bit;
  }

  removeSceneFlag(bit: number): void {
    this.scenes &= ~bit;
  }

  hasSceneFlag(bit: number): boolean {
    return (this.scenes & bit) !== 0;
  }

  /** The inn stands in the place of the scene that the player walks in. */
  get isInInn(): boolean {
    return this.hasSceneFlag(UIStatus.SCENE_FLAG_INN);
  }

  /** While any reason is held, taps close no result screen. Two views may hold the same one. */
  lock(reason: string, owner: unknown = null): void {
    const owners = this.locks.get(reason) ?? new Set();
    this.locks.set(reason, owners.add(owner));
  }

  unlock(reason: string, owner: unknown = null): void {
    const owners = this.locks.get(reason);
    owners?.delete(owner);
    if (!owners?.size) this.locks.delete(reason);
  }

  isLocked(): boolean {
    return this.locks.size > 0;
  }

  /** The owner hides the area until he cancels it; others may hide it too. */
  setHideFlag(flag: HideFlag, on: boolean, owner: unknown): void {
    if (on) flag.add(owner);
  }

  cancelHideFlag(flag: HideFlag, on: boolean, owner: unknown): void {
    if (on) flag.remove(owner);
  }

  /** The main view may stand before the first scene does: its buttons wait for whoever fills that place until then. */
  holdButtons(owner: unknown): void {
    for (const area of [this.mainFlag, this.surfaceFlag]) area.add(owner);
  }

  releaseButtons(owner: unknown): void {
    for (const area of [this.mainFlag, this.surfaceFlag]) area.remove(owner);
    this.update();
  }

  /** Reads from all open screens what they hide, and has the main views redraw. */
  refresh(): void {
    const screens = Facade.getMediators();
    for (const [field, area] of HIDES) this[area].byScreen = screens.some((screen) => screen.hides(field));
    this.update();
  }

  /** What is open on the screen doesn't depend on who plays. */
  override dropData(): void {}

  /** Nothing is open, locked or hidden. */
  closeAll(): void {
    super.dropData();
  }
}

/** A screen's field → the area that it hides while it is open. */
const HIDES = [
  ['hideRes', 'resFlag'],
  ['hideHead', 'headFlag'],
  ['hideNavigator', 'navigatorFlag'],
  ['hideSurface', 'surfaceFlag'],
  ['hideChat', 'chatFlag'],
  ['hideTopChat', 'topChatFlag'],
  ['hideQuests', 'questsFlag'],
  ['hideBranchQuest', 'branchQuestFlag'],
  ['hideRightFeature', 'rightFlag'],
  ['hideLeftFeature', 'leftFlag'],
  ['hidePlotArea', 'plotAreaFeatureFlag'],
  ['hideNoticeFeature', 'noticeFlag'],
  ['hideFeatureForeshow', 'featureForeshowFlag'],
  ['hidePrompt', 'promptFlag'],
  ['hideActivityPrompt', 'hidePromptFlag'],
  ['hideItemUse', 'hideItemUseFlag'],
  ['hideMap', 'mapFlag'],
  ['hidePveSceneContent', 'pveSceneContentFlag'],
  ['hidePveSceneAward', 'hidePveSceneAwardFlag'],
  ['hideCircleTreasure', 'hideCircleTreasureFlag'],
  ['hideGuaji', 'guajiFlag'],
] as const;
