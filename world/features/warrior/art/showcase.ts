/** What stands around a large figure, and the lights of growing. Disc and halo are white: the client gives them their colour. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  oval,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  wash,
  washAcross,
} from '../../../art/draw';
import { loop } from '../../../art/effect';
import { count, hill, turn } from '../../../art/marks';
import { fog, mistBand, moods, mountains } from '../../../art/scene';
import { gold } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const WHITE = '#FFFFFF';
const LIGHT = '#FFFDF0';
const RADIUS = 220;

/** Hills at dawn without a sun of their own. The foot is clear, so that any page can go on from there. */
export function land(): Drawing {
  const [w, h] = [720, 1100];
  const { sky, hill: color, mist } = moods.dawn;
  const body =
    rect(0, 0, w, h, wash([0, sky[0]], [0.75, sky[1]], [1, mist])) +
    mountains(w, 850, 380, color, 'showcase far', { alpha: 0.3, peaks: 4, steep: 0.9 }) +
    fog(w, 640, 250, mist) +
    mountains(w, 910, 290, color, 'showcase middle', { alpha: 0.5, peaks: 5 }) +
    fog(w, 780, 190, mist) +
    mountains(w, 1010, 230, color, 'showcase near', { alpha: 0.85, peaks: 4, steep: 1.5 }) +
    fog(w, 900, 210, mist, 0.95) +
    mistBand(30, 810, 300, mist, 4) +
    mistBand(440, 690, 300, mist, 7);
  const fade = rect(0, 0, w, h, wash([0.94, WHITE], [1, WHITE, 0]));
  return { width: w, height: h, body: `<mask id="foot">${fade}</mask><g mask="url(#foot)">${body}</g>` };
}

/** Its foot sinks into the mist. */
export function disc(): Drawing {
  const shine = circle(360, 360, 356, glow([0.55, WHITE, 0.2], [1, WHITE, 0]));
  const face = circle(
    360,
    360,
    RADIUS,
    wash([0, '#E4E4E4'], [0.5, '#F2F2F2', 0.94], [0.78, WHITE, 0.45], [1, WHITE, 0.04]),
  );
  return { width: 720, height: 720, body: shine + face };
}

export function halo(): Drawing {
  const r = random('showcase halo');
  const spine = count(27, (i) => turn(3 + (i / 26) * 5.5, RADIUS * 1.17));
  const widths = spine.map((_, i) => 1 + 11 * hill(i / 26) ** 0.6 * between(r, 0.7, 1.15) * (1 - i / 40));
  return { width: 540, height: 540, body: at(270, 270, shape(ribbon(spine, widths), '#E8E8E8', 'opacity=".75"')) };
}

/** A light with four points. */
const glint = (x: number, y: number, size: number, alpha = 1) =>
  at(
    x,
    y,
    shape('M0 -10Q1 -1 10 0Q1 1 0 10Q-1 1 -10 0Q-1 -1 0 -10Z', LIGHT, `opacity="${alpha.toFixed(2)}"`),
    (size / 10).toFixed(2),
  );

/** Rides on the end of a bar that runs, and leaves sparks behind. */
function barLight(t: number): string {
  const r = random('bar light');
  const sparks = count(7, () => {
    const age = (t + r()) % 1;
    return glint(-8 - age * 54, between(r, -20, 20) * (0.4 + age), 7 * hill(age) + 0.1, 1 - age * 0.5);
  });
  return (
    rect(-56, -9, 58, 18, washAcross([0, gold[100], 0], [1, LIGHT, 0.85]), 9) +
    oval(0, 0, 22, 28, glow([0, LIGHT, 1], [0.4, '#FFD978', 0.7], [1, '#FFD978', 0])) +
    glint(0, 0, 20 + 6 * hill(t)) +
    sparks.join('')
  );
}

/** Sweeps once over the legend mark, which is 72 by 38. */
function legendSweep(t: number): string {
  const band = shape(
    polygon(pts('-4 -22, 22 -22, 4 22, -22 22')),
    washAcross([0, LIGHT, 0], [0.5, LIGHT, 0.8], [1, LIGHT, 0]),
  );
  return clipped(bitten(-35, -18, 70, 36, 7), at(-62 + 124 * t, 0, band)) + glint(31, -15, 13 * hill(t * 2 - 1) + 0.1);
}

/** Gold dust that rises behind it. */
function legendDust(t: number): string {
  const r = random('legend dust');
  const dust = count(12, (i) => {
    const age = (t + r()) % 1;
    const [x, y] = [-48 + i * 8.7 + Math.sin(age * 6 + i) * 3, between(r, -6, 14) - age * 44];
    return (
      circle(x, y, 6 * hill(age), glow([0, '#FFB53C', 0.9], [1, '#FFB53C', 0])) + glint(x, y, 4.5 * hill(age) + 0.1)
    );
  });
  return oval(0, 0, 60, 38, glow([0.3, '#FFC24A', 0.75 + 0.2 * hill(t)], [1, '#FFC24A', 0])) + dust.join('');
}

export const growthEffects = {
  progress_run: loop(barLight, 10, 1),
  warrior_legend_normal: loop(legendSweep, 16, 1),
  warrior_legend_super: loop(legendDust, 20, 2),
};
