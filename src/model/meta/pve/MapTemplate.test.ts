/*
 * Checks walking on a small ground of four areas round a house, with an island that no area
 * touches. Every test gets a newly built map, so areas blocked in one test are open again in the
 * next. Paths are compared as short strings of places, which makes a wrong turn easy to see.
 */
import { beforeEach, expect, it } from 'vitest';
import { Astar } from './Astar';
import { MapTemplate } from './MapTemplate';
import { Polygon } from './Polygon';

/** A yard round a house (100–200 both ways), and an island beside it. */
const ground = [
  [0, 0, 300, 0, 300, 100, 0, 100],
  [0, 100, 100, 100, 100, 200, 0, 200],
  [200, 100, 300, 100, 300, 200, 200, 200],
  [0, 200, 300, 200, 300, 300, 0, 300],
  [400, 0, 500, 0, 500, 300, 400, 300],
];
let map: MapTemplate;
beforeEach(() => {
  const size = { width: 500, height: 300, cellWidth: 512, cellHeight: 512, cells: 1, thumbScale: 0.25 };
  map = new MapTemplate('yard').setData({ ...size, polygons: ground });
});

/**
 * Rounding keeps tiny errors of floating-point sums out of the comparison.
 */
const write = (path: { x: number; y: number }[] | null) =>
  path?.map(({ x, y }) => `${Math.round(x)},${Math.round(y)}`).join(' ') ?? 'none';
const read = (path: string) => path.split(' ').map((place) => ({ x: +place.split(',')[0], y: +place.split(',')[1] }));

// From 140,90 to 140,210 the left side takes about 182 pixels, the right side about 222.
it.each([
  ['straight where nothing is in the way', 10, 10, 290, 90, '10,10 290,90'],
  ['round the house on the shorter side', 140, 90, 140, 210, '140,90 100,100 100,200 140,210'],
  ['first onto the ground from within the house', 190, 150, 250, 150, '190,150 200,150 250,150'],
  ['nowhere to a place in the house', 10, 10, 150, 150, 'none'],
  ['nowhere to the island', 10, 10, 450, 10, 'none'],
  ['nowhere out of the map', 10, 10, 10, 900, 'none'],
])('leads %s', (_, x1, y1, x2, y2, path) => {
  expect(write(map.findPath(x1, y1, x2, y2))).toBe(path);
});

it('leads round what blocks the ground, unless the way ends there', () => {
  map.block([map.getPolygonByPos(50, 150)!]);
  expect(write(map.findPath(140, 90, 140, 210))).toBe('140,90 200,100 200,200 140,210');
  expect(write(map.findPath(50, 50, 50, 150))).toBe('none');
  expect(write(map.findPath(50, 50, 50, 150, true))).toBe('50,50 50,150');
});

it('steps back only as far as there is ground', () => {
  // Backwards from 250 the steps of 10 reach 300; the next, at 310, lies off the ground.
  expect(write(map.findPathDirectionTo(250, 50, 7, -120))).toBe('250,50 300,50');
  expect(map.findPathDirectionTo(300, 50, 3, 50)).toBeNull();
});

it('shortens a path at either end', () => {
  const cut = (distance: number) => {
    const path = read('0,0 30,0 30,40');
    // The cut changes the array itself, so `write` has to come second.
    return [Astar.cutPath(path, distance), write(path)];
  };
  // The path is 70 long, so taking 50 off its end leaves 20 and drops the corner.
  expect(cut(50)).toEqual([true, '0,0 20,0']);
  expect(cut(70)[0]).toBe(false);
  const path = read('0,0 30,0 30,40');
  // Here the distance is what stays, counted from the start: 30 across and 10 down.
  Astar.cutPathFromBegin(path, 40);
  expect(write(path)).toBe('0,0 30,0 30,10');
});

it('leads up to what bars the only way, and tells what that is', () => {
  const { astar } = map;
  const go = () => {
    // The search must run first, since the two fields read below tell of the latest one.
    const path = write(astar.getPathUpTo({ x: 140, y: 90 }, { x: 140, y: 210 }));
    return [path, astar.lastFlags, astar.lastDisablePolyIndex];
  };
  const [left, right] = [map.getPolygonByPos(50, 150)!, map.getPolygonByPos(250, 150)!];
  map.block([left]);
  expect(go()).toEqual(['140,90 200,100 200,200 140,210', 0, -1]);
  map.block([left, right]);
  expect(go()).toEqual(['140,90 100,100', Astar.FLAG_BARRED, left.index]);
});

it('knows the edges beyond which there is no ground', () => {
  const edges = Polygon.getPeripheralEdgeList(map.polygons.slice(0, 4));
  const nearest = (x: number, y: number) => Astar.nearestLinePointToPoint(x, y, edges);
  // The outer rim gives 1200 and the walls of the house 400; edges shared by two areas don't
  // count.
  expect(edges.reduce((sum, edge) => sum + edge.length(), 0)).toBe(1600);
  expect([nearest(150, 160), nearest(900, 100)]).toMatchObject([
    { x: 150, y: 200 },
    { x: 300, y: 100 },
  ]);
});
