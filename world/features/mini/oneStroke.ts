import type { OneTouchTemplate } from '@/conf/mini/mini';

/**
 * A figure to draw in one stroke, on a board of 600 × 600. `points` are pairs as "x y"; `way` draws the whole figure from
 * point to point, and so proves that it can be done.
 */
export function figure(id: number, points: string, way: string): Pick<OneTouchTemplate, 'id' | 'editorInfo'> {
  const pointList = points.split(',').map((pair) => {
    const [x, y] = pair.trim().split(' ').map(Number);
    return { x, y };
  });
  const steps = way.split('-').map(Number);
  const lineList = steps.slice(1).map((end, i) => ({ start: pointList[steps[i]], end: pointList[end] }));
  return { id, editorInfo: { pointList, lineList } };
}
