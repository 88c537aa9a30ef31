import { LUMA } from '../display/ColorFilter';
import { changes } from '../display/changes';
import { cover } from '../display/cover';
import { GlowFilter } from '../display/GlowFilter';
import type { Graphics } from '../display/Graphics';
import { type PictureQuad, QUAD_SIZE, QuadList, SHARP } from '../display/QuadList';
import type { Sprite } from '../display/Sprite';
import { reportFault } from '../event/fault';
import { Matrix } from '../geom/Matrix';
import { Rect } from '../geom/Rect';
import { Stage } from '../stage/Stage';
import type { TextureSource } from '../texture/Texture';
import { type Batch, CORNER_LOOK, CORNER_POINT, DOUBLE, GRAY, PLAIN, QUAD_LOOKS, QUAD_POINTS } from './Batch';
import { Clip, clockwise, type Piece } from './Clip';
import { isSolid } from './isSolid';
import { QuadCutter } from './QuadCutter';
import { type Room, Rooms } from './Rooms';
import { Tone, toneIn } from './Tone';

/** Below this a sprite can't be seen. */
const FAINT = 1 / 512;

/** Lines and soft edges reach this far beyond the bounds of what is drawn, in pixels. */
const EDGE = 8;

/** So many children of what scrolls are cells. Those that are far out of sight aren't looked into. */
const MANY = 24;

/** So many neighbours are taken over from the last picture together when none of them has changed. */
const BLOCK = 32;

/** What fills so much of the stage is the ground of a screen, or of a page in it. */
const GROUND = 0.5;

/** Glows are drawn at this share of the stage's size: they have no fine lines. */
const GLOW_SCALE = 0.5;

/** Where the last picture has a sprite with all in it, or a block of siblings, seen from the sprite that it lies in. */
class Print {
  /** The pictures for which the sprite itself and the one that it lies in were last gone through. */
  walkedIn = 0;
  seenIn = 0;
  /** Of a block: the picture that shows its last change. */
  changedIn = 0;
  quads = 0;
  quadCount = 0;
  texts = 0;
  textCount = 0;
  /** The draw that they lie in, and its slots that they need. 0: they can't be taken over. */
  draw = 0;
  slots = 0;
  clip: Clip | null = null;
  gray = false;
  /** Of a sprite that is one upright picture: what it showed. */
  picture: PictureQuad | null = null;
  opacity = 0;
}

/** What a sprite hands on to all that lies in it. */
class Scope {
  /** From the sprite's coordinates to pixels of what is drawn into. */
  readonly matrix = new Matrix();
  alpha = 1;
  tone: Tone | null = null;
  clip: Clip = EVERYWHERE;
  /** Where its quads and texts begin: in this picture, and in the last one if all of this was the same there, else below 0. */
  quads = 0;
  texts = 0;
  oldQuads = -1;
  oldTexts = -1;
  /** The picture for which its sprite was gone through before. */
  since = 0;

  copy(): Scope {
    const scope = new Scope();
    scope.matrix.copy(this.matrix);
    scope.alpha = this.alpha;
    scope.tone = this.tone;
    scope.clip = this.clip;
    return scope;
  }
}

const EVERYWHERE = new Clip(-1e9, -1e9, 1e9, 1e9);

/** A sprite that shows in another one's place in the order. */
interface Lifted {
  sprite: Sprite;
  scope: Scope;
}

/** A mask's own quads, with their way to the pixels. */
interface MaskPart {
  list: QuadList;
  matrix: Matrix;
}

/** Something that is drawn into a page first, and from there into its place. */
interface Aside {
  sprite: Sprite;
  scope: Scope;
  room: Room;
  mask: MaskPart[] | null;
}

/** Goes through the display tree and collects the quads of all that shows. */
export class Painter {
  /** The last picture lacks a ground that is on its way to the card. */
  lacksGround = false;
  private readonly scopes: Scope[] = [];
  private readonly lifted = new Map<Sprite, Lifted[]>();
  private asides: Aside[] = [];
  private readonly rooms: Rooms;
  /** From the stage to the pixels of what is being drawn into. */
  private readonly base = new Matrix();
  /** What is drawn aside right now; lifted layers can't leave it. */
  private within: Sprite | null = null;
  private level = 0;
  /** Drawings with texts: they are told when a picture shows them again. */
  private texts: Graphics[] = [];
  private oldTexts: Graphics[] = [];
  private picture = 0;
  /** Slots that the sprite needs which is gone through, and whether its quads will do for the next picture. */
  private slots = 0;
  private isFinal = true;
  private width = 0;
  private height = 0;

