/**
 * People are cut from paper: flat parts with an ink line and a pale cut edge, held by gold pins at the joints, robes
 * dipped in ink at the hem. They stand with their feet at (0, 0), are about 200 high and look to the right.
 */
import { at, blob, circle, faded, line, type Point, polygon, pts, ribbon, shape, stroked, wash } from './draw';
import { type Hairdo, hairdos } from './hair';
import { drawHead, type HeadPen, hairBehind } from './head';
import { type Weapon, weapon } from './held';
import { armedWith, isChild, type Look, lookOf, robes } from './look';
import { type Pose, standing } from './pose';
import { gold, ink, paper, seal } from './tokens';

const mix = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
const dot = ([x, y]: Point, r: number) => blob(pts(`${x - r} ${y}, ${x} ${y - r}, ${x + r} ${y}, ${x} ${y + r}`));
const leather = '#4A2A26';
const jadeStone = '#8FB9A8';

/** What moves as one, the hindmost first. */
export const limbs = ['hair', 'farArm', 'legs', 'body', 'head', 'nearArm', 'weapon'] as const;
export type Limb = (typeof limbs)[number];

/** One figure in one pose, cut part by part. */
class PaperFigure {
  private readonly limbs = new Map<Limb, { silhouettes: string[]; markup: string }>();
  private limb = { silhouettes: [] as string[], markup: '' };
  private readonly outline: string;
  private readonly main: string;
  private readonly lining: string;
  private readonly trim: string;

  constructor(
    private readonly look: Look,
    private readonly pose: Pose,
    private readonly pen: number,
  ) {
    [this.main, this.lining, this.trim] = robes[look.robe];
    this.outline = `stroke="${ink[900]}" stroke-width="${pen}" stroke-linejoin="round"`;
    this.start('hair');
    hairBehind(this.headPen());
    if (look.scarf) this.scarf();
    this.start('farArm');
    this.part(dot(this.handOf(pose.far), 5.6), look.skin);
    this.sleeve(pose.far, wash([0, this.main], [1, '#262A36']));
    this.start('legs');
    if (look.tails) this.tails(look.tails);
    this.legs();
    this.start('body');
    this.robe();
    this.torso();
    if (look.cape) this.ragged(mix(pose.neck, pose.far[0], 0.2), 31, 40, look.cape);
    this.start('head');
    this.head();
    this.start('nearArm');
    this.sleeve(pose.near, this.main);
    this.crease([mix(pose.near[0], pose.near[1], 0.3), pose.near[1], mix(pose.near[1], pose.near[2], 0.6)]);
    if (look.cape) this.ragged(pose.near[0], 17, 36, look.cape);
    else if (look.dress === 'armour') this.shoulderPlate();
    this.pin([pose.near[0][0] - 1, pose.near[0][1] + 1]);
    this.pin(pose.near[1]);
    this.start('weapon');
    const hand = this.handOf(pose.near);
    if (look.weapon !== 'none') {
      this.detail(at(hand[0], hand[1], weapon(look.weapon, this.trim, pen, look.light), 1, pose.weapon));
    }
    this.detail(shape(dot(hand, 5.8), look.skin, this.outline));
  }

  /** The whole figure, with a thin shadow and the pale cut edge below. */
  draw(): string {
    return at(0, 0, this.whole(), this.look.size);
  }

  private whole() {
    const all = [...this.limbs.values()];
    const under = all.flatMap((limb) => limb.silhouettes);
    const shadow = at(2.5, 3.5, faded(0.28, this.cut(under, ink[900])));
    return shadow + this.cut(under, paper[50]) + all.map((limb) => limb.markup).join('');
  }

  /** One limb: its cut edge, which lies below all limbs, and itself. */
  drawLimb(name: Limb): { edge: string; front: string } {
    const { silhouettes, markup } = this.limbs.get(name)!;
    return { edge: silhouettes.length ? this.cut(silhouettes, paper[50]) : '', front: markup };
  }

  private cut(silhouettes: string[], color: string) {
    return `<g fill="${color}" stroke="${color}" stroke-width="${this.pen * 3.5}" stroke-linejoin="round">${silhouettes.join('')}</g>`;
  }

