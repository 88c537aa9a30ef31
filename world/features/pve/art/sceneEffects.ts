/*
 * Maps effect names to animated drawings. Small helpers return pieces of markup that are joined as
 * strings, and each entry's function works out sizes and opacity from its progress t before loop
 * or once wraps it.
 */
import { at, circle, edge, faded, glow, rect, stroked } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import * as marks from '../../../art/marks';
import { rock } from '../../../art/places/land';
import { gold, ink, jade, paper } from '../../../art/tokens';

const ring = (r: number, color: string, width: number) =>
  circle(0, 0, r, 'none', `stroke="${color}" stroke-width="${width}"`);

/** Strength that gathers before the hero's chest. */
const charge = loop(
  (t) =>
    circle(0, 0, 70, glow([0, '#FFE9A0', 0.9], [1, '#FFB84A', 0])) +
    faded(t, ring(84 - t * 54, gold[100], 5)) +
    circle(0, 0, 20, paper[50]),
  8,
  2,
);
const gathered = once((t) => marks.burst(t, gold[300], 'gathered'), 8);
/**
 * One shared effect stands under numbered names that run one ahead of the index, so index 0 gives
 * a name ending in 1. The drawing itself doesn't depend on the direction.
 */
const directions = (name: string, effect: Effect) =>
  Object.fromEntries(marks.count(8, (i) => [`${name}${i + 1}`, effect]));

/**
 * The shackle's path is drawn twice, 10 wide in dark and then 5 wide in light, which leaves a dark
 * rim of 2.5 on either side. Swapping the two would hide the light one.
 */
const padlock =
  stroked('M-13 -6V-18a13 13 0 0 1 26 0V-6', ink[900], 10) +
  stroked('M-13 -6V-18a13 13 0 0 1 26 0V-6', rock.light, 5) +
  rect(-21, -8, 42, 34, gold[300], 6, edge()) +
  circle(0, 6, 5, ink[900]) +
  rect(-2, 6, 4, 12, ink[900]);

export const sceneEffects: Record<string, Effect> = {
  ...directions('pve_stone_break_dir_', charge),
  ...directions('pve_stone_prepare_dir_', gathered),
  pve_stone_prepare_stop: loop((t) => faded(1 - t, ring(70 + t * 44, gold[100], 5)), 8, 2),
  pve_stone_prepare_finished: once((t) => faded(1 - t, ring(62 + t * 60, paper[50], 12)), 8),
  pve_stone_prepare_hurt: once((t) => marks.burst(t, rock.dark, 'statue') + marks.slash(t), 10),
  break_btn_light: loop(
    (t) => circle(0, 0, 112 + marks.hill(t) * 12, glow([0.5, '#FFD978', 0.8], [1, '#FFD978', 0])),
    14,
    2,
  ),
  pve_transport: once((t) => marks.pillar(t, jade[300]), 14, 1, { align: 0, height: 360, origin: [128, 310] }),
  maze_box_lock: loop(
    (t) =>
      stroked('M-54 -22L54 40M54 -22L-54 40', ink[700], 6, 'stroke-dasharray="11 5"') +
      at(0, 6, padlock, 1, Math.sin(t * 2 * Math.PI) * 5),
    12,
    4,
  ),
  hang_up_box: loop((t) => marks.rays(t), 16, 3),
};
