import { Sprite } from '../display/Sprite';
import { type Callback, Handler, runCallback } from '../event/Handler';
import { AssetsPool } from '../loader/AssetsPool';
import { loader } from '../loader/Loader';
import type { PointerEvt } from '../stage/PointerEvt';
import { Stage } from '../stage/Stage';
import { measureTextWidth } from '../text/TextBlock';
import { Texture } from '../texture/Texture';
import { cutState } from './cutState';
import { parseSides } from './sides';
import { stamp } from './stamp';
import { View } from './View';

const pictures = new AssetsPool();

/** What is smaller can't be read on a phone. */
const SMALLEST_LABEL = 18;

const ICON_GAP = 6;

/** Something to tap: a picture with a label, an icon or both. Raises "click", and "change" when a tap has switched it. */
export class Button extends View {
  /** Called after a tap. */
  clickHandler: Callback = null;
  /** A tap switches `selected`. */
  toggle = false;

  /** Holds what the button draws. Its own graphics are free for marks. */
  protected readonly face = this.addChild(new Sprite());

  private _skin = '';
  private _selectedSkin = '';
  private _disabledSkin = '';
  private _sizeGrid = '';
  private _stateNum: 1 | 2 | 3 = 1;
  private _label = '';
  private _labelSize = 28;
  private _labelFont = 'title';
  private _labelColors = '#FFF6E2';
  private _labelAlign: 'left' | 'center' | 'right' = 'center';
  private _labelStroke = 0;
  private _labelStrokeColor = '';
  private _strokeColors = '';
  private _labelPadding = '';
  private _labelBold = false;
  private _icon = '';
  private _selected = false;
  private _off = false;
  private _held = false;

  private pressed = false;
  private hovered = false;
  private stale = false;
  /** Addresses that were asked for. A missing picture is not asked for with every drawing. */
  private readonly asked = new Set<string>();

  constructor(skin = '', label = '') {
    super();
    this.skin = skin;
    this.label = label;
    this.on('mousedown', this, this.onPress);
    this.on('mouseover', this, this.onHover, [true]);
    this.on('mouseout', this, this.onHover, [false]);
    this.on('click', this, this.onClick);
  }

  get skin(): string {
    return this._skin;
  }
  set skin(url: string) {
    this._skin = url;
    this.change();
  }

  /** The picture while the button is selected. Without it the plain one stays. */
  get selectedSkin(): string {
    return this._selectedSkin;
  }
  set selectedSkin(url: string) {
    this._selectedSkin = url;
    this.change();
  }

  /** The picture while the button is disabled. Without it the plain one is shown in grey. */
  get disabledSkin(): string {
    return this._disabledSkin;
  }
  set disabledSkin(url: string) {
    this._disabledSkin = url;
    this.change();
  }

  get sizeGrid(): string {
    return this._sizeGrid;
  }
  set sizeGrid(grid: string) {
    this._sizeGrid = grid;
    this.change();
  }

  /** Looks that the picture holds one below the other. 2: as it is, pressed or selected. 3: with one under the mouse between. */
  get stateNum(): 1 | 2 | 3 {
    return this._stateNum;
  }
  set stateNum(count: 1 | 2 | 3) {
    this._stateNum = count;
    this.change();
  }

  get label(): string {
    return this._label;
  }
  set label(text: string) {
    this._label = text ?? '';
    this.change();
  }

  /** Its words. Numbers among them count what is left, or how much a tap does. */
  override get meaning(): string {
    return this._label.replace(/\d+/g, '');
  }

  get labelSize(): number {
    return this._labelSize;
  }
  set labelSize(size: number) {
    this._labelSize = size;
    this.change();
  }

  get labelFont(): string {
    return this._labelFont;
  }
  set labelFont(font: string) {
    this._labelFont = font;
    this.change();
  }

  /** "normal,disabled,selected". What is left out is as the normal one. */
  get labelColors(): string {
    return this._labelColors;
  }
  set labelColors(colors: string) {
    this._labelColors = colors;
    this.change();
  }

  get labelAlign(): 'left' | 'center' | 'right' {
    return this._labelAlign;
  }
  set labelAlign(align: 'left' | 'center' | 'right') {
    this._labelAlign = align;
    this.change();
  }

  /** Width of the label's rim. */
  get labelStroke(): number {
    return this._labelStroke;
  }
  set labelStroke(width: number) {
    this._labelStroke = width;
    this.change();
  }

  get labelStrokeColor(): string {
    return this._labelStrokeColor;
  }
  set labelStrokeColor(color: string) {
    this._labelStrokeColor = color;
    this.change();
  }

  /** Rims in the order of `labelColors`. */
  get strokeColors(): string {
    return this._strokeColors;
  }
  set strokeColors(colors: string) {
    this._strokeColors = colors;
    this.change();
  }

  /** "top,right,bottom,left": room that the label leaves free. */
  get labelPadding(): string {
    return this._labelPadding;
  }
  set labelPadding(padding: string) {
    this._labelPadding = padding;
    this.change();
  }

  get labelBold(): boolean {
    return this._labelBold;
  }
  set labelBold(bold: boolean) {
    this._labelBold = bold;
    this.change();
  }

  /** A picture before the label, or in the middle when there is none. */
  get icon(): string {
    return this._icon;
  }
  set icon(url: string) {
    this._icon = url;
    this.change();
  }

