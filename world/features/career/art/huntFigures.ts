/** What marks a place to hunt at, in the scenes. */
import { at, circle, edge, oval, rect, shape, stroked, text } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { alpha, wood } from '../../../art/places/land';
import { gold, ink, paper, seal } from '../../../art/tokens';

const pole = (path: string, width = 7) => stroked(path, ink[900], width + 3.6) + stroked(path, wood.plain, width);

const bow = stroked('M0 -46Q34 0 0 46', ink[900], 9) + stroked('M0 -46Q34 0 0 46', '#B5713A', 5.4);
const arrow = (x: number, lean: number) =>
  at(
    x,
    0,
    stroked('M0 0V-58', ink[900], 5) + stroked('M0 0V-58', wood.light, 2.6) + shape('M-6 -64L0 -44L6 -64Z', seal[500]),
    1,
    lean,
  );

/** A sign at the head of the trail, with a quiver and a bow that leans on it. */
const trail = (): string =>
  oval(0, 2, 74, 15, ink[900], alpha(0.25)) +
  pole('M-20 2V-118', 8) +
  rect(-48, -134, 56, 50, wood.light, 4, edge()) +
  text(-20, -108, '獵', { size: 34, align: 'middle', color: seal[700] }) +
  at(14, -48, bow, 1, 14) +
  at(54, -18, arrow(-6, -12) + arrow(2, 2) + arrow(8, 14) + shape('M-16 -24H18L12 20H-10Z', '#7C4A2B', edge(2)));

/** Two tall flags and a target. */
const contest = (): string => {
  const flag = (x: number, color: string) =>
    pole(`M${x} 2V-170`, 7) +
    shape(`M${x + 4} -166H${x + 46}L${x + 38} -120L${x + 46} -74H${x + 4}Z`, color, edge(2)) +
    circle(x, -174, 6, gold[300], edge(1.6));
  return (
    oval(0, 2, 96, 17, ink[900], alpha(0.25)) +
    flag(-84, seal[500]) +
    flag(44, '#27486B') +
    text(-59, -120, '圍', { size: 30, align: 'middle', color: paper[50] }) +
    text(69, -120, '獵', { size: 30, align: 'middle', color: paper[50] }) +
    pole('M-22 0L-6 -70M20 0L4 -70', 6) +
    circle(0, -72, 36, paper[100], edge(2.4)) +
    circle(0, -72, 24, seal[500]) +
    circle(0, -72, 13, paper[50]) +
    circle(0, -72, 6, seal[700])
  );
};

export const {
  FIGURE: HUNT_FIGURE,
  assetsRows,
  roleRows,
  frames,
} = machinery('thing_hunting_', 610941, { trail: { draw: trail, high: 140 }, contest: { draw: contest, high: 180 } });
