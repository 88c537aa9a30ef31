/*
 * Runs the engine in a real browser and checks the colours that end up on the canvas. One screen
 * is opened for all tests and shared by them, while each test builds its sprites under a fresh
 * root that is destroyed afterwards. Most tests go through look(), which draws the stage, copies
 * the canvas and reads single pixels at stage coordinates. Whatever a test changes outside its
 * root, such as the size of the stage, the fault sink or a browser prototype, it has to put back
 * itself.
 */
import { afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import {
  ColorFilter,
  clock,
  GlowFilter,
  Rect,
  Sprite,
  SpriteLayer,
  Stage,
  setFaultSink,
  TextInput,
  Texture,
  TextureSource,
} from '..';
import { openStage } from '../main';
import type { Screen } from './Screen';

let screen: Screen;
let root: Sprite;

beforeAll(async () => {
  document.body.style.margin = '0';
  const frame = document.createElement('div');
  // The tests count on this size: the popup that covers the stage has it too, and tests that
  // change the height return to 1280.
  frame.style.cssText = 'position:relative;width:720px;height:1280px';
  document.body.append(frame);
  screen = (await openStage(frame))!;
  // From here on the tests move time themselves, with clock.step() and clock.advance().
  clock.stop();
});

beforeEach(() => {
  root = Stage.root.addChild(new Sprite());
});

afterEach(() => root.destroy());

/** A picture of one colour, or one that a pen draws. */
function picture(width: number, height: number, draw: string | ((pen: CanvasRenderingContext2D) => void)): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d')!;
  if (typeof draw === 'string') {
    pen.fillStyle = draw;
    pen.fillRect(0, 0, width, height);
  } else draw(pen);
  return new Texture(new TextureSource(canvas, width, height), '');
}

/** Draws the stage and tells the colours at some points, as "rrggbb". */
function look(...points: [x: number, y: number][]): string[] {
  // draw() skips a stage without changes, so a change that goes uncounted shows up here as old
  // colours.
  screen.draw();
  const copy = document.createElement('canvas');
  copy.width = screen.canvas.width;
  copy.height = screen.canvas.height;
  const pen = copy.getContext('2d')!;
  pen.drawImage(screen.canvas, 0, 0);
  return points.map(([x, y]) => {
    const k = Stage.resolution;
    // Points are in stage units. At a resolution of 2 the point 10, 10 reads the canvas pixel 20,
    // 20.
    const { data } = pen.getImageData(Math.floor(x * k), Math.floor(y * k), 1, 1);
    return [...data.slice(0, 3)].map((v) => v.toString(16).padStart(2, '0')).join('');
  });
}

function box(x: number, y: number, w: number, h: number, color: string): Sprite {
  const s = new Sprite().pos(x, y);
  s.graphics.drawRect(0, 0, w, h, color);
  return s;
}

// Alpha goes to each shape by itself, not to the child as a whole. Green at 0.4 over red gives
// 996600, and blue at 0.4 over that 5c3d66; faded as a whole, the circle would hide the green
// first and give 990066.
it('draws pictures, shapes and children in their order', () => {
  root.graphics.drawTexture(picture(10, 10, '#ff0000'), 0, 0, 90, 90);
  const child = root.addChild(new Sprite()).pos(50, 50).scale(2);
  child.graphics.drawRect(0, 0, 20, 20, '#00ff00');
  child.graphics.drawCircle(10, 10, 5, '#0000ff');
  child.alpha = 0.4;
  expect(look([10, 10], [52, 52], [70, 70], [95, 95])).toEqual(['ff0000', '996600', '5c3d66', '000000']);
});

