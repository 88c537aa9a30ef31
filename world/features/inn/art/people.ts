/** The inn's guests and visitors: who they are, and how they sit, eat and carry their things. */
import { at, circle, edge, oval, type Point, pts, rect, shape, stroked, text } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { type Look, lookOf } from '../../../art/look';
import { objects } from '../../../art/object';
import { alpha, wood } from '../../../art/places/land';
import { blend, type Pose, poseAt, standing } from '../../../art/pose';
import { gold, ink, paper, seal } from '../../../art/tokens';
import type { Motion } from './fixtures';

const [FAIR, WARM, TANNED] = ['#F8E3C9', '#F3D7B6', '#E3BC94'];
const [BLACK, BROWN, WHITE] = ['#20232D', '#43302B', '#DAD6CB'];

const looks = (robe: number, hair: Look['hair'], face: Look['face'], more: Partial<Look> = {}): Look => ({
  robe,
  hair,
  face,
  weapon: 'none',
  hairColor: BLACK,
  skin: WARM,
  dress: 'long',
  scarf: false,
  fringe: true,
  ...more,
});

export const cook = looks(5, 'bald', 'rough', { dress: 'short', skin: TANNED });
const crier = looks(4, 'band', 'calm', { dress: 'short' });

const swell = (t: number) => (1 - Math.cos(t * 2 * Math.PI)) / 2;

const seated: Pose = {
  ...standing,
  hip: [-4, -56],
  neck: [0, -106],
  head: [3, -132],
  near: pts('-15 -98, -12 -72, 16 -68'),
  far: pts('13 -98, 24 -78, 44 -80'),
  feet: pts('12 -2, 28 -4'),
  wind: 2,
};
const resting: Pose = { ...seated, neck: [0, -108], head: [3, -135], tilt: -3, wind: 4 };
const reaching: Pose = { ...seated, neck: [6, -105], head: [12, -130], tilt: 9, near: pts('-9 -97, 12 -80, 40 -90') };
const tasting: Pose = { ...seated, neck: [3, -106], head: [7, -132], tilt: -3, near: pts('-12 -98, 8 -78, 26 -104') };

/** The cook at his pan. */
export const stirring = (t: number): Pose =>
  blend(
    { ...standing, tilt: 8, near: pts('-15 -130, 4 -106, 34 -102'), far: pts('14 -130, 36 -112, 58 -104') },
    { ...standing, tilt: 2, near: pts('-15 -130, 8 -112, 36 -122'), far: pts('14 -130, 38 -116, 60 -118') },
    swell(t * 2),
  );

/** What somebody carries: behind him, and before him. */
type Load = (pose: Pose) => [behind: string, before: string];
const inHand = ({ near }: Pose, body: string) => at(near[2][0], near[2][1] + 4, body);

const chopsticks: Load = (pose) => ['', inHand(pose, stroked('M-2 -2L22 -14M0 2L23 -11', wood.dark, 2.4))];

const pack: Load = ({ neck: [x, y] }) => [
  at(
    x - 40,
    y + 10,
    stroked('M-14 -20V-104', wood.dark, 4) +
      shape('M-14 -102H-50V-52L-32 -60L-14 -52Z', seal[500], edge()) +
      text(-32, -82, '商', { size: 24, color: paper[50], align: 'middle' }) +
      at(-12, -36, objects.scroll, 0.7, -20) +
      at(10, -40, objects.gourd, 0.7, 10) +
      rect(-30, -26, 56, 84, wood.light, 5, edge()) +
      stroked('M-30 2H26M-30 30H26', wood.dark, 2) +
      [-12, 16, 44].map((dy) => circle(-14, dy, 3, gold[700])).join(''),
  ),
  '',
];

const carrying =
  (thing: string, size: number): Load =>
  (pose) => ['', inHand(pose, at(-4, 22 * size, thing, size))];

const poleOf =
  (thing: string): Load =>
  (pose) => [inHand(pose, stroked('M4 20L-14 -128Q-24 -142 -44 -134', wood.dark, 4) + at(-44, -106, thing, 0.95)), ''];

const sack: Load = ({ neck: [x, y] }) => [
  at(
    x - 40,
    y + 14,
    at(-8, -34, objects.fish, 0.7, -50) +
      oval(0, 0, 36, 33, '#4F6B66', edge()) +
      stroked('M-20 -12q8 -8 16 0t16 0M-22 10q8 -8 16 0t16 0', paper[200], 2.4),
  ),
  '',
];

function drawn(look: Look, pose: Pose, load?: Load): string {
  const [behind, before] = load?.(pose) ?? ['', ''];
  return behind + hero('', { look, pose }) + before;
}

/** Indoors people walk: their steps are those of a run, but shorter. */
const walking = (look: Look, load?: Load): Record<string, Motion> => ({
  stand: { total: 6, speed: 10, draw: (t) => drawn(look, poseAt('stand', t), load) },
  run: { total: 8, speed: 2, draw: (t) => drawn(look, blend(standing, poseAt('run', t), 0.62), load) },
});

