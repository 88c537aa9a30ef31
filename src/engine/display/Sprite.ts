import { EventNode, stopFollowing } from '../event/EventNode';
import type { Fn } from '../event/Handler';
import { Matrix } from '../geom/Matrix';
import { Point } from '../geom/Point';
import type { Polygon } from '../geom/Polygon';
import { Rect } from '../geom/Rect';
import { isPointerEvent } from '../stage/PointerEvt';
import { pointer } from '../stage/pointer';
import { clock } from '../time/Clock';
import type { ColorFilter } from './ColorFilter';
import { changes } from './changes';
import { cover } from './cover';
import type { GlowFilter } from './GlowFilter';
import { Graphics } from './Graphics';

export type Filter = ColorFilter | GlowFilter;

const DEGREE = Math.PI / 180;
const scratch = new Rect();

/**
 * Everything that shows is a sprite: it draws its `graphics`, then its children above them.
 * Besides the pointer's events it raises "added" and "removed", "display" and "undisplay" as it comes onto the stage and
 * leaves it, and "destroyed".
 */
export class Sprite extends EventNode {
  name = '';
  /** The data that a cell shows. Cells draw themselves anew when it is set. */
  private _dataSource: any = null;

  private _x = 0;
  private _y = 0;
  private _width = Number.NaN;
  private _height = Number.NaN;
  private _scaleX = 1;
  private _scaleY = 1;
  private _zoom = 1;
  private _rotation = 0;
  private _pivotX = 0;
  private _pivotY = 0;
  private _anchorX: number | undefined;
  private _anchorY: number | undefined;
  private _alpha = 1;
  private _strength = 1;
  private _visible = true;
  private _gray = false;
  private _disabled = false;
  private _filters: Filter[] | null = null;
  private _scrollRect: Rect | null = null;
  private _mask: Sprite | null = null;

  /** The picture that shows the last change of how all in here is drawn, and of anything in here. */
  private _alteredIn = 0;
  private _changedIn = 0;
  /** The renderer's own notes: what the last picture holds of this sprite. */
  print: object | null = null;
  /** The same of many children, block by block, until their order changes; and of this sprite with its neighbours. */
  childPrints: object[] | null = null;
  sharedPrint: { changedIn: number } | null = null;

  /** Whether the matrix says where the sprite is now. */
  private _placed = false;
  private readonly _matrix = new Matrix();

  private _parent: Sprite | null = null;
  private readonly _children: Sprite[] = [];
  private _graphics: Graphics | null = null;
  private _destroyed = false;
  private _displayed = false;
  private _built = false;

  /** Undecided until someone sets it; a listener for the pointer decides for true. */
  private _mouseEnabled: boolean | undefined;
  private _listens = false;
  /** Whether anything in here may take taps at all, so that the search can leave out the rest. */
  private _mayHit = false;
  /** True: where nothing is drawn, taps go through to what lies behind. Children still get theirs. */
  mouseThrough = false;
  /** Where taps count, in own coordinates. Null: the set size, else what is drawn. */
  hitArea: Rect | Polygon | null = null;
  /** For games of quick fingers: a second tap counts in here though something else lies under it now. */
  takesEachTap = false;
  /** A tap on it pays at once, and a double tap once. 'each': a small step for goods, as a level; each tap makes one, however quick. */
  pays: boolean | 'each' = false;

  /** Masks are not drawn themselves. */
  isMask = false;
  private _lifted: Sprite | null = null;

  get x(): number {
    return this._x;
  }

  set x(v: number) {
    if (v === this._x) return;
    this._x = v;
    this._moved();
  }

  get y(): number {
    return this._y;
  }

  set y(v: number) {
    if (v === this._y) return;
    this._y = v;
    this._moved();
  }

  /** The set size, else the content's. NaN gives the size back to the content. */
  get width(): number {
    return Number.isNaN(this._width) ? this.measureWidth() : this._width;
  }

  set width(v: number) {
    this.size(v, this._height);
  }

  get height(): number {
    return Number.isNaN(this._height) ? this.measureHeight() : this._height;
  }

  set height(v: number) {
    this.size(this._width, v);
  }