it('keeps the edges of a stretched picture and repeats a pattern', () => {
  const frame = picture(30, 30, (pen) => {
    pen.fillStyle = '#ff0000';
    pen.fillRect(0, 0, 30, 30);
    pen.fillStyle = '#0000ff';
    pen.fillRect(10, 10, 10, 10);
  });
  // The outer 10 pixels keep their size, so blue runs from 10 to 190 across. Stretched evenly it
  // would begin only at 67, and the point at 13 would be red.
  root.graphics.drawTexture(frame, 0, 0, 200, 100, { grid: '10,10,10,10' });
  // The third copy starts at 60 and is cut at 75: 73 falls on 13 in the picture, which is blue,
  // and 77 on nothing. Row 235 lies below the single row of copies.
  root.graphics.fillTexture(frame, 0, 200, 75, 100, 'repeat-x');
  expect(look([7, 50], [13, 50], [187, 87], [193, 50])).toEqual(['ff0000', '0000ff', '0000ff', 'ff0000']);
  expect(look([45, 215], [73, 215], [77, 215], [45, 235])).toEqual(['0000ff', '0000ff', '000000', '000000']);
});

it('changes colours on the way down: grey, darker with some red, brighter', () => {
  root.graphics.drawTexture(picture(4, 4, '#ff0000'), 0, 0, 10, 10);
  root.graphics.drawRect(10, 0, 10, 10, '#ff0000');
  root.gray = true;
  const bright = root.addChild(box(20, 0, 10, 10, '#404040'));
  bright.filters = [ColorFilter.brightness(1.5)];
  // Red weighs 0.299 in the grey, and 0.299 * 255 is 76, or 4c. 0x40 times 1.5 is 0x60.
  expect(look([5, 5], [15, 5], [25, 5])).toEqual(['4c4c4c', '4c4c4c', '606060']);
  root.gray = false;
  root.filters = [new ColorFilter([0.4, 0, 0, 0, 136, 0, 0.4, 0, 0, 0, 0, 0, 0.4, 0, 0, 0, 0, 0, 1, 0])];
  // The filter of the child comes first, then that of its parent: 64 * 1.5 = 96, then 96 * 0.4 +
  // 136 = 174, or ae. The other way round red would be f2.
  expect(look([5, 5], [25, 5])).toEqual(['ee0000', 'ae2626']);
  // This matrix swaps red and green, which cannot be put as grey or not, times a colour, plus a
  // colour.
  expect(() => new ColorFilter([0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0])).toThrow();
});

it('clips lists in lists, turned ones too', () => {
  const list = root.addChild(new Sprite()).pos(100, 100);
  // The window stays at 100, 100 on the stage while its content moves up by 50, so the row at 100
  // in the list appears at 150. Its own window would reach to 250 across, but the list ends it at
  // 200.
  list.scrollRect = new Rect(0, 50, 100, 100);
  const row = list.addChild(new Sprite()).pos(50, 100);
  row.scrollRect = new Rect(0, 0, 100, 20);
  row.addChild(box(-50, -50, 300, 300, '#ffffff'));
  expect(look([145, 160], [155, 160], [199, 169], [201, 160], [155, 171])).toEqual([
    '000000',
    'ffffff',
    'ffffff',
    '000000',
    '000000',
  ]);
  // The row now runs downwards from 150, 150 and its 20 pixels of height reach to the left, from
  // 150 to 130. The list still cuts it at 200 below.
  row.rotation = 90;
  expect(look([145, 160], [131, 198], [129, 160], [151, 160])).toEqual(['ffffff', 'ffffff', '000000', '000000']);
});

