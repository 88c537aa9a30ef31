import { expect, it, vi } from 'vitest';
import { loader } from '@/engine';
import { AssetsUtil } from './AssetsUtil';

it.each([
  [AssetsUtil.getUIBgUrl('major_bg.jpg'), 'ui/bg/major_bg.jpg'],
  [AssetsUtil.getImageText('my_rank'), 'text/my_rank@2x.png'],
  [AssetsUtil.getMapCellUrl(7, 3, 12), 'map/7/12_3.jpg'],
  [AssetsUtil.getRoleUrl('fox', 'run', 7), 'role/fox/run_3.json'],
  [AssetsUtil.getWeaponUrl(''), 'weapon/default.png'],
  [AssetsUtil.getMapThumbUrl(7), 'map/7/thumb.png'],
])('builds %s', (built, address) => expect(built).toBe(address));

it('loads ahead only once the player data is in, unless somebody waits for it', () => {
  const load = vi.spyOn(loader, 'load').mockImplementation(() => {});
  const asked = () => load.mock.calls.map(([url]) => url);
  AssetsUtil.preLoadUIBg('mine_bg.jpg');
  AssetsUtil.preLoad('a.png', () => {});
  expect(asked()).toEqual([['a.png']]);
  AssetsUtil.checkPreLoadingList();
  AssetsUtil.preLoad('b.png');
  expect(asked()).toEqual([['a.png'], ['ui/bg/mine_bg.jpg'], ['b.png']]);
});