  get scaleX(): number {
    return this._scaleX;
  }

  set scaleX(v: number) {
    if (v === this._scaleX) return;
    this._scaleX = v;
    this._moved();
  }

  get scaleY(): number {
    return this._scaleY;
  }

  set scaleY(v: number) {
    if (v === this._scaleY) return;
    this._scaleY = v;
    this._moved();
  }

  /** Grows the sprite about its middle without touching its place, pivot and scale: for the answer to a press. */
  get zoom(): number {
    return this._zoom;
  }

  set zoom(v: number) {
    if (v === this._zoom) return;
    this._zoom = v;
    this._moved();
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }

  set rotation(v: number) {
    if (v === this._rotation) return;
    this._rotation = v;
    this._moved();
  }

  /** The own point that lies at x and y, and about which the sprite turns and grows. */
  get pivotX(): number {
    return this._anchorX === undefined ? this._pivotX : this._anchorX * this.width;
  }

  set pivotX(v: number) {
    this._pivotX = v;
    this._anchorX = undefined;
    this._moved();
  }

  get pivotY(): number {
    return this._anchorY === undefined ? this._pivotY : this._anchorY * this.height;
  }

  set pivotY(v: number) {
    this._pivotY = v;
    this._anchorY = undefined;
    this._moved();
  }

  /** The pivot as a share of the size: 0.5 is the middle, whatever the size becomes. */
  get anchorX(): number | undefined {
    return this._anchorX;
  }

  set anchorX(v: number | undefined) {
    this._anchorX = v === undefined || Number.isNaN(v) ? undefined : v;
    this._moved();
  }

  get anchorY(): number | undefined {
    return this._anchorY;
  }

  set anchorY(v: number | undefined) {
    this._anchorY = v === undefined || Number.isNaN(v) ? undefined : v;
    this._moved();
  }

  pos(x: number, y: number): this {
    this.x = x;
    this.y = y;
    return this;
  }

  size(w: number, h: number): this {
    if (Object.is(w, this._width) && Object.is(h, this._height)) return this;
    this._width = w;
    this._height = h;
    this._moved();
    this.sizeChanged();
    return this;
  }

  scale(x: number, y = x): this {
    this.scaleX = x;
    this.scaleY = y;
    return this;
  }

  pivot(x: number, y: number): this {
    this.pivotX = x;
    this.pivotY = y;
    return this;
  }

  /** Whether a size has been set, as opposed to following the content. */
  protected get hasWidth(): boolean {
    return !Number.isNaN(this._width);
  }

  protected get hasHeight(): boolean {
    return !Number.isNaN(this._height);
  }

  /** Runs when another size has been set. */
  protected sizeChanged(): void {}

  /** The width without a set one. */
  protected measureWidth(): number {
    return this.drawnBounds(new Rect()).width;
  }

  protected measureHeight(): number {
    return this.drawnBounds(new Rect()).height;
  }

  get alpha(): number {
    return this._alpha;
  }

  set alpha(v: number) {
    if (v === this._alpha) return;
    this._alpha = v;
    this._altered();
  }

  /** Makes the sprite paler without touching its alpha, which belongs to its screen: for the answer to a tap. */
  get strength(): number {
    return this._strength;
  }

  set strength(v: number) {
    if (v === this._strength) return;
    this._strength = v;
    this._altered();
  }

  get visible(): boolean {
    return this._visible;
  }

  set visible(v: boolean) {
    if (v === this._visible) return;
    this._visible = v;
    this._altered();
  }

  get gray(): boolean {
    return this._gray;
  }

  set gray(v: boolean) {
    if (v === this._gray) return;
    this._gray = v;
    this._altered();
  }

  /** Grey, and takes no taps. */
  get disabled(): boolean {
    return this._disabled;
  }

  set disabled(v: boolean) {
    if (v === this._disabled) return;
    this._disabled = v;
    this._altered();
  }

  /** Whether it shows in grey. Sprites with a picture of their own for the disabled state say no. */
  get drawsGray(): boolean {
    return this._gray || this._disabled;
  }

  get filters(): Filter[] | null {
    return this._filters;
  }

