import { autoDetectRenderer, Container, Sprite as PixiSprite, Text as PixiText, Texture as PixiTexture } from 'pixi.js';
import { clock, Sprite, Stage, Texture, TextureSource } from '@/engine';
import { openStage } from '@/engine/main';
import { card } from './pictures';

/** Our display tree beside the bare renderer, which both stand on: in turns, so that the machine's moods meet both alike. */

const COUNT = 2000;
const ROUNDS = 40;
/** The browser's clock is too coarse for one. */
const FRAMES = 8;
const [WIDTH, HEIGHT] = [720, 1280];

interface Side {
  /** Sprites at these places. */
  make(count: number): { x: number; y: number }[];
  texts(count: number): { text: string }[];
  clear(): void;
  draw(): void;
}

const picture = document.createElement('canvas');
picture.width = picture.height = 32;
card(40)(picture.getContext('2d')!, 32, 32);

async function ours(): Promise<Side> {
  const frame = document.body.appendChild(document.createElement('div'));
  frame.style.cssText = `position:fixed;width:${WIDTH}px;height:${HEIGHT}px`;
  const screen = (await openStage(frame))!;
  clock.stop();
  // Without a graphics card the browser would read each picture back.
  screen.canvas.style.display = 'none';
  const texture = new Texture(new TextureSource(picture, 32, 32), '');
  let root = Stage.root.addChild(new Sprite());
  return {
    make: (count) =>
      Array.from({ length: count }, () => {
        const one = root.addChild(new Sprite());
        one.graphics.drawTexture(texture, 0, 0);
        return one;
      }),
    texts: (count) =>
      Array.from({ length: count }, (_, i) => {
        const one = root.addChild(new Sprite()).pos((i % 8) * 90, Math.floor(i / 8) * 40);
        return {
          set text(value: string) {
            one.graphics.clear();
            one.graphics.fillText(value, 0, 0, { font: 'body', size: 20, color: '#ffffff' });
          },
        };
      }),
    clear() {
      root.destroy();
      root = Stage.root.addChild(new Sprite());
    },
    draw() {
      clock.step(16);
      screen.draw();
    },
  };
}

async function bare(): Promise<Side> {
  const renderer = await autoDetectRenderer({ preference: 'webgl', width: WIDTH, height: HEIGHT, antialias: false });
  const texture = PixiTexture.from(picture);
  const stage = new Container();
  return {
    make: (count) => Array.from({ length: count }, () => stage.addChild(new PixiSprite(texture))),
    texts: (count) =>
      Array.from({ length: count }, (_, i) => {
        const one = stage.addChild(new PixiText({ text: '', style: { fontSize: 20, fill: '#ffffff' } }));
        one.position.set((i % 8) * 90, Math.floor(i / 8) * 40);
        return one;
      }),
    clear() {
      for (const one of stage.removeChildren()) one.destroy();
    },
    draw: () => renderer.render(stage),
  };
}

const place = (one: { x: number; y: number }, i: number) => {
  one.x = (i * 7.3) % WIDTH;
  one.y = (i * 3.1) % HEIGHT;
};
const move = (one: { x: number; y: number }) => {
  one.x = one.x > 600 ? 0 : one.x + 1.5;
  one.y = one.y > 1200 ? 0 : one.y + 0.5;
};

/** Each sets a side up and gives what happens before a picture. */
const cases: Record<string, (side: Side) => () => void> = {
  'all of 2000 move'(side) {
    const all = side.make(COUNT);
    all.forEach(place);
    return () => all.forEach(move);
  },
  'one of 2000 moves'(side) {
    const all = side.make(COUNT);
    all.forEach(place);
    return () => move(all[COUNT / 2]!);
  },
  '24 texts change'(side) {
    const all = side.texts(24);
    let i = 0;
    return () => {
      for (const one of all) one.text = `${i++}`;
    };
  },
};

async function beside(): Promise<Record<string, [number, number]>> {
  const sides = [await ours(), await bare()];
  const result: Record<string, [number, number]> = {};
  for (const [name, set] of Object.entries(cases)) {
    const steps = sides.map((side) => set(side));
    const times: number[][] = [[], []];
    for (let i = 0; i < ROUNDS; i++) {
      await new Promise(requestAnimationFrame);
      for (const [k, side] of sides.entries()) {
        const start = performance.now();
        for (let frame = 0; frame < FRAMES; frame++) {
          steps[k]!();
          side.draw();
        }
        if (i > ROUNDS / 4) times[k]!.push((performance.now() - start) / FRAMES);
      }
    }
    for (const side of sides) side.clear();
    result[name] = times.map((list) => list.sort((a, b) => a - b)[Math.floor(list.length / 2)]!) as [number, number];
  }
  return result;
}

Object.assign(window, { beside });