  constructor(
    private readonly batch: Batch,
    /** The pictures of the pages, by their numbers. */
    pageSource: (page: number) => TextureSource,
  ) {
    this.rooms = new Rooms(pageSource);
  }

  /** Collects a picture of so many pixels. */
  paint(root: Sprite, width: number, height: number, resolution: number): void {
    const { batch } = this;
    batch.clear();
    this.rooms.clear();
    this.asides.length = 0;
    this.level = 0;
    this.within = null;
    this.lacksGround = false;
    [this.texts, this.oldTexts] = [this.oldTexts, this.texts];
    this.texts.length = 0;
    cover.find(Stage.width, Stage.height);
    const isSame = this.base.a === resolution && this.width === width && this.height === height;
    this.width = width;
    this.height = height;
    this.base.setTo(resolution, 0, 0, resolution, 0, 0);
    batch.begin('normal', -1, 0, width, height, true);
    const scope = new Scope();
    scope.matrix.copy(this.base);
    scope.clip = new Clip(0, 0, width, height);
    if (isSame) scope.oldQuads = scope.oldTexts = 0;
    scope.since = this.picture;
    // What changes from here on is for the next picture.
    this.picture = changes.picture++;
    this.visit(root, scope, 0);
    this.lifted.clear();
    while (this.asides.length) this.paintAsides();
    batch.end();
  }

  private visit(s: Sprite, up: Scope, depth: number): void {
    const alpha = up.alpha * s.alpha * s.strength;
    if (!s.visible || alpha < FAINT || s.isMask) return;
    if (this.level) {
      this.enter(s, up, alpha, depth, null);
      return;
    }
    s.print ??= new Print();
    const print = s.print as Print;
    if (!s.hasChangedSince(up.since) && wasSeen(s, up) && this.takeOver(print, up)) return;
    if (!this.addLeaf(print, s, up, alpha)) this.renew(print, s, up, alpha, depth);
  }

  /** Draws a sprite anew, or a block of its children, and notes where all of it lies. */
  private renew(print: Print, s: Sprite, up: Scope, alpha: number, depth: number, firstChild = -1): void {
    const { batch, slots, isFinal } = this;
    const first = batch.count;
    const firstText = this.texts.length;
    const { drawIndex } = batch;
    this.slots = 0;
    this.isFinal = true;
    if (firstChild >= 0) this.visitChildren(s, firstChild, firstChild + BLOCK, up, depth);
    else this.enter(s, up, alpha, depth, print);
    print.picture = null;
    // What was cut away needs its picture no longer.
    const needed = batch.count > first ? this.slots : 0;
    const draw = this.isFinal && drawIndex === batch.drawIndex ? batch.open().id : 0;
    this.slots = slots;
    this.isFinal &&= isFinal;
    this.note(print, up, first, firstText, needed, draw);
  }

  /** Notes where a sprite or a block lies: all quads and texts from these on. */
  private note(print: Print, up: Scope, firstQuad: number, firstText: number, slots: number, draw: number): void {
    print.seenIn = print.walkedIn = this.picture;
    print.quads = firstQuad - up.quads;
    print.quadCount = this.batch.count - firstQuad;
    print.texts = firstText - up.texts;
    print.textCount = this.texts.length - firstText;
    print.slots = slots;
    print.draw = draw;
    this.slots |= slots;
  }

  /** Leaves that in which nothing has changed as the last picture shows it. */
  private takeOver(print: Print, up: Scope): boolean {
    if (!print.draw || up.oldQuads < 0) return false;
    const { batch, texts, oldTexts } = this;
    const firstText = up.oldTexts + print.texts;
    for (let i = 0; i < print.textCount; i++) if (!oldTexts[firstText + i]!.keepTexts()) return false;
    const { count } = batch;
    if (print.quadCount && !batch.keep(up.oldQuads + print.quads, print.quadCount, print.draw, print.slots))
      return false;
    print.seenIn = this.picture;
    print.quads = count - up.quads;
    print.texts = texts.length - up.texts;
    for (let i = 0; i < print.textCount; i++) texts.push(oldTexts[firstText + i]!);
    this.slots |= print.slots;
    return true;
  }