  private start(name: Limb) {
    this.limb = { silhouettes: [], markup: '' };
    this.limbs.set(name, this.limb);
  }
  /** Belongs to the silhouette. */
  private part(d: string, fill: string) {
    this.limb.silhouettes.push(`<path d="${d}"/>`);
    this.limb.markup += shape(d, fill, this.outline);
  }
  /** Lies on top of a part. */
  private detail(...markup: string[]) {
    this.limb.markup += markup.join('');
  }
  /** A soft stroke that is thin at both ends. */
  private crease(p: Point[], width = 2.2) {
    const widths = p.map((_, i) => (i && i < p.length - 1 ? width : 0.3));
    this.detail(shape(ribbon(p, widths), ink[900], 'opacity=".38"'));
  }
  private pin([x, y]: Point) {
    this.detail(circle(x, y, 2.1, gold[300], `stroke="${ink[900]}" stroke-width="${this.pen * 0.7}"`));
  }
  /** Where the hand shows below the cuff. */
  private handOf([, elbow, hand]: Point[]): Point {
    return mix(elbow, hand, 1 + 5 / Math.hypot(hand[0] - elbow[0], hand[1] - elbow[1]));
  }

  /** A pen for what belongs to the head and turns with it. */
  private headPen(): HeadPen {
    const { look, pose } = this;
    const [x, y] = pose.head;
    // A child's head is large, and stands on the same neck.
    const size = isChild(look) ? 1.4 : 1;
    const place = (markup: string) => at(x, y - 12 * (size - 1), markup, size, pose.tilt);
    return {
      look,
      robe: robes[look.robe],
      outline: this.outline,
      wind: pose.wind,
      part: (d, fill = look.hairColor) => {
        this.limb.silhouettes.push(place(`<path d="${d}"/>`));
        this.limb.markup += place(shape(d, fill, this.outline));
      },
      detail: (...markup) => this.detail(place(markup.join(''))),
    };
  }

  private tails(color: string) {
    const { hip, wind } = this.pose;
    const [x, y] = hip;
    for (const [dx, dy] of pts('-58 -52, -76 -26, -82 6, -74 36, -54 62')) {
      const end: Point = [x + dx - wind * 0.8, y + dy];
      this.part(
        ribbon([[x - 6, y + 8], [x + dx * 0.55, y + dy * 0.3 + 14], mix([x, y], end, 0.8), end], [8, 17, 22, 1]),
        color,
      );
      this.detail(shape(ribbon([mix([x, y], end, 0.78), end], [18, 1]), '#FFF6E2'));
    }
  }

  private scarf() {
    const { neck, wind } = this.pose;
    const [nx, ny] = neck;
    const spine = `${nx} ${ny}, ${nx - 26 - wind} ${ny + 8}, ${nx - 42 - wind * 1.5} ${ny + 32 - wind * 0.8}, ${nx - 60 - wind * 1.8} ${ny + 36 - wind}`;
    this.part(ribbon(pts(spine), [12, 11, 15, 8]), seal[500]);
  }

  private sleeve([s, e, h]: Point[], fill: string) {
    const stretched = h[0] > s[0] + 20;
    this.part(ribbon([[s[0] + (stretched ? -6 : 1), s[1] - 6], s, e, h], [7, 17, 21, 32]), fill);
    this.detail(
      shape(ribbon([mix(e, h, 0.72), h], [27.5, 32]), this.lining, this.outline),
      shape(ribbon([mix(e, h, 0.93), h], [29, 31]), ink[700]),
      stroked(ribbon([mix(e, h, 0.78), mix(e, h, 0.8)], [27, 27]), this.trim, 1),
    );
  }

  private legs() {
    const [hx, hy] = this.pose.hip;
    this.pose.feet.forEach(([x, y], far) => {
      const top: Point = [hx + (far ? 8 : -8), hy + 6];
      const knee: Point = [(top[0] + x) / 2 + (far ? 8 : 2), (top[1] + y) / 2];
      this.part(ribbon([top, knee, [x, y - 12]], [20, 17, 11]), far ? '#343846' : '#3E4352');
      const boot = `M${x - 6.5} ${y - 21}H${x + 5.5}L${x + 6} ${y - 8}Q${x + 15} ${y - 6} ${x + 14} ${y + 2}H${x - 6.5}Z`;
      this.part(boot, ink[900]);
      this.detail(stroked(`M${x - 5} ${y - 17}H${x + 4}`, this.trim, 1.6));
    });
  }

