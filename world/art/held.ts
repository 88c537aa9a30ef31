/** What people hold. */
import { at, circle, type Drawing, glow, type Point, polygon, pts, ribbon, shape, stroked, washAcross } from './draw';
import { gold, ink, paper, seal } from './tokens';

const jadeStone = '#8FB9A8';
const steel = washAcross([0, '#F4F1E6'], [1, '#9FB0B8']);

/** Cuts the parts of one weapon. Its grip is at (0, 0), and it points up. */
interface Smith {
  trim: string;
  edge: string;
  part(d: string, fill: string): string;
}
interface Make {
  /** How far it goes over and below the grip. */
  reach: [over: number, below: number];
  /** What lies below its pale edge. */
  outline: string;
  draw(smith: Smith): string;
}

const pole = ({ part }: Smith, top: number, bottom: number, color = '#4B2D25') =>
  part(`M-2.4 ${top}H2.4V${bottom}H-2.4Z`, color);
const tassel = ({ part }: Smith, y: number, color: string = seal[500]) =>
  part(ribbon(pts(`0 ${y}, -6 ${y + 10}, -4 ${y + 22}`), [3, 6, 1]), color);
const both = (body: string) => body + at(0, 0, body, '-1 1');
/** Rays of one length around a point. */
const rays = (x: number, y: number, r: number, n: number) =>
  Array.from({ length: n }, (_, i) => {
    const a = (i * 2 * Math.PI) / n;
    return `M${x} ${y}L${(x + Math.sin(a) * r).toFixed(1)} ${(y - Math.cos(a) * r).toFixed(1)}`;
  }).join('');
const star = (x: number, y: number, r: number) => {
  const points = Array.from({ length: 8 }, (_, i): Point => {
    const [a, reach] = [(i * Math.PI) / 4, i % 2 ? r * 0.4 : r];
    return [x + Math.sin(a) * reach, y - Math.cos(a) * reach];
  });
  return shape(polygon(points), '#FFF3C4', `stroke="${gold[700]}" stroke-width=".6"`);
};

const ring = 'M0 -84C-18 -92 -14 -116 0 -116C14 -116 18 -92 0 -84';
const saber = 'M-4 -5C-4 -40 -1 -66 -14 -92C6 -80 14 -50 6 -5Z';
const tuft = 'M-6 -60H6L8 -72C10 -86 2 -92 0 -108C-4 -92 -10 -86 -8 -72Z';
const icicle = 'M-6 -6L-12 -30L-9 -88L0 -118L9 -88L12 -30L6 -6Z';
const wing = 'M2 -3C10 -8 15 -19 31 -22C28 -18 28 -16 25 -14C26 -12 23 -10 20 -9C20 -6 14 -3 3 2Z';
const halberd = 'M0 -142C11 -122 10 -108 5 -98H-5C-10 -108 -11 -122 0 -142Z';
const moonBlade = 'M4 -96C24 -94 28 -112 19 -126C36 -114 32 -82 4 -84Z';
const cloudHead =
  'M-4 -90C-20 -86 -26 -100 -17 -106C-22 -120 -4 -126 2 -116C10 -124 26 -114 19 -104C28 -96 16 -86 4 -90Z';
const inkTuft = 'M-7 -66H7L9 -78C11 -94 4 -100 0 -122C-4 -100 -11 -94 -9 -78Z';

