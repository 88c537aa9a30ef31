import { expect, it } from 'vitest';
import { Rect } from '@/engine';
import { placeArrow } from './InnArrowView';

const band = new Rect(100, 200, 500, 800);

it.each([
  ['that is seen', { x: 50, y: 600 }, null],
  ['to the left', { x: -1, y: 600 }, { x: 128, y: 600, rotation: 180 }],
  ['to the right and far below', { x: 900, y: 3000 }, { x: 572, y: 972, rotation: 0 }],
  ['above', { x: 10, y: 100 }, { x: 128, y: 228, rotation: 270 }],
  ['below', { x: 300, y: 1100 }, { x: 300, y: 972, rotation: 90 }],
])('places the arrow for a target %s', (_, target, place) => {
  expect(placeArrow(target, 720, band)).toEqual(place);
});