  private robe() {
    const { hip, feet, wind } = this.pose;
    const [hx, hy] = hip;
    const { dress } = this.look;
    const { main, trim, lining } = this;
    // A figure that kneels or lies keeps its hem on the ground.
    const length = Math.min(1, -hy / 80);
    const lift = (dress === 'long' ? 0 : Math.max(4, 26 - wind * 0.6)) * length;
    const [back, front] = feet[0][0] < feet[1][0] ? feet : [feet[1], feet[0]];
    const left: Point = [back[0] - 17 - wind * 0.5, (-14 - wind * 0.7) * length - lift];
    const right: Point = [front[0] + 18, (-17 - wind * 0.35) * length - lift];
    const low = Math.max(left[1], right[1]);
    const middle = (left[0] + right[0]) / 2;
    const lap: Point = [hx + 10 + (right[0] - hx) * 0.32, low + 1 - wind * 0.3];
    const hem = `${left[0]} ${left[1]}Q${middle} ${low + 11 - wind * 0.6} ${right[0]} ${right[1]}`;
    this.part(
      `M${hx - 15} ${hy - 8}C${hx - 22} ${hy + 20} ${left[0] + 6} ${left[1] - 22} ${hem}C${right[0] - 5} ${right[1] - 22} ${hx + 21} ${hy + 20} ${hx + 15} ${hy - 8}Z`,
      wash([0, main], [0.48, main], [1, '#262A36']),
    );
    const seam = `M${left[0] + 2} ${left[1] - 6}Q${middle} ${low + 5 - wind * 0.6} ${right[0] - 2} ${right[1] - 6}`;
    this.detail(stroked(seam, trim, 1.6));
    this.crease([[hx - 10, hy + 4], mix([hx - 15, hy + 10], left, 0.45), [left[0] + 11, left[1] - 5]], 2.8);
    this.crease([[hx + 14, hy + 6], mix([hx + 18, hy + 10], right, 0.45), [right[0] - 7, right[1] - 6]], 2.4);
    const [lx, ly] = lap;
    this.part(`M${hx - 4} ${hy - 6}H${hx + 10}L${lx + 9} ${ly}Q${lx - 4} ${ly + 5} ${lx - 16} ${ly + 1}Z`, lining);
    const bands = [6, 11].map((up) => `M${lx - 14} ${ly - up}Q${lx - 4} ${ly + 4 - up} ${lx + 7} ${ly - up - 1}`);
    this.detail(stroked(bands.join(''), trim, 1.6));
    if (dress !== 'armour') return;
    for (const side of [-1, 1]) {
      const a: Point = [hx + side * 13, hy - 2];
      const b: Point = [hx + side * 21 - wind * 0.2, hy + 34 * length];
      this.part(ribbon([a, b], [15, 20]), leather);
      const bars = [0.25, 0.5, 0.75].map((t) =>
        stroked(ribbon([mix(a, b, t), mix(a, b, t + 0.01)], [14 + t * 5, 14 + t * 5]), trim, 1.2),
      );
      this.detail(...bars);
    }
  }

  private torso() {
    const { hip, neck, near, far, wind } = this.pose;
    const [hx, hy] = hip;
    const [nx, ny] = neck;
    const [s] = near;
    const [t] = far;
    const { outline, trim, lining } = this;
    this.part(
      `M${nx - 8} ${ny + 2}L${s[0] - 3} ${s[1] - 4}Q${s[0] - 7} ${s[1] + 14} ${hx - 15} ${hy - 2}H${hx + 15}Q${t[0] + 5} ${t[1] + 16} ${t[0] + 3} ${t[1] - 3}L${nx + 8} ${ny + 2}Z`,
      this.main,
    );
    const lapel = (a: Point, b: Point) => {
      const edge = line(pts(`${a[0] + 1.6} ${a[1] + 1}, ${b[0] + 1.6} ${b[1] - 1}`));
      this.detail(shape(ribbon([a, b], [8, 9]), lining, outline), stroked(edge, trim, 1.1));
    };
    this.detail(shape(`M${nx - 8} ${ny - 1}L${nx + 5} ${ny + 22}L${nx + 10} ${ny - 1}Z`, '#FBF4E2', outline));
    lapel([nx + 10, ny - 1], [nx + 1, ny + 17]);
    lapel([nx - 9, ny - 1], [hx + 11, hy - 10]);
    this.crease([[s[0] + 2, s[1] + 8], mix(s, [hx - 11, hy - 10], 0.6), [hx - 10, hy - 10]]);
    const sash: Point[] = pts(
      `${hx + 6} ${hy}, ${hx + 12 - wind * 0.5} ${hy + 22}, ${hx + 8 - wind} ${hy + 48 - wind * 0.4}`,
    );
    this.part(ribbon(sash, [5, 7, 6]), trim);
    const belt = `M${hx - 16} ${hy - 10}Q${hx} ${hy - 5} ${hx + 16} ${hy - 10}L${hx + 16} ${hy}Q${hx} ${hy + 5} ${hx - 16} ${hy}Z`;
    this.detail(
      shape(belt, this.look.dress === 'armour' ? leather : trim, outline),
      circle(hx + 6, hy - 2, 5.2, jadeStone, outline),
      circle(hx + 6, hy - 2, 1.7, ink[900]),
    );
  }

