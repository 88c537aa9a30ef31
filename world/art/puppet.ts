/** Large figures of parts on pins: they breathe, and their hair and sleeves follow. */
import type { FigureAction, FigureFile, FigureKey, FigurePart } from '@/engine/clip/FigureFile';
import { type Atlas, atlas } from './atlas';
import { at, type Drawing, type Point } from './draw';
import { beingOf, draw } from './figure';
import { heldWeapon, heroLimbs, type Limb, limbs } from './hero';
import { lookOf } from './look';
import { standing } from './pose';

/** Units of the stage for one of the drawing: a grown figure is half the stage high. */
const SIZE = 3.05;

interface Place {
  pin: Point;
  parent?: Limb;
  /** Around everything that the limb may show, in any look. */
  box: [left: number, top: number, right: number, bottom: number];
}
const { hip, neck, head, near, far } = standing;
const places: Record<Limb, Place> = {
  legs: { pin: [0, 0], box: [-104, -150, 48, 12] },
  body: { pin: hip, box: [-70, -150, 70, 12] },
  hair: { pin: [head[0] - 8, head[1] - 6], parent: 'head', box: [-100, -232, 50, -58] },
  farArm: { pin: far[0], parent: 'body', box: [-8, -146, 62, -62] },
  head: { pin: neck, parent: 'body', box: [-60, -232, 60, -84] },
  nearArm: { pin: near[0], parent: 'body', box: [-64, -152, 12, -60] },
  weapon: { pin: near[2], parent: 'nearArm', box: [-106, -246, 40, -4] },
};

const part = (name: string, { pin, parent }: Place, picture: string, box: Place['box'], size = SIZE): FigurePart => {
  const [x, y] = parent ? places[parent].pin : [0, 0];
  return {
    name,
    ...(picture && { picture }),
    ...(parent && { parent }),
    x: (pin[0] - x) * size,
    y: (pin[1] - y) * size,
    pinX: (pin[0] - box[0]) * size,
    pinY: (pin[1] - box[1]) * size,
  };
};
const cutOut = (markup: string, [left, top, right, bottom]: Place['box'], size = SIZE): Drawing => ({
  width: (right - left) * size,
  height: (bottom - top) * size,
  body: at(-left * size, -top * size, markup, size),
});

type Track = Omit<FigureKey, 'tick'>[];
/** Keys at even steps over the whole action. */
const course = (ticks: number, tracks: Partial<Record<Limb, Track>>): FigureAction => {
  const both = Object.entries(tracks).flatMap(([name, track]) => {
    const keys = track.map((key, i) => ({ tick: Math.round((i / (track.length - 1)) * ticks), ...key }));
    return [
      [name, keys],
      [`${name}Edge`, keys],
    ];
  });
  return { ticks, tracks: Object.fromEntries(both) };
};
const sway = (...angles: number[]): Track => angles.map((rotation) => ({ rotation }));

const actions: FigureFile['actions'] = {
  stand: course(65, {
    body: [{ scaleY: 1 }, { scaleY: 1.015 }, { scaleY: 1 }],
    head: sway(0, 1.2, 0),
    hair: sway(0, -3, 1.5, 0),
    farArm: sway(0, -2, 0),
    nearArm: sway(0, 2.4, 0),
    weapon: sway(0, -1.6, 0),
  }),
  attack: course(22, {
    body: sway(0, -5, 9, 4, 0),
    head: sway(0, 4, -4, 0),
    hair: sway(0, -12, 14, -4, 0),
    nearArm: sway(0, 38, -74, -40, 0),
    weapon: sway(0, -30, 96, 40, 0),
    farArm: sway(0, -24, 30, 0),
  }),
  greet: course(30, {
    body: sway(0, 5, 5, 0),
    head: sway(0, 9, 9, 0),
    hair: sway(0, -6, 4, 0),
    farArm: sway(0, -34, -30, 0),
    nearArm: sway(0, -20, -18, 0),
  }),
};

/** Those without joints swell and sink as a whole. */
const simple: FigureFile['actions'] = {
  stand: {
    ticks: 65,
    tracks: {
      body: [
        { tick: 0, scaleY: 1 },
        { tick: 32, scaleY: 1.02, scaleX: 0.994 },
        { tick: 65, scaleY: 1 },
      ],
    },
  },
  attack: {
    ticks: 18,
    tracks: {
      body: [
        { tick: 0 },
        { tick: 5, x: -20, rotation: -4 },
        { tick: 9, x: 60, rotation: 7, ease: 'out' },
        { tick: 18 },
      ],
    },
  },
  hurt: {
    ticks: 12,
    tracks: {
      body: [{ tick: 0 }, { tick: 3, x: 44, rotation: 6, scaleX: 0.96, ease: 'out' }, { tick: 12 }],
    },
  },
};

/** A figure by its name, with the atlas of its parts beside it. */
export function puppet(name: string): { file: FigureFile; parts: (path: string) => Atlas } {
  const being = beingOf(name);
  const parts = `${name}.parts.json`;
  const { kind, id } = being;
  const isHeld = kind === 'held' || kind === 'lit';
  if (kind !== 'hero' && !isHeld) {
    const box: Place['box'] = [-150, -230, 150, 30];
    const figure = cutOut(draw(being, { pen: 1.3 }), box);
    return {
      file: { atlas: parts, parts: [part('body', { pin: [0, 0], box }, 'body', box)], actions: simple },
      parts: (path) => atlas(path, { body: figure }, { trim: true }),
    };
  }
  // A weapon hangs on limbs that don't show: whoever takes it up has his own.
  const drawn = isHeld
    ? limbs.map((name) => ({
        name,
        edge: '',
        front: name === 'weapon' ? heldWeapon(id, kind === 'lit', { pen: 1.3 }) : '',
      }))
    : heroLimbs(id, { pen: 1.3 });
  const size = SIZE * (isHeld ? 1 : (lookOf(id).size ?? 1));
  const frames: Record<string, Drawing> = {};
  const edges: FigurePart[] = [];
  const fronts: FigurePart[] = [];
  for (const { name: limb, edge, front } of drawn) {
    const place = places[limb];
    if (edge) {
      frames[`${limb}Edge`] = cutOut(edge, place.box, size);
      edges.push(part(`${limb}Edge`, place, `${limb}Edge`, place.box, size));
    }
    if (front) frames[limb] = cutOut(front, place.box, size);
    fronts.push(part(limb, place, front ? limb : '', place.box, size));
  }
  // The pale edges lie below all limbs, so that the figure is cut from one sheet.
  return {
    file: { atlas: parts, parts: [...edges, ...fronts], actions },
    parts: (path) => atlas(path, frames, { trim: true }),
  };
}