  set filters(v: Filter[] | null) {
    this._filters = v?.length ? v : null;
    this._altered();
  }

  /** Shows only this cut of the content, moved to the sprite's place. */
  get scrollRect(): Rect | null {
    return this._scrollRect;
  }

  set scrollRect(v: Rect | null) {
    this._scrollRect = v;
    this._moved();
  }

  /** What is seen of the content, in own coordinates. Taps and places go by `scrollRect` alone. */
  get clipRect(): Rect | null {
    return this._scrollRect;
  }

  /** Shows the content only where the mask draws something. A mask without a parent counts in this sprite's coordinates. */
  get mask(): Sprite | null {
    return this._mask;
  }

  set mask(v: Sprite | null) {
    if (v === this._mask) return;
    if (this._mask) this._mask.isMask = false;
    if (v) v.isMask = true;
    this._mask = v;
    this._altered();
  }

  get graphics(): Graphics {
    this._graphics ??= new Graphics(this);
    return this._graphics;
  }

  /** What is drawn here, without making a list for sprites that draw nothing themselves. */
  get ownGraphics(): Graphics | null {
    return this._graphics;
  }

  /**
   * Draws this sprite in another one's place in the order, above that one's own content, while it keeps its parent: place,
   * scale, alpha, colours, clipping and taps stay as they are. So equal layers of all cells of a list draw together.
   * The other sprite must come later in the order than this one. Null puts it back.
   */
  liftTo(top: Sprite | null): void {
    if (top === this._lifted) return;
    this._lifted = top;
    this._altered();
  }

  get lifted(): Sprite | null {
    return this._lifted;
  }

  get parent(): Sprite | null {
    return this._parent;
  }

  get children(): readonly Sprite[] {
    return this._children;
  }

  get numChildren(): number {
    return this._children.length;
  }

  get destroyed(): boolean {
    return this._destroyed;
  }

  get displayedInStage(): boolean {
    return this._displayed;
  }

  /**
   * Says that nothing shines through: while the sprite stands over the whole stage, what lies below isn't drawn.
   * For full screens, which may open over a running scene.
   */
  get coversStage(): boolean {
    return cover.candidates.has(this);
  }

  set coversStage(v: boolean) {
    if (v === cover.candidates.has(this)) return;
    if (v) cover.candidates.add(this);
    else cover.candidates.delete(this);
    this.changed();
  }

  /** On the stage, and neither it nor anything it lies in is hidden or covered. What moves by itself draws only then. */
  get isSeen(): boolean {
    if (!this._displayed) return false;
    for (let s: Sprite | null = this; s; s = s._parent) if (!s._visible || cover.hides(s)) return false;
    return true;
  }

  get dataSource(): any {
    return this._dataSource;
  }

  set dataSource(v: any) {
    this._dataSource = v;
  }

  /** What a tap does, as far as that changes: a second tap that comes too soon to have seen it isn't for something else. */
  get meaning(): string {
    return '';
  }

  addChild<T extends Sprite>(c: T): T {
    return this.addChildAt(c, this._children.length);
  }

  addChildAt<T extends Sprite>(c: T, i: number): T {
    if (c === (this as Sprite) || c.contains(this)) throw new Error('a sprite cannot lie in itself');
    // A late callback of a closed screen must not leave anything running.
    if (this._destroyed) {
      c.destroy();
      return c;
    }
    if (c._parent === this) {
      this.setChildIndex(c, i);
      return c;
    }
    c.removeSelf();
    const kids = this._children;
    kids.splice(c.placeAmong(kids, Math.max(0, Math.min(i, kids.length))), 0, c);
    c._parent = this;
    if (c._mayHit) this._expectHits();
    c._altered();
    this._rearranged();
    c.initChildren();
    c.event('added');
    if (this._displayed && c._parent === this) c._setOnStage(true);
    return c;
  }

  addChildren(...c: Sprite[]): void {
    for (const child of c) this.addChild(child);
  }

  removeChild(c: Sprite): Sprite {
    const i = this._children.indexOf(c);
    if (i >= 0) this.removeChildAt(i);
    return c;
  }

