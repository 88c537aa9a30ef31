/*
 * Drives clips and jointed figures tick by tick and checks what they draw, raise and leave behind.
 * The clips share one atlas put into the loader's cache beforehand, while the figure comes through
 * the real loader with `fetch` and `createImageBitmap` replaced. What is drawn is read from the
 * sprite's graphics: the name of the texture for a clip, the corners of the quads for a figure.
 * All sprites hang under one root that lives through the whole run, so a test sees what earlier
 * ones left there.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { type Atlas, Clip, clock, type FigureFile, loader, Skeleton, Sprite, Texture, TextureSource } from '..';

const source = new TextureSource(null, 100, 100);
/**
 * All frames cover the same spot of the same source; only the name tells them apart, and `drawn`
 * reads that.
 */
const frame = (name: string) => new Texture(source, name, 0, 0, 10, 20);
const atlas: Atlas = { frames: new Map(['0', '1', '2'].map((name) => [name, frame(name)])), origin: null };
loader.cacheRes('effect/hit.json', atlas);

class Root extends Sprite {
  constructor() {
    super();
    this.becomeRoot();
  }
}
const root = new Root();
/**
 * Undefined when the clip has no command, as in the pause between loops or after it was given
 * back.
 */
const drawn = (clip: Clip) => (clip.graphics.cmds[0] as any)?.texture.url;

afterEach(() => vi.unstubAllGlobals());

// `onFrame` is set after `play` and still hears frame 0, so the first frame is told by an update
// and not by `play` itself.
it('plays each frame for its ticks, tells every frame once, and leaves when it has played out', () => {
  const told: number[] = [];
  let ended = 0;
  const clip = root.addChild(Clip.create().play('effect/hit.json', 3, 2));
  clip.onFrame = (index: number) => told.push(index);
  clip.onEnd = () => ended++;
  const shown: string[] = [drawn(clip)];
  for (let i = 0; i < 5; i++) {
    clip.update();
    shown.push(drawn(clip));
  }
  expect(shown).toEqual(['0', '0', '1', '1', '2', '2']);
  expect([told, ended, clip.parent]).toEqual([[0, 1, 2], 0, root]);
  clip.update();
  clip.update();
  expect([told.length, ended, clip.parent]).toEqual([3, 1, null]);
});

it('pauses empty between loops', () => {
  const clip = root.addChild(Clip.create().play('effect/hit.json', 0, 1, true));
  clip.loopDelay = 2;
  const shown = Array.from({ length: 6 }, () => {
    clip.update();
    return drawn(clip);
  });
  // The delay of 2 shows as two empty ticks between the last frame and the first.
  expect(shown).toEqual(['1', '2', undefined, undefined, '0', '1']);
});

it('counts on without drawing while nobody sees it', () => {
  const clip = root.addChild(Clip.create().play('effect/hit.json', 3, 1));
  clip.update(false);
  clip.visible = false;
  clip.update();
  expect([drawn(clip), clip.frame]).toEqual(['0', 2]);
});

// The update calls `recover` through `onFrame`, then the test calls it again. The last line proves
// that the clip went back only once: a second `create` must not hand out the same object.
it('can be given back in the middle of its own frame, and comes back clean', () => {
  const clip = root.addChild(Clip.create().play('effect/hit.json'));
  clip.onFrame = () => clip.recover();
  clip.rotation = 90;
  clip.update();
  clip.recover();
  expect([clip.parent, clip.isPlaying]).toEqual([null, false]);
  const next = Clip.create();
  expect([next === clip, next.rotation, next.onFrame, drawn(next)]).toEqual([true, 0, null, undefined]);
  expect(Clip.create()).not.toBe(next);
});

it('ends a clip whose pictures cannot be had', async () => {
  vi.stubGlobal('fetch', async () => ({ ok: false, status: 404 }));
  const ended = vi.fn();
  const clip = root.addChild(Clip.create().play('effect/none.json'));
  clip.onEnd = ended;
  await vi.waitFor(() => {
    clip.update();
    expect(ended).toHaveBeenCalledOnce();
  });
});

