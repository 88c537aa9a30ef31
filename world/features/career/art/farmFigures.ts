/** The figures of farms as the client needs them: crops that grow and ripen, and the dogs that guard them. */

import { type Atlas, atlas } from '../../../art/atlas';
import { at, circle, edge, oval, shape, stroked } from '../../../art/draw';
import { type ActionName, actions } from '../../../art/pose';
import { gold, ink, paper, seal } from '../../../art/tokens';
import type { RowOf } from '../../../game/sheet';

/**
 * Numbers are given by position from here: crops take 610961 to 610966 and dogs start at 610971,
 * so more than ten crops would run into the dogs.
 */
const FIRST_CROP = 610961;
const FIRST_DOG = 610971;
const CROPS = [1, 2, 3, 4, 5, 6] as const;
/**
 * Fur, belly and dark parts of each coat. The order of the keys sets the dogs' numbers, so a new
 * coat belongs at the end.
 */
const COATS = { yellow: ['#D9A55A', '#F3DDB0', '#8A5A2A'], black: ['#3B3F4A', '#8B8F98', '#1A1D26'] };

const figuresOf = <Name extends string | number>(names: readonly Name[], first: number) =>
  Object.fromEntries(names.map((name, i) => [name, first + i])) as Record<Name, number>;
export const CROP_FIGURE = figuresOf(CROPS, FIRST_CROP);
export const DOG = figuresOf(Object.keys(COATS) as (keyof typeof COATS)[], FIRST_DOG);

/** Frames of each look, and ticks for each. */
const SWAY = { total: 8, speed: 5 };

/** A dog in the given moment of what it does, with its paws at (0, 0), looking to the right. */
export function dogPicture(coat: keyof typeof COATS, action: ActionName, t: number): string {
  const [fur, belly, dark] = COATS[coat];
  const wave = Math.sin(t * 2 * Math.PI);
  // Rises from 0 to 1 at the middle of an attack and falls back, so the dog starts and ends in its
  // resting place.
  const reach = action === 'attack' || action === 'skill' ? Math.sin(t * Math.PI) : 0;
  const isRunning = action === 'run' || action === 'win';
  // Negative is up. The absolute value gives two hops for each full wave of the legs.
  const hop = isRunning ? -Math.abs(wave) * 8 : 0;
  const stride = isRunning ? wave * 24 : reach * 14;
  // A hind and a front leg that swing against each other. The far pair gets the opposite phase and
  // is painted before the body, the near pair after it. Running at t = 0.25 the stride is 24, so
  // the near feet are at -36 + 24 = -12 and 32 - 24 = 8.
  const legs = (shade: string, phase: number) =>
    [
      [-36, phase],
      [32, -phase],
    ]
      .map(([x, way]) => {
        const foot = x + way * stride;
        const path = `M${x} -40Q${(x + foot) / 2 - 6} -20 ${foot} -3h7`;
        return stroked(path, ink[900], 14) + stroked(path, shade, 9.6);
      })
      .join('');
  const tail = `M-46 -62C-70 -70 -${74 - wave * 6} -${98 + wave * 5} -52 -100C-40 -100 -42 -88 -50 -88`;
  const cut = (d: string, fill: string) => shape(d, fill, edge(2.4));
  // Drawn around its own joint, so that the body can turn and push it as one piece. The mouth
  // opens only while reach is above 0.3, thus never outside an attack or a skill.
  const head =
    cut('M-20 -16L-24 -40L-6 -26Z', dark) +
    cut('M-24 2C-28 -22 -8 -32 8 -26C16 -22 20 -16 34 -12C44 -8 42 4 32 6C18 10 6 18 -8 16C-18 14 -23 10 -24 2Z', fur) +
    shape('M12 4C22 2 34 -2 40 -4C42 4 34 6 30 7C20 10 10 14 4 14Z', belly) +
    cut('M4 -24L8 -46L20 -22Z', fur) +
    circle(12, -10, 3.4, ink[900]) +
    circle(13.2, -11.2, 1.2, paper[50]) +
    oval(39, -8, 5, 3.8, ink[900]) +
    (reach > 0.3 ? cut('M20 6L36 4L28 16Z', seal[500]) : '');
  const body =
    stroked(tail, ink[900], 13) +
    stroked(tail, fur, 8.6) +
    legs(dark, -1) +
    cut(
      'M-52 -52C-54 -76 -30 -80 0 -76C26 -80 46 -84 48 -60C50 -40 34 -30 20 -34C0 -26 -22 -26 -36 -32C-48 -34 -52 -42 -52 -52Z',
      fur,
    ) +
    shape('M-30 -34C-10 -28 10 -28 28 -36C22 -42 -20 -42 -30 -34Z', belly) +
    legs(fur, 1) +
    stroked('M34 -80Q46 -68 54 -62', seal[500], 8) +
    circle(50, -58, 5.4, gold[300], edge(1.6)) +
    at(50 + reach * 10, -88, head, 1, wave * 2 - reach * 12);
  // The body sinks towards 0.4 of its height while it tips over. It is scaled from the ground
  // line, so the paws stay down, and the shadow is left out.
  if (action === 'dead') return at(0, 0, body, `1 ${(1 - t * 0.6).toFixed(2)}`, t * 8);
  const lean = action === 'hurt' ? -8 * (1 - t) : 0;
  // The shadow stays at the origin while the dog leaps up to 26 forward or hops above it.
  return oval(0, 0, 62, 9, ink[900], 'opacity=".18"') + at(reach * 26, hop, body, 1, lean);
}

