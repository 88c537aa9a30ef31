/*
 * Runs the painter against a small batch of four slots and checks that a picture built partly from
 * the last one shows the same as one built anew. The batch reports which words have changed, paint
 * copies just those into sent, and the quads are read back from there, so a range that is too
 * narrow shows up as stale quads. Random changes to a sprite tree are compared with paintAnew. The
 * remaining tests pin down how little work a small change may cause and which slots a draw ends up
 * with.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { ColorFilter, GlowFilter, Rect, Sprite, Stage, Texture, TextureSource } from '..';
import { textSource } from '../display/DrawnText';
import { Batch, CORNER_LOOK, QUAD_LOOKS, QUAD_POINTS } from './Batch';
import { Painter } from './Painter';

const SLOTS = 4;
const picture = () => new TextureSource({ width: 64, height: 64 } as HTMLCanvasElement, 64, 64);
/** More than the card can read in one draw. */
const textures = Array.from({ length: 6 }, () => new Texture(picture(), ''));
const page = picture();

/** Where the texts lie in their picture, and those that know that they show. */
let textQuads = [{ texture: textures[0]!, x: 0, y: 0, width: 9, height: 9, tint: 0xffffff }];
const shownTexts = new Set<object>();
// The returned object puts itself into shownTexts, a set, so a text shown twice in one picture
// counts once.
textSource.get = () => ({
  width: 9,
  height: 9,
  show() {
    shownTexts.add(this);
    return textQuads;
  },
  awaitsLetters: () => false,
});

/**
 * Touches no sprite, so nothing in the tree counts as changed. Only keepTexts, which takeOver asks
 * before it leaves quads in place, can notice the move.
 */
function moveTexts(x: number): void {
  textQuads = textQuads.map((quad) => ({ ...quad, x }));
}

let batch: Batch;
let painter: Painter;
let root: Sprite;
/** The words that the card has. It gets only those that have changed. */
let sent: { points: number[]; looks: number[] };

// Stage.root outlives each test and has to be emptied. A new painter starts with a width of 0, so
// its first picture differs in size and takes nothing over.
beforeEach(() => {
  for (const old of [...Stage.root.children]) old.destroy();
  batch = new Batch(SLOTS, ({ width }) => width > 0);
  sent = { points: [], looks: [] };
  painter = new Painter(batch, () => page);
  root = Stage.root.addChild(new Sprite());
});

/** Every quad with its picture. */
function paint(resolution = 1): unknown[] {
  shownTexts.clear();
  painter.paint(Stage.root, 720, 1280, resolution);
  for (const part of ['points', 'looks'] as const) {
    // The range counts quads, and size is the number of words in each.
    const { words, size, from, to } = batch[part];
    for (let i = from * size; i < to * size; i++) sent[part][i] = words[i]!;
  }
  const quads: unknown[] = [];
  for (const { first, count, sources, used } of batch.draws.slice(0, batch.drawCount)) {
    // The card binds each slot that is in use.
    expect(sources.filter((source, slot) => !source && used & (1 << slot))).toEqual([]);
    for (let i = first; i < first + count; i++) {
      const points = sent.points.slice(i * QUAD_POINTS, (i + 1) * QUAD_POINTS);
      const looks = sent.looks.slice(i * QUAD_LOOKS, (i + 1) * QUAD_LOOKS);
      // The top byte of a corner's third word holds the flags: 64 for a quad without a picture,
      // the low four bits for the slot.
      const flags = looks[2]! >>> 24;
      const source = flags & 64 ? null : sources[flags & 15]!;
      // Where a picture finds its slot may differ.
      const shown = looks.map((word, at) => (at % CORNER_LOOK === 2 ? word & ~(15 << 24) : word));
      // Quads without a picture, and those that show a page, get -1 here.
      quads.push([textures.findIndex((texture) => texture.source === source), points.join(), shown.join()]);
    }
  }
  return quads;
}

/** The same with nothing to take over. */
function paintAnew(): unknown[] {
  // Another resolution makes the painter drop the old places of quads and texts. Going back from 2
  // to 1 is such a change again, so the second picture is built from nothing too, at the size that
  // the tests compare.
  paint(2);
  return paint();
}

/**
 * The same seed gives the same rolls, so a failing step can be repeated. The product stays below
 * 2^53 and is exact. A seed that is a multiple of 2147483647 would give nothing but zeros.
 */
function dice(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (state * 48271) % 2147483647;
    return state % below;
  };
}

function draw(s: Sprite, roll: (below: number) => number, from = textures): void {
  s.graphics.clear();
  for (let i = roll(3); i >= 0; i--) s.graphics.drawTexture(from[roll(from.length)]!, i * 10, 0);
  if (!roll(4)) s.graphics.drawRect(0, 0, 20, 20, '#ff0000');
  if (!roll(4)) s.graphics.fillText('', 0, 30, { font: 'body', size: 9, color: '#ffffff' });
}