/**
 * The hand is listed, and so drawn, before the arm that carries it; its place must still follow
 * the arm.
 */
const figureFile: FigureFile = {
  atlas: 'lan.parts.json',
  parts: [
    { name: 'hand', picture: 'hand', parent: 'arm', x: 0, y: 30, pinX: 5, pinY: 0 },
    { name: 'arm', picture: 'arm', x: 0, y: -100, pinX: 5, pinY: 0 },
  ],
  actions: {
    stand: { ticks: 50, tracks: {} },
    raise: {
      ticks: 10,
      tracks: {
        arm: [{ tick: 0 }, { tick: 10, rotation: -90 }],
        hand: [{ tick: 0 }, { tick: 5, picture: 'fist' }],
      },
      labels: { hit: 5 },
    },
  },
};

async function loadFigure() {
  const files: Record<string, any> = {
    'role/lan.json': figureFile,
    'role/lan.parts.json': {
      images: ['lan.png'],
      frames: {
        arm: { x: 0, y: 0, width: 10, height: 30 },
        hand: { x: 10, y: 0, width: 10, height: 10 },
        fist: { x: 20, y: 0, width: 10, height: 10 },
      },
    },
    'role/lan.png': {},
  };
  vi.stubGlobal('createImageBitmap', async () => ({ width: 100, height: 100 }));
  vi.stubGlobal('fetch', async (path: string) => ({
    ok: true,
    status: 200,
    text: async () => JSON.stringify(files[path]),
    blob: async () => null,
  }));
  return new Promise<any>((done) => loader.load('role/lan.json', done, null, 'skeleton'));
}

/** The pins of hand and arm: the middle of the upper edge of each picture. */
function pins(skeleton: Skeleton) {
  const { corners } = skeleton.graphics.show();
  // A quad takes 12 numbers, three for each corner, so the hand starts at 0 and the arm at 12.
  // Adding 0 turns -0 into 0, which `toEqual` tells apart.
  return [0, 12].map((at) => [0, 1].map((i) => Math.round((corners[at + i]! + corners[at + 3 + i]!) / 2) + 0));
}

it('turns the parts of a figure on their pins, and those that hang on them', async () => {
  const skeleton = root.addChild(new Skeleton());
  skeleton.templet = await loadFigure();
  const heard: string[] = [];
  skeleton.on('label', null, (name: string) => heard.push(name));
  skeleton.on('stopped', null, () => heard.push('stopped'));
  skeleton.play('raise', false);
  expect(pins(skeleton)).toEqual([
    [0, -70],
    [0, -100],
  ]);
  // 200 ms are 5 ticks of 40 ms: just enough for the mark "hit" and the change to the fist.
  clock.advance(200);
  expect(heard).toEqual(['hit']);
  // The fist begins at 20 of 100 pixels, hence 0.2; the open hand would give 0.1.
  expect((skeleton.graphics.show().places[2]! & 0xffff) / 0xffff).toBeCloseTo(0.2);
  clock.advance(400);
  expect(heard).toEqual(['hit', 'stopped']);
  // At -90 degrees the hand's offset of 0, 30 from the arm's pin becomes 30, 0.
  expect(pins(skeleton)).toEqual([
    [30, -100],
    [0, -100],
  ]);
});

it('goes on in ticks alone when a fight leads it, and loops', async () => {
  const skeleton = root.addChild(new Skeleton());
  skeleton.templet = await loadFigure();
  skeleton.autoPlay = false;
  let hits = 0;
  skeleton.on('label', null, () => hits++);
  skeleton.play('raise', true);
  clock.advance(1000);
  expect(skeleton.index).toBe(0);
  for (let i = 0; i < 36; i++) skeleton.update(false);
  // 36 ticks are three rounds of 10 and 6 more; the mark at 5 is passed at 5, 15, 25 and 35.
  expect([skeleton.index, hits]).toEqual([6, 4]);
});
