import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { type GameAppView, GameApp as gateway, installView } from '@/core/ui';
import { Button, clock, LastTap, type PointerEvt, pointer, Rect, Sprite, Stage } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { DebugFloatCmd } from '@/modules/debug/commands';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from './AbstractPopup';
import { screens } from './screens';

/** The dark under a popup reaches beyond the stage, so that nothing shows at its edges while things move. */
const BEYOND = 300;

const FLOATING_SKIN = 'ui/kit/featureRound.png';
const FLOATING_SIZE = 56;
const FLOATING_X = 4;
/** Room of the bars at the head and the foot of the stage. */
const BARS = 106;
/** Heights of the floating buttons, as shares of the stage's. */
const CHAT_AT = 0.3;
const DEBUG_AT = 0.4;

/** Behind these buttons of the navigation bar lies no page of it, but a screen with a way back to where the player was. */
const OVER_PAGES: number[] = [FeatureId.BAG, FeatureId.CLAN];

const placeAt = (share: number) =>
  new Rect(FLOATING_X, Math.round(ClientConfig.height * share), FLOATING_SIZE, FLOATING_SIZE);

declare module '@/core/mvc' {
  interface Notifications {
    /** The feature of the tapped button. */
    NAVIGATE_CLICK: number;
    RESIZE: undefined;
  }
}

/** The game on the stage: its layers, and the order in which screens lie in them. */
export class GameApp extends Sprite implements GameAppView {
  private static instance: GameApp | null = null;

  /** What floats over the scenes. */
  readonly surfaceLayer = this.add(new Sprite());
  /** Popups and full screens in the order of opening, and the main view among them. */
  readonly popupLayer = this.add(new Sprite());
  readonly topLayer = this.add(new Sprite());
  readonly tipLayer = this.add(new Sprite());
  /** Short messages and effects. */
  readonly messageLayer = this.add(new Sprite());
  readonly loadingLayer = this.add(new Sprite());

  /** The floating buttons, while they are there. */
  topChatBtn: Button | null = null;
  debugBtn: Button | null = null;
  /** The player's figure where he walks, for whatever keeps clear of it. */
  hero: Sprite | null = null;

  /** Darkens and blocks what lies under the topmost popup. */
  private cover = new Sprite();
  private covered: AbstractPopup | null = null;
  private readonly leaving = new WeakSet<Sprite>();
  private main: Sprite | null = null;

  static getInstance(): GameApp {
    GameApp.instance ??= new GameApp();
    return GameApp.instance;
  }

  /** Puts the game on the stage. Whatever was open before is gone. */
  static open(): GameApp {
    GameApp.instance?.destroy();
    GameApp.instance = null;
    // A tap in the old game says nothing about the first one here.
    clock.clearCaller(pointer.lastTap);
    pointer.lastTap = new LastTap();
    const app = GameApp.getInstance();
    installView(gateway.getInstance(), app);
    Stage.root.addChild(app);
    Stage.root.on('resize', app, app.fit);
    Stage.root.on('escape', app, app.onEscape);
    screens.listen();
    Facade.addNotify('LOGOUT', app, app.onLogOut);
    app.fit();
    return app;
  }

  private constructor() {
    super();
  }

  /** Where screens at the level of the scenes go: above the older ones, below all else. */
  get sceneCount(): number {
    return this.getChildIndex(this.surfaceLayer);
  }

  /** No screen and no message stands; the player can only wait. */
  get isEmpty(): boolean {
    return this.children.every((layer) => layer === this.loadingLayer || !layer.numChildren);
  }

