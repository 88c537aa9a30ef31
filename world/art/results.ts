/** What results, ranks and lit titles are made of. What is white here gets its colour from the client. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  random,
  rect,
  shape,
  stroked,
  wash,
  washAcross,
} from './draw';
import { disc, fog, mistBand, moods, mountains, nightGround, sky } from './scene';
import { boat, pine, reeds } from './scenery';
import { gold, ink, jade, lacquer, paper } from './tokens';
import { bitten } from './ui';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
const rim = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

/** Only its alpha counts: the light shows through it. */
export function sweepBand(): Drawing {
  const soft = washAcross([0, '#FFF', 0], [0.4, '#FFF'], [0.6, '#FFF'], [1, '#FFF', 0]);
  return picture(200, 90, `<rect x="44" width="150" height="90" fill="${soft}" transform="skewX(-24)"/>`);
}

/** Strips of paper, broad and thin in turn, that thin out towards their ends. */
function rays(): Drawing {
  const r = random('rays');
  const fading = washAcross([0, '#FFF', 0.7], [0.45, '#FFF', 0.3], [1, '#FFF', 0]);
  const ray = (_: unknown, i: number) => {
    const [length, half] = i % 2 ? [between(r, 190, 230), 5] : [between(r, 236, 256), between(r, 17, 24)];
    return at(256, 256, shape(`M0 0L${length} ${-half}V${half}Z`, fading), 1, i * 11.25);
  };
  const shine = circle(256, 256, 256, glow([0, '#FFF', 0.4], [0.5, '#FFF', 0.12], [1, '#FFF', 0]));
  return picture(512, 512, shine + Array.from({ length: 32 }, ray).join(''));
}

/** Night hills, and the ground on which a figure stands before them. Below him it is dark enough to read. */
const hills = () =>
  picture(
    720,
    900,
    mountains(720, 190, 190, ink[500], 'far', { alpha: 0.7, peaks: 4 }) +
      mistBand(-70, 70, 330, paper[200], 3, 0.4) +
      mountains(720, 200, 130, ink[900], 'near', { alpha: 1 }) +
      nightGround(720, 150, 900, ink[700], ink[900], 236) +
      mistBand(450, 110, 330, paper[200], 6, 0.28),
  );

/** A hand scroll that comes from the left, with its roller at the right. */
function scroll(width: number, height: number, paint: (width: number, height: number) => string): string {
  const [w, h] = [width - 24, height - 40];
  const [innerW, innerH] = [w - 26, h - 28];
  const knob = (y: number) => rect(w - 3, y, 16, 14, gold[300], 4, rim(ink[900], 2));
  return (
    rect(0, 27, w, h, ink[900], 0, 'opacity=".35"') +
    rect(-4, 20, w + 4, h, jade[700], 0, rim(ink[900], 3)) +
    stroked(`M0 27H${w}M0 ${13 + h}H${w}`, gold[500], 1.5) +
    at(0, 34, clipped(`M0 0H${innerW}V${innerH}H0Z`, paint(innerW, innerH))) +
    knob(2) +
    knob(height - 16) +
    rect(
      w - 10,
      13,
      30,
      height - 26,
      washAcross([0, lacquer[900]], [0.35, '#7A3C3C'], [1, lacquer[900]]),
      5,
      rim(ink[900], 2.5),
    )
  );
}

const { dawn } = moods;
const sheet = (w: number, h: number) => rect(0, 0, w, h, wash([0, paper[50]], [1, paper[200]]));

/** Its left half is free for the title. */
const topBanner = () =>
  picture(
    690,
    250,
    scroll(
      690,
      250,
      (w, h) =>
        sheet(w, h) +
        disc(520, 72, 44, dawn, 2) +
        mountains(w, h + 10, 70, dawn.hill, 'banner', { alpha: 0.2 }) +
        at(380, 0, mountains(280, h + 16, 128, dawn.hill, 'peak', { peaks: 2, alpha: 0.75 })) +
        mistBand(360, 128, 230, dawn.mist, 3) +
        pine(606, h + 4, 0.9, dawn, 'banner'),
    ),
  );

/** It comes from the right; the button stands on its left half. */
function bottomBanner(): Drawing {
  const paint = (w: number, h: number) =>
    sheet(w, h) +
    mountains(w, 74, 62, dawn.hill, 'shore', { alpha: 0.4 }) +
    rect(0, 66, w, h - 66, wash([0, jade[300], 0.15], [1, jade[300], 0.55])) +
    boat(140, 82, 0.42) +
    reeds(34, h + 4, 0.8, dawn, 'shore');
  return picture(610, 170, at(610, 0, scroll(610, 170, paint), '-1 1'));
}

/** The sun stands behind the best, unless it shows elsewhere on the same screen. */
function podium(sun = true): Drawing {
  const [w, h] = [632, 392];
  const view =
    sky(w, h, dawn, sun ? { x: w / 2, y: 128, r: 88 } : undefined) +
    mountains(w, 300, 170, dawn.hill, 'podium', { alpha: 0.4 }) +
    fog(w, 220, 90, dawn.mist, 0.8) +
    mountains(w, 390, 160, dawn.hill, 'stands', { alpha: 0.75, peaks: 4 }) +
    mistBand(-30, 70, 220, dawn.mist, 3, 0.85) +
    mistBand(440, 130, 230, dawn.mist, 6, 0.85);
  return picture(
    w,
    h,
    clipped(bitten(0, 0, w, h, 14), view) + stroked(bitten(1.5, 1.5, w - 3, h - 3, 13), gold[700], 3),
  );
}

const pictures: Record<string, (() => Drawing) | undefined> = {
  rays,
  hills,
  podium: () => podium(),
  hollow: () => podium(false),
  top: topBanner,
  bottom: bottomBanner,
  disc: () => picture(560, 560, disc(280, 280, 174, { ...dawn, disc: '#FFF' }, 4)),
};

/** By what stands behind "result_" in their names. */
export const resultPicture = (name: string) => pictures[name]?.() ?? null;