  /**
   * Most sprites are one upright picture with nothing in it. False: there is more to this one, or it isn't seen whole.
   * All of it is done here, since each fraction that is handed on to another function would become garbage.
   */
  private addLeaf(print: Print, s: Sprite, up: Scope, alpha: number): boolean {
    const { matrix: m, clip, tone } = up;
    const quad = s.ownGraphics?.picture;
    if (!quad || s.numChildren || tone || s.drawsGray || s.filters || s.clipRect || s.mask || s.lifted) return false;
    const own = s.localMatrix;
    if (own.b || own.c || m.b || m.c || clip.pieces || this.lifted.size) return false;
    const a = m.a * own.a;
    const d = m.d * own.d;
    const tx = m.a * own.tx + m.tx;
    const ty = m.d * own.ty + m.ty;
    const x0 = a * quad.left + tx;
    const x1 = a * quad.right + tx;
    const y0 = d * quad.top + ty;
    const y1 = d * quad.bottom + ty;
    const { left, top, right, bottom } = clip;
    if (x0 < left || x1 < left || x0 > right || x1 > right) return false;
    if (y0 < top || y1 < top || y0 > bottom || y1 > bottom) return false;
    const { batch } = this;
    const slot = batch.slotOf(quad.source);
    const opacity = Math.min(255, Math.round(alpha * quad.alpha * 255));
    if (slot < 0 || opacity <= 0) return false;
    batch.reserve(1);
    const { count, scaleX, scaleY, originX, originY } = batch;
    // Then its look lies in its place already.
    const hasOnlyMoved =
      print.picture === quad &&
      print.opacity === opacity &&
      print.slots === 1 << slot &&
      print.quads === count - up.quads &&
      up.oldQuads === up.quads &&
      wasSeen(s, up);
    const points = batch.points.floats;
    const at = (hasOnlyMoved ? batch.move() : batch.add()) * QUAD_POINTS;
    points[at] = points[at + 6] = x0 * scaleX + originX;
    points[at + 1] = points[at + 3] = y0 * scaleY + originY;
    points[at + 2] = points[at + 4] = x1 * scaleX + originX;
    points[at + 5] = points[at + 7] = y1 * scaleY + originY;
    this.note(print, up, count, this.texts.length, 1 << slot, batch.open().id);
    if (hasOnlyMoved) return true;
    print.picture = quad;
    print.opacity = opacity;
    const looks = batch.looks.words;
    const { from, to } = quad;
    const first = count * QUAD_LOOKS;
    looks[first] = from;
    looks[first + CORNER_LOOK] = (to & 0xffff) | (from & ~0xffff);
    looks[first + 2 * CORNER_LOOK] = to;
    looks[first + 3 * CORNER_LOOK] = (from & 0xffff) | (to & ~0xffff);
    for (let corner = first; corner < first + QUAD_LOOKS; corner += CORNER_LOOK) {
      looks[corner + 1] = quad.tint | (opacity << 24);
      looks[corner + 2] = slot << 24;
    }
    return true;
  }

  private enter(s: Sprite, up: Scope, alpha: number, depth: number, print: Print | null): void {
    this.scopes[depth] ??= new Scope();
    const here = this.scopes[depth]!;
    here.matrix.combine(up.matrix, s.localMatrix);
    here.alpha = alpha;
    const gray = s.drawsGray;
    here.tone = gray || s.filters ? toneIn(s, up.tone) : up.tone;
    const { clipRect } = s;
    here.clip = clipRect ? up.clip.cutToRect(here.matrix, clipRect) : up.clip;
    if (here.clip.isEmpty) return;
    here.oldQuads = here.oldTexts = -1;
    if (print && s.numChildren) {
      const clip = clipRect && here.clip;
      const isSame =
        up.oldQuads >= 0 &&
        wasSeen(s, up) &&
        !s.hasAlteredSince(up.since) &&
        print.gray === gray &&
        (clip === print.clip || (!!clip && !!print.clip && clip.equals(print.clip)));
      if (isSame) {
        here.oldQuads = up.oldQuads + print.quads;
        here.oldTexts = up.oldTexts + print.texts;
      }
      print.gray = gray;
      print.clip = clip;
      here.quads = this.batch.count;
      here.texts = this.texts.length;
      here.since = print.walkedIn;
    }
    const top = s.lifted;
    if (top && (!this.within || this.within.contains(top))) {
      const waiting = this.lifted.get(top);
      const lifted = { sprite: s, scope: here.copy() };
      if (waiting) waiting.push(lifted);
      else this.lifted.set(top, [lifted]);
      this.isFinal = false;
      top.drawAnew();
      return;
    }
    this.show(s, here, depth);
  }