  /** What belongs to a scene without being one lies below all popups. */
  override addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, this.getChildIndex(this.popupLayer));
  }

  /** The bars of the main view. Null until play has started. */
  get mainView(): Sprite | null {
    return this.main;
  }

  set mainView(view: Sprite | null) {
    this.main = view;
    view?.on('OPEN_FEATURE', this, this.onNavigate);
    this.checkCoverLayer();
  }

  isScene(view: Sprite): boolean {
    return view.parent === this && this.getChildIndex(view) < this.sceneCount;
  }

  isPopup(view: Sprite): boolean {
    const { parent } = view;
    return view !== this.main && (parent === this.popupLayer || parent === this.topLayer || parent === this.tipLayer);
  }

  /** The PvE scene is open and shows. */
  get pveSceneExit(): boolean {
    return Facade.getMediators().some(
      (screen) => 'isPveScene' in screen && screen.isPveScene && screen.viewComponent.visible,
    );
  }

  get hasPopup(): boolean {
    return this.popups.length > 0;
  }

  isOnTop(popup: Sprite): boolean {
    return this.popups[0] === popup;
  }

  /** Another full screen lies over the open popup. */
  isCovered(popup: Sprite): boolean {
    for (const above of this.popups) {
      if (above === popup) return false;
      if (this.isFull(above)) return true;
    }
    return false;
  }

  get isCelebrating(): boolean {
    return this.popups.some((popup) => popup.celebrates);
  }

  /** Darkens what lies under the topmost popup. One that begins to fade out is named here, and counts as gone. */
  checkCoverLayer(leaving?: Sprite): void {
    if (leaving) this.leaving.add(leaving);
    this.placeMainView();
    this.placeChat();
    const top = this.popups.find((popup) => popup.modal) ?? null;
    if (top === this.covered) this.cover.removeSelf();
    else this.coverFor(top);
    if (!top) return;
    const layer = top.parent!;
    layer.addChildAt(this.cover, layer.getChildIndex(top));
    this.drawCover(top.darkness);
  }

  /** Where the way into the chat stands until the player moves it. */
  get chatPlace(): Rect {
    return placeAt(CHAT_AT);
  }

  /** Shows the way into the chat above all full screens. The floating areas of the main view say when it hides. */
  enableChat(): Button {
    this.topChatBtn ??= this.addFloating('聊', this.chatPlace, () => Facade.notify('CHAT_OPEN_CHAT_VIEW'));
    this.placeChat();
    return this.topChatBtn;
  }

  enableDebug(): void {
    this.debugBtn ??= this.addFloating('試', placeAt(DEBUG_AT), () => DebugFloatCmd.start());
  }

  /** From now on the time that a minor may play ends while he plays, too. */
  initFcm(): void {
    DateUtil.onMinute(this, this.checkPlayTime);
  }

  private fit(): void {
    ClientConfig.width = Stage.width;
    ClientConfig.height = Stage.height;
    const growth = Stage.height / (this.height || Stage.height);
    this.size(Stage.width, Stage.height);
    const lowest = Stage.height - BARS - FLOATING_SIZE;
    for (const button of [this.topChatBtn, this.debugBtn]) {
      if (button) button.y = Math.max(BARS, Math.min(lowest, Math.round(button.y * growth)));
    }
    Facade.notify('RESIZE');
    this.checkCoverLayer();
  }

  /** Only the buttons of the navigation bar raise this in the main view. What opens over a page leaves it open. */
  private onNavigate({ open, id }: Feature): void {
    if (open && !OVER_PAGES.includes(id)) Facade.notify('NAVIGATE_CLICK', id);
  }

  private onLogOut(): void {
    this.topChatBtn?.destroy();
    this.topChatBtn = null;
  }

  private checkPlayTime(): void {
    if (GameData.inited) Facade.getService(ProfileService).checkFcm();
  }

  /** The player can move it along the edge, away from what it covers. */
  private addFloating(mark: string, { x, y, width, height }: Rect, open: () => void): Button {
    const button = this.topLayer.addChildAt(new Button(FLOATING_SKIN, mark), 0);
    button.size(width, height).pos(x, y);
    button.clickHandler = open;
    button.on('mousedown', null, () => {
      const room = ClientConfig.height - 2 * BARS - FLOATING_SIZE;
      button.startDrag(new Rect(FLOATING_X, BARS, 0, room));
    });
    return button;
  }

  private add(layer: Sprite): Sprite {
    return super.addChildAt(layer, this.numChildren);
  }

  /** The bars lie right above the topmost full screen, below all popups that opened later. */
  private placeMainView(): void {
    const { main, popupLayer } = this;
    if (main?.parent !== popupLayer) return;
    popupLayer.setChildIndex(main, 0);
    const { children } = popupLayer;
    for (let i = children.length - 1; i > 0; i--) {
      if (!this.isFull(children[i])) continue;
      popupLayer.setChildIndex(main, i);
      return;
    }
  }

  /** The way into the chat lies on the bars, and in the dark of a popup with them. */
  private placeChat(): void {
    const { main, popupLayer, topChatBtn } = this;
    if (!topChatBtn || main?.parent !== popupLayer) return;
    if (popupLayer.children[popupLayer.getChildIndex(main) + 1] === topChatBtn) return;
    topChatBtn.removeSelf();
    popupLayer.addChildAt(topChatBtn, popupLayer.getChildIndex(main) + 1);
  }

  private isFull(view: Sprite): boolean {
    return view !== this.cover && view.width >= ClientConfig.width && view.height >= ClientConfig.height;
  }

  /** Those that show, the topmost first. */
  get popups(): AbstractPopup[] {
    const layers = [this.surfaceLayer, this.popupLayer, this.topLayer, this.tipLayer];
    const views = layers.flatMap((layer) => layer.children).reverse();
    const isOpen = (view: Sprite) => view.visible && view !== this.main && !this.leaving.has(view);
    return views.filter((view): view is AbstractPopup => view instanceof AbstractPopup && isOpen(view));
  }

  /** Each popup has a dark of its own, so that a double tap beside one doesn't close the next as well. */
  private coverFor(popup: AbstractPopup | null): void {
    this.covered = popup;
    this.cover.destroy();
    this.cover = new Sprite();
    this.cover.on('mousedown', this, (e: PointerEvt) => popup?.onPopupMouseDown(e));
    this.cover.on('click', this, (e: PointerEvt) => popup?.onPopupClick(e));
  }

  private drawCover(alpha: number): void {
    const { width, height } = ClientConfig;
    const { graphics } = this.cover;
    graphics.clear();
    graphics.drawRect(-BEYOND, -BEYOND, width + BEYOND * 2, height + BEYOND * 2, '#1A1D26', null, 0, alpha);
  }

  /** The phone's back key goes from the topmost window down until one takes it. */
  private onEscape(): void {
    this.popups.some((popup) => popup.onEscape());
  }
}
