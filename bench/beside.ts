import {
  autoDetectRenderer,
  Container,
  Sprite as PixiSprite,
  Text as PixiText,
  Texture as PixiTexture,
  Ticker,
} from 'pixi.js';
import { clock, List, Sprite, Stage, Texture, TextureSource } from '@/engine';
import { openStage } from '@/engine/main';
import { card } from './pictures';

/** Our display tree beside the bare renderer, which both stand on. */

const COUNT = 2000;
/** Frames before the measuring begins, for the code to get warm, and all of them. */
const [WARM_UP, FRAMES] = [40, 140];
/** In one frame: what the browser itself does for each frame would otherwise hide how the sides differ. */
const PICTURES = 10;
const [WIDTH, HEIGHT] = [720, 1280];
/** Of a list: its height, and the pictures in it. */
const [ROW, ICONS] = [64, 4];
/** Of a picture: without a graphics card its pixels cost far more than what is measured. */
const EDGE = 4;
const SIZE = 20;
const COLOR = '#ffffff';

interface Side {
  /** Sprites at these places. */
  make(count: number): { x: number; y: number }[];
  texts(count: number): { text: string }[];
  /** Long enough for all pictures. Gives what scrolls it. */
  list(): (way: number) => void;
  clear(): void;
  draw(): void;
}

const picture = document.createElement('canvas');
picture.width = picture.height = EDGE;
card(40)(picture.getContext('2d')!, EDGE, EDGE);

async function ours(): Promise<Side> {
  const frame = document.body.appendChild(document.createElement('div'));
  frame.style.cssText = `position:fixed;width:${WIDTH}px;height:${HEIGHT}px`;
  const screen = (await openStage(frame))!;
  clock.stop();
  // Without a graphics card the browser would read each picture back.
  screen.canvas.style.display = 'none';
  const texture = new Texture(new TextureSource(picture, EDGE, EDGE), '');
  const style = { font: 'body', size: SIZE, color: COLOR };
  let root = Stage.root.addChild(new Sprite());

  class Row extends Sprite {
    override set dataSource(text: string) {
      const { graphics } = this.size(WIDTH, ROW);
      graphics.clear();
      for (let i = 0; i < ICONS; i++) graphics.drawTexture(texture, i * ROW, 0);
      graphics.fillText(text, ICONS * ROW, 0, style);
    }
  }

  return {
    make: (count) =>
      Array.from({ length: count }, () => {
        const one = root.addChild(new Sprite());
        one.graphics.drawTexture(texture, 0, 0);
        return one;
      }),
    texts: (count) =>
      Array.from({ length: count }, (_, i) => {
        const one = root.addChild(new Sprite()).pos(i * 90, 0);
        return {
          set text(value: string) {
            one.graphics.clear();
            one.graphics.fillText(value, 0, 0, style);
          },
        };
      }),
    list() {
      const list = root.addChild(new List()).size(WIDTH, HEIGHT);
      list.itemRender = Row;
      list.vScrollBarSkin = '';
      list.array = Array.from({ length: FRAMES * PICTURES + HEIGHT / ROW }, (_, i) => `${i}`);
      return (way) => {
        list.vScrollBar!.value = way;
      };
    },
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
  // Its own frames would count as pictures.
  Ticker.system.autoStart = false;
  Ticker.system.stop();
  const texture = PixiTexture.from(picture);
  const stage = new Container();
  const write = (x: number, y: number, to = stage) => {
    const one = to.addChild(new PixiText({ text: '', style: { fontSize: SIZE, fill: COLOR } }));
    one.position.set(x, y);
    return one;
  };
  return {
    make: (count) => Array.from({ length: count }, () => stage.addChild(new PixiSprite(texture))),
    texts: (count) => Array.from({ length: count }, (_, i) => write(i * 90, 0)),
    list() {
      // One more than fit, used again for what comes into view.
      const rows = Array.from({ length: HEIGHT / ROW + 1 }, () => {
        const row = stage.addChild(new Container());
        for (let i = 0; i < ICONS; i++) row.addChild(new PixiSprite(texture)).x = i * ROW;
        return { row, text: write(ICONS * ROW, 0, row) };
      });
      return (way) => {
        const first = Math.floor(way / ROW);
        for (let index = first; index < first + rows.length; index++) {
          const { row, text } = rows[index % rows.length]!;
          text.text = `${index}`;
          row.y = index * ROW - way;
        }
      };
    },
    clear() {
      for (const one of stage.removeChildren()) one.destroy({ children: true });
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
  '8 texts change'(side) {
    const all = side.texts(8);
    let i = 0;
    return () => {
      for (const one of all) one.text = `${i++}`;
    };
  },
  'a list scrolls'(side) {
    const scroll = side.list();
    let way = 0;
    return () => scroll((way += ROW - 1));
  },
};

/** Shows all cases and marks for the trace which frames count. Gives their names, and how many pictures a frame has. */
async function beside(): Promise<{ names: string[]; pictures: number }> {
  const sides = { ours: await ours(), bare: await bare() };
  for (const [name, set] of Object.entries(cases)) {
    for (const [whose, side] of Object.entries(sides)) {
      const step = set(side);
      for (let i = 0; i < FRAMES; i++) {
        if (i === WARM_UP) performance.mark(`${name}, ${whose}`);
        await new Promise<void>((done) =>
          requestAnimationFrame(() => {
            for (let k = 0; k < PICTURES; k++) {
              step();
              side.draw();
            }
            done();
          }),
        );
      }
      // Only what comes in a task of its own is no part of the last frame.
      await new Promise((done) => setTimeout(done));
      performance.mark(`${name}, ${whose}: end`);
      side.clear();
    }
  }
  return { names: Object.keys(cases), pictures: PICTURES };
}

Object.assign(window, { beside });