const weapons = {
  sword: {
    reach: [96, 37],
    outline: 'M-4 0L-3.4 -84L0 -96L3.4 -84L4 0Z',
    draw: (smith) =>
      pole(smith, 0, 15) +
      tassel(smith, 15) +
      smith.part('M-4 -6H4L3.4 -84L0 -96L-3.4 -84Z', steel) +
      stroked('M0 -10V-84', ink[500], 0.8) +
      smith.part('M-10 -8L0 -4L10 -8L8 -2L0 1L-8 -2Z', smith.trim),
  },
  saber: {
    reach: [92, 38],
    outline: saber,
    draw: (smith) =>
      pole(smith, 0, 16) + tassel(smith, 16) + smith.part(saber, steel) + smith.part('M-9 -7H10V-2H-9Z', smith.trim),
  },
  spear: {
    reach: [136, 62],
    outline: 'M-2 62V-94C-9 -106 -9 -118 0 -136C9 -118 9 -106 2 -94V62Z',
    draw: (smith) =>
      pole(smith, -92, 62) +
      smith.part('M0 -136C9 -118 7 -106 3 -94H-3C-7 -106 -9 -118 0 -136Z', steel) +
      tassel(smith, -94),
  },
  staff: {
    reach: [118, 66],
    outline: 'M-2 66V-84C-22 -92 -16 -118 0 -118C16 -118 22 -92 2 -84V66Z',
    draw: (smith) =>
      pole(smith, -84, 66) +
      stroked(ring, ink[900], 6.5) +
      stroked(ring, smith.trim, 3.6) +
      circle(0, -100, 5, jadeStone, smith.edge),
  },
  brush: {
    reach: [108, 44],
    outline: 'M-3 44V-60L-8 -72C-10 -86 -4 -92 0 -108C2 -92 10 -86 8 -72L3 -60V44Z',
    draw: (smith) =>
      pole(smith, -60, 44, '#8E1F12') + smith.part(tuft, ink[900]) + smith.part('M-6 -66H6V-58H-6Z', smith.trim),
  },
  fan: {
    reach: [50, 5],
    outline: foldedFan(48),
    draw: (smith) => folds(smith, ['#F8EFDC', '#EADBBB'], seal[500]) + circle(0, 0, 4, smith.trim, smith.edge),
  },

  /** 霽雪: a blade of ice, with a snowflake for a guard. */
  snow: {
    reach: [118, 39],
    outline: icicle,
    draw: (smith) =>
      shape(icicle, '#BDE8FB', 'stroke="#9BE8FF" stroke-width="9" stroke-linejoin="round" opacity=".35"') +
      smith.part('M0 4H3V17H-3V4Z', '#DDE9F2') +
      tassel(smith, 17, '#5FA3DA') +
      both(smith.part('M10 -40L21 -58L10.4 -56ZM9.6 -66L19 -84L9 -80Z', '#DFF6FF')) +
      smith.part(icicle, washAcross([0, '#FFFFFF'], [1, '#6FC1EC'])) +
      shape('M0 -114L9 -88L12 -30L4 -12Z', '#3F9BD0', 'opacity=".35"') +
      stroked('M0 -108L-3 -74L3 -52L-1 -18M-3 -74L-8 -62M3 -52L9 -40', '#FFFFFF', 1.3) +
      stroked(rays(0, -4, 19, 6), ink[900], 7) +
      stroked(rays(0, -4, 19, 6), '#F4FCFF', 4) +
      circle(0, -4, 5.4, '#3E8FD0', smith.edge) +
      circle(-1.4, -5.6, 1.5, '#FFFFFF'),
  },
  /** 驚鴻: slender, between two wings. */
  goose: {
    reach: [98, 38],
    outline: 'M-3 -4L-2.4 -88L0 -98L2.4 -88L3 -4Z',
    draw: (smith) =>
      pole(smith, 0, 16, '#4B3069') +
      tassel(smith, 16, '#AE7FDB') +
      smith.part('M-3 -6H3L2.4 -88L0 -98L-2.4 -88Z', washAcross([0, '#E9E4F4'], [1, '#8F88AE'])) +
      both(smith.part(wing, '#F3EEE2') + stroked('M7 -6L23 -16M9 -4L20 -11', '#8C7FA8', 1)) +
      circle(0, -3, 3.8, '#AE7FDB', smith.edge),
  },
  /** 破陣: it has opened gates. */
  vanguard: {
    reach: [142, 70],
    outline: `M-2 62V-94H2V62Z${halberd}${moonBlade}`,
    draw: (smith) =>
      pole(smith, -96, 62, '#6B1717') +
      smith.part('M-3 -78C-20 -84 -30 -72 -46 -78L-36 -68L-46 -56C-30 -52 -20 -64 -3 -58Z', seal[500]) +
      stroked('M-8 -70Q-20 -74 -34 -68', gold[300], 1.6) +
      smith.part(moonBlade, washAcross([0, '#FFF3D0'], [1, '#D79A3E'])) +
      smith.part(halberd, washAcross([0, '#FFF9E8'], [1, '#E0A850'])) +
      stroked('M0 -134V-104', '#8A5A1E', 1) +
      smith.part('M-6 -98H6L4 -88H-4Z', gold[300]) +
      smith.part('M-4 56H4L0 70Z', gold[300]),
  },
  /** 扶雲: a climber's staff that has caught a cloud. */
  cloud: {
    reach: [124, 66],
    outline: `M-3 66V-92H3V66Z${cloudHead}`,
    draw: (smith) =>
      smith.part('M-3 66L-4 20L-2 -20L-4 -94H3L4 -30L2 10L3 66Z', '#8A6240') +
      stroked('M0 50L-1 24M1 0L0 -40', '#5B3B24', 1.2) +
      smith.part(cloudHead, '#F4F8FB') +
      stroked('M-14 -96Q-16 -106 -7 -106Q-2 -102 -7 -99M14 -96Q18 -108 8 -109Q3 -105 8 -101', '#7E9BB5', 1.8) +
      smith.part('M-5 -88H5V-80H-5Z', '#AE7FDB'),
  },
  /** 落英: a season of blossom. */
  petals: {
    reach: [58, 6],
    outline: foldedFan(56),
    draw: (smith) =>
      folds(smith, ['#FBD5DB', '#F4B3C0'], '#D9566F', 1.16) +
      pts('-26 -34, -8 -44, 12 -38, 28 -26, 2 -26')
        .map(([x, y], i) => at(x, y, blossom, i % 2 ? 0.8 : 1.1, i * 31))
        .join('') +
      both(smith.part('M36 -48Q44 -52 44 -44Q38 -40 36 -48Z', '#F9C3CE')) +
      circle(0, 0, 4.6, gold[300], smith.edge),
  },
  /** 摘星: dipped into the Milky Way. */
  stars: {
    reach: [122, 54],
    outline: `M-4 46V-66H4V46Z${inkTuft}`,
    draw: (smith) =>
      circle(0, -90, 34, glow([0, '#FFE9A0', 0.75], [1, '#7F8FE0', 0])) +
      smith.part('M-4 46L-3.4 -64H3.4L4 46Z', '#1D2A57') +
      [30, 10, -10, -30, -50].map((y, i) => star(i % 2 ? 1 : -1, y, 3.4)).join('') +
      smith.part(inkTuft, washAcross([0, '#FFF3C4'], [1, '#E0A33A'])) +
      stroked('M-3 -74Q-6 -92 0 -110M3 -74Q5 -88 2 -98', '#A8701E', 1.1) +
      smith.part('M-8 -72H8L6 -60H-6Z', gold[300]) +
      circle(0, -66, 3, '#3E8FD0', smith.edge) +
      [star(-19, -96, 7), star(20, -108, 6), star(17, -78, 4.6), star(-15, -116, 4)].join('') +
      smith.part('M-5 44H5L0 54Z', gold[300]),
  },
  /** 照夜: a round fan, as bright as the moon on it. */
  moon: {
    reach: [78, 44],
    outline: 'M0 -78A31 31 0 1 1 -.1 -78ZM-2.4 -20H2.4V22H-2.4Z',
    draw: (smith) =>
      pole(smith, -20, 22, '#6B4B8A') +
      tassel(smith, 22, '#AE7FDB') +
      circle(0, -47, 31, '#2B3560', smith.edge) +
      circle(7, -53, 16, '#FFEFB0') +
      shape('M-30 -40Q-16 -52 -4 -40T22 -38L29 -36A31 31 0 0 1 -30 -40Z', '#5F74A8') +
      circle(0, -47, 28.4, 'none', `stroke="${gold[300]}" stroke-width="2"`) +
      [star(-15, -62, 4), star(-20, -50, 2.8)].join('') +
      stroked('M0 -16V-24', gold[300], 3),
  },
} satisfies Record<string, Make>;