  /** Shows a sprite whose scope is known: through its mask, above its glow. */
  private show(s: Sprite, here: Scope, depth: number): void {
    if (s.filters) this.addGlow(s, here);
    if (s.mask && !s.mask.destroyed) {
      this.isFinal = false;
      here.oldQuads = -1;
      const shape = this.maskShape(s, s.mask, here);
      if (!shape) return;
      here.clip = shape;
      if (shape.isEmpty) return;
    }
    this.fill(s, here, depth);
  }

  private fill(s: Sprite, here: Scope, depth: number): void {
    const drawing = s.ownGraphics;
    const first = this.level ? 0 : cover.firstSeen(s);
    if (drawing && !drawing.isEmpty() && !first) {
      try {
        const bounds = here.matrix.applyRect(drawing.ownBounds(), scratchRect);
        const { clip } = here;
        const { x, y, right, bottom } = bounds;
        if (x - EDGE < clip.right && right + EDGE > clip.left && y - EDGE < clip.bottom && bottom + EDGE > clip.top) {
          const inside =
            !clip.pieces &&
            x - EDGE >= clip.left &&
            right + EDGE <= clip.right &&
            y - EDGE >= clip.top &&
            bottom + EDGE <= clip.bottom;
          if (!this.level && drawing.hasTexts) this.texts.push(drawing);
          this.addQuads(drawing.show(), here, !inside);
        }
      } catch (fault) {
        this.isFinal = false;
        reportFault(fault, `drawing ${s.name || s.constructor.name}`);
      }
    }
    const { length } = s.children;
    if (this.level || first || length <= BLOCK) this.visitChildren(s, first, length, here, depth);
    else this.visitBlocks(s, here, depth);
    const lifted = this.lifted.size ? this.lifted.get(s) : undefined;
    if (!lifted) return;
    this.lifted.delete(s);
    this.isFinal = false;
    for (const other of lifted) this.show(other.sprite, other.scope, depth + 1);
  }

  private visitChildren(s: Sprite, from: number, to: number, here: Scope, depth: number): void {
    const { children } = s;
    const window = children.length > MANY ? s.scrollRect : null;
    const end = Math.min(to, children.length);
    for (let i = from; i < end; i++) {
      if (!window || !children[i]!.isFarFrom(window)) this.visit(children[i]!, here, depth + 1);
    }
  }

  /** Goes only into those blocks of children that have changed, or whose place among the quads has. */
  private visitBlocks(s: Sprite, here: Scope, depth: number): void {
    const { children } = s;
    const blocks = (s.childPrints as Print[]) ?? Array.from({ length: Math.ceil(children.length / BLOCK) }, newBlock);
    for (let i = 0; i < blocks.length; i++) {
      const block = blocks[i]!;
      const stays =
        block.seenIn === here.since &&
        block.changedIn <= here.since &&
        block.quads === this.batch.count - here.quads &&
        block.texts === this.texts.length - here.texts;
      if (!stays || !this.takeOver(block, here)) this.renew(block, s, here, 1, depth, i * BLOCK);
    }
    if (s.childPrints) return;
    s.childPrints = blocks;
    for (let i = 0; i < children.length; i++) children[i]!.sharedPrint = blocks[Math.floor(i / BLOCK)]!;
  }

