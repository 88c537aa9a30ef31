import { expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Clip, clock, loader, type Sprite, Stage } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { sheetsAsJson } from '../../../world/sheets';
import { RoleView } from './RoleView';

function figure(data: Partial<RoleData>) {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const role = Object.assign(new RoleData(), { bodyAssets: 110101 }, data);
  const view = Stage.root.addChild(new RoleView());
  view.setData(role);
  return { role, view };
}

it('goes on to the next action when one has ended, and says so once', () => {
  const { role, view } = figure({ action: 'attack', nextAction: 'stand' });
  const { total, speed } = view.body!.actionMap.attack;
  let ends = 0;
  role.on('ACTION_NEXT', null, () => ends++);
  for (let i = 1; i < total * speed; i++) view.update(false);
  expect([role.action, ends]).toEqual(['attack', 0]);
  for (let i = 0; i < total * speed * 3; i++) view.update(false);
  expect([role.action, role.nextAction, ends]).toEqual(['stand', '', 1]);
});

it('leaves the dead where they fell', () => {
  const { role, view } = figure({ action: 'dead' });
  const { total, speed } = view.body!.actionMap.dead;
  for (let i = 0; i < 500; i++) view.update(false);
  expect([role.action, role.frame]).toEqual(['dead', total * speed - 1]);
});

it('shows a part again that the figure between had lacked, and loads nothing for that one', () => {
  const load = vi.spyOn(loader, 'load').mockImplementation(() => {});
  const getRes = vi.spyOn(loader, 'getRes').mockImplementation((url) => (url ? {} : null));
  const played = new Map<Sprite, string>();
  const play = vi.spyOn(Clip.prototype, 'play').mockImplementation(function (this: Clip, url) {
    played.set(this, url);
    return this;
  });
  const { view } = figure({});
  const partsWith = (weaponAssets: number) => {
    view.setData(Object.assign(new RoleData(), { bodyAssets: 110101, weaponAssets }));
    return [...played].filter(([clip, url]) => clip.visible && url).length;
  };
  expect([110101, 0, 110101].map(partsWith)).toEqual([2, 1, 2]);
  expect([...played.values(), ...load.mock.calls.map(([url]) => url)]).not.toContain('');
  for (const spy of [load, getRes, play]) spy.mockRestore();
});

it('plays an effect that loops once, until it is removed', () => {
  const { view } = figure({});
  expect(view.addEffect('attacking', true)).toBe(view.addEffect('attacking', true));
  expect(view.hasEffect('attacking')).toBe(true);
  view.removeEffect('attacking');
  view.removeEffect('attacking');
  expect(view.hasEffect('attacking')).toBe(false);
});

it('jumps over the ground, faster than it walks, and lands on it', () => {
  const { role, view } = figure({ speed: 1 });
  const usual = role.getWalkTime(100);
  view.startQuickMove(2);
  role.setPath([{ x: 100, y: 0 }], null, 0, 0, 'run', 40);
  expect(role.moveEnd - role.moveStart).toBe(usual / 2);
  clock.advance(usual / 4);
  role.move();
  view.place();
  expect([Math.round(view.x), view.y, Math.round(view.content.y)]).toEqual([50, 0, -40]);
  clock.advance(usual);
  role.move();
  view.place();
  view.finishQuickMove();
  expect([view.x, Math.abs(view.content.y), role.speed]).toEqual([100, 0, 1]);
});