export type Weapon = keyof typeof weapons;

/** Seven folds around the grip, as one. */
function foldedFan(r: number): string {
  const [x, y] = [(r * 0.9).toFixed(1), (-r * 0.43).toFixed(1)];
  return `M0 0L-${x} ${y}A${r} ${r} 0 0 1 ${x} ${y}Z`;
}
function folds({ part }: Smith, papers: string[], rim: string, size = 1): string {
  const fold = (i: number) =>
    part('M-1.5 0L-9 -46Q0 -52 9 -46L1.5 0Z', papers[i % 2]) +
    shape('M-7.6 -38L-9 -46Q0 -52 9 -46L7.6 -38Q0 -43 -7.6 -38Z', rim);
  return [-54, -36, -18, 0, 18, 36, 54].map((turn, i) => at(0, 0, fold(i), size, turn)).join('');
}
const petal = circle(0, -3, 2.4, '#FFF6F4', 'stroke="#D9566F" stroke-width=".7"');
const blossom = [0, 72, 144, 216, 288].map((turn) => at(0, 0, petal, 1, turn)).join('') + circle(0, 0, 1.4, '#D9566F');

export function weapon(kind: Weapon, trim: string, pen: number, light?: string): string {
  const { outline, draw }: Make = weapons[kind];
  const edge = `stroke="${ink[900]}" stroke-width="${pen * 0.85}" stroke-linejoin="round"`;
  const shine = light ? [24, 15, 8].map((width) => stroked(outline, light, width, 'opacity=".3"')).join('') : '';
  const cut = shape(outline, paper[50], `stroke="${paper[50]}" stroke-width="${pen * 3}" stroke-linejoin="round"`);
  const body = shine + cut + draw({ trim, edge, part: (d, fill) => shape(d, fill, edge) });
  return outline === weapons.fan.outline || outline === weapons.petals.outline ? at(0, 0, body, 0.9, -20) : body;
}

/** As a thing among others, leaning in its cell. */
export function weaponThing(kind: Weapon): string {
  const [over, below] = weapons[kind].reach;
  const scale = Math.min(0.62, 78 / (over + below));
  const middle = ((over - below) / 2) * scale;
  const turn = 40;
  const lean = (turn * Math.PI) / 180;
  return at(-middle * Math.sin(lean), middle * Math.cos(lean), weapon(kind, gold[500], 1.5 / scale), scale, turn);
}

/** By itself, in a picture of its own. */
export function weaponPicture(kind: Weapon, trim: string = gold[500], light?: string): Drawing {
  const [over, below] = weapons[kind].reach;
  const scale = Math.min(2.9, 440 / (over + below));
  const y = 240 + ((over - below) / 2) * scale;
  return { width: 300, height: 480, body: at(150, y, weapon(kind, trim, 1.4, light), scale, 14) };
}