  private addQuads(list: QuadList, { matrix, alpha, tone, clip }: Scope, cut: boolean): void {
    const { batch } = this;
    const { count, sources, tints, alphas, soft, corners, places } = list;
    const { a, b, c, d, tx, ty } = matrix;
    const { scaleX, scaleY, originX, originY } = batch;
    const isUnscaled = b === 0 && c === 0 && Math.abs(a - this.base.a) < 1e-4 && Math.abs(d - this.base.d) < 1e-4;
    batch.reserve(count);
    for (let i = 0; i < count; i++) {
      // Tweens that swing beyond their end may ask for more than all.
      const opacity = Math.min(255, Math.round(alpha * alphas[i]! * 255));
      if (opacity <= 0) continue;
      const source = sources[i]!;
      let flags = PLAIN;
      if (source) {
        flags = batch.slotOf(source);
        if (flags < 0) {
          this.isFinal = false;
          this.lacksGround ||= this.isGround(source, list, i, matrix);
          continue;
        }
        this.slots |= 1 << flags;
      } else batch.open();
      let color = tints[i]!;
      let extra = 0;
      if (tone) {
        extra = mix(tone, color);
        color = mixed;
        flags |= extra >>> 24;
        extra &= 0xffffff;
      }
      color = (color | (opacity << 24)) >>> 0;
      extra = (extra | (flags << 24)) >>> 0;
      let at = i * QUAD_SIZE;
      const edges = soft[i]!;
      let dx = 0;
      let dy = 0;
      if (edges === SHARP && isUnscaled) {
        const x = a * corners[at]! + tx;
        const y = d * corners[at + 1]! + ty;
        dx = Math.round(x) - x;
        dy = Math.round(y) - y;
      }
      if (cut) {
        cutter.take(list, i, matrix, dx, dy);
        if (cutter.isOutside(clip)) continue;
        if (!cutter.isInside(clip)) {
          cutter.cut(list, i, clip, batch, color, extra);
          continue;
        }
      }
      const index = batch.add();
      const points = batch.points.floats;
      const looks = batch.looks.words;
      let point = index * QUAD_POINTS;
      let look = index * QUAD_LOOKS;
      for (let corner = 1; corner < 16; corner <<= 1) {
        const x = corners[at]!;
        const y = corners[at + 1]!;
        points[point] = (a * x + c * y + tx + dx) * scaleX + originX;
        points[point + 1] = (b * x + d * y + ty + dy) * scaleY + originY;
        looks[look] = places[at + 2]!;
        looks[look + 1] = edges & corner ? color & 0xffffff : color;
        looks[look + 2] = extra;
        at += 3;
        point += CORNER_POINT;
        look += CORNER_LOOK;
      }
    }
  }

  /** One that has to be loaded again counts only where nothing lies below it, and what moves never does. */
  private isGround(source: TextureSource, { corners }: QuadList, i: number, { a, b, c, d }: Matrix): boolean {
    if (source.clips || (!source.picture && this.batch.count)) return false;
    const first = i * QUAD_SIZE;
    const opposite = first + QUAD_SIZE / 2;
    const area = (corners[opposite]! - corners[first]!) * (corners[opposite + 1]! - corners[first + 1]!);
    return Math.abs(area * (a * d - b * c)) > GROUND * this.width * this.height;
  }

  /** The clip that a mask makes. Null when the mask is more than a shape: then the sprite is drawn aside. */
  private maskShape(s: Sprite, mask: Sprite, here: Scope): Clip | null {
    const parts: MaskPart[] = [];
    const matrix = new Matrix();
    if (mask.parent) {
      for (let p: Sprite | null = mask.parent; p; p = p.parent) matrix.combine(p.localMatrix, matrix);
      matrix.combine(this.base, matrix);
    } else matrix.copy(here.matrix);
    collectMask(mask, matrix, parts);
    const pieces: Piece[] = [];
    let isShape = true;
    for (const { list, matrix: m } of parts) {
      for (let i = 0; i < list.count; i++) {
        pieces.push(pieceOf(list, i, m));
        const source = list.sources[i];
        if (source && isShape)
          isShape = isSolid(source, list.places[i * QUAD_SIZE + 2]!, list.places[i * QUAD_SIZE + 8]!);
      }
    }
    const box = pieces.length === 1 && pieces[0]!.fade === null ? boxIn(pieces[0]!.points) : null;
    const clip = box
      ? here.clip.cutToBox(box[0], box[1], box[2], box[3])
      : pieces.length
        ? here.clip.cutToPieces(pieces)
        : here.clip.cutToBox(0, 0, 0, 0);
    if (isShape || clip.isEmpty) return clip;
    // Without room the mask's outline has to do.
    return this.drawAside(s, here, clip, parts) ? null : clip;
  }

