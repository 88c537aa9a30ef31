import { at, clipped, type Drawing, edge, glow, oval, rect, wash } from '../../../art/draw';
import { objects } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { fog, mountains } from '../../../art/scene';
import { gold, ink, lacquer, quality } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { antiques } from '../antiques';

const WOOD = '#6B3B25';
const EDGE = edge(2.4);

const lit = (x: number, y: number, size: number, color: string) =>
  oval(x, y, size, size, glow([0, color, 0.75], [0.5, color, 0.28], [1, color, 0]));

/** An antique in its niche, on a stand of dark wood. */
function niche(id: string): Drawing | null {
  const antique = antiques.find((one) => one.id === Number(id));
  if (!antique) return null;
  const [width, height] = [158, 230];
  const { line, deep } = quality[antique.color - 1];
  const view =
    rect(0, 0, width, height, wash([0, ink[900]], [0.75, deep])) +
    lit(79, 86, 84, line) +
    mountains(width, 190, 70, ink[900], antique.name, { alpha: 0.5, peaks: 3 }) +
    fog(width, 120, 60, line, 0.3) +
    oval(79, 142, 50, 9, ink[900], 'opacity=".5"') +
    rect(37, 132, 84, 11, WOOD, 4, EDGE) +
    rect(47, 143, 9, 9, WOOD, 2, EDGE) +
    rect(102, 143, 9, 9, WOOD, 2, EDGE) +
    at(79, 90, objects[antique.icon], 1.42) +
    rect(0, 138, width, 92, wash([0, ink[900], 0], [0.35, ink[900], 0.88]));
  return { width, height, body: clipped(bitten(1, 1, width - 2, height - 2, 11), view) };
}

/** The bar of the page covers the first 14 pixels, and the plate with the level begins at 206. */
const SHELF_ROWS = [
  { y: 100, step: 102, size: 0.98, from: 0 },
  { y: 194, step: 120, size: 1.04, from: 7 },
];
const SHELF_HEIGHT = 82;

/** The cabinet of the collection, by lamplight. */
function cabinet(): Drawing {
  const [width, height] = [720, 300];
  const shelves = SHELF_ROWS.map(({ y, step, size, from }) => {
    const count = Math.floor(width / step);
    const left = (width - (count - 1) * step) / 2;
    const things = antiques.slice(from, from + count).map(({ icon, color }, i) => {
      const x = left + i * step;
      return (
        lit(x, y - 34 * size, 50 * size, quality[color - 1].line) +
        oval(x, y - 1, 30 * size, 5, ink[900], 'opacity=".5"') +
        at(x, y - 31 * size, objects[icon], size)
      );
    });
    const posts = Array.from({ length: count + 1 }, (_, i) =>
      rect(left + (i - 0.5) * step - 4, y - SHELF_HEIGHT, 8, SHELF_HEIGHT, lacquer[700], 0, EDGE),
    );
    return posts.join('') + things.join('') + rect(-4, y, 728, 12, WOOD, 0, EDGE) + rect(0, y + 2, 720, 2, gold[500]);
  });
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, lacquer[900]], [1, lacquer[500]])) +
      lit(360, 110, 420, gold[300]) +
      shelves.join('') +
      rect(0, 230, width, 70, wash([0, ink[900], 0], [1, ink[900], 0.8])),
  };
}

export default pictures({
  files: { 'collection/photo/*.png': niche, 'ui/bg/collection_bg.jpg': cabinet },
});
