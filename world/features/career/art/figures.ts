/** What marks a place to fish at, in the scenes. */
import { at, circle, edge, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { alpha, wood } from '../../../art/places/land';
import { ink, paper, seal } from '../../../art/tokens';

const pole = (path: string, width = 7) => stroked(path, ink[900], width + 3.6) + stroked(path, wood.plain, width);

/** Where somebody may sit down to fish: a stool, a basket, and a rod that leans over the water. */
function fishingPlace(): string {
  const basket =
    shape('M-22 0Q-28 -30 -18 -40H18Q28 -30 22 0Z', wash([0, '#D9B56E'], [1, '#9A7238']), edge(2)) +
    stroked('M-24 -14Q0 -6 24 -14M-24 -27Q0 -19 24 -27M-10 -38V-2M10 -38V-2', wood.dark, 1.6) +
    oval(0, -40, 18, 6, '#3B2A1E', edge(2));
  const sign =
    pole('M-46 2V-104', 6) +
    rect(-68, -118, 44, 44, wood.light, 4, edge()) +
    text(-46, -96, '釣', { size: 30, align: 'middle', color: seal[700] });
  const rod =
    pole('M58 2L50 -30', 5) +
    stroked('M22 -12Q70 -60 112 -140', ink[900], 6) +
    stroked('M22 -12Q70 -60 112 -140', '#C9A25B', 3.4) +
    stroked('M112 -140Q122 -80 118 -24', paper[50], 1.6) +
    circle(118, -20, 6, seal[500], edge(1.8));
  return (
    oval(0, 2, 74, 15, ink[900], alpha(0.25)) +
    sign +
    rod +
    at(4, 2, basket) +
    rect(28, -26, 38, 9, wood.light, 3, edge(2)) +
    stroked('M34 -18L30 2M60 -18L64 2', wood.dark, 5)
  );
}

export const { FIGURE, assetsRows, roleRows, frames } = machinery('thing_fishing_', 610921, {
  place: { draw: fishingPlace, high: 130 },
});