  private drawAside(sprite: Sprite, here: Scope, clip: Clip, mask: MaskPart[]): boolean {
    const left = Math.floor(clip.left);
    const top = Math.floor(clip.top);
    const room = this.rooms.take('mask', this.level + 1, Math.ceil(clip.right) - left, Math.ceil(clip.bottom) - top);
    if (!room) return false;
    const dx = room.x - left;
    const dy = room.y - top;
    const scope = here.copy();
    scope.alpha = 1;
    shift(scope.matrix, dx, dy);
    scope.clip = new Clip(room.x, room.y, room.x + room.width, room.y + room.height);
    if (clip.pieces) scope.clip = scope.clip.cutToPieces(clip.pieces.map((piece) => shiftPiece(piece, dx, dy)));
    for (const part of mask) shift(part.matrix, dx, dy);
    this.asides.push({ sprite, scope, room, mask });
    this.addRoom(room, left, top, room.width, room.height, here.alpha, here.clip);
    return true;
  }

  private addGlow(s: Sprite, here: Scope): void {
    for (const filter of s.filters!) {
      if (!(filter instanceof GlowFilter)) continue;
      this.isFinal = false;
      if (filter.blur <= 0) continue;
      const bounds = new Rect();
      addDrawnBounds(s, here.matrix, bounds);
      if (bounds.isEmpty) continue;
      const scale = Math.abs(here.matrix.a) + Math.abs(here.matrix.b) || 1;
      // Whole pixels of the page keep the light from trembling while the figure moves.
      const reach = Math.ceil(filter.blur * scale * GLOW_SCALE) + 2;
      const left = Math.floor(bounds.x * GLOW_SCALE) - reach;
      const top = Math.floor(bounds.y * GLOW_SCALE) - reach;
      const width = Math.ceil(bounds.right * GLOW_SCALE) + reach - left;
      const height = Math.ceil(bounds.bottom * GLOW_SCALE) + reach - top;
      const right = (left + width) / GLOW_SCALE;
      const bottom = (top + height) / GLOW_SCALE;
      const { clip } = here;
      if (
        left / GLOW_SCALE >= clip.right ||
        right <= clip.left ||
        top / GLOW_SCALE >= clip.bottom ||
        bottom <= clip.top
      )
        continue;
      const room = this.rooms.take('glow', this.level + 1, width, height);
      if (!room) continue;
      room.blur = filter.blur * scale * GLOW_SCALE;
      const scope = new Scope();
      const m = here.matrix;
      const k = GLOW_SCALE;
      scope.matrix.setTo(m.a * k, m.b * k, m.c * k, m.d * k, m.tx * k + room.x - left, m.ty * k + room.y - top);
      scope.clip = new Clip(room.x, room.y, room.x + width, room.y + height);
      const { rgb } = filter;
      scope.tone = new Tone(false, [0, 0, 0], [(rgb & 0xff) / 255, ((rgb >> 8) & 0xff) / 255, (rgb >> 16) / 255]);
      this.asides.push({ sprite: s, scope, room, mask: null });
      const x = left / k + filter.offX * scale;
      const y = top / k + filter.offY * scale;
      this.addRoom(room, x, y, width / k, height / k, here.alpha, clip);
    }
  }

  /** Draws what lies in a room of a page into its place. */
  private addRoom(room: Room, x: number, y: number, width: number, height: number, alpha: number, clip: Clip): void {
    const { source } = room;
    const list = new QuadList();
    const u0 = room.x / source.width;
    const v0 = room.y / source.height;
    const u1 = (room.x + room.width) / source.width;
    const v1 = (room.y + room.height) / source.height;
    const right = x + width;
    const bottom = y + height;
    list.quad(source, 0xffffff, 1, 0, x, y, right, y, right, bottom, x, bottom, u0, v0, u1, v1);
    const scope = new Scope();
    scope.alpha = alpha;
    scope.clip = clip;
    this.addQuads(list, scope, true);
  }

