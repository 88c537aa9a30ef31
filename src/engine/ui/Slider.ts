import { Sprite } from '../display/Sprite';
import { type Callback, runCallback } from '../event/Handler';
import { Point } from '../geom/Point';
import type { PointerEvt } from '../stage/PointerEvt';
import { pointer } from '../stage/pointer';
import { Stage } from '../stage/Stage';
import { Button } from './Button';
import { Image } from './Image';
import { View } from './View';

/** A value that the player sets by dragging a knob along a groove, or by tapping the groove. Raises "change". */
export class Slider extends View {
  private readonly groove = this.addChild(new Image());
  private readonly fill = this.addChild(new Image());
  /** The knob. */
  readonly bar = this.addChild(new Button());
  /** Called with the value when it has changed. */
  changeHandler: Callback = null;

  private readonly text = this.addChild(new Sprite());
  private _min = 0;
  private _max = 100;
  private _value = 0;
  private _tick = 1;
  private _showLabel = false;
  /** Where on the knob it is held. */
  private grip = 0;

  constructor(skin = '') {
    super();
    this.skin = skin;
    this.on('mousedown', this, this.onPress);
  }

  protected get vertical(): boolean {
    return false;
  }

  get skin(): string {
    return this.groove.skin;
  }
  set skin(url: string) {
    this.groove.skin = url;
  }

  get sizeGrid(): string {
    return this.groove.sizeGrid;
  }
  set sizeGrid(grid: string) {
    this.groove.sizeGrid = grid;
  }

  /** Lies in the groove of a level slider, up to the knob. */
  get fillSkin(): string {
    return this.fill.skin;
  }
  set fillSkin(url: string) {
    this.fill.skin = url;
  }

  get fillGrid(): string {
    return this.fill.sizeGrid;
  }
  set fillGrid(grid: string) {
    this.fill.sizeGrid = grid;
  }

  get barSkin(): string {
    return this.bar.skin;
  }
  set barSkin(url: string) {
    this.bar.skin = url;
  }

  get min(): number {
    return this._min;
  }
  set min(min: number) {
    this._min = min;
    this.value = this._value;
    this.place();
  }

  get max(): number {
    return this._max;
  }
  set max(max: number) {
    this._max = max;
    this.value = this._value;
    this.place();
  }

  /** The smallest step between two values. */
  get tick(): number {
    return this._tick;
  }
  set tick(tick: number) {
    this._tick = tick;
    this.value = this._value;
  }

  get value(): number {
    return this._value;
  }
  set value(value: number) {
    const { _min, _max, _tick } = this;
    const stepped = _tick > 0 ? _min + Math.round((value - _min) / _tick) * _tick : value;
    // Steps such as 0.1 add up to 0.30000000000000004.
    const next = Math.max(_min, Math.min(_max, Number(stepped.toFixed(6)) || 0));
    if (next === this._value) return;
    this._value = next;
    this.place();
    this.event('change');
    runCallback(this.changeHandler, next);
  }

  /** Shows the value over the knob. */
  get showLabel(): boolean {
    return this._showLabel;
  }
  set showLabel(on: boolean) {
    this._showLabel = on;
    this.place();
  }

  override changeSize(): void {
    super.changeSize();
    this.place();
  }

  /** Knob and groove have their sizes only when their pictures have come. */
  protected override childChanged(): void {
    this.place();
  }

  private place(): void {
    const { bar, groove, fill, vertical, width, height, text } = this;
    const share = this._max > this._min ? (this._value - this._min) / (this._max - this._min) : 0;
    if (vertical) {
      groove.height = height;
      groove.x = (width - groove.width) / 2;
      bar.pos((width - bar.width) / 2, (1 - share) * (height - bar.height));
    } else {
      groove.width = width;
      groove.y = (height - groove.height) / 2;
      bar.pos(share * (width - bar.width), (height - bar.height) / 2);
      fill.pos((groove.height - fill.height) / 2, (height - fill.height) / 2);
      fill.width = bar.x + bar.width / 2;
    }
    text.graphics.clear();
    if (!this._showLabel) return;
    text.graphics.fillText(`${this._value}`, bar.x + bar.width / 2, bar.y - 4, {
      font: 'body',
      size: 20,
      bold: true,
      color: '#33241C',
      align: 'center',
      valign: 'bottom',
    });
  }

  private onPress(e: PointerEvt): void {
    // From now on no list below scrolls with this press.
    if (!pointer.claim(this.bar)) return;
    const at = this.pointerPlace(e);
    const { start, length } = this.knob;
    this.grip = at >= start && at < start + length ? at - start : length / 2;
    Stage.root.on('mousemove', this, this.follow);
    Stage.root.once('mouseup', this, this.letGo);
    this.follow(e);
  }

  private follow(e: PointerEvt): void {
    const { vertical } = this;
    const room = (vertical ? this.height : this.width) - this.knob.length;
    if (this.destroyed || room <= 0) return;
    const share = (this.pointerPlace(e) - this.grip) / room;
    this.value = this._min + (vertical ? 1 - share : share) * (this._max - this._min);
  }

  private letGo(): void {
    Stage.root.off('mousemove', this, this.follow);
  }

  private get knob(): { start: number; length: number } {
    const { bar } = this;
    return this.vertical ? { start: bar.y, length: bar.height } : { start: bar.x, length: bar.width };
  }

  private pointerPlace(e: PointerEvt): number {
    const p = this.globalToLocal(new Point(e.stageX, e.stageY));
    return this.vertical ? p.y : p.x;
  }
}

export class HSlider extends Slider {}

export class VSlider extends Slider {
  protected override get vertical(): boolean {
    return true;
  }
}
