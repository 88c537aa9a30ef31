import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher, Ease, Rect, Sprite, Stage, Tween } from '@/engine';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { AchieveLimitInfoItemView } from './AchieveLimitInfoItemView';
import type layout from './AchieveLimitInfoView.layout';
import { LimitRing } from './LimitRing';

const MOVE_MS = 150;
/** A longer drag turns the page. */
const LONG_DRAG = 200;
/** Up to here the finger may still mean a button. */
const SLOP = 12;

export interface AchieveLimitInfoView extends Named<typeof layout> {}

/** The limited achievements, page by page and round and round. Raises "CLOSE_ACHIEVE" with one whose time has run out. */
export class AchieveLimitInfoView extends AbstractFullPopup {
  ring = new LimitRing();
  /** A page turns or snaps back. */
  private tweening = false;
  /** Holds the page that is seen at 0, and its neighbours beside it. */
  private readonly pages = new Sprite();
  private itemViewList: AchieveLimitInfoItemView[] = [];
  private pressX: number | null = null;

  constructor(templateId: number) {
    super();
    this.takeList(templateId);
  }

  override createChildren(): void {
    super.createChildren();
    this.limitPanel.addChild(this.pages);
    this.limitPanel.on('mousedown', this, this.onMouseDown);
    Stage.root.on('mousemove', this, this.onMouseMove);
    Stage.root.on('mouseup', this, this.onMouseUp);
    this.leftBtn.on('click', this, () => this.moveItem(-1));
    this.rightBtn.on('click', this, () => this.moveItem(1));
    this.timerLoop(1000, this, this.checkEnds);
  }

  override layout(): void {
    super.layout();
    this.limitPanel.scrollRect = new Rect(0, 0, this.width, this.limitPanel.height);
    this.rebuild();
  }

  /** Takes those that run now, and shows one of them. */
  showAchieve(templateId: number): void {
    this.takeList(templateId);
    this.rebuild();
  }

  /** One page to the right (1) or to the left (-1). */
  moveItem(move: number): void {
    if (!this.tweening && this.ring.canTurn) this.slide(move);
  }

  /** Its time has run out. */
  refreshLimit(achieve: Achieve): void {
    this.ring.remove(achieve);
    this.rebuild();
  }

  private takeList(templateId: number): void {
    const list = GameData.achieveData.getRunningLimitAchieve();
    const index = list.findIndex((achieve) => achieve.templateId === templateId);
    this.ring = new LimitRing(list, Math.max(0, index));
  }

  private checkEnds(): void {
    for (const achieve of this.ring.ended) if (!this.destroyed) Dispatcher.dispatch(this, 'CLOSE_ACHIEVE', achieve);
  }

  private rebuild(): void {
    const { ring } = this;
    Tween.clearAll(this.pages);
    for (const page of this.itemViewList) page.destroy();
    const places = ring.canTurn ? [-1, 0, 1] : ring.list.map(() => 0);
    this.itemViewList = places.map((move) => this.createPage(move));
    this.rest();
  }

  private createPage(move: number): AchieveLimitInfoItemView {
    const page = new AchieveLimitInfoItemView(this.ring.at(move)!);
    return this.pages.addChild(page.size(this.width, this.limitPanel.height));
  }

  /** 0 snaps back. */
  private slide(move: number): void {
    this.tweening = true;
    this.pressX = null;
    this.setSliding(true);
    Tween.to(this.pages, { x: -move * this.width }, MOVE_MS, Ease.linear, () => this.moveEnd(move));
  }

  private moveEnd(move: number): void {
    const { itemViewList: pages } = this;
    this.ring.turn(move);
    if (move > 0) {
      pages.shift()?.destroy();
      pages.push(this.createPage(1));
    } else if (move < 0) {
      pages.pop()?.destroy();
      pages.unshift(this.createPage(-1));
    }
    this.rest();
  }

  private rest(): void {
    const { ring, leftBtn, rightBtn } = this;
    this.tweening = false;
    this.pressX = null;
    this.pages.x = 0;
    for (const [i, page] of this.itemViewList.entries()) page.x = ring.canTurn ? (i - 1) * this.width : 0;
    this.setSliding(false);
    leftBtn.visible = rightBtn.visible = ring.canTurn;
    showRedDot(leftBtn, ring.isDueAt(-1));
    showRedDot(rightBtn, ring.isDueAt(1));
    this.pageLabel.text = ring.canTurn ? `${ring.selectIndex + 1} / ${ring.list.length}` : '';
  }

  /** The neighbours are drawn only while the pages move, and then no page takes taps. */
  private setSliding(slides: boolean): void {
    for (const page of this.itemViewList) {
      page.visible = slides || page.x === 0;
      page.mouseEnabled = !slides;
    }
  }

  private onMouseDown(): void {
    if (!this.tweening && this.ring.canTurn) this.pressX = Stage.mouseX;
  }

  private onMouseMove(): void {
    if (this.pressX === null) return;
    const way = Stage.mouseX - this.pressX;
    if (!this.pages.x && Math.abs(way) <= SLOP) return;
    this.setSliding(true);
    this.pages.x = Math.max(-this.width, Math.min(this.width, way));
  }

  private onMouseUp(): void {
    if (this.pressX === null) return;
    const way = this.pressX - Stage.mouseX;
    if (Math.abs(way) > LONG_DRAG) this.slide(Math.sign(way));
    else if (this.pages.x) this.slide(0);
    else this.rest();
  }
}