  removeChildAt(i: number): Sprite {
    const c = this.getChildAt(i);
    this._children.splice(i, 1);
    c._parent = null;
    this._rearranged();
    if (c._displayed && !c._parent) c._setOnStage(false);
    return c;
  }

  /** Takes off the children from one index to another, both included. */
  removeChildren(from = 0, to = this._children.length - 1): void {
    for (let i = Math.min(to, this._children.length - 1); i >= from; i--) this.removeChildAt(i);
  }

  removeSelf(): this {
    this._parent?.removeChild(this);
    return this;
  }

  getChildAt(i: number): Sprite {
    const c = this._children[i];
    if (!c) throw new RangeError(`no child ${i} of ${this._children.length}`);
    return c;
  }

  getChildIndex(c: Sprite): number {
    return this._children.indexOf(c);
  }

  setChildIndex(c: Sprite, i: number): void {
    const kids = this._children;
    const from = kids.indexOf(c);
    if (from < 0) return;
    kids.splice(from, 1);
    const to = c.placeAmong(kids, Math.max(0, Math.min(i, kids.length)));
    kids.splice(to, 0, c);
    if (to !== from) this._rearranged();
  }

  getChildByName(n: string): Sprite | null {
    return this._children.find((c) => c.name === n) ?? null;
  }

  contains(c: Sprite): boolean {
    for (let s: Sprite | null = c; s; s = s._parent) if (s === this) return true;
    return false;
  }

  /** Makes the sprite's parts. Runs once: when it first joins a parent, or earlier through `initChildren`. */
  createChildren(): void {}

  /** Makes the parts now, for who needs them before the sprite has a parent. */
  initChildren(): void {
    if (this._built) return;
    this._built = true;
    this.createChildren();
  }

  /** Where this sprite goes among its coming siblings. */
  protected placeAmong(_siblings: readonly Sprite[], wanted: number): number {
    return wanted;
  }

  /** Ends the sprite with all that it has started. A late call on a destroyed one does no harm. */
  destroy(destroyChildren = true): void {
    if (this._destroyed) return;
    this._destroyed = true;
    this.stopDrag();
    clock.clearAll(this);
    for (let i = this._children.length - 1; i >= 0; i--) {
      const c = this._children[i];
      if (!c) continue;
      if (destroyChildren) c.destroy();
      c.removeSelf();
    }
    this.removeSelf();
    this.event('destroyed');
    this.offAll();
    stopFollowing(this);
    // Its mask stays unseen: it may still lie beside it for a moment.
    this._mask = null;
    this._lifted = null;
    this.coversStage = false;
    this._graphics?.clear();
  }

  /** From own coordinates to those of the parent. */
  get localMatrix(): Matrix {
    const m = this._matrix;
    // Without a set size an anchored sprite moves whenever its content grows.
    if (
      this._placed &&
      (this._anchorX === undefined || this.hasWidth) &&
      (this._anchorY === undefined || this.hasHeight)
    )
      return m;
    this._placed = true;
    const zoom = this._zoom;
    let pivX = this.pivotX + zoom * (this._scrollRect?.x ?? 0);
    let pivY = this.pivotY + zoom * (this._scrollRect?.y ?? 0);
    if (zoom !== 1) {
      pivX -= ((1 - zoom) * this.width) / 2;
      pivY -= ((1 - zoom) * this.height) / 2;
    }
    const sx = this._scaleX;
    const sy = this._scaleY;
    if (this._rotation === 0) {
      return m.setTo(sx * zoom, 0, 0, sy * zoom, this._x - pivX * sx, this._y - pivY * sy);
    }
    const cos = Math.cos(this._rotation * DEGREE);
    const sin = Math.sin(this._rotation * DEGREE);
    const a = cos * sx;
    const b = sin * sx;
    const c = -sin * sy;
    const d = cos * sy;
    const x = this._x - pivX * a - pivY * c;
    const y = this._y - pivX * b - pivY * d;
    return m.setTo(a * zoom, b * zoom, c * zoom, d * zoom, x, y);
  }

  /** Changes the given point unless a copy is asked for. */
  localToGlobal(p: Point, copy = false): Point {
    const point = copy ? p.clone() : p;
    for (let s: Sprite | null = this; s; s = s._parent) s.localMatrix.apply(point);
    return point;
  }

