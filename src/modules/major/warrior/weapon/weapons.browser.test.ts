import { expect, it } from 'vitest';
import { WeaponItemView_88_80 } from '@/component';
import { GridCell } from '@/component/grid/GridCell';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';
import { armOf } from '../../../../../world/features/weapon/arms';

it('wears a better weapon and forges another, from the main view by taps', async () => {
  const game = await play('player', { whole: true });
  const major = GameData.warriorData.getMajorWarrior();
  const { fc } = GameData.profile;
  await game.tapInTurn('feature1004', `warrior${major.templateId}`, '神兵');
  expect(game.text.split('\n')).toContain(major.getFormTemplate().name);
  await game.tap(game.all(WeaponItemView_88_80)[0]);
  await game.tapInTurn('closeBtn', 'addBtn');
  const better = armOf('霽月劍');
  await game.tap(game.all(GridCell).find(({ dataSource }) => (dataSource?.item as any)?.templateId === better)!);
  await game.tapInTurn('replaceBtn');
  expect([major.gear.weaponItem?.templateId, GameData.profile.fc > fc]).toEqual([better, true]);

  const { itemCount } = GameData.itemData.getItemPack(22);
  await game.tapInTurn('鍛造', 'forgeBtn');
  await game.pass(4000);
  await game.tapAt(360, 900);
  await game.pass(2000);
  expect(GameData.itemData.getItemPack(22).itemCount).toBe(itemCount + 1);
  expect([GameData.profile.commonData.weaponForging, GameData.uiStatus.isLocked()]).toEqual([false, false]);
  await game.tapInTurn('forgeBtn');
  expect(GameData.profile.commonData.weaponForging).toBe(true);
});