it.each([1, 2, 3, 4, 5, 6])('takes over from the last picture what would look the same (seed %i)', (seed) => {
  const roll = dice(seed * 7919);
  const all = [root];
  const any = () => all[roll(all.length)]!;
  const changes: ((s: Sprite) => unknown)[] = [
    (s) => s.pos(roll(700), roll(1200)),
    (s) => s.pos(roll(700), roll(1200)),
    (s) => draw(s, roll),
    (s) => draw(s, roll),
    () => moveTexts(roll(9)),
    (s) => Object.assign(s, { visible: roll(3) > 0 }),
    (s) => Object.assign(s, { alpha: roll(3) / 2 }),
    (s) => Object.assign(s, { gray: !roll(3) }),
    (s) => Object.assign(s, { rotation: roll(2) * 30 }),
    (s) => Object.assign(s, { filters: roll(3) ? null : [ColorFilter.brightness(0.5)] }),
    (s) => Object.assign(s, { scrollRect: roll(3) ? null : new Rect(roll(9), 0, 300, 300) }),
    (s) => Object.assign(s, { anchorX: 0.5, anchorY: 0.5 }),
    (s) => s.parent?.setChildIndex(s, roll(s.parent.numChildren)),
    (s) => Object.assign(s, { coversStage: !roll(4) }).size(720 * roll(2) || Number.NaN, 1280),
    (s) => {
      // Moving a sprite into one of its own descendants would close a loop in the tree.
      const place = any();
      if (s !== root && !s.contains(place)) place.addChild(s);
    },
    (s) => s !== root && s.removeSelf(),
    (s) => {
      // This mask has no parent, so the painter places it by the matrix of the sprite that it
      // masks.
      const mask = new Sprite();
      mask.graphics.drawRect(0, 0, 50 + roll(50), 50, '#000000');
      s.mask = roll(3) ? null : mask;
    },
    (s) => {
      const top = s.parent?.children.at(-1);
      s.liftTo(roll(3) && top && top !== s ? top : null);
    },
  ];
  // Each new sprite goes into one that exists already, which gives a tree of random depth.
  for (let i = 0; i < 40; i++) {
    const s = any().addChild(new Sprite().pos(roll(300), roll(300)));
    draw(s, roll);
    all.push(s);
  }
  for (let step = 1; step <= 600; step++) {
    const change = changes[roll(changes.length)]!;
    change(any());
    // paint empties shownTexts first, so the size has to be read after it. It shows whether texts
    // that were taken over were told that they show again.
    const kept = [...paint(), shownTexts.size];
    // What was taken over has to last for several pictures.
    if (step % 6 === 0) expect(kept, `step ${step}: ${change}`).toEqual([...paintAnew(), shownTexts.size]);
  }
});

it('goes only through what has changed', () => {
  const rows = Array.from({ length: 5 }, () => root.addChild(new Sprite()));
  const cells = rows.flatMap((row) => Array.from({ length: 5 }, () => row.addChild(new Sprite())));
  for (const cell of cells) cell.graphics.drawTexture(textures[0]!, 0, 0);
  paint();
  paint();
  const looks = [...rows, ...cells].map((s) => vi.spyOn(s, 'localMatrix', 'get'));
  // Cell 12 lies in row 12 / 5 = 2. That row has to be entered to reach it, while the other rows
  // are taken over before their matrix is read.
  cells[12]!.x = 5;
  paint();
  const seen = [...rows, ...cells].filter((_, i) => looks[i]!.mock.calls.length);
  expect(seen).toEqual([rows[2], cells[12]]);
});

it.each([1, 2, 3])('takes over whole blocks of many siblings that would look the same (seed %i)', (seed) => {
  const roll = dice(seed * 7919);
  // No more textures than slots, so that one draw can hold them all. What is spread over two draws
  // can't be taken over.
  const few = textures.slice(0, SLOTS);
  const all = Array.from({ length: 150 }, () => root.addChild(new Sprite()).pos(roll(600), roll(1200)));
  for (const s of all) draw(s, roll, few);
  // Makes 151 children, which the painter splits into five blocks of up to 32.
  const screen = root.addChildAt(new Sprite().size(720, 1280), 75);
  const changes: ((s: Sprite) => unknown)[] = [
    (s) => s.pos(roll(900), roll(1200)),
    (s) => draw(s, roll, few),
    (s) => Object.assign(s, { visible: !s.visible }),
    (s) => s.parent && root.setChildIndex(s, roll(root.numChildren)),
    (s) => (s.parent ? s.removeSelf() : root.addChildAt(s, roll(root.numChildren))),
    (s) => s.liftTo(s.lifted ? null : root.children.at(-1)!),
    () => Object.assign(screen, { coversStage: !screen.coversStage }),
    () => moveTexts(roll(9)),
  ];
  for (let step = 1; step <= 400; step++) {
    const change = changes[roll(changes.length)]!;
    change(all[roll(all.length)]!);
    const kept = [...paint(), shownTexts.size];
    if (step % 6 === 0) expect(kept, `step ${step}: ${change}`).toEqual([...paintAnew(), shownTexts.size]);
  }
});