it('shows only what its mask covers: a bar, a circle, the shape of a picture', () => {
  const bar = root.addChild(box(0, 0, 100, 100, '#ffffff'));
  const mask = new Sprite();
  mask.graphics.drawTexture(picture(8, 8, '#000000'), 0, 0, 30, 100);
  bar.mask = mask;
  expect(look([29, 50], [31, 50])).toEqual(['ffffff', '000000']);
  // The mask is redrawn without being set again: the masked sprite has to follow its changes.
  mask.graphics.clear();
  mask.graphics.drawCircle(50, 50, 40, '#000000');
  expect(look([50, 50], [50, 12], [50, 88], [20, 20])).toEqual(['ffffff', 'ffffff', 'ffffff', '000000']);
  const half = picture(8, 8, (pen) => {
    pen.fillStyle = 'rgba(0,0,0,0.4)';
    pen.fillRect(0, 0, 8, 8);
  });
  mask.graphics.clear();
  mask.graphics.drawTexture(half, 0, 0, 50, 50);
  bar.addChild(box(10, 10, 10, 10, '#ff0000'));
  // The bar and its child are masked as one picture. Were each masked alone, white would shine
  // through the red and give a33d3d instead of 660000.
  expect(look([5, 5], [15, 15], [55, 5])).toEqual(['666666', '660000', '000000']);
  // A mask with a place of its own stays there when the masked sprite moves.
  root.addChild(mask);
  bar.x = 40;
  // The bar now starts at 40 and the mask still ends at 50, so only the strip between them shows.
  expect(look([35, 5], [45, 5], [55, 5])).toEqual(['000000', '666666', '000000']);
  bar.mask = null;
  expect(look([55, 5])).toEqual(['ffffff']);
});

it('lets a figure glow around its edge', () => {
  const figure = root.addChild(box(100, 100, 50, 50, '#ffffff'));
  figure.filters = [new GlowFilter('#ff0000', 8)];
  // The second point lies 3 pixels outside the box, the third 20, which is beyond the reach of 8.
  const [inside, edge, far] = look([125, 125], [97, 125], [80, 125]);
  expect(inside).toBe('ffffff');
  // Leaves the strength open, from 40 to ff, but allows no green or blue.
  expect(edge).toMatch(/^[4-9a-f].0000$/);
  expect(far).toBe('000000');
});

it('shows half transparent pictures as they are, however they were read', async () => {
  const half = picture(8, 8, 'rgba(255,0,0,0.4)').source.picture as HTMLCanvasElement;
  const file = await new Promise<Blob>((done) => half.toBlob((blob) => done(blob!)));
  const bitmap = new Texture(new TextureSource(await createImageBitmap(file), 8, 8), '');
  root.graphics.drawTexture(bitmap, 0, 0, 10, 10);
  // 0.4 of 255 is 102, or 66. Colours multiplied with alpha twice would give 29.
  expect(look([5, 5])).toEqual(['660000']);
});

it('draws lifted layers of all cells together, each clipped and faded as its cell', () => {
  const cells = root.addChild(new Sprite());
  cells.scrollRect = new Rect(0, 0, 100, 100);
  const top = root.addChild(new Sprite());
  const first = cells.addChild(new Sprite());
  const layer = first.addChild(new SpriteLayer(2));
  layer.addChild(box(0, 0, 300, 20, '#ff0000'));
  cells.addChild(box(0, 0, 50, 20, '#0000ff'));
  // Before it is lifted, the layer lies in its cell, under the blue box of the later sibling.
  expect(look([10, 10], [60, 10], [110, 10])).toEqual(['0000ff', 'ff0000', '000000']);
  layer.liftTo(top);
  first.alpha = 0.4;
  // Now red lies above the blue, at the 0.4 of its cell: 66 of red over 99 of blue. It still ends
  // at 100, although its new parent has no window of its own.
  expect(look([10, 10], [60, 10], [110, 10])).toEqual(['660099', '660000', '000000']);
  first.visible = false;
  expect(look([60, 10])).toEqual(['000000']);
});

it('shows all texts that came in one frame', () => {
  const write = (color: string, x: number) => {
    const text = root.addChild(new Sprite()).pos(x, 0);
    text.graphics.fillText('■', 0, 0, { font: 'body', size: 60, color });
  };
  write('#ff0000', 0);
  // Draws without reading a point, so that the first text is already there when two more come in a
  // single frame.
  look();
  write('#00ff00', 100);
  write('#0000ff', 200);
  expect(look([30, 36], [130, 36], [230, 36])).toEqual(['ff0000', '00ff00', '0000ff']);
});

