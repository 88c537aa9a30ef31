import { iconButton, node } from '@/component/layout';

const SIZE = 56;

/** One that points to the left is mirrored within its box, so that its red dot is not. */
export const arrow = <const Var extends string>(
  name: Var,
  side: 1 | -1,
  place: { x: number; y?: number; centerY?: number },
) =>
  node('Box', { var: name, width: SIZE, height: SIZE, ...place }, [
    iconButton('arrowRound', { x: SIZE / 2, y: SIZE / 2, anchorX: 0.5, anchorY: 0.5, rotation: side < 0 ? 180 : 0 }),
  ]);