it('gives the card only new points for what has moved', () => {
  const all = Array.from({ length: 3 }, () => root.addChild(new Sprite()));
  for (const s of all) s.graphics.drawTexture(textures[0]!, 0, 0);
  paint();
  // Changes add up: the step with alpha keeps the x of the one before. A range that ends before it
  // begins counts as 0.
  const changed = (change: Partial<Sprite>) => {
    Object.assign(all[1]!, change);
    paint();
    return [batch.points, batch.looks].map(({ from, to }) => Math.max(0, to - from));
  };
  // A move rewrites the corner points alone. Opacity is part of the looks, so a new alpha needs
  // both, and no change sends nothing.
  expect([changed({ x: 5 }), changed({ alpha: 0.5 }), changed({})]).toEqual([
    [1, 0],
    [1, 1],
    [0, 0],
  ]);
});

it('asks only the neighbours of what has changed among many', () => {
  const all = Array.from({ length: 200 }, () => root.addChild(new Sprite()));
  for (const s of all) s.graphics.drawTexture(textures[0]!, 0, 0);
  const moveOne = () => {
    all[100]!.x++;
    paint();
  };
  // New blocks count as changed in the picture after the one that made them, and are gone through
  // once more there. Only then can they be taken over.
  for (let i = 0; i < 3; i++) moveOne();
  const asked = all.map((s) => vi.spyOn(s, 'hasChangedSince'));
  moveOne();
  // Sprite 100 lies in block 3, which holds 96 to 127. Those 32 are asked, and the other blocks
  // are taken over whole.
  expect(asked.flatMap(({ mock }, i) => (mock.calls.length ? i : [])).length).toBeLessThan(40);
});

it('forgets the picture of what lies just beyond the edge', () => {
  const group = root.addChild(new Sprite());
  const [seen, beyond, other] = [group, group, root].map((parent, i) => {
    const s = parent.addChild(new Sprite());
    s.graphics.drawTexture(textures[i]!, 0, 0);
    return s;
  });
  // The picture is 64 wide, so its right edge lies at -2. That is near enough to be looked at, as
  // edges may reach 8 pixels further, but the quad is cut away. It has asked for a slot by then,
  // which its group must not go on needing.
  beyond!.x = -66;
  paint();
  for (const s of [seen!, other!, other!]) {
    s.x++;
    expect(paint()).toHaveLength(2);
  }
});

it('blurs the glow itself, whatever else the frame shows', () => {
  // Three pictures here and the figure's own fill all four slots before the blur begins.
  for (const texture of textures.slice(0, 3)) root.addChild(new Sprite()).graphics.drawTexture(texture, 0, 0);
  const figure = root.addChild(new Sprite());
  figure.graphics.drawTexture(textures[3]!, 0, 0);
  figure.filters = [new GlowFilter('#ff0000', 8)];
  paint();
  const blurs = batch.passes.filter(({ kind }) => kind === 'blur');
  // The shader of a blur reads the first slot only.
  expect(blurs.map(({ firstDraw }) => batch.draws[firstDraw]!.sources[0] === page)).toEqual([true, true]);
});

it('forgets which pictures an empty draw had when it begins with others', () => {
  const [first, beyond, ...others] = Array.from({ length: SLOTS + 1 }, () => new Texture(picture(), ''));
  const fresh = others.pop()!;
  const old = root.addChild(new Sprite());
  // Four pictures fill every slot of the draw, and fresh is the fifth.
  for (const texture of [first!, beyond!, ...others]) old.graphics.drawTexture(texture, 0, 0);
  paint();
  old.visible = false;
  const figure = root.addChild(new Sprite());
  // Asks for a slot but leaves no quad, so the draw is still empty when fresh needs a slot.
  figure.graphics.drawTexture(beyond!, -66, 0);
  figure.graphics.drawTexture(fresh, 0, 0);
  const other = root.addChild(new Sprite());
  other.graphics.drawTexture(fresh, 0, 0);
  for (let i = 0; i < 3; i++) {
    other.x++;
    // The two quads are those with fresh, from figure and from other.
    expect(paint()).toHaveLength(2);
  }
});
