import { Facade } from '@/core/mvc';
import { clock, Point, pointer, type Sprite, Stage } from '@/engine';
import type { BaseTooltip } from './BaseTooltip';

/** A panel that shows something about what is pressed. */
export type TooltipClass = new () => BaseTooltip;

/** Which tooltip shows, and when. Without a class or data there is none. */
export interface Tip {
  tooltipClass: TooltipClass | null;
  tooltipData: unknown;
  /** How long it has to be pressed, in ms. 0: a tap is enough, and lets the panel stand until the next press. */
  tooltipDelay?: number;
  /** 5: above what is pressed, 6: below it. Else wherever there is room, rather above. */
  tooltipLayout?: number;
}

/** A view that carries its tooltip itself. */
export type TooltipOwner = Sprite & Tip;

export const ABOVE = 5;
export const BELOW = 6;

/** Scrolling begins with a press, too. Before this time has passed, nothing shows. */
const SETTLE_MS = 100;
/** Who lets go sooner has tapped, and wants to read all the same. */
const TAP_MS = 300;
/** Room between the panel and what it tells of, and between it and the edges of the stage. */
const GAP = 12;
const MARGIN = 14;

/** Shows tooltips: one at a time, above everything. */
export class Tooltip {
  private static readonly instance = new Tooltip();

  private panel: BaseTooltip | null = null;
  private owner: Sprite | null = null;
  private pressedAt = 0;

  static getInstance(): Tooltip {
    return Tooltip.instance;
  }

  /** The view shows its tooltip from now on. Once is enough for its whole life. */
  static register(view: TooltipOwner): void {
    view.on('mousedown', Tooltip.instance, Tooltip.instance.createTip, [view]);
  }

  static clear(view: Sprite): void {
    view.off('mousedown', Tooltip.instance, Tooltip.instance.createTip);
    if (Tooltip.instance.owner === view) Tooltip.instance.hideTip();
  }

  createTip(owner: TooltipOwner): void {
    this.press(owner, owner);
  }

  /** Takes a press on a view, and opens the tooltip when the press has lasted long enough. */
  press(owner: Sprite, tip: Tip): void {
    this.hideTip();
    if (!tip.tooltipClass || tip.tooltipData == null) return;
    this.owner = owner;
    this.pressedAt = clock.now;
    owner.timerOnce(Math.max(SETTLE_MS, tip.tooltipDelay ?? 0), this, this.open, [owner, tip]);
    owner.on('mouseout', this, this.onLeave);
    Stage.root.once('mouseup', this, this.onRelease, [owner, tip]);
  }

  showTip(target: Sprite, cls: TooltipClass, data: unknown, layout?: number): void {
    if (this.owner !== target) this.hideTip();
    if (data == null || !target.displayedInStage) return;
    this.owner = target;
    this.panel?.destroy();
    this.panel = new cls();
    this.panel.mouseEnabled = false;
    this.panel.setTooltipData(data);
    Stage.root.addChild(this.panel);
    this.place(layout);
    // Pictures that arrive make some panels higher.
    this.panel.on('resize', this, this.place, [layout]);
    // What it tells of has its new place by then.
    const { panel } = this;
    Facade.addNotify('RESIZE', panel, () => panel.callLater(this, this.place, [layout]));
    target.once('undisplay', this, this.hideTip);
  }

  hideTip(): void {
    const { owner, panel } = this;
    this.owner = null;
    this.panel = null;
    Stage.root.off('mousedown', this, this.hideTip);
    Stage.root.off('mouseup', this, this.onRelease);
    if (owner && !owner.destroyed) {
      owner.clearTimer(this, this.open);
      owner.off('mouseout', this, this.onLeave);
      owner.off('undisplay', this, this.hideTip);
    }
    panel?.destroy();
  }

  private open(owner: Sprite, tip: Tip): void {
    this.showTip(owner, tip.tooltipClass!, tip.tooltipData, tip.tooltipLayout);
  }

  /** A list has begun to scroll with this press. A finger that merely slides off goes on reading. */
  private onLeave(): void {
    if (!this.panel || (pointer.claimedBy && pointer.claimedBy !== this.owner)) this.hideTip();
  }

  private onRelease(owner: Sprite, tip: Tip): void {
    const { tooltipDelay = 0 } = tip;
    const held = clock.now - this.pressedAt - pointer.stretched;
    // A busy game has opened it though the finger was gone by then.
    if (tooltipDelay && held < tooltipDelay) {
      this.hideTip();
      return;
    }
    // A slow frame passes for a long press, but opens nothing yet.
    const hasTapped = !tooltipDelay && (!this.panel || held < TAP_MS);
    if (hasTapped && !this.panel) this.open(owner, tip);
    // The press has done its work: nothing is tapped with it.
    if (this.panel) pointer.claim(owner);
    if (hasTapped) Stage.root.once('mousedown', this, this.hideTip);
    else this.hideTip();
  }

  private place(layout?: number): void {
    const { panel, owner } = this;
    if (!panel || !owner) return;
    const { x, y, width, height } = owner.getOwnBounds();
    const top = owner.localToGlobal(new Point(x + width / 2, y));
    const foot = owner.localToGlobal(new Point(x + width / 2, y + height));
    const above = top.y - GAP - panel.height;
    const isAbove = layout === ABOVE || (layout !== BELOW && above >= MARGIN);
    const clamp = (at: number, room: number) => Math.round(Math.max(MARGIN, Math.min(at, room - MARGIN)));
    panel.pos(
      clamp(top.x - panel.width / 2, Stage.width - panel.width),
      clamp(isAbove ? above : foot.y + GAP, Stage.height - panel.height),
    );
  }
}