const crops = CROPS.map((id) => ({ id: CROP_FIGURE[id], url: `farm_crop_${id}` }));
const dogs = (Object.keys(COATS) as (keyof typeof COATS)[]).map((coat) => ({ id: DOG[coat], url: `farm_dog_${coat}` }));
export const assetsRows: RowOf<'assets'>[] = [...crops, ...dogs];

/**
 * Puts the name 14 above the figure: a height of 90 gives nameY -104. Steps without a `key` get 0.
 */
const measures = (high: number, steps: Record<string, { total: number; speed: number; key?: number }>) =>
  Object.fromEntries(
    Object.entries(steps).map(([action, { total, speed, key = 0 }]) => [
      action,
      { key, total, speed, nameX: 0, nameY: -high - 14 },
    ]),
  );

/**
 * The ids here are the urls of the assets rows, so both lists are built from the same arrays. A
 * crop's three actions are not movements but looks, which cropClip tells apart.
 */
export const roleRows: RowOf<'role'>[] = [
  ...crops.map(({ url }) => ({
    id: url,
    rf: 40,
    ry: -90,
    rh: 90,
    singleDir: true,
    actionMap: measures(90, { stand: SWAY, run: SWAY, attack: SWAY }),
  })),
  ...dogs.map(({ url }) => ({ id: url, rf: 60, ry: -130, rh: 130, actionMap: measures(130, actions) })),
];

/**
 * Here t is i / total and never reaches 1: eight frames end at 0.875, so a looping sway does not
 * show its first moment twice.
 */
function clip(path: string, total: number, draw: (t: number) => string): Atlas {
  const origin: [number, number] = [150, 170];
  const frame = (i: number) => ({ width: 300, height: 230, body: at(...origin, draw(i / total)) });
  return atlas(path, Object.fromEntries(Array.from({ length: total }, (_, i) => [i, frame(i)])), {
    trim: true,
    origin,
  });
}

/**
 * An unknown coat gives null, and hasOwn keeps inherited names such as `toString` from passing as
 * one. An action that is not known is drawn as `skill`, but the atlas keeps the name that was
 * asked for.
 */
export function dogClip(coat: string, action: string, direction: string): Atlas | null {
  if (!Object.hasOwn(COATS, coat)) return null;
  const known = (action in actions ? action : 'skill') as ActionName;
  return clip(`${action}_${direction}`, actions[known].total, (t) => dogPicture(coat as keyof typeof COATS, known, t));
}

/** `planted` draws what grows on a plot: it reads sheets that are made with these figures' numbers. */
export const cropClip =
  (planted: (id: number, ripeness: 'green' | 'ripe' | 'mutant', t: number) => string) =>
  (id: string, action: string, direction: string): Atlas => {
    // Must agree with the actions in roleRows: `run` shows the ripe crop, `attack` the mutant, and
    // anything else the green one.
    const ripeness = action === 'attack' ? 'mutant' : action === 'run' ? 'ripe' : 'green';
    return clip(`${action}_${direction}`, SWAY.total, (t) => planted(Number(id), ripeness, t));
  };