  get selected(): boolean {
    return this._selected;
  }
  set selected(on: boolean) {
    if (on === this._selected) return;
    this._selected = on;
    this.change();
  }

  override get disabled(): boolean {
    return super.disabled;
  }
  override set disabled(off: boolean) {
    this._off = off;
    this.shut();
  }

  /** Disabled until the hold ends, whatever the screen sets meanwhile. */
  get held(): boolean {
    return this._held;
  }
  set held(on: boolean) {
    this._held = on;
    this.shut();
  }

  override get drawsGray(): boolean {
    return this.gray || (this.disabled && !this._disabledSkin);
  }

  override changeSize(): void {
    super.changeSize();
    this.change();
  }

  protected override measureWidth(): number {
    return this.picture(this._skin)?.sourceWidth ?? 0;
  }

  protected override measureHeight(): number {
    return (this.picture(this._skin)?.sourceHeight ?? 0) / this._stateNum;
  }

  /** Draws anew before the next picture, however much has changed. */
  protected change(): void {
    if (this.stale) return;
    this.stale = true;
    this.callLater(this, this.redraw);
  }

  protected draw(): void {
    this.drawSkin(this.width, this.height);
    this.drawLabel(0, this.width);
  }

  protected drawSkin(width: number, height: number): void {
    const own = this.disabled ? this._disabledSkin : this._selected ? this._selectedSkin : '';
    const texture = this.picture(own || this._skin);
    if (!texture) return;
    const state = cutState(texture, own ? 0 : this.state, own ? 1 : this._stateNum);
    this.face.graphics.drawTexture(state, 0, 0, width, height, { grid: this._sizeGrid });
  }

  /** Writes icon and label between two points of the button's width. */
  protected drawLabel(from: number, to: number): void {
    const { graphics } = this.face;
    const [top, right, bottom, left] = parseSides(this._labelPadding);
    const middle = (this.height + top - bottom) / 2;
    const icon = this.picture(this._icon);
    const iconRoom = icon ? icon.sourceWidth + (this._label ? ICON_GAP : 0) : 0;
    const room = to - from - left - right - iconRoom;
    const { text, size, width } = this.fitLabel(room);
    const spare = room - width;
    let x = from + left + (this._labelAlign === 'left' ? 0 : this._labelAlign === 'right' ? spare : spare / 2);
    if (icon) graphics.drawTexture(icon, x, middle - icon.sourceHeight / 2);
    x += iconRoom;
    if (!text) return;
    graphics.fillText(text, x, middle, {
      font: this._labelFont,
      size,
      color: this.pickColor(this._labelColors),
      stroke: this.pickColor(this._strokeColors) || this._labelStrokeColor || null,
      strokeWidth: this._labelStroke || undefined,
      bold: this._labelBold,
      align: 'left',
      valign: 'middle',
    });
  }

  /** The picture of an address, or nothing until it has arrived. One whose memory was given back comes again once it is seen. */
  protected picture(url: string): Texture | null {
    if (!url) return null;
    const texture = Texture.find(url);
    if (this.asked.has(url)) return texture;
    this.asked.add(url);
    pictures.putItem(url, this);
    if (texture) return texture;
    loader.load(url, Handler.create(this, this.onPicture));
    return null;
  }

  private shut(): void {
    const off = this._off || this._held;
    if (off === super.disabled) return;
    super.disabled = off;
    this.pressed = false;
    this.change();
  }

  private onPicture(): void {
    this.change();
    this.contentChanged();
  }

  private get state(): number {
    if (this._stateNum === 1) return 0;
    if (this.pressed || this._selected) return this._stateNum - 1;
    return this._stateNum === 3 && this.hovered ? 1 : 0;
  }

  private redraw(): void {
    this.stale = false;
    this.face.graphics.clear();
    this.draw();
  }

  /** A label that is too long gets smaller, and in the end loses its last characters. */
  private fitLabel(room: number): { text: string; size: number; width: number } {
    const { _label: text, _labelSize, _labelFont, _labelBold } = this;
    const measure = (part: string, size: number) => measureTextWidth(part, size, _labelFont, _labelBold);
    const width = measure(text, _labelSize);
    if (width <= room) return { text, size: _labelSize, width };
    const size = Math.min(_labelSize, Math.max(SMALLEST_LABEL, Math.floor((_labelSize * room) / width)));
    let cut = text;
    while (cut && measure(cut, size) > room) cut = cut.replace(/.…?$/u, '…').replace(/^…$/, '');
    return { text: cut, size, width: measure(cut, size) };
  }

  private pickColor(colors: string): string {
    const [normal = '', disabled, selected] = colors.split(',');
    return (this.disabled ? disabled : this._selected ? selected : '') || normal;
  }

  private onPress(): void {
    this.pressed = true;
    if (this._stateNum > 1) this.change();
    stamp(this);
    Stage.root.once('mouseup', this, this.onRelease);
  }

  private onRelease(): void {
    this.pressed = false;
    if (this._stateNum > 1) this.change();
  }

  private onHover(on: boolean): void {
    this.hovered = on;
    if (this._stateNum === 3) this.change();
  }

  private onClick(e: PointerEvt): void {
    if (this.toggle) {
      this.selected = !this._selected;
      this.event('change');
    }
    runCallback(this.clickHandler, e);
  }
}
