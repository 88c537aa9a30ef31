import { List, Panel, Sprite, type Texture } from '@/engine';
import { blob, card, picture, Sheet } from '../pictures';
import { type Scene, timed } from './Scene';

interface Thing {
  id: number;
  num: number;
  locked: boolean;
}

const sheet = new Sheet();
const frames = [0, 60, 120, 180, 240, 300].map((hue) => sheet.add(104, 104, card(hue)));
const lock = sheet.add(24, 28, card(30));
const redDot = sheet.add(24, 24, blob(0, 0));
/** Each icon is a file of its own. */
const icons = Array.from({ length: 90 }, (_, i) => picture(96, 96, i * 4));

class Cell extends Sprite {
  private readonly icon = this.addChild(new Sprite());
  private readonly texts = this.addChild(new Sprite());
  private readonly marks = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(104, 104);
  }

  override set dataSource(thing: Thing) {
    super.dataSource = thing;
    this.graphics.clear();
    this.icon.graphics.clear();
    this.texts.graphics.clear();
    this.marks.graphics.clear();
    if (!thing) return;
    this.graphics.drawTexture(frames[thing.id % 6]!, 0, 0);
    this.icon.graphics.drawTexture(icons[thing.id % icons.length] as Texture, 4, 4);
    const style = { font: 'body', size: 20, color: '#f7ecd2', stroke: '#1a1d26', align: 'right' } as const;
    this.texts.graphics.fillText(`${thing.num}`, 98, 74, style);
    if (thing.locked) this.marks.graphics.drawTexture(lock, 4, 4);
    if (thing.id % 7 === 0) this.marks.graphics.drawTexture(redDot, 84, -4);
  }
  override get dataSource(): Thing {
    return super.dataSource;
  }
}

const things: Thing[] = Array.from({ length: 540 }, (_, id) => ({
  id,
  num: (id * 7919) % 10000,
  locked: id % 5 === 0,
}));

export function items(): Scene {
  const root = new Sprite();
  const list = root.addChild(new List()).pos(60, 100);
  list.size(600, 1100);
  list.itemRender = Cell;
  list.repeatX = 5;
  list.spaceX = list.spaceY = 12;
  list.vScrollBarSkin = '';
  list.array = things;
  let time = 0;
  return {
    root,
    frame(ms) {
      // From one end to the other in two seconds, and back.
      time += ms;
      const bar = list.vScrollBar!;
      const way = (time / 2000) % 2;
      bar.value = bar.max * (way < 1 ? way : 2 - way);
    },
    calls: {
      'list drawn anew': {
        limit: 12,
        run: () =>
          timed(() => {
            list.array = things.slice();
            list.refresh();
          }),
      },
    },
  };
}

/** The same things in a panel that keeps a cell for each. */
export function allItems(): Scene {
  const root = new Sprite();
  const panel = root.addChild(new Panel()).pos(60, 100);
  panel.size(600, 1100);
  panel.vScrollBarSkin = '';
  things.forEach((thing, i) => {
    const cell = panel.addChild(new Cell()).pos((i % 5) * 116, Math.floor(i / 5) * 116);
    cell.dataSource = thing;
  });
  let time = 0;
  return {
    root,
    frame(ms) {
      time += ms;
      const bar = panel.vScrollBar!;
      const way = (time / 2000) % 2;
      bar.value = bar.max * (way < 1 ? way : 2 - way);
    },
  };
}