it('keeps a text that stands still while others come and go', () => {
  const write = (text: string, y: number) => {
    const line = root.addChild(new Sprite()).pos(0, y);
    line.graphics.fillText(text, 0, 0, { font: 'body', size: 60, color: '#ff0000' });
    return line;
  };
  write('■', 0);
  // Longer than the place of a text is kept that nobody sees.
  for (let i = 0; i < 80; i++) {
    // A different character each time makes every text a new one. Over the 80 rounds of 100 ms the
    // first text is never touched, yet must still be drawn right at the end.
    const other = write(`${String.fromCharCode(0x4e00 + i)}口`, 100);
    clock.step(100);
    screen.draw();
    other.destroy();
  }
  expect(look([30, 36])).toEqual(['ff0000']);
});

it('leaves out what lies under a full screen, once that stands in its place', () => {
  const scene = root.addChild(box(0, 0, 100, 100, '#ff0000'));
  const popup = root.addChild(new Sprite().size(720, 1280));
  // Counts the quads of the last picture drawn; draw() leaves the number as it was if nothing has
  // changed.
  const quads = () => {
    screen.draw();
    return screen.stats.quads;
  };
  popup.graphics.drawRect(0, 0, 720, 1280, '#0000ff');
  popup.coversStage = true;
  // One quad is the popup alone. Half clear or moved by 10 it no longer hides everything, so the
  // scene counts again.
  expect([quads(), scene.isSeen, popup.isSeen]).toEqual([1, false, true]);
  popup.alpha = 0.5;
  expect([quads(), scene.isSeen]).toEqual([2, true]);
  popup.alpha = 1;
  popup.y = 10;
  expect(quads()).toBe(2);
  popup.y = 0;
  expect(quads()).toBe(1);
  popup.destroy();
  expect([quads(), scene.isSeen]).toEqual([1, true]);
});

it('keeps the last picture while the next ground goes to the card, but not for long', () => {
  // A sprite that hides the outer screen by name within this test; look() still draws with the
  // outer one.
  const screen = root.addChild(new Sprite());
  /** What is seen one after the other. */
  const change = (color: string, isLost = false) => {
    const texture = picture(720, 1580, color);
    texture.source.restore = () => true;
    if (isLost) texture.source.destroy();
    screen.graphics.clear();
    screen.graphics.drawTexture(texture, 0, 0);
    // 90 steps of 16 ms make 1440 ms, longer than the 1000 that the last picture may stay.
    const seen = Array.from({ length: 90 }, () => {
      clock.step(16);
      return look([360, 1000])[0];
    });
    // Keeps the first of each run of equal colours, so what remains is the order in which they
    // were seen.
    return seen.filter((one, i) => one !== seen[i - 1]);
  };
  // Its result is not checked, since it may begin with whatever an earlier test left on the
  // canvas.
  change('#ff0000');
  expect(change('#00ff00')).toEqual(['ff0000', '00ff00']);
  // The lost picture never comes: green is held for a second, then the stage is drawn without it
  // and is black.
  expect(change('#0000ff', true)).toEqual(['00ff00', '000000']);
  root.addChildAt(box(0, 0, 720, 1280, '#ffffff'), 0);
  // The wait was used up in the step before and does not begin anew while a ground is still
  // missing, so white shows at once.
  expect(change('#0000ff', true)).toEqual(['ffffff']);
  expect(change('#00ff00')).toEqual(['ffffff', '00ff00']);
  // White must not flash up between the two, although the box lies below: the last picture stays
  // until the blue one is there.
  expect(change('#0000ff')).toEqual(['00ff00', '0000ff']);
});

