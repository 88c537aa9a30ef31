/*
 * Lets the player dig up a mound and shows what lies in it. `state` goes from closed to digging to
 * revealed and does not go back; onOpen, reveal and showAwardEnd carry it along, and the second's
 * tick acts for a player who does nothing. Leaving is possible once revealed, through an event
 * that makes the mediator remove the popup.
 */
import { EffectView, ItemView, Rays } from '@/component';
import type { Named } from '@/component/layout';
import type { CircleTreasureTypeTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import { Ease, type PointerEvt, Sprite, Tween } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './CircleTreasureResultView.layout';

const SECONDS = 10;
/** So often the dig's effect plays through. */
const BLOWS = 3;
const RAYS = 900;
const ITEM = { size: 104, zoom: 1.5, growMs: 200 };

export interface CircleTreasureResultView extends Named<typeof layout> {}

/** A mound that the player opens, and what lies in it. Raises "E_CIRCLE_TREASURE_STOP" when he has seen that. */
export class CircleTreasureResultView extends AbstractPopup {
  override celebrates = true;
  readonly template: CircleTreasureTypeTemplate | null;
  /**
   * Guards every way in: onOpen needs closed, onClose needs revealed, and while digging the
   * countdown rests.
   */
  private state: 'closed' | 'digging' | 'revealed' = 'closed';
  /**
   * Seconds left, used first for the wait before digging and then for the wait before closing.
   */
  private rest = SECONDS;

  constructor(type: number) {
    super(true);
    this.template = GameConfig.getCircleTreasureTypeTemplate(type);
  }

  override createChildren(): void {
    super.createChildren();
    this.rayBox.addChild(new Rays(RAYS));
    this.nameLabel.text = '未知的土堆';
    this.tellLabel.text = '泥土鬆動過，底下一定藏著什麼';
    this.heavyBtn.clickHandler = () => this.onOpen('tie_heavy');
    this.gentleBtn.clickHandler = () => this.onOpen('tie_gently');
    this.okBtn.clickHandler = () => this.onClose();
  }

  override showHandler(): void {
    super.showHandler();
    this.timerLoop(1000, this, this.onSecond);
    // Called at once so that the 10 shows without a second's delay. The following ticks count down
    // to 1, and the tick after that, 10 seconds from here, digs.
    this.onSecond();
  }

  /** Only what has been revealed can be left. */
  override onClose(e?: PointerEvt): void {
    e?.stopPropagation?.();
    if (this.state === 'revealed') this.event('E_CIRCLE_TREASURE_STOP');
  }

  /**
   * Returns true without closing or digging, so the key leaves the state as it is.
   */
  override onEscape(): boolean {
    return true;
  }

  private onSecond(): void {
    if (this.state === 'digging') return;
    const isClosed = this.state === 'closed';
    if (this.rest > 0) {
      const text = isClosed ? '{0}秒後自動挖掘' : '點擊空白處關閉({0}秒)';
      this.countLabel.text = GameResource.fill(text, this.rest--);
    } else if (isClosed) this.onOpen('tie_gently');
    else this.onClose();
  }

  /**
   * Two buttons and the countdown lead here; the state lets the first of them through and drops
   * the rest.
   */
  private onOpen(key: string): void {
    if (this.state !== 'closed') return;
    this.state = 'digging';
    this.countLabel.text = '';
    this.heavyBtn.visible = this.gentleBtn.visible = this.tool.visible = false;
    // Frames count from 0, so an effect of 20 frames ends with 19. Without a template the last
    // frame is 0.
    const last = (GameConfig.getEffectTemplate(key)?.total ?? 1) - 1;
    const effect = this.effectBox.addChild(EffectView.create());
    let blows = 0;
    effect.setData(key, true, true, { scale: 1.6 }, (frame: number) => {
      // `blows` goes up on the last frame alone, because || stops before it on the others. The
      // test for exactly 3 holds once, even if more frames arrive before the effect is recovered.
      if (frame !== last || ++blows !== BLOWS) return;
      // The clip is still at work with this frame.
      this.callLater(this, () => {
        effect.recover();
        this.reveal();
      });
    });
  }

  private reveal(): void {
    const { awardBox, mound, pit, template } = this;
    const { size, zoom, growMs } = ITEM;
    const item = awardBox.addChild(new Sprite());
    const itemView = item.addChild(new ItemView(size, 96));
    // Moved back by half its size, 52, so that the item grows around its middle and not from a
    // corner. Just the first award is shown, or null without a template.
    itemView.pos(-size / 2, -size / 2).dataSource = template?.awardItems[0] ?? null;
    mound.visible = false;
    pit.visible = true;
    // Starts at half of the final zoom and grows from 0.75 to 1.5.
    item.scale(zoom / 2);
    Tween.to(item, { scaleX: zoom, scaleY: zoom }, SpeedUtil.transformTime(growMs), Ease.sineIn, () =>
      this.showAwardEnd(),
    );
  }

  private showAwardEnd(): void {
    // Set when the item has finished growing; a tap before that does not close the popup.
    this.state = 'revealed';
    this.nameLabel.text = this.template?.name ?? '';
    this.tellLabel.text = '功夫不負有心人！';
    this.okBtn.visible = true;
    // Refilled before onSecond runs, so the closing countdown begins at 10 however early the mound
    // was opened.
    this.rest = SECONDS;
    this.timerLoop(1000, this, this.onSecond);
    this.onSecond();
  }
}
