/*
 * Checks how roles walk, pause, follow one another, find places beside somebody and get caught by
 * a guard, mostly on scene 1005 with the hero starting at 1000, 1450. The setup runs anew before
 * each test, and a helper moves the clock and the roles together in small steps, so the expected
 * positions follow from speed times steps.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { clock, loader, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { DateUtil } from '@/utils/DateUtil';
import { mapFile } from '../../../../world/features/pve/art/map';
import { sheetsAsJson } from '../../../../world/sheets';
import type { MapTemplate } from './MapTemplate';
import type { PveScene } from './PveScene';
import { sidesOf } from './sides';

const sheets = JSON.parse(sheetsAsJson());

const WEASEL = 10050021;

let scene: PveScene;
let hero: RoleData;
beforeEach(() => {
  GameConfig.load(sheets);
  scene = GameData.pveData.getScene(1005)!;
  // Has to lie under the scene's own URL before the points are set up; later tests ask scene.map
  // for their paths.
  loader.cacheRes(scene.getMapUrl(), mapFile('reeds_dawn'));
  scene.initPoints();
  scene.setPlayerList([{ id: 7, x: 1000, y: 1450 }], 7);
  hero = scene.role!;
});

/**
 * Time is rounded up to whole steps of 40 ms. The clock goes first, so that the roles find time
 * gone by when they move, and the callback sees them after the move. The lists are read anew each
 * step, so roles that enter later move too.
 */
const pass = (ms: number, each: () => void = () => {}) => {
  for (let left = ms; left > 0; left -= 40) {
    clock.advance(40);
    for (const role of [...scene.playerList, ...scene.pointList]) role.move();
    each();
  }
};

it('walks 300 pixels a second, and stands still when it has arrived', () => {
  hero.setPath([{ x: 1300, y: 1450 }], 'stand', 5, 1);
  // 13 steps of 12 pixels: 1000 + 156 = 1156. The next 13 would lead to 1312, but the path ends at
  // 1300.
  pass(520);
  expect([Math.round(hero.x), hero.dir, hero.action]).toEqual([1156, 3, 'run']);
  pass(520);
  expect([hero.x, hero.path, hero.action, hero.pathTarget]).toEqual([1300, null, 'stand', 5]);
});

it('goes on after a pause from where it stood', () => {
  hero.setPath([{ x: 1300, y: 1450 }]);
  pass(480);
  hero.setPause();
  // The pause must not count as walking time: from 1144 the last 156 pixels still take 520 ms.
  pass(5000);
  hero.resume();
  expect(hero.x).toBeCloseTo(1144);
  pass(600);
  expect(hero.path).toBeNull();
});

it('leads a chain of followers, who stop behind it', () => {
  const first = Object.assign(new RoleData(), { id: 8, x: 940, y: 1450, scene });
  const second = Object.assign(new RoleData(), { id: 9, x: 880, y: 1450, scene });
  hero.followRole = first;
  first.followRole = second;
  for (const role of [first, second]) scene.playerEnter(role);
  hero.setPath(scene.map!.findPath(hero.x, hero.y, 1500, 1450));
  // 500 pixels take the hero under 1.7 s; the rest lets both followers come to a halt, each 100
  // pixels behind the one before.
  pass(3000);
  expect([hero.x, first.x, second.x].map(Math.round)).toEqual([1500, 1400, 1300]);
});

it('lets a follower who stands in front fall in behind', () => {
  const follower = Object.assign(new RoleData(), { id: 8, x: 1040, y: 1450, scene });
  hero.followRole = follower;
  scene.playerEnter(follower);
  hero.setPath(scene.map!.findPath(hero.x, hero.y, 1400, 1450));
  expect(follower.action).toBe('stand');
  // The hero is then at 1300, still short of 1400, so the follower is running at 1200.
  pass(1000);
  expect([Math.round(hero.x - follower.x), follower.action]).toEqual([100, 'run']);
});

it('has a follower stop beside it, where she covers neither it nor whom it has come to', () => {
  const follower = Object.assign(new RoleData(), { id: 8, x: 1000, y: 1550, scene });
  hero.followRole = follower;
  scene.playerEnter(follower);
  const [reed] = scene.pointList.filter(({ x, y }) => x === 1080 && y === 1420);
  hero.setPath(scene.map!.findPath(hero.x, hero.y, reed.x - 96, reed.y));
  pass(3000);
  expect([follower.x, follower.y]).toEqual([hero.x - 100, hero.y]);
});

it('finds places at the sides of somebody that are as near to him as a drama may ask', () => {
  const ground = { map: { findPoint: () => true } as unknown as MapTemplate, pointList: [] };
  // Drops the places straight behind and before, which are 130 away. For the slanting ones, 0.8
  // and 0.6 of 96 are 76.8 and 57.6, which again makes 96.
  const places = sidesOf(ground, { x: 0, y: 0 }, { x: -1, y: 0 }, 96).filter(({ x }) => x !== 0);
  expect(places.map(({ x, y }) => Math.round(Math.hypot(x, y)))).toEqual(Array(6).fill(96));
});

it('a guard catches whoever stays near, and leaves those alone who are protected', () => {
  // It goes its rounds on this side of its place.
  setSources({ chance: () => 0 });
  const weasel = scene.pointMap[WEASEL];
  const caught = (ms: number) => {
    let times = 0;
    pass(ms, () => {
      if (weasel.watch(hero)) times++;
    });
    return times > 0;
  };
  hero.initPosition({ x: weasel.x + 180, y: weasel.y, dir: 1 });
  // Outlasts the 6 s of watching.
  hero.protectTime = DateUtil.now() + 60_000;
  expect(caught(6000)).toBe(false);
  hero.protectTime = 0;
  expect(caught(6000)).toBe(true);
  weasel.lockMove = true;
  expect(caught(6000)).toBe(false);
});
