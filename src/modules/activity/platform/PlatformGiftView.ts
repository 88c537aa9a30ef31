/*
 * Draws a gift popup from a fixed errand and two states that the subclasses supply.
 * `createChildren` places what never changes, such as title, poster and steps; `draw` sets what
 * depends on the state. The mediator calls `setData` once, and from then on each announced change
 * draws the view again.
 */
import { AwardStrip, dressTitle, lightPoster, Stamp, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { follow, type Updater } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { drawSteps } from './drawSteps';
import type layout from './PlatformGiftView.layout';

interface Errand {
  title: string;
  poster: string;
  /** Of the sheet of gifts. */
  giftId: number;
  steps: readonly string[];
  /** On the button, until the gift is earned. */
  wayLabel?: string;
}

export interface PlatformGiftView extends Named<typeof layout> {}

/** A gift for something that the player does on the platform, outside of the game. */
export abstract class PlatformGiftView extends AbstractPopup {
  private readonly awardList = new AwardStrip(104, 'center');
  private readonly stamp = new Stamp();

  constructor(protected readonly errand: Errand) {
    super(true);
  }

  protected abstract get isReceived(): boolean;

  /**
   * Matters only until the gift is received. It may be constant, as in `CollectView`, where the
   * button reads '領取' from the start.
   */
  protected abstract get isEarned(): boolean;

  override createChildren(): void {
    super.createChildren();
    const { title, poster, steps } = this.errand;
    dressTitle(this, title);
    this.poster.skin = `ui/bg/poster/${poster}.png`;
    lightPoster(this, 470, 176);
    drawSteps(this.stepsBox, steps);
    // `addChild` returns the strip, so the width is set on the strip and not on the box.
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.stampBox.addChild(this.stamp);
  }

  /** Takes what announces the gift's changes. */
  setData(data: Updater): void {
    follow(this, data, this.draw);
    this.draw();
  }

  draw(): void {
    const { isReceived, isEarned, receiveBtn, errand } = this;
    // A gift missing from the sheet shows no awards instead of failing.
    const awards = GameConfig.getGiftTemplate(errand.giftId)?.awardItems ?? [];
    this.awardList.setAwards(awards, isReceived ? 'received' : 'none');
    this.stamp.show(isReceived ? '已領取' : '');
    receiveBtn.visible = !isReceived;
    receiveBtn.label = isEarned ? '領取' : (errand.wayLabel ?? '前往');
    showRedDot(receiveBtn, isEarned);
  }
}
