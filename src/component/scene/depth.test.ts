import { expect, it } from 'vitest';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { Line2D } from '@/utils/Line2D';
import { type Standing, sortByDepth } from './depth';

/** It runs from high on the left to low on the right. */
const slanted = Object.assign(new RoleTemplate(), {
  block: true,
  leftVertex: { x: -100, y: -50 },
  rightVertex: { x: 100, y: 50 },
});

const figure = (name: string, x: number, y: number, more: Partial<Standing> = {}) => ({
  name,
  x,
  y,
  layer: 3,
  group: 7,
  index: 0,
  body: new RoleTemplate(),
  ...more,
});
const orderOf = (...figures: ReturnType<typeof figure>[]) => sortByDepth(figures).map(({ name }) => name);

it('goes by layer, height on the screen and index where nothing blocks', () => {
  const figures = [
    figure('d', 0, 9, { index: 1 }),
    figure('c', 0, 9),
    figure('b', 0, 5),
    figure('a', 0, 99, { layer: 1 }),
  ];
  expect(orderOf(...figures)).toEqual(['a', 'b', 'c', 'd']);
});

it.each([
  ['before its high end, though higher than its foot', -80, -20, ['wall', 'walker']],
  ['behind its low end, though lower than its foot', 80, 20, ['walker', 'wall']],
  ['beside its low end and lower, where the line would go on below him', 300, 60, ['wall', 'walker']],
])('draws a walker %s', (_, x, y, order) => {
  expect(orderOf(figure('walker', x, y), figure('wall', 0, 0, { body: slanted }))).toEqual(order);
});

it('puts a walker between two walls, and what has no body before all', () => {
  const walls = [figure('near', 0, 300, { body: slanted }), figure('far', 0, 0, { body: slanted })];
  const others = [figure('dropped', 0, -200, { body: null }), figure('walker', 80, 320)];
  expect(orderOf(...walls, ...others)).toEqual(['far', 'walker', 'near', 'dropped']);
});

it('finds where two lines cross, between their ends only', () => {
  const line = new Line2D({ x: 0, y: 0 }, { x: 100, y: 50 });
  const upright = (x: number, bottom: number) => Line2D.CACHE2.init({ x, y: -10 }, { x, y: bottom });
  expect(line.intersection(upright(40, 90))).toMatchObject({ x: 40, y: 20 });
  expect([line.intersection(upright(40, 10)), line.intersection(upright(140, 90))]).toEqual([null, null]);
  expect([line.isOn({ x: 40, y: 20 }), line.isOn({ x: 140, y: 70 })]).toEqual([true, false]);
});
