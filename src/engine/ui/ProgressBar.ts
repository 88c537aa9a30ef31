/*
 * Lays a ground image, a filling image and a text over each other, and sizes the filling by a
 * value from 0 to 1. A new value or padding lays out the filling alone, a new label or label size
 * draws the text alone, and a new size does both. The ground runs that full layout too once it has
 * loaded, since the bar's measured size is that of its ground.
 */
import { Sprite } from '../display/Sprite';
import { type Callback, runCallback } from '../event/Handler';
import { Image } from './Image';
import { View } from './View';

/** A bar that fills from the left. `skin` is its ground, `barSkin` what fills it. */
export class ProgressBar extends View {
  /**
   * The order of these fields is the order of the children: the filling lies over the ground, the
   * text over both.
   */
  readonly bg = this.addChild(new Image());
  readonly bar = this.addChild(new Image());
  /** Called with the value when it has changed. */
  changeHandler: Callback = null;

  private readonly text = this.addChild(new Sprite());
  private _value = 0;
  private _padding = 3;
  private _label = '';
  private _labelSize = 20;

  constructor(skin = '') {
    super();
    this.skin = skin;
    this.bg.on('loaded', this, this.changeSize);
  }

  get skin(): string {
    return this.bg.skin;
  }
  set skin(url: string) {
    this.bg.skin = url;
  }

  get sizeGrid(): string {
    return this.bg.sizeGrid;
  }
  set sizeGrid(grid: string) {
    this.bg.sizeGrid = grid;
  }

  get barSkin(): string {
    return this.bar.skin;
  }
  set barSkin(url: string) {
    this.bar.skin = url;
  }

  get barGrid(): string {
    return this.bar.sizeGrid;
  }
  set barGrid(grid: string) {
    this.bar.sizeGrid = grid;
  }

  /** How far the filling stays away from the ground's edge. */
  get padding(): number {
    return this._padding;
  }
  set padding(padding: number) {
    this._padding = padding;
    this.fill();
  }

  /** 0 is empty, 1 full. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    // NaN counts as 0, and 1.7 becomes 1. The limited value is compared, so going from 1 to 1.7
    // raises no event.
    const next = Math.min(1, Math.max(0, value || 0));
    if (next === this._value) return;
    this._value = next;
    this.fill();
    this.event('change');
    runCallback(this.changeHandler, next);
  }

  /** A short text on the bar, such as "4,200/6,000". */
  get label(): string {
    return this._label;
  }
  set label(text: string) {
    this._label = text;
    this.write();
  }

  get labelSize(): number {
    return this._labelSize;
  }
  set labelSize(size: number) {
    this._labelSize = size;
    this.write();
  }

  override changeSize(): void {
    super.changeSize();
    // Only a size that was set goes to the ground; a measured one comes from it.
    if (this.hasWidth) this.bg.width = this.width;
    if (this.hasHeight) this.bg.height = this.height;
    this.fill();
    this.write();
  }

  protected override measureWidth(): number {
    return this.bg.width;
  }

  protected override measureHeight(): number {
    return this.bg.height;
  }

  private fill(): void {
    const { bar, _padding: gap, _value } = this;
    // At 200 by 20 with a padding of 3 the room is 194 by 14: a value of 0.5 fills 97, and 0.01
    // fills 14 instead of 1.94.
    const room = this.width - 2 * gap;
    const height = this.height - 2 * gap;
    // Hidden at 0, because the least width below would still show a stub.
    bar.visible = _value > 0;
    bar.pos(gap, gap);
    // A filling narrower than its round ends would lose its form.
    if (room > 0 && height > 0) bar.size(Math.max(Math.min(height, room), room * _value), height);
  }

  private write(): void {
    const { graphics } = this.text;
    // Cleared before the check, so that taking the label away also removes its text.
    graphics.clear();
    if (!this._label) return;
    graphics.fillText(this._label, this.width / 2, this.height / 2, {
      font: 'body',
      size: this._labelSize,
      bold: true,
      color: '#FFF6E2',
      stroke: '#1E1215',
      align: 'center',
      valign: 'middle',
    });
  }
}