  globalToLocal(p: Point, copy = false): Point {
    const point = copy ? p.clone() : p;
    this._parent?.globalToLocal(point);
    return this.localMatrix.applyInverse(point);
  }

  /** The upright rectangle around the sprite, in its parent's coordinates. */
  getBounds(): Rect {
    return this.localMatrix.applyRect(this.getOwnBounds());
  }

  /** The rectangle of the sprite in its own coordinates: its set size, else around all it shows. */
  getOwnBounds(): Rect {
    return this._addBounds(new Rect());
  }

  /** Whether it has a size, and lies so far from a rectangle of its parent that not even what stands out of it reaches there. */
  isFarFrom({ x, y, width, height }: Rect): boolean {
    const reach = this._width * Math.abs(this._scaleX) + this._height * Math.abs(this._scaleY);
    // Without a size the reach is NaN, and nothing is far.
    const distance = Math.max(x - this._x, this._x - x - width, y - this._y, this._y - y - height);
    return reach > 0 && distance > reach;
  }

  private _addBounds(to: Rect): Rect {
    const clip = this._scrollRect;
    if (clip) return to.setTo(clip.x, clip.y, clip.width, clip.height);
    if (this.hasWidth && this.hasHeight) return to.setTo(0, 0, this._width, this._height);
    this.drawnBounds(to);
    if (this.hasWidth) to.setTo(0, to.y, this._width, to.height);
    else if (this.hasHeight) to.setTo(to.x, 0, to.width, this._height);
    return to;
  }

  /** Around all that shows here, children included. */
  protected drawnBounds(to: Rect): Rect {
    const own = this._graphics?.ownBounds();
    if (own) to.setTo(own.x, own.y, own.width, own.height);
    for (const c of this._children) {
      if (c._visible && !c.isMask) to.add(c.localMatrix.applyRect(c._addBounds(new Rect()), scratch));
    }
    return to;
  }

  private _moved(): void {
    this._placed = false;
    this._altered();
  }

  /** All in here is drawn in another way: elsewhere, paler, cut. */
  private _altered(): void {
    changes.count++;
    if (this._alteredIn === changes.picture) return;
    this._alteredIn = changes.picture;
    this.drawAnew();
  }

  private _rearranged(): void {
    this.childPrints = null;
    this.changed();
  }

  /** Says that something in here is to be drawn anew. */
  changed(): void {
    changes.count++;
    this.drawAnew();
  }

  /** The same for the renderer, while a picture comes about: what lies around is gone through, too. */
  drawAnew(): void {
    const { picture } = changes;
    for (let s: Sprite | null = this; s && s._changedIn !== picture; s = s._parent) {
      s._changedIn = picture;
      if (s.sharedPrint) s.sharedPrint.changedIn = picture;
    }
  }

  /** Whether anything in here has changed since a picture was drawn. */
  hasChangedSince(picture: number): boolean {
    return this._changedIn > picture;
  }

  /** Whether all in here is drawn in another way than in a picture. Anchored sprites move when their content grows. */
  hasAlteredSince(picture: number): boolean {
    if (this._alteredIn > picture) return true;
    const follows = (this._anchorX !== undefined && !this.hasWidth) || (this._anchorY !== undefined && !this.hasHeight);
    return follows && this._changedIn > picture;
  }

  private _setOnStage(on: boolean): void {
    this._displayed = on;
    this.event(on ? 'display' : 'undisplay');
    // A listener may have changed the children or taken this sprite off again.
    for (const c of [...this._children]) {
      if (this._displayed !== on) return;
      if (c._parent === this && c._displayed !== on) c._setOnStage(on);
    }
  }

  /** The stage's own root: what lies in it is displayed. */
  protected becomeRoot(): void {
    this._setOnStage(true);
  }

  /** False keeps taps from the sprite and all in it. Until it is set, listening to the pointer makes it true. */
  get mouseEnabled(): boolean {
    return this._mouseEnabled ?? this._listens;
  }

  set mouseEnabled(v: boolean) {
    this._mouseEnabled = v;
    if (v) this._expectHits();
  }

