/*
 * Builds a list of 300 hero cards, four to a row, and hands its movement to the frame callback
 * made by toAndFro. A card is drawn from a single number: the dataSource setter derives picture,
 * stars, level and marks from it by remainders, so the same number gives the same card. The parts
 * are spread over nine layers in one fixed order, and list() passes those layers to liftLayers.
 */
import { ListProxy, liftLayers } from '@/component/list/ListProxy';
import { Clip, List, Rect, Sprite, SpriteLayer, type Texture } from '@/engine';
import { blob, card, clip, picture, Sheet } from '../pictures';
import { type Scene, toAndFro } from './Scene';

const LAYERS = 9;

const sheet = new Sheet();
const ground = [0, 60, 120, 180].map((hue) => sheet.add(166, 284, card(hue)));
const frame = sheet.add(60, 60, card(45));
const star = sheet.add(22, 22, blob(50, 0));
const redDot = sheet.add(24, 24, blob(0, 0));
const heroes = Array.from({ length: 40 }, (_, i) => picture(200, 300, i * 9));
const legend = clip('card/legend', 166, 60, 8);

class HeroCard extends Sprite {
  /**
   * Must stay above the clip field: initialisers run in the order written, and the clip is added
   * to layers[7].
   */
  private readonly layers = Array.from({ length: LAYERS }, (_, i) => this.addChild(new SpriteLayer(i + 1)));
  private readonly clip = this.layers[7]!.addChild(Clip.create()).pos(83, 250) as Clip;

  constructor() {
    super();
    this.size(166, 284);
    this.layers[1]!.scrollRect = new Rect(0, 0, 150, 250);
    this.layers[1]!.pos(8, 8);
    this.clip.play(legend, 8, 2, true);
    this.frameLoop(1, this.clip, this.clip.update, [true]);
  }

  list(top: Sprite): void {
    liftLayers(this.layers, top);
  }

  override set dataSource(id: number) {
    const g = this.layers.map((layer) => layer.graphics);
    // Stars and red dot are drawn only for some numbers, so without this a card given a new number
    // would keep the marks of the former one.
    for (const graphics of g) graphics.clear();
    g[0]!.drawTexture(ground[id % 4]!, 0, 0);
    // The window of this layer is 150 by 250, so of the 200 by 300 picture it shows x from 20 to
    // 170 and y from 10 to 260.
    g[1]!.drawTexture(heroes[id % heroes.length] as Texture, -20, -10);
    g[2]!.drawTexture(frame, 0, 0, 166, 284, { grid: '20,20,20,20', alpha: 0.3 });
    // One to five stars: number 7 leaves 2, which draws three, at x 12, 36 and 60.
    for (let i = 0; i <= id % 5; i++) g[3]!.drawTexture(star, 12 + i * 24, 200);
    const style = { font: 'body', size: 24, color: '#f7ecd2', stroke: '#1a1d26', align: 'center' } as const;
    g[4]!.fillText(`俠客${id}`, 83, 225, style);
    g[5]!.fillText(`等級 ${id % 100}`, 83, 252, { ...style, size: 20 });
    g[6]!.drawTexture(star, 10, 10);
    // The clip is a child and not part of the graphics, so clearing doesn't hide it, and it has to
    // be switched both ways.
    this.clip.visible = id % 6 === 0;
    if (id % 8 === 0) g[8]!.drawTexture(redDot, 146, -4);
  }
}

export function cards(): Scene {
  const root = new Sprite();
  const list = root.addChild(new List()).pos(10, 100);
  list.size(700, 1100);
  list.itemRender = HeroCard;
  list.repeatX = 4;
  list.spaceX = list.spaceY = 10;
  list.vScrollBarSkin = '';
  list.array = Array.from({ length: 300 }, (_, i) => i);
  new ListProxy(list);
  return { root, frame: toAndFro(list, 5000) };
}
