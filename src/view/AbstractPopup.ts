import { ClientConfig } from '@/conf/ClientConfig';
import { Wait } from '@/core/mvc';
import {
  type Button,
  Drawing,
  Ease,
  hasLayout,
  type Image,
  loader,
  makeReady,
  type PointerEvt,
  Sprite,
  Tween,
  View,
} from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from './GameApp';

const OPEN_MS = 400;
/** What needs its pictures waits so long for them, then it opens without the last: less where it keeps a player who hasn't asked. */
const [PATIENCE_MS, OFFERED_PATIENCE_MS] = [5000, 1500];
/** Held while a popup unrolls: taps close no result screen meanwhile. */
export const OPENING = 'popup_show_tween';
/** Popups stand by this share of the free room above the middle. */
const LIFT = 0.06;
/** Room beside the frame for what stands out over its edges. */
const RIM = 60;

/**
 * A popup, and the base of most screens. Its nodes come from the layout of the same name and become its members. Taps on
 * `closeBtn`, on `backBtn` and beside the frame ask its mediator to close it.
 *
 *     export interface MailView extends Named<typeof layout> {}
 *     export class MailView extends AbstractPopup { … }
 */
export abstract class AbstractPopup extends View {
  /** The frame. Opening unrolls it from its middle line. */
  declare bg: Image;
  declare closeBtn: Button;
  declare backBtn: Button;

  /** A tap beside the frame closes it. */
  closeAnyWhere = true;
  /** Nothing below takes taps while it is open. */
  modal = true;
  /** How dark it gets below. */
  modalAlpha = 0.66;
  /** A great moment: all news wait until it has gone. */
  celebrates = false;
  /** Nobody has asked for it. */
  isOffered = false;
  showTween: Tween | null = null;
  /** The frame has its width, so what lies on it can be tapped. It may still swing a little. */
  isUnrolled = false;
  /** A press has begun beside the frame. */
  popupDown = false;

  /** It is open, but unseen until what it begins with is here. */
  private heldBy: Wait | null = null;
  private isShown = false;
  private isLaidOut = false;

  /** `easing`: opens with an animation. */
  constructor(public easing = false) {
    super();
  }

  /** Call the base first: it makes the nodes of the layout. */
  override createChildren(): void {
    super.createChildren();
    const layout = layoutName(this);
    if (layout) this.createView(layout);
    this.closeBtn?.on('click', this, this.onClose);
    this.backBtn?.on('click', this, this.onClose);
    this.on('mousedown', this, this.onPopupMouseDown);
    this.on('click', this, this.onPopupClick);
    this.callLater(this, this.layoutOnce);
  }

  /** Places the popup on the stage as it is now. Call the base first. */
  layout(): void {
    this.isLaidOut = true;
    const spare = ClientConfig.height - this.height;
    this.pos(Math.round((ClientConfig.width - this.width) / 2), Math.round(spare * (0.5 - LIFT)));
    this.show();
  }

  /** A tap that was meant for something else does no harm here: it takes taps at once, also when nobody has asked for it. */
  get onlyTells(): boolean {
    return this.celebrates;
  }

  /** How dark it is below now: what nobody has asked for darkens nothing before it is here. */
  get darkness(): number {
    return this.heldBy && this.isOffered ? 0 : this.modalAlpha;
  }

  /** Opens the popup; a second call does nothing. */
  show(): void {
    if (this.isShown) return;
    this.isShown = true;
    GameApp.getInstance().checkCoverLayer();
    if (this.needsPictures) this.openWithPictures();
    else this.openNow();
  }

  /** The popup stands. Call the base first, then start its own animation. */
  showHandler(): void {
    if (this.showTween) this.mask = null;
    this.showTween = null;
    this.isUnrolled = true;
    GameData.uiStatus.unlock(OPENING, this);
  }

  /** Asks the mediator to close. An override that doesn't call the base keeps the popup open. */
  onClose(e?: { stopPropagation?(): void }): void {
    e?.stopPropagation?.();
    this.event('CLOSE', e);
  }

  /** Keeps it unseen while it still lacks what it begins with. */
  holdBack(): void {
    if (this.heldBy) return;
    this.heldBy = new Wait(this.isOffered);
    this.alpha = 0;
    this.mouseEnabled = false;
    GameData.uiStatus.lock(OPENING, this);
  }

  comeForth(): void {
    if (!this.heldBy) return;
    this.heldBy.end();
    this.heldBy = null;
    this.alpha = 1;
    this.mouseEnabled = true;
    GameData.uiStatus.unlock(OPENING, this);
  }