it('shows the others at once when a canvas of a new size has lost its picture and a ground is missing', () => {
  const texture = picture(720, 1580, '#ff0000');
  texture.source.restore = () => true;
  texture.source.destroy();
  root.graphics.drawTexture(texture, 0, 0);
  root.addChild(box(0, 0, 100, 100, '#ffffff'));
  // fit() marks the canvas as empty, so there is no last picture worth holding. The box has to
  // show in the very next draw, with black where the ground is missing.
  screen.fit(720, 1400);
  expect(look([50, 50], [360, 1000])).toEqual(['ffffff', '000000']);
  // Back to the size that the following tests expect.
  screen.fit(720, 1280);
});

it('keeps drawing the others when one sprite fails, and reports it', () => {
  const faults: string[] = [];
  const before = setFaultSink((_, place) => faults.push(place));
  const broken = root.addChild(box(0, 0, 10, 10, '#ff0000'));
  broken.name = 'broken';
  // Replaces the method on this one object, so the other sprites draw as usual.
  broken.graphics.show = () => {
    throw new Error('no quads');
  };
  root.addChild(box(20, 0, 10, 10, '#00ff00'));
  const seen = look([5, 5], [25, 5]);
  // Put back before the checks, so that a failing one does not leave the sink of this test in
  // place.
  setFaultSink(before);
  expect(seen).toEqual(['000000', '00ff00']);
  expect(faults).toEqual(['drawing broken']);
});

it('draws nothing anew while nothing has changed', () => {
  const s = root.addChild(box(0, 0, 10, 10, '#ffffff'));
  screen.draw();
  const before = screen.stats.pictures;
  screen.draw();
  // Setting the value it already has must not count as a change.
  s.x = 0;
  screen.draw();
  expect(screen.stats.pictures).toBe(before);
  s.x = 1;
  screen.draw();
  expect(screen.stats.pictures).toBe(before + 1);
});

it('keeps what stands still while others move, come and go', () => {
  const boxes = Array.from({ length: 12 }, (_, i) => root.addChild(box(i * 20, 0, 10, 10, '#ffffff')));
  // One change at a time, at the middle, near both ends and back again. The last step repeats the
  // one before and so changes nothing.
  const steps: [index: number, change: Partial<Sprite>][] = [
    [5, { y: 20 }],
    [2, { y: 20 }],
    [9, { y: 20 }],
    [9, { y: 0 }],
    [0, { visible: false }],
    [11, { y: 20 }],
    [0, { visible: true }],
    [5, { y: 0 }],
    [5, { y: 0 }],
  ];
  look();
  for (const [index, change] of steps) {
    // Assigns as a plain "=" would, so setters of the sprite run.
    Object.assign(boxes[index]!, change);
    // A box that moved down by 20 leaves its place black, as a hidden one does; the others must
    // stay white.
    const seen = boxes.map(({ y, visible }) => (visible && !y ? 'ffffff' : '000000'));
    expect(look(...boxes.map(({ x }) => [x + 5, 5] as [number, number]))).toEqual(seen);
  }
});

it('brings all pictures back after the browser took the card away', async () => {
  root.graphics.drawTexture(picture(10, 10, '#ff0000'), 0, 0, 100, 100);
  root.filters = [new GlowFilter('#00ff00')];
  const other = root.addChild(new Sprite()).pos(20, 20);
  other.graphics.drawTexture(picture(10, 10, '#0000ff'), 0, 0);
  expect(look([50, 50], [25, 25])).toEqual(['ff0000', '0000ff']);
  const extension = screen.canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  // Has to be called before the step that sets off the event, or the event could pass unheard.
  const event = (type: string) => new Promise((done) => screen.canvas.addEventListener(type, done, { once: true }));
  const lost = event('webglcontextlost');
  extension.loseContext();
  await lost;
  // Only when all have heard of the loss may the card be asked for again.
  await new Promise((done) => setTimeout(done));
  // Moved while the card is away: redraw() returns before it notes the change as drawn, so the
  // move shows once the card is back.
  root.x = 10;
  screen.draw();
  const restored = event('webglcontextrestored');
  extension.restoreContext();
  await restored;
  // Everything lies 10 further right now: the blue picture spans 30 to 40, and 9 is the pixel just
  // left of the red one, where the glow must be back too.
  const [inside, moved, edge, far] = look([50, 50], [35, 25], [9, 50], [200, 50]);
  expect([inside, moved, far]).toEqual(['ff0000', '0000ff', '000000']);
  expect(edge).toMatch(/^00[4-9a-f].00$/);
});