  override on(type: string, caller: any, fn: Fn, args?: any[]): this {
    if (isPointerEvent(type)) this._listenToPointer();
    return super.on(type, caller, fn, args);
  }

  override once(type: string, caller: any, fn: Fn, args?: any[]): this {
    if (isPointerEvent(type)) this._listenToPointer();
    return super.once(type, caller, fn, args);
  }

  /** Whether a point of the stage lies on the sprite, whatever covers it. */
  hitTestPoint(stageX: number, stageY: number): boolean {
    const p = this.globalToLocal(new Point(stageX, stageY));
    return this._isHit(p.x, p.y);
  }

  /** The topmost sprite that takes taps at a point given in the parent's coordinates. */
  findHit(x: number, y: number): Sprite | null {
    if (!this._mayHit || !this._visible || this._disabled || this._mouseEnabled === false || this.isMask) return null;
    const p = this.localMatrix.applyInverse(new Point(x, y));
    if (!this._isUncovered(p.x, p.y)) return null;
    for (let i = this._children.length - 1; i >= 0; i--) {
      const hit = this._children[i]!.findHit(p.x, p.y);
      if (hit) return hit;
    }
    return this.mouseEnabled && this._isHit(p.x, p.y) ? this : null;
  }

  /** Lets the sprite follow the pointer until it is released. `elastic`: how far it may be pulled out of the area before it springs back. */
  startDrag(area?: Rect, elastic = 0): void {
    pointer.startDrag(this, area ?? null, elastic);
  }

  stopDrag(): void {
    pointer.stopDrag(this);
  }

  /** Whether clipping and mask leave the point to be seen. */
  private _isUncovered(x: number, y: number): boolean {
    if (this._scrollRect && !this._scrollRect.contains(x, y)) return false;
    const mask = this._mask;
    if (!mask) return true;
    const p = new Point(x, y);
    if (mask._parent) mask._parent.globalToLocal(this.localToGlobal(p));
    mask.localMatrix.applyInverse(p);
    return mask._isDrawnAt(p.x, p.y);
  }

  private _isHit(x: number, y: number): boolean {
    if (this.hitArea) return this.hitArea.contains(x, y);
    if (!this.mouseThrough) {
      if (this._scrollRect) return this._scrollRect.contains(x, y);
      if (this.hasWidth && this.hasHeight) return x >= 0 && y >= 0 && x < this._width && y < this._height;
    }
    return this._isDrawnAt(x, y);
  }

  private _isDrawnAt(x: number, y: number): boolean {
    if (this._graphics?.ownBounds().contains(x, y)) return true;
    for (const c of this._children) {
      if (!c._visible || c.isMask) continue;
      const p = c.localMatrix.applyInverse(new Point(x, y));
      if ((!c._scrollRect || c._scrollRect.contains(p.x, p.y)) && c._isDrawnAt(p.x, p.y)) return true;
    }
    return false;
  }

  private _listenToPointer(): void {
    this._listens = true;
    this._expectHits();
  }

  private _expectHits(): void {
    for (let s: Sprite | null = this; s && !s._mayHit; s = s._parent) s._mayHit = true;
  }

  /** `replace`: a running timer of the same caller and function ends. */
  timerOnce(ms: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    if (!this._destroyed) clock.once(this, ms, caller, fn, args, replace);
  }

  timerLoop(ms: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    if (!this._destroyed) clock.loop(this, ms, caller, fn, args, replace);
  }

  frameOnce(ticks: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    if (!this._destroyed) clock.frameOnce(this, ticks, caller, fn, args, replace);
  }

  frameLoop(ticks: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    if (!this._destroyed) clock.frameLoop(this, ticks, caller, fn, args, replace);
  }

  /** Calls once before the next picture, however often it is asked for. */
  callLater(caller: any, fn: Fn, args?: any[]): void {
    if (!this._destroyed) clock.callLater(this, caller, fn, args);
  }

  clearTimer(caller: any, fn: Fn): void {
    clock.clear(this, caller, fn);
  }

  clearAllTimers(): void {
    clock.clearAll(this);
  }
}