  private head() {
    const [nx, ny] = this.pose.neck;
    const [hx, hy] = this.pose.head;
    const neck = ribbon(pts(`${nx} ${ny + 2}, ${hx} ${hy + 14}`), [12, 12]);
    this.detail(shape(neck, this.look.skin, this.outline), shape(neck, ink[900], 'opacity=".1"'));
    drawHead(this.headPen());
  }

  /** Straw, feathers or fur around the shoulders: a ragged piece from `top` down. */
  private ragged([x, y]: Point, half: number, length: number, [color, light]: [string, string]) {
    const hem = Array.from({ length: 9 }, (_, i): Point => {
      const side = 1 - i / 4;
      const low = length * (i % 2 ? 1 : 0.78) * Math.sqrt(1.25 - side * side);
      return [x + side * half, y + low];
    });
    this.part(polygon([[x + half * 0.36, y - 8], ...hem, [x - half * 0.36, y - 8]]), color);
    const strokes = hem.filter((_, i) => i % 2).map(([a, b]) => [mix([x, y], [a, b], 0.45), mix([x, y], [a, b], 0.86)]);
    this.detail(...strokes.map((p) => stroked(line(p), light, 1.8)));
  }

  private shoulderPlate() {
    const [x, y] = this.pose.near[0];
    for (const [dy, w] of pts('14 14, 8 13, 2 11')) {
      const low = y + dy;
      this.part(
        `M${x - w} ${low}Q${x - w - 1} ${low - 11} ${x} ${low - 11}Q${x + w} ${low - 10} ${x + w - 1} ${low}Q${x} ${low + 5} ${x - w} ${low}Z`,
        leather,
      );
      this.detail(stroked(`M${x - w + 2} ${low - 2}Q${x} ${low + 2} ${x + w - 2} ${low - 2}`, this.trim, 1.3));
    }
  }
}

interface Manner {
  pose?: Pose;
  look?: Look;
  /** Width of the ink line: 2 in fights and on cards, about 1.3 for figures that fill half the stage. */
  pen?: number;
}
const figure = (id: string | number, { pose = standing, look = lookOf(id), pen = 2 }: Manner) =>
  new PaperFigure(look, pose, pen);
export const hero = (id: string | number, manner: Manner = {}) => figure(id, manner).draw();
/** How far what he wears on his head rises above a bare one. */
const headgear = ({ hair }: Look) => Math.max(0, ((hairdos[hair] as Hairdo).top ?? 0) - 38);
/** From the soles to the tip of a hat or a horn. */
export function heroHeight(id: string): number {
  const look = lookOf(id);
  return Math.round((200 + headgear(look)) * (look.size ?? 1));
}
/** The middle of his head, and how much room it needs with what he wears on it. */
export function heroHead(id: string): { x: number; y: number; room: number } {
  const look = lookOf(id);
  const { size = 1 } = look;
  const [x, y] = standing.head;
  const above = headgear(look);
  const room = 1 + above / 70;
  if (isChild(look)) return { x: x * size, y: (y - 4) * size, room: room * size * 1.3 };
  return { x: x * size, y: (y + 1 - above * 0.45) * size, room: room * size };
}
/** The figure in limbs that can be moved one by one. */
export function heroLimbs(id: string | number, manner: Manner = {}) {
  const whole = figure(id, manner);
  return limbs.map((name) => ({ name, ...whole.drawLimb(name) }));
}

/** Only what the protagonist holds, with his hand around it. */
export const heldWeapon = (kind: string, isLit: boolean, manner: Manner = {}) =>
  figure('', { ...manner, look: armedWith(kind as Weapon, isLit) }).drawLimb('weapon').front;
