import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { type Callback, type Graphics, type PointerEvt, runCallback } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type { FightResultContext } from '../commands';

const INFO = { size: 26, color: '#F5F5F5' };
/** Nothing of the fight's own controls shall catch the eye. */
const VEIL = 0.86;
const HINT = { text: '點擊空白處關閉({0}秒)', size: 24, color: onDark.soft };

/** Tells how a fight has ended, and closes by itself. Base of all result screens. */
export abstract class FightResultView extends AbstractPopup {
  override celebrates = true;
  readonly record: FightRecord;
  readonly result: FightResultAction;
  readonly win: boolean;
  /** Seconds until it closes; 0: the player closes it. */
  countDown: number;
  /** Runs when it is gone. */
  callback: Callback;
  /** All awards are in sight. */
  showEnd = true;

  constructor({ record, result, countDown, callback }: FightResultContext) {
    super(true);
    this.record = record;
    this.result = result;
    this.countDown = countDown;
    this.callback = callback ?? null;
    this.win = result.score > 0;
    this.modalAlpha = VEIL;
    this.closeAnyWhere = !ClientConfig.recordData;
  }

  override createChildren(): void {
    super.createChildren();
    this.init();
    this.draw();
    if (this.countDown <= 0) return;
    this.timerLoop(SECOND, this, this.onCountDown);
    this.onCountDown();
  }

  /** It covers the stage; its parts keep to the middle and to the foot. */
  override layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    super.layout();
  }

  /** Fights that are watched from a link stay open until somebody closes them. */
  onCountDown(): void {
    if (ClientConfig.recordData) return;
    if (this.countDown <= 0) {
      this.clearTimer(this, this.onCountDown);
      this.onClose();
      return;
    }
    this.refreshCountDown();
    this.countDown--;
  }

  refreshCountDown(): void {}

  /** The best first; of equal quality the rarer. */
  itemListSort(a: AwardItem, b: AwardItem): number {
    return b.getTemplate().color - a.getTemplate().color || (a.getNum() < b.getNum() ? -1 : 1);
  }

  next(e?: PointerEvt): void {
    this.raise('NEXT', e);
  }

  cancel(e?: PointerEvt): void {
    this.raise('CANCEL', e);
  }

  confirm(e?: PointerEvt): void {
    this.raise('CONFIRM', e);
  }

  replay(e?: PointerEvt): void {
    this.raise('REPLAY', e);
  }

  override destroy(destroyChildren?: boolean): void {
    const { callback } = this;
    this.callback = null;
    super.destroy(destroyChildren);
    runCallback(callback);
  }

  /** Prepares the nodes of the layout, once. */
  protected abstract init(): void;

  /** Fills them, once: it takes the room of what isn't there off the height. */
  protected abstract draw(): void;

  /** A line of a tagged pattern. Names of players are text, whatever signs they have. */
  protected drawLine(graphics: Graphics, x: number, y: number, pattern: string, ...values: (string | number)[]): void {
    const text = GameResource.fill(pattern, ...values.map((value) => TextUtil.escape(String(value))));
    const { size, color } = INFO;
    const colors = TextUtil.colorDarkMap;
    TextureUtil.drawRichText(
      graphics,
      text,
      x,
      y,
      { font: 'body', size, color, align: 'center', valign: 'middle' },
      colors,
    );
  }

  /** `pattern`: without a place for the seconds it doesn't tell them. */
  protected drawCountDown(graphics: Graphics, x: number, y: number, pattern = HINT.text): void {
    if (this.record.replay && !this.record.live) return;
    graphics.clear();
    const text = GameResource.fill(pattern, this.countDown);
    graphics.fillText(text, x, y, {
      font: 'body',
      size: HINT.size,
      color: HINT.color,
      align: 'center',
      valign: 'middle',
    });
  }

  private raise(event: string, e?: PointerEvt): void {
    e?.stopPropagation();
    this.event(event, e);
  }
}