  /** Fills the rooms that the last level asked for. What is drawn there may ask for rooms on the next one. */
  private paintAsides(): void {
    const { batch, rooms } = this;
    const asides = this.asides;
    this.asides = [];
    this.level++;
    for (const kind of ['mask', 'glow'] as const) {
      const some = asides.filter((aside) => aside.room.kind === kind);
      if (!some.length) continue;
      const { page, source } = some[0]!.room;
      batch.begin('normal', page, this.level, source.width, source.height, true);
      for (const { sprite, scope, room } of some) {
        this.within = sprite;
        // Masks without a place of their own lie on the stage, wherever that is drawn now.
        this.base.copy(scope.matrix);
        baseOf(sprite, this.base);
        this.fillAside(sprite, scope, room);
        this.lifted.clear();
      }
      if (kind === 'mask') {
        batch.begin('mask', page, this.level, source.width, source.height, false);
        for (const { mask, room } of some) {
          const scope = new Scope();
          scope.clip = new Clip(room.x, room.y, room.x + room.width, room.y + room.height);
          for (const part of mask!) {
            scope.matrix.copy(part.matrix);
            this.addQuads(part.list, scope, true);
          }
        }
      } else {
        const other = rooms.blurPage(this.level);
        for (const [from, to, down] of [
          [source, other.page, 0],
          [other.source, page, 1],
        ] as const) {
          batch.begin('blur', to, this.level, source.width, source.height, true);
          for (const { room } of some) this.addBlur(room, from, down);
        }
      }
    }
  }

  private fillAside(sprite: Sprite, scope: Scope, room: Room): void {
    // The silhouette of a glow shows through the sprite's mask too.
    if (room.kind === 'glow' && sprite.mask && !sprite.mask.destroyed) {
      const shape = this.maskShape(sprite, sprite.mask, scope);
      if (!shape) return;
      scope.clip = shape;
    }
    this.fill(sprite, scope, 0);
  }

  /** A room of one page, spread over the same place of the other. */
  private addBlur(room: Room, from: TextureSource, down: number): void {
    const { batch } = this;
    batch.reserve(1);
    batch.bindFirst(from);
    const index = batch.add();
    const points = batch.points.floats;
    const looks = batch.looks.words;
    let point = index * QUAD_POINTS;
    let look = index * QUAD_LOOKS;
    const right = room.x + room.width;
    const bottom = room.y + room.height;
    for (const [x, y] of [
      [room.x, room.y],
      [right, room.y],
      [right, bottom],
      [room.x, bottom],
    ] as const) {
      points[point] = x * batch.scaleX + batch.originX;
      points[point + 1] = y * batch.scaleY + batch.originY;
      const u = Math.round((x / from.width) * 0xffff);
      const v = Math.round((y / from.height) * 0xffff);
      looks[look] = (u | (v << 16)) >>> 0;
      looks[look + 1] = 0xffffffff;
      looks[look + 2] = (Math.min(255, Math.round(room.blur * 8)) | (down ? 0xff00 : 0)) >>> 0;
      point += CORNER_POINT;
      look += CORNER_LOOK;
    }
  }
}

/** Its sprites don't know it yet while this picture comes about, so the next one goes through them in any case. */
function newBlock(): Print {
  return Object.assign(new Print(), { changedIn: changes.picture });
}

/** Whether the last picture has a sprite where its print says. In a block that was taken over, that is as old as the block's. */
function wasSeen(s: Sprite, { since }: Scope): boolean {
  const { seenIn } = s.print as Print;
  const block = s.sharedPrint as Print | null;
  return seenIn === since || (block?.seenIn === since && block.walkedIn === seenIn);
}

const scratchRect = new Rect();
const cutter = new QuadCutter();

/** The tinted colour of the last call to `mix`. */
let mixed = 0;

