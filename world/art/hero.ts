/**
 * People are cut from paper: flat parts with an ink line and a pale cut edge, held by gold pins at the joints, robes
 * dipped in ink at the hem. They stand with their feet at (0, 0), are about 200 high and look to the right.
 */
import {
  at,
  blob,
  circle,
  type Drawing,
  faded,
  line,
  type Point,
  polygon,
  pts,
  ribbon,
  shape,
  stroked,
  wash,
  washAcross,
} from './draw';
import { armedAs, type Look, lookOf, robes } from './look';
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
    this.hairBehind();
    this.start('farArm');
    this.part(dot(this.handOf(pose.far), 5.6), look.skin);
    this.sleeve(pose.far, wash([0, this.main], [1, '#262A36']));
    this.start('legs');
    this.legs();
    this.start('body');
    this.robe();
    this.torso();
    this.start('head');
    this.head();
    this.start('nearArm');
    this.sleeve(pose.near, this.main);
    this.crease([mix(pose.near[0], pose.near[1], 0.3), pose.near[1], mix(pose.near[1], pose.near[2], 0.6)]);
    if (look.dress === 'armour') this.shoulderPlate();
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
    return `<path d="${silhouettes.join('')}" fill="${color}" stroke="${color}" stroke-width="${this.pen * 3.5}" stroke-linejoin="round"/>`;
  }

  private start(name: Limb) {
    this.limb = { silhouettes: [], markup: '' };
    this.limbs.set(name, this.limb);
  }
  /** Belongs to the silhouette. */
  private part(d: string, fill: string) {
    this.limb.silhouettes.push(d);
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
  /** From the middle of the upright head to where it is. */
  private onHead(p: Point[]): Point[] {
    const turn = (this.pose.tilt * Math.PI) / 180;
    const [x0, y0] = this.pose.head;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    return p.map(([x, y]) => [x0 + x * cos - y * sin, y0 + x * sin + y * cos]);
  }
  /** Where the hand shows below the cuff. */
  private handOf([, elbow, hand]: Point[]): Point {
    return mix(elbow, hand, 1 + 5 / Math.hypot(hand[0] - elbow[0], hand[1] - elbow[1]));
  }

  private hairBehind() {
    const { neck, wind } = this.pose;
    const [nx, ny] = neck;
    const { hair, hairColor, scarf } = this.look;
    if (hair === 'long' || hair === 'crown') {
      const fall: Point[] = [
        ...this.onHead(pts('-5 -10, -15 12')),
        [nx - 20 - wind * 0.9, ny + 24],
        [nx - 21 - wind * 1.7, ny + 62 - wind],
      ];
      this.part(ribbon(fall, [28, 27, 21, 2]), hairColor);
      const gleam = line([mix(fall[0], fall[1], 0.9), fall[2], mix(fall[2], fall[3], 0.5)]);
      this.detail(stroked(gleam, '#8E95A8', 1, 'opacity=".5"'));
    }
    if (hair === 'band' || hair === 'cap') {
      const knot = this.onHead([[-17, -12]])[0];
      const [x, y] = knot;
      for (const fall of [0, 13]) {
        const spine = pts(
          `${x} ${y}, ${x - 14 - wind * 0.7} ${y + 8 + fall}, ${x - 22 - wind * 1.3} ${y + 30 + fall - wind * 0.6}`,
        );
        this.part(ribbon(spine, [4, 6, 4]), hair === 'band' ? seal[500] : ink[700]);
      }
    }
    if (hair === 'tail') {
      const top = this.onHead(pts(`-8 -22, -27 -27, ${-37 - wind * 0.4} 0`));
      this.part(ribbon([...top, [nx - 32 - wind * 1.5, ny + 40 - wind]], [8, 15, 17, 1]), hairColor);
    }
    if (scarf) {
      const spine: Point[] = pts(
        `${nx} ${ny}, ${nx - 26 - wind} ${ny + 8}, ${nx - 42 - wind * 1.5} ${ny + 32 - wind * 0.8}, ${nx - 60 - wind * 1.8} ${ny + 36 - wind}`,
      );
      this.part(ribbon(spine, [12, 11, 15, 8]), seal[500]);
    }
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
    const { pose, look, trim, outline, pen } = this;
    const { hair, hairColor } = look;
    const part = (outer: string, fill = hairColor) => this.part(blob(this.onHead(pts(outer))), fill);
    const lock = (p: Point[], widths: number[]) => this.part(ribbon(this.onHead(p), widths), hairColor);
    const detail = (...markup: string[]) => this.detail(at(pose.head[0], pose.head[1], markup.join(''), 1, pose.tilt));

    const [nx, ny] = pose.neck;
    this.detail(shape(ribbon([[nx, ny + 2], ...this.onHead([[1, 14]])], [12, 12]), '#DDB893', outline));
    if (hair === 'bald') part('-12 12, -20 4, -20.5 -12, -10 -25, 6 -26, 17 -17, 18 -4, 4 4', look.skin);
    part('-13 -6, -9 -19, 6 -21, 17.6 -10, 17.8 3, 13.4 12.4, 7 19.6, -2 16.4, -10 9', look.skin);
    detail(face(look));
    if (hair === 'knot') part('-13 -31, -6 -42, 5 -39, 7 -29, -3 -24');
    if (hair === 'buns') {
      part('-27 -20, -23 -33, -10 -33, -7 -21, -17 -13');
      part('8 -29, 12 -39, 23 -36, 24 -24, 15 -18');
    }
    if (hair === 'loops') {
      for (const loop of ['-15 -22, -30 -36, -22 -54, -8 -44, -9 -24', '3 -26, -1 -46, 13 -55, 20 -41, 11 -24']) {
        lock(pts(loop), [8, 7, 7, 7, 7]);
      }
    }
    if (hair === 'band') part('-16 -18, -20 -34, -9 -29, -5 -41, 3 -31, 13 -37, 14 -25, 20 -22, 4 -18');
    if (hair !== 'bald') {
      part(
        '-13 14, -21 4, -21.5 -12, -10 -26, 7 -28, 18.5 -20, 20.5 -6, 16.5 -11, 9 -16.5, 0 -15.6, -6.4 -9, -8.6 -1, -12 -1, -13.4 5',
      );
    }
    detail(
      shape(blob(pts('-13.6 3, -10.6 -1.6, -7.6 2, -9.6 8.6')), look.skin, outline),
      hair === 'bald'
        ? [-4, 2, 8].map((x) => circle(x, -20 + Math.abs(x - 2) * 0.3, 1.3, '#8A4A3A')).join('')
        : stroked('M-17 -8Q-13 -20 -1 -23M-15 -1Q-11 -14 3 -19', '#9AA1B4', 1.1, 'opacity=".55"'),
    );
    const covered = hair === 'hat' || hair === 'hood' || hair === 'cap' || hair === 'bald';
    if (look.fringe && !covered) {
      lock(pts('5 -25, 13 -17, 19.5 1'), [5, 7.6, 0.5]);
      lock(pts('5 -25, -3 -16, -8 3'), [5, 9, 0.5]);
    }
    if (hair !== 'knot' && !(covered && hair !== 'hat') && look.face !== 'rough') {
      lock(pts(`-10.6 -4, -11.6 10, ${-8 - pose.wind * 0.25} 27`), [4.4, 5, 0.4]);
    }

    if (hair === 'knot' || hair === 'tail') {
      detail(
        shape('M-12 -30H5V-25H-12Z', trim, outline),
        stroked('M-19 -33L13 -24', ink[900], 3.6),
        stroked('M-19 -33L13 -24', gold[300], 1.8),
      );
    }
    if (hair === 'buns' || hair === 'long') {
      const edge = `stroke="${ink[900]}" stroke-width="${pen * 0.5}"`;
      const petal = circle(0, -3.4, 2.7, hair === 'buns' ? seal[500] : '#F3B9A4', edge);
      detail(...[0, 72, 144, 216, 288].map((turn) => at(-14, -15, petal, 1, turn)), circle(-14, -15, 1.7, gold[300]));
    }
    if (hair === 'crown') {
      const crown = pts('-8 -25, -11 -36, -4 -32, 1 -44, 6 -32, 13 -35, 11 -24, 2 -27');
      this.part(polygon(this.onHead(crown)), gold[300]);
      detail(circle(1.4, -30.4, 2.6, seal[500], outline));
    }
    if (hair === 'band') {
      detail(shape(ribbon(pts('-21 -9, -4 -17, 19 -15'), [6, 6.4, 6]), seal[500], outline));
      detail(circle(12, -16, 3.2, gold[300], outline));
    }
    if (hair === 'cap') {
      part('-21 -14, -20 -40, 0 -47, 18 -41, 20 -15, 2 -20', ink[700]);
      detail(
        shape(ribbon(pts('-21 -13, 0 -20, 20 -15'), [6, 6, 6]), trim, outline),
        circle(8, -19, 3.4, jadeStone, outline),
      );
    }
    if (hair === 'hood') {
      part(
        '-9 24, -24 14, -29 -10, -16 -33, 8 -37, 24 -24, 25 -6, 19 -13, 9 -19, -2 -17, -9 -8, -11 4, -8 14',
        this.main,
      );
      detail(stroked('M19 -13Q10 -21 -1 -18Q-10 -12 -11 4L-8 14', trim, 2.2));
    }
    if (hair === 'braid') {
      const braid = pts(`-13 2, -20 22, -15 44, ${-13 - pose.wind * 0.4} 66`);
      lock(braid, [13, 14, 12, 5]);
      const [x, y] = braid[3];
      detail(
        stroked('M-20 14L-12 20M-23 26L-12 31M-21 38L-10 42M-18 50L-10 53', '#8E95A8', 1.4, 'opacity=".7"'),
        shape(
          ribbon(
            [
              [x - 6, y - 5],
              [x + 6, y - 3],
            ],
            [6, 6],
          ),
          seal[500],
          outline,
        ),
      );
    }
    if (hair === 'loops') {
      detail(stroked('M14 -29L23 -36M19 -33L21 -24', gold[300], 2), circle(24, -37, 3.4, seal[500], outline));
    }
    if (hair === 'hat') {
      part('-39 -9, -20 -24, 2 -41, 24 -26, 42 -8, 22 -12, 2 -14, -20 -13', '#D9B66E');
      detail(
        stroked('M2 -39L-30 -12M2 -39L-14 -13M2 -39L2 -14M2 -39L18 -13M2 -39L33 -12', '#8A6532', 1.1),
        shape('M-6 -33L2 -41L10 -33Q2 -29 -6 -33Z', seal[500], outline),
        stroked('M-14 -12Q-12 8 4 21M20 -12Q20 6 10 19', seal[500], 1.3),
      );
    }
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
/** The figure in limbs that can be moved one by one. */
export function heroLimbs(id: string | number, manner: Manner = {}) {
  const whole = figure(id, manner);
  return limbs.map((name) => ({ name, ...whole.drawLimb(name) }));
}

/** Only what the protagonist holds, with his hand around it. */
export const heldWeapon = (id: string, isLit: boolean, manner: Manner = {}) =>
  figure(id, { ...manner, look: armedAs(id, isLit) }).drawLimb('weapon').front;

/** The weapon that belongs to an id, by itself. */
export function weaponPicture(id: string, isLit = false): Drawing {
  const { weapon: kind, robe, light }: ReturnType<typeof armedAs> & Pick<Look, 'light'> = armedAs(id, isLit);
  const reach = { sword: 96, saber: 92, spear: 136, staff: 118, brush: 108, fan: 52 }[kind];
  const scale = 420 / (reach + 70);
  return {
    width: 300,
    height: 480,
    body: at(150, 30 + reach * scale, weapon(kind, robes[robe][2], 1.4, light), scale, 14),
  };
}

/** Around the middle of the head. The red flick at the eye belongs to all people of this world. */
function face({ face: f, hairColor }: Look): string {
  const open = { calm: 1, stern: 0.78, sly: 0.55, elder: 0.6, rough: 0.8, veiled: 0.9 }[f];
  const white = '#EDEAE0';
  const [inner, lift, thick] = {
    calm: [-5.4, 0, 2.1],
    stern: [-2.8, -2, 3.2],
    sly: [-5, -1.4, 2],
    elder: [-6, 2.4, 4],
    rough: [-3.4, -1, 4.2],
    veiled: [-4, -1, 2.2],
  }[f];
  const mouth = {
    calm: 'M5 13Q7.6 14.8 10.4 12.6',
    stern: 'M4.6 13.6Q8 12.6 10.6 13.4',
    sly: 'M4 13Q8.4 15.4 11.6 11.4',
    elder: 'M5 13.4H10',
    rough: 'M4.4 13.8Q8 12.4 11 13.8',
    veiled: '',
  }[f];
  const eye = (x: number, wide: number) =>
    at(
      x,
      2.4,
      shape('M-4.6 1Q-1.4 -4.4 4.6 -0.8Q2 3.8 -4.6 1Z', '#FFFDF6') +
        `<ellipse cx="${wide > 0 ? 0.9 : -0.4}" cy="-0.2" rx="2.5" ry="3" fill="${ink[900]}"/>` +
        circle(wide > 0 ? 1.7 : -1.2, -1.5, 0.9, '#FFF') +
        shape(ribbon(pts('-5.6 1.6, -1 -3.7, 5 -0.9'), [0.6, 2.6, 0.8]), ink[900]),
      `${wide} ${open}`,
    );
  const brow = (p: Point[], k: number) =>
    shape(ribbon(p, [0.6, thick * k, thick * k * 0.6]), f === 'elder' ? '#DAD6CB' : ink[900]);
  let out =
    eye(0, 0.98) +
    eye(13, -0.72) +
    shape(ribbon(pts('-4.8 3, -8 0.6, -10 -2.6'), [2.6, 2, 0.3]), seal[500]) +
    brow(pts(`-7 ${-5.2 + lift}, -2 ${-8.4 + lift * 0.5}, 4 ${inner}`), 1) +
    brow(pts(`17.5 ${-6 + lift}, 14.5 ${-8 + lift * 0.5}, 10 ${inner}`), 0.8) +
    shape(ribbon(pts('9.2 4, 11 8, 9 8.8'), [0.4, 1.3, 0.5]), '#B9785A') +
    circle(-3.4, 9, 4, seal[300], 'opacity=".2"');
  if (mouth) out += stroked(mouth, f === 'calm' || f === 'sly' ? seal[500] : '#8A4A3A', 1.6);
  if (f === 'elder')
    out +=
      shape(ribbon(pts('7.5 16, 8 30, 3 48'), [13, 13, 0.5]), white, `stroke="${ink[900]}" stroke-width="1.3"`) +
      shape(ribbon(pts('8 11, 1 13, -3 21'), [3, 3.4, 0.4]) + ribbon(pts('8 11, 14 13, 16 20'), [3, 3, 0.4]), white) +
      stroked('M8 18V38M4 20L3 34', '#A9A69C', 0.8);
  if (f === 'rough')
    out +=
      shape(
        blob(pts('2 15.5, 7 17, 13 14.4, 11 19, 6.5 23, 3 19')) +
          ribbon(pts('8 10.8, 3 11.4, 0.4 14'), [1.6, 2.4, 0.4]) +
          ribbon(pts('8 10.8, 12.6 11, 14.6 13.4'), [1.6, 2.2, 0.4]),
        hairColor,
      ) + stroked('M15 -1L17 9', '#B9785A', 1.2);
  if (f === 'veiled')
    out +=
      shape(
        'M-11 6Q4 3 18.4 5.4Q18 14 12 20Q8 27 4 30Q-4 22 -11 13Z',
        '#2C2F3A',
        `stroke="${ink[900]}" stroke-width="1.4"`,
      ) + stroked('M-6 12Q4 14 15 10M-2 19Q5 20 11 17', '#6B7180', 1);
  return out;
}

/** Grip at (0, 0), pointing up. */
function weapon(kind: Exclude<Look['weapon'], 'none'>, trim: string, pen: number, light?: string): string {
  const steel = washAcross([0, '#F4F1E6'], [1, '#9FB0B8']);
  const edge = `stroke="${ink[900]}" stroke-width="${pen * 0.85}" stroke-linejoin="round"`;
  const part = (d: string, fill: string) => shape(d, fill, edge);
  const pole = (top: number, bottom: number, color = '#4B2D25') => part(`M-2.4 ${top}H2.4V${bottom}H-2.4Z`, color);
  const tassel = (y: number) => part(ribbon(pts(`0 ${y}, -6 ${y + 10}, -4 ${y + 22}`), [3, 6, 1]), seal[500]);
  const shine = (d: string) => [24, 15, 8].map((width) => stroked(d, light!, width, 'opacity=".3"')).join('');
  const cut = (d: string) =>
    (light ? shine(d) : '') +
    `<path d="${d}" fill="${paper[50]}" stroke="${paper[50]}" stroke-width="${pen * 3}" stroke-linejoin="round"/>`;
  const saber = 'M-4 -5C-4 -40 -1 -66 -14 -92C6 -80 14 -50 6 -5Z';
  const ring = 'M0 -84C-18 -92 -14 -116 0 -116C14 -116 18 -92 0 -84';
  const tuft = 'M-6 -60H6L8 -72C10 -86 2 -92 0 -108C-4 -92 -10 -86 -8 -72Z';
  switch (kind) {
    case 'sword':
      return (
        cut('M-4 0L-3.4 -84L0 -96L3.4 -84L4 0Z') +
        pole(0, 15) +
        tassel(15) +
        part('M-4 -6H4L3.4 -84L0 -96L-3.4 -84Z', steel) +
        stroked('M0 -10V-84', ink[500], 0.8) +
        part('M-10 -8L0 -4L10 -8L8 -2L0 1L-8 -2Z', trim)
      );
    case 'saber':
      return cut(saber) + pole(0, 16) + tassel(16) + part(saber, steel) + part('M-9 -7H10V-2H-9Z', trim);
    case 'spear':
      return (
        cut('M-2 62V-94C-9 -106 -9 -118 0 -136C9 -118 9 -106 2 -94V62Z') +
        pole(-92, 62) +
        part('M0 -136C9 -118 7 -106 3 -94H-3C-7 -106 -9 -118 0 -136Z', steel) +
        tassel(-94)
      );
    case 'staff':
      return (
        cut('M-2 66V-84C-22 -92 -16 -118 0 -118C16 -118 22 -92 2 -84V66Z') +
        pole(-84, 66) +
        stroked(ring, ink[900], 6.5) +
        stroked(ring, trim, 3.6) +
        circle(0, -100, 5, jadeStone, edge)
      );
    case 'brush':
      return (
        cut('M-3 44V-60L-8 -72C-10 -86 -4 -92 0 -108C2 -92 10 -86 8 -72L3 -60V44Z') +
        pole(-60, 44, '#8E1F12') +
        part(tuft, ink[900]) +
        part('M-6 -66H6V-58H-6Z', trim)
      );
    case 'fan':
      return at(
        0,
        0,
        cut('M0 0L-44 -18Q-34 -52 0 -52Q34 -52 44 -18Z') +
          [-54, -36, -18, 0, 18, 36, 54]
            .map((a, i) =>
              at(
                0,
                0,
                part('M-1.5 0L-9 -46Q0 -52 9 -46L1.5 0Z', i % 2 ? '#F8EFDC' : '#EADBBB') +
                  shape('M-7.6 -38L-9 -46Q0 -52 9 -46L7.6 -38Q0 -43 -7.6 -38Z', seal[500]),
                1,
                a,
              ),
            )
            .join('') +
          circle(0, 0, 4, trim, edge),
        0.9,
        -20,
      );
  }
}
