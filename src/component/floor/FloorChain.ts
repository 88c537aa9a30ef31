import { gold, ink } from '@/component/layout/tokens';
import { Dispatcher, Sprite, View } from '@/engine';
import { type Floor, FloorNode } from './FloorNode';

/** Where a floor stands. */
export interface FloorPlace {
  x: number;
  y: number;
  /** Its bubble stands below it. */
  isBubbleBelow?: boolean;
}

const STEP = { every: 24, radius: 5 };
/** Around a house, where no steps lie. */
const CLEAR = 74;

/** Floors along a way, each a house that a tap chooses. Raises "E_FLOOR" with the floor's key. */
export class FloorChain extends View {
  private readonly way = this.addChild(new Sprite());
  private readonly nodes: FloorNode[];
  private floors: readonly Floor[] = [];

  constructor(private places: readonly FloorPlace[]) {
    super();
    this.nodes = places.map(({ isBubbleBelow }, i) => {
      const node = new FloorNode(isBubbleBelow);
      node.on('click', this, () => Dispatcher.dispatch(this, 'E_FLOOR', this.floors[i]?.key));
      return node;
    });
    // The lowest stands in front.
    for (const node of [...this.nodes].reverse()) this.addChild(node);
    this.place(places);
  }

  /** For another stage: as many places as before. */
  place(places: readonly FloorPlace[], scale = 1): void {
    this.places = places;
    for (const [i, { x, y }] of places.entries()) this.nodes[i].pos(x, y).scale(scale);
    this.drawWay();
  }

  setData(floors: readonly Floor[]): void {
    this.floors = floors;
    for (const [i, node] of this.nodes.entries()) {
      node.visible = i < floors.length;
      if (node.visible) node.show(floors[i]);
    }
    this.drawWay();
  }

  /** The way to it has just opened. */
  celebrate(key: number): void {
    this.nodes[this.floors.findIndex((floor) => floor.key === key)]?.celebrate();
  }

  /** Steps from each floor to the next; those to a closed one are dark. */
  private drawWay(): void {
    const { graphics } = this.way;
    graphics.clear();
    for (const [i, next] of this.floors.entries()) {
      if (!i) continue;
      const [from, to] = [this.places[i - 1], this.places[i]];
      const [dx, dy] = [to.x - from.x, to.y - from.y];
      const length = Math.hypot(dx, dy);
      for (let at = CLEAR; at < length - CLEAR / 2; at += STEP.every) {
        const [x, y] = [from.x + (dx * at) / length, from.y + (dy * at) / length];
        graphics.drawCircle(x, y, STEP.radius + 2, ink[900]);
        graphics.drawCircle(x, y, STEP.radius, next.isOpen ? gold[100] : ink[500]);
      }
    }
  }
}