  /** All that it shows is here. Call it until it is: it asks for what is missing. */
  isReady(): boolean {
    return makeReady(this) && !this.missing.length;
  }

  /** The phone's back key. True when the popup has taken it, else the one below gets it. */
  onEscape(): boolean {
    const isClosable = !!(this.closeBtn?.visible || this.backBtn?.visible);
    if (isClosable) this.onClose();
    return isClosable;
  }

  /** A tap on the popup or on the dark around it. */
  onPopupClick(e: PointerEvt): void {
    const { popupDown } = this;
    this.popupDown = false;
    // A page inside another screen has nothing beside it.
    if (popupDown && this.closeAnyWhere && GameApp.getInstance().isPopup(this) && this.isBeside(e)) this.onClose(e);
  }

  /** Where a popup is still to come or to unroll nothing lies beside it yet: whoever taps twice to open it would close it again. */
  onPopupMouseDown(e: PointerEvt): void {
    this.popupDown = !this.heldBy && !this.mask && this.isBeside(e);
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.showTween?.clear();
    this.showTween = null;
    this.comeForth();
    GameData.uiStatus.unlock(OPENING, this);
    super.destroy(destroyChildren);
  }

  /** For views that nobody has laid out when the first picture comes. One that was made before its turn waits for that. */
  private layoutOnce(): void {
    if (this.parent && !this.isLaidOut) this.layout();
  }

  /** The animation of the opening; ends with `showHandler`. */
  protected startOpening(): void {
    if (this.bg) this.unroll();
    else this.showHandler();
  }

  private openNow(): void {
    if (this.easing) this.startOpening();
    else this.showHandler();
  }

  private isBeside(e: PointerEvt): boolean {
    const isOnNode = e.target !== this && this.contains(e.target);
    return !isOnNode && !this.bg?.hitTestPoint(e.stageX, e.stageY);
  }

  /** A great moment isn't spent on a picture that comes when it is over. Others that are nothing without theirs say so here. */
  protected get needsPictures(): boolean {
    return this.celebrates && this.easing;
  }

  protected openWithPictures(): void {
    const open = () => {
      if (!this.heldBy) return;
      this.comeForth();
      GameApp.getInstance().checkCoverLayer();
      this.openNow();
    };
    const look = () => {
      if (!this.heldBy) return;
      if (this.isReady()) open();
      // What an atlas lacks is asked for by itself.
      else if (this.missing.length) loader.load(this.missing, look);
      // The card takes large pictures in pieces.
      else this.timerOnce(1, this, look);
    };
    this.holdBack();
    GameApp.getInstance().checkCoverLayer();
    // First its mediator fills it, and lists make their cells. Whoever lacks nothing then opens with this very frame.
    this.callLater(this, () => this.callLater(this, look));
    this.timerOnce(this.isOffered ? OFFERED_PATIENCE_MS : PATIENCE_MS, this, open);
  }

  private get missing(): string[] {
    return loader.awaitedBy((caller) => {
      const shown = caller instanceof Drawing ? caller.graphics.owner : caller;
      return shown instanceof Sprite && this.contains(shown);
    });
  }

  /** The frame gets wide, and what lies on it shows as far as the frame reaches. */
  private unroll(): void {
    const { bg } = this;
    const frame = { width: 0 };
    const window = new Sprite();
    const open = () => {
      this.isUnrolled ||= frame.width >= 1;
      // Other grounds than those that stand on their middle are only uncovered.
      if (bg.anchorX === 0.5) bg.scaleX = frame.width;
      // What stands on the rim comes when the frame has its width.
      const half = (this.width / 2) * frame.width + (frame.width < 1 ? 0 : RIM);
      window.graphics.clear();
      window.graphics.drawRect(this.width / 2 - half, -RIM * 2, half * 2, this.height + RIM * 4, '#000000');
    };
    GameData.uiStatus.lock(OPENING, this);
    open();
    this.mask = window;
    const ms = SpeedUtil.transformTime(OPEN_MS);
    this.showTween = Tween.to(frame, { width: 1 }, ms, Ease.backOut, () => this.showHandler());
    this.showTween.update = open;
  }
}

/** The layout of the class, or of the nearest one above it that has one. */
function layoutName(view: View): string | null {
  for (let cls = view.constructor; cls !== AbstractPopup && cls.name; cls = Object.getPrototypeOf(cls)) {
    if (hasLayout(cls.name)) return cls.name;
  }
  return null;
}