it('opens no stage that the browser cannot draw', async () => {
  const frame = document.createElement('div');
  const { getContext } = HTMLCanvasElement.prototype;
  // Makes every canvas fail to give a context. Put back before the check, as other tests need it.
  HTMLCanvasElement.prototype.getContext = () => null;
  const opened = await openStage(frame);
  HTMLCanvasElement.prototype.getContext = getContext;
  // Opening answers with null rather than throwing, and leaves nothing behind in the frame.
  expect([opened, frame.childNodes.length]).toEqual([null, 0]);
});

it('keeps its height under a keyboard, and takes that of a window that has changed while the player wrote', async () => {
  const frame = screen.canvas.parentElement!;
  const heightIn = async (height: number) => {
    frame.style.height = `${height}px`;
    // Lets two animation frames pass, so that the new height can reach the stage before it is
    // read.
    for (let i = 0; i < 2; i++) await new Promise(requestAnimationFrame);
    return Stage.height;
  };
  expect(await heightIn(1400)).toBe(1400);
  const input = root.addChild(new TextInput());
  input.focus = true;
  // While the input has the focus the stage may grow but not shrink: 900 leaves it at 1400, 1500
  // is taken, and 1300 leaves it at 1500.
  expect([await heightIn(900), await heightIn(1500), await heightIn(1300)]).toEqual([1400, 1500, 1500]);
  input.focus = false;
  // Losing the focus alone does not shrink it. The 1300 comes only after some time on the clock,
  // here within 1000 ms.
  expect(Stage.height).toBe(1500);
  clock.advance(1000);
  expect(Stage.height).toBe(1300);
  await heightIn(1280);
});

it.each([0, 1])('sends a changed part to its own picture and to no other (picture %i)', (changed) => {
  const pictures = [picture(20, 20, '#ff0000'), picture(20, 20, '#ff0000')];
  for (const [i, one] of pictures.entries()) root.graphics.drawTexture(one, i * 20, 0);
  // Both pictures are drawn once before one is changed, so the change is to a picture already in
  // use.
  screen.draw();
  const { source } = pictures[changed];
  const pen = (source.picture as HTMLCanvasElement).getContext('2d')!;
  pen.fillStyle = '#0000ff';
  pen.fillRect(5, 5, 10, 10);
  // Names exactly the part painted just before.
  source.touch(5, 5, 10, 10);
  // An empty sprite shows nothing, but it changes the stage, so draw() does not skip the picture.
  root.addChild(new Sprite());
  expect(look([10, 10], [30, 10])).toEqual(pictures.map((_, i) => (i === changed ? '0000ff' : 'ff0000')));
});

it('leaves out the cells of a long row that lie far outside its window, but not what stands out of a near one', () => {
  // The given size is that of the box alone; what the next lines add stands out of it.
  const cells = Array.from({ length: 40 }, (_, i) => root.addChild(box(0, i * 100, 100, 90, '#0000ff').size(100, 90)));
  cells[12].addChild(box(0, -30, 20, 20, '#ff0000'));
  cells[30].addChild(box(50, -1830, 20, 20, '#00ff00'));
  // Shows 1000 to 1190 of the row, which is cells 10 and 11. Cell 12 starts at 1200, but its red
  // box reaches up to 1170 and must show.
  root.scrollRect = new Rect(0, 1000, 100, 190);
  // The green box of cell 30 would also land at 1170, since 3000 - 1830 is 1170. Its cell is too
  // far away and is left out with all in it, so the blue of cell 11 stays.
  expect(look([10, 10], [10, 180], [60, 180])).toEqual(['0000ff', 'ff0000', '0000ff']);
});
