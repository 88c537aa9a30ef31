/*
 * Runs the loader, the stage and a real WebGL canvas together in a browser, and judges them by the
 * colours that reach the screen. Pictures are painted in memory and entered under their paths in
 * `addresses`, from which the replaced `files.address` answers. The clock is stopped once the
 * stage is open, so that a test draws through `look` and moves time through `advance`. All tests
 * share one stage, so each destroys what it has put there.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { Button, Clip, clock, loader, Sprite, Stage, type Texture } from '..';
import { openStage } from '../main';
import type { Screen } from '../render/Screen';
import type { AtlasFile } from './AtlasFile';
import { files } from './files';

let screen: Screen;
const addresses: Record<string, string> = {};

/** Two frames of 20 × 20 units, red and green, at twice the pixels. */
async function makeAtlas(): Promise<void> {
  const canvas = new OffscreenCanvas(80, 40);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#ff0000';
  pen.fillRect(0, 0, 40, 40);
  pen.fillStyle = '#00ff00';
  pen.fillRect(40, 0, 40, 40);
  const file: AtlasFile = {
    images: ['hit.png'],
    scale: 2,
    frames: { '0': { x: 0, y: 0, width: 40, height: 40 }, '1': { x: 40, y: 0, width: 40, height: 40 } },
  };
  // The atlas names its picture without a folder, and the loader asks for it beside the JSON file.
  addresses['effect/hit.png'] = URL.createObjectURL(await canvas.convertToBlob());
  addresses['effect/hit.json'] = URL.createObjectURL(new Blob([JSON.stringify(file)]));
}

/** Blue, and so large that only the card keeps it. */
async function loadLarge(url: string): Promise<Texture> {
  const canvas = new OffscreenCanvas(720, 720);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#0000ff';
  pen.fillRect(0, 0, 720, 720);
  addresses[url] = URL.createObjectURL(await canvas.convertToBlob());
  return new Promise((done) => loader.load(url, done));
}

/** The colour at a point of the stage, as it shows now. */
function look(x: number, y: number): string {
  // Drawn and read in one go, since a WebGL canvas needn't keep its pixels once the browser has
  // shown them.
  screen.draw();
  const pen = new OffscreenCanvas(1, 1).getContext('2d')!;
  const k = Stage.resolution;
  // Shifts the canvas until the wanted pixel lies on the pen's only one: at a resolution of 2, x =
  // 100 brings column 200 to 0.
  pen.drawImage(screen.canvas, -Math.floor(x * k), -Math.floor(y * k));
  return [...pen.getImageData(0, 0, 1, 1).data.slice(0, 3)].join(' ');
}

beforeAll(async () => {
  vi.spyOn(files, 'address').mockImplementation((path) => addresses[path] ?? '/none');
  await makeAtlas();
  const frame = document.createElement('div');
  frame.style.cssText = 'position:relative;width:720px;height:1280px';
  document.body.append(frame);
  screen = (await openStage(frame))!;
  clock.stop();
});

afterAll(() => vi.restoreAllMocks());

it('shows a clip that loads itself, and its pictures again after they were given back', async () => {
  const root = Stage.root.addChild(new Sprite());
  const clip = root.addChild(Clip.create().play('effect/hit.json', 2, 1, true)).pos(100, 100);
  await vi.waitFor(() => expect(look(100, 100)).toBe('255 0 0'));
  clip.update();
  // A frame 20 wide around 100 covers 90 to 110: 92 and 108 lie inside, 88 outside.
  expect([look(92, 108), look(88, 100)]).toEqual(['0 255 0', '0 0 0']);
  loader.clearRes('effect/hit.json');
  // It now covers 91 to 111, so black at 100 means that the picture is missing, not that the clip
  // has moved off.
  clip.x = 101;
  expect(look(100, 100)).toBe('0 0 0');
  await vi.waitFor(() => expect(look(100, 100)).toBe('0 255 0'));
  root.destroy();
});

it('shows a large picture that was given back and loaded again while nothing was drawn', async () => {
  const root = Stage.root.addChild(new Sprite());
  const texture = await loadLarge('disc.png');
  root.graphics.drawTexture(texture, 0, 0);
  expect(look(10, 10)).toBe('0 0 255');
  loader.clearRes('disc.png');
  // No `look` comes before this, so no frame is drawn while the picture is gone.
  await loadLarge('disc.png');
  expect(look(10, 10)).toBe('0 0 255');
  root.x = 1;
  expect([look(10, 10), texture.source.picture]).toEqual(['0 0 255', null]);
  root.destroy();
});

it('shows a button again that has changed while its picture was given back', async () => {
  const texture = await loadLarge('key.png');
  const button = Stage.root.addChild(new Button('key.png'));
  clock.advance(20);
  expect(look(10, 10)).toBe('0 0 255');
  loader.clearRes('key.png');
  button.selected = true;
  clock.advance(20);
  await vi.waitFor(() => expect([look(10, 10), texture.destroyed]).toEqual(['0 0 255', false]));
  button.destroy();
});

it('shows a large picture again after the card was lost', async () => {
  const root = Stage.root.addChild(new Sprite());
  const texture = await loadLarge('bg.png');
  root.graphics.drawTexture(texture, 0, 0);
  expect(look(10, 10)).toBe('0 0 255');
  root.x = 1;
  // With `picture` null the page holds no pixels to send again, so the loss below forces a new
  // load.
  expect([look(10, 10), texture.source.picture]).toEqual(['0 0 255', null]);
  const gl = screen.canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  const happens = (type: string) => new Promise((done) => screen.canvas.addEventListener(type, done, { once: true }));
  const lost = happens('webglcontextlost');
  gl.loseContext();
  await lost;
  // The await can resume before the event's other listeners have run, and the context can't be
  // restored until all are through.
  await new Promise((done) => setTimeout(done));
  const restored = happens('webglcontextrestored');
  gl.restoreContext();
  await restored;
  await vi.waitFor(() => expect(look(10, 10)).toBe('0 0 255'));
  root.destroy();
});