const guest = (look: Look): Record<string, Motion> => ({
  ...walking(look),
  sit: { total: 6, speed: 10, draw: (t) => drawn(look, blend(seated, resting, swell(t))) },
  eat: { total: 8, speed: 3, draw: (t) => drawn(look, blend(reaching, tasting, swell(t)), chopsticks) },
});

/** He has had more than is good for him. */
const drunkard = lookOf('drunkard');
const swaying = (t: number) => {
  const pose: Pose = { ...standing, tilt: -12, near: pts('-15 -130, -44 -128, -50 -156') };
  const jar: Load = (held) => ['', inHand(held, at(-4, -22, objects.jar, 0.9, 30))];
  return at(0, 0, drawn(drunkard, pose, jar), 1, Math.sin(t * 2 * Math.PI) * 7);
};

const thief = looks(6, 'hood', 'veiled', { dress: 'short' });
const sneaking = (t: number) => drawn(thief, poseAt('prepare', t), sack);

export const people: Record<string, Record<string, Motion>> = {
  guest1: guest(looks(4, 'hat', 'rough', { dress: 'short', skin: TANNED })),
  guest2: guest(looks(7, 'cap', 'calm', { skin: FAIR })),
  guest3: guest(looks(2, 'braid', 'calm', { skin: FAIR, hairColor: BROWN })),
  guest4: guest(looks(5, 'knot', 'elder', { hairColor: WHITE })),
  guest5: guest(looks(0, 'band', 'stern', { dress: 'armour' })),
  guest6: guest(looks(3, 'loops', 'sly', { skin: FAIR })),
  explorer: walking(looks(2, 'hood', 'stern', { dress: 'short', scarf: true }), carrying(objects.map, 0.8)),
  merchant: walking(looks(4, 'cap', 'sly', { hairColor: BROWN }), pack),
  lanternSeller: walking(looks(1, 'buns', 'calm', { skin: FAIR }), poleOf(objects.lantern)),
  host: walking(looks(1, 'crown', 'elder', { hairColor: WHITE }), carrying(objects.peach, 0.8)),
  drunkard: { ...walking(drunkard, carrying(objects.jar, 0.8)), stand: { total: 10, speed: 5, draw: swaying } },
  thief: { stand: { total: 6, speed: 4, draw: sneaking } },
  // Figures are numbered in this order, so whoever is new comes last.
  guest7: guest(looks(6, 'hood', 'rough', { dress: 'short', skin: TANNED, hairColor: BROWN })),
  guest8: guest(looks(1, 'cap', 'sly', { skin: FAIR })),
  guest9: guest(looks(7, 'buns', 'stern', { skin: FAIR, dress: 'armour' })),
};

/** Runs with a meal in each basket of his yoke. */
export function runner(t = 0.3): string {
  const basket = (x: number) =>
    stroked(`M${x} -134L${x - 22} -70M${x} -134L${x + 22} -70`, wood.dark, 2.4) +
    at(
      x,
      -52,
      rect(-26, -20, 52, 40, seal[500], 5, edge()) +
        rect(-29, -27, 58, 12, seal[700], 4, edge()) +
        text(0, 2, '食', { size: 24, color: paper[50], align: 'middle' }),
    );
  const yoke: Load = () => ['', stroked('M-96 -130Q0 -150 96 -130', wood.dark, 7) + basket(-92) + basket(92)];
  return drawn(crier, poseAt('run', t), yoke);
}

/** A gong on its cord, with its middle at (0, 0) and a radius of 50. */
export const gong =
  circle(0, 0, 50, gold[500], edge(3)) +
  circle(0, 0, 42, gold[300], `stroke="${gold[700]}" stroke-width="2"`) +
  circle(0, 0, 20, gold[100], `stroke="${gold[700]}" stroke-width="2"`) +
  stroked('M-33 -8A34 34 0 0 1 -8 -33', paper[50], 4, alpha(0.8));

/** The stick that beats it, held at (0, 0). */
export const beater =
  stroked('M0 8V-40', ink[900], 7) + stroked('M0 8V-40', wood.light, 3.6) + circle(0, -46, 11, seal[500], edge());

/** The boy who beats the gong, `hit` being 1 at the moment of the blow. */
export function crying(hit: number): string {
  const far: Point[] = pts('14 -130, 40 -138, 66 -152');
  const pose = blend(
    { ...standing, tilt: -9, wind: 12, far, weapon: -50, near: pts('-15 -130, -40 -116, -48 -138') },
    { ...standing, tilt: -2, wind: 20, far, weapon: 80, near: pts('-15 -130, -8 -104, 16 -98') },
    hit,
  );
  const load: Load = (held) => [
    at(70, -154, stroked('M0 0L-9 20M0 0L9 20', seal[500], 3) + at(0, 50, gong, 0.68), 1, -hit * 9),
    inHand(held, at(0, 0, beater, 1, held.weapon)),
  ];
  return drawn(crier, pose, load);
}

/** The same boy with nothing to do. */
export const dozing = (): string =>
  at(62, -36, gong, 0.72) +
  rect(-34, -48, 52, 48, wood.plain, 4, edge()) +
  drawn(crier, {
    ...seated,
    neck: [6, -102],
    head: [14, -124],
    tilt: 24,
    far: seated.near.map(([x, y]) => [x + 24, y]),
  });
