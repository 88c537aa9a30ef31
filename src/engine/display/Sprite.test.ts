import { beforeEach, expect, it } from 'vitest';
import { clock, Graphics, Point, Polygon, Rect, Sprite, SpriteLayer, Stage } from '..';

let root: Sprite;

beforeEach(() => {
  Stage.root.removeChildren();
  root = Stage.root.addChild(new Sprite());
});

function box(x: number, y: number, w: number, h: number): Sprite {
  return new Sprite().size(w, h).pos(x, y);
}

it('finds its place through scaled, turned and scrolled parents, and back', () => {
  const outer = root.addChild(box(100, 50, 200, 200)).scale(2);
  outer.scrollRect = new Rect(10, 20, 100, 100);
  const inner = outer.addChild(box(30, 40, 20, 10));
  inner.rotation = 90;
  inner.anchorX = 0.5;
  inner.anchorY = 0.5;
  const middle = inner.localToGlobal(new Point(10, 5));
  expect([middle.x, middle.y]).toEqual([140, 90]);
  const corner = inner.localToGlobal(new Point(0, 0));
  expect([corner.x, corner.y].map(Math.round)).toEqual([150, 70]);
  const back = inner.globalToLocal(corner);
  expect([back.x, back.y].map(Math.round)).toEqual([0, 0]);
});

it('grows about its middle, wherever its pivot lies', () => {
  const s = root.addChild(box(100, 100, 40, 20)).scale(2);
  s.anchorX = 1;
  s.scrollRect = new Rect(7, 5, 40, 20);
  const middle = () => s.localToGlobal(new Point(27, 15));
  const before = middle();
  s.zoom = 1.5;
  expect(middle()).toEqual(before);
  expect(s.localToGlobal(new Point(7, 5))).toEqual(new Point(before.x - 60, before.y - 30));
  s.rotation = 90;
  s.zoom = 1;
  const turned = middle();
  s.zoom = 0.5;
  expect(middle().x).toBeCloseTo(turned.x);
  expect(middle().y).toBeCloseTo(turned.y);
});

it('is as large as its content until a size is set', () => {
  const s = root.addChild(new Sprite());
  s.graphics.drawRect(10, 10, 30, 20, '#ffffff');
  s.addChild(box(50, 0, 25, 5));
  expect([s.width, s.height]).toEqual([65, 30]);
  s.anchorX = 1;
  expect(s.getBounds().x).toBe(-55);
  s.addChild(box(90, 0, 10, 5));
  expect(s.getBounds().x).toBe(-80);
  s.width = 12;
  expect([s.width, s.height]).toEqual([12, 30]);
});

it('keeps layers in the order of their depths, whoever comes first', () => {
  const depths = () => root.children.map((c) => (c instanceof SpriteLayer ? c.depth : 'x'));
  const top = root.addChild(new SpriteLayer(70));
  root.addChild(new SpriteLayer(1));
  root.addChild(new Sprite());
  root.addChild(new SpriteLayer(20));
  expect(depths()).toEqual([1, 20, 70, 'x']);
  root.setChildIndex(top, 0);
  expect(depths()).toEqual([1, 20, 70, 'x']);
});

it('makes its parts once, when it first joins a parent, and tells when it is displayed', () => {
  const heard: string[] = [];
  class Panel extends Sprite {
    readonly rows = ['a'];
    override createChildren(): void {
      heard.push(`made ${this.rows}`);
      this.addChild(new Sprite()).on('display', null, () => heard.push('part displayed'));
    }
  }
  const panel = new Panel();
  const holder = new Sprite();
  holder.addChild(panel);
  expect(heard).toEqual(['made a']);
  root.addChild(holder);
  panel.removeSelf();
  expect(panel.displayedInStage).toBe(false);
  root.addChild(panel);
  expect(heard).toEqual(['made a', 'part displayed', 'part displayed']);
});

it('takes everything with it when it is destroyed', () => {
  const heard: string[] = [];
  const say = (word: string) => heard.push(word);
  const s = root.addChild(new Sprite());
  const child = s.addChild(new Sprite());
  child.frameLoop(1, null, say, ['tick']);
  child.on('destroyed', null, say, ['gone']);
  clock.advance(40);
  s.destroy();
  s.destroy();
  s.timerOnce(10, null, say, ['late']);
  clock.advance(200);
  expect(heard).toEqual(['tick', 'gone']);
  expect([child.destroyed, s.parent, root.numChildren]).toEqual([true, null, 0]);
});

it('destroys what joins a destroyed sprite', () => {
  const closed = new Sprite();
  closed.destroy();
  expect(closed.addChild(new Sprite()).destroyed).toBe(true);
});

it('refuses to lie in itself', () => {
  const s = root.addChild(new Sprite());
  expect(() => s.addChild(root)).toThrow();
});

it.each<[string, (s: Sprite, child: Sprite) => void, x: number, found: 'self' | 'child' | null]>([
  ['takes nothing while nobody listens', () => {}, 50, null],
  ['takes taps on its size once someone listens', (s) => s.on('click', null, () => {}), 50, 'self'],
  ['gives them to its child first', (s, c) => [s, c].forEach((x) => void x.on('click', null, () => {})), 5, 'child'],
  [
    'lets them through where it is empty',
    (s) => {
      s.mouseEnabled = true;
      s.mouseThrough = true;
    },
    50,
    null,
  ],
  [
    'counts what its child draws as its own',
    (s) => {
      s.mouseEnabled = true;
      s.mouseThrough = true;
    },
    5,
    'self',
  ],
  [
    'keeps them from its children when it is switched off',
    (s, c) => {
      c.mouseEnabled = true;
      s.mouseEnabled = false;
    },
    5,
    null,
  ],
  [
    'takes none when it is disabled',
    (s) => {
      s.mouseEnabled = true;
      s.disabled = true;
    },
    50,
    null,
  ],
  [
    'counts an area of its own',
    (s) => {
      s.mouseEnabled = true;
      s.hitArea = new Polygon([40, 0, 60, 0, 50, 20]);
    },
    42,
    null,
  ],
  [
    'takes none where it is clipped',
    (s) => {
      s.mouseEnabled = true;
      s.scrollRect = new Rect(0, 0, 20, 20);
    },
    50,
    null,
  ],
  [
    'takes none outside its mask',
    (s) => {
      s.mouseEnabled = true;
      s.mask = new Sprite();
      s.mask.graphics.drawRect(0, 0, 20, 20, '#000000');
    },
    50,
    null,
  ],
])('%s', (_, prepare, x, found) => {
  const s = root.addChild(box(0, 0, 100, 100));
  const child = s.addChild(new Sprite());
  child.graphics.drawRect(0, 0, 10, 10, '#ffffff');
  prepare(s, child);
  const hit = Stage.root.findHit(x, 8);
  expect(hit && (hit === s ? 'self' : 'child')).toBe(found);
});

it('draws shapes as quads whose soft edge lies around the given size', () => {
  const g = new Graphics();
  g.drawPoly(0, 0, [0, 0, 100, 0, 100, 100, 50, 50, 0, 100], '#ff0000');
  const list = g.show();
  let area = 0;
  for (let i = 0; i < list.count; i++) {
    if (list.soft[i]) continue;
    const c = list.corners.subarray(i * 12, i * 12 + 12);
    for (let a = 0, b = 9; a < 12; b = a, a += 3) area += (c[b]! * c[a + 1]! - c[a]! * c[b + 1]!) / 2;
  }
  expect(area).toBeGreaterThan(7200);
  expect(area).toBeLessThan(7500);
  expect(g.getBounds().width).toBe(100);
});