/** Changes a tint by a tone. Gives what is added, with the flags in the last byte; the new tint lies in `mixed`. */
function mix({ gray, mul, add }: Tone, tint: number): number {
  let r = tint & 0xff;
  let g = (tint >> 8) & 0xff;
  let b = (tint >> 16) & 0xff;
  let flags = 0;
  if (gray) {
    r = g = b = r * LUMA[0] + g * LUMA[1] + b * LUMA[2];
    flags = GRAY;
  }
  r *= mul[0];
  g *= mul[1];
  b *= mul[2];
  if (r > 255 || g > 255 || b > 255) {
    r /= 2;
    g /= 2;
    b /= 2;
    flags |= DOUBLE;
  }
  mixed = byte(r) | (byte(g) << 8) | (byte(b) << 16);
  return (byte(add[0] * 255) | (byte(add[1] * 255) << 8) | (byte(add[2] * 255) << 16) | (flags << 24)) >>> 0;
}

function byte(v: number): number {
  return v <= 0 ? 0 : v >= 255 ? 255 : Math.round(v);
}

/** The rectangle that four corners make, if they do. */
function boxIn(p: number[]): [number, number, number, number] | null {
  const left = Math.min(p[0]!, p[4]!);
  const top = Math.min(p[1]!, p[5]!);
  const right = Math.max(p[0]!, p[4]!);
  const bottom = Math.max(p[1]!, p[5]!);
  for (let i = 0; i < 8; i += 2) {
    if ((p[i] !== left && p[i] !== right) || (p[i + 1] !== top && p[i + 1] !== bottom)) return null;
  }
  return [left, top, right, bottom];
}

function collectMask(s: Sprite, up: Matrix, to: MaskPart[]): void {
  if (!s.visible || s.alpha < FAINT) return;
  const matrix = new Matrix().combine(up, s.localMatrix);
  const drawing = s.ownGraphics;
  if (drawing && !drawing.isEmpty()) to.push({ list: drawing.show(), matrix });
  for (const child of s.children) collectMask(child, matrix, to);
}

/** A quad of a mask as a piece of its shape. */
function pieceOf(list: QuadList, i: number, m: Matrix): Piece {
  const p: number[] = [];
  for (let k = 0; k < 4; k++) {
    const x = list.corners[i * QUAD_SIZE + k * 3]!;
    const y = list.corners[i * QUAD_SIZE + k * 3 + 1]!;
    p.push(m.a * x + m.c * y + m.tx, m.b * x + m.d * y + m.ty);
  }
  const soft = list.soft[i]! & 15;
  if (!soft) return { points: clockwise(p), fade: null };
  // Soft edges are full on one long side and gone on the other.
  const [from, to] = soft === 12 ? [0, 6] : [6, 0];
  const side = soft === 12 ? 2 : 4;
  const dx = p[side]! - p[from]!;
  const dy = p[side + 1]! - p[from + 1]!;
  const across = dx * (p[to + 1]! - p[from + 1]!) - dy * (p[to]! - p[from]!);
  if (!across) return { points: clockwise(p), fade: [0, 0, 0] };
  const fade = [dy / across, -dx / across, 1 + (dx * p[from + 1]! - dy * p[from]!) / across] as const;
  return { points: clockwise(p), fade };
}

function shift(m: Matrix, dx: number, dy: number): void {
  m.tx += dx;
  m.ty += dy;
}

function shiftPiece({ points, fade }: Piece, dx: number, dy: number): Piece {
  return {
    points: points.map((v, i) => v + (i % 2 ? dy : dx)),
    fade: fade && [fade[0], fade[1], fade[2] - fade[0] * dx - fade[1] * dy],
  };
}

/** Around all that a sprite draws, whatever size it was given. */
function addDrawnBounds(s: Sprite, m: Matrix, to: Rect): void {
  const drawing = s.ownGraphics;
  if (drawing && !drawing.isEmpty()) to.add(m.applyRect(drawing.ownBounds()));
  for (const child of s.children) {
    if (child.visible && child.alpha >= FAINT && !child.isMask)
      addDrawnBounds(child, new Matrix().combine(m, child.localMatrix), to);
  }
}

/** Turns a sprite's way to the pixels into that of the stage. */
function baseOf(s: Sprite, m: Matrix): void {
  const way = new Matrix();
  for (let p: Sprite | null = s; p; p = p.parent) way.combine(p.localMatrix, way);
  m.combine(m, way.invert());
}
