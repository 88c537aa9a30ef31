import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { type Game, play } from '../../../../../test/play';
import { SoulEquipBagCmd, SoulEquipReplaceCmd } from '../../commands';
import { GearRow } from '../GearRow';
import { SoulEquipStrengthenView } from './raise/SoulEquipStrengthenView';

const PARTNERS_PIECE = 150400036;
const BARE_PARTNER = 225;
const major = () => GameData.warriorData.getMajorWarrior();

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

async function closeResult(game: Game) {
  await game.pass(2000);
  await game.tapAt(360, 1100);
  await game.rest();
}

it('completes a set from the main view, then feeds, forges, washes and rolls back a piece', async () => {
  const game = await play('player', { whole: true });
  await tap(
    game,
    'feature1004',
    `warrior${major().templateId}`,
    '禦魂',
    'soul4',
    'suitBtn',
    '焚城',
    'wearBtn',
    'closeBtn',
  );
  expect(game.text).toContain('已啟動');

  const soul = major().gear.getSoulEquipCellItem()[3].item!.needInstance(SoulEquip);
  await tap(game, 'soul4', 'strengthenBtn', ...Array(5).fill('feed160100002'), 'minusBtn', 'fillBtn');
  const [page] = game.all(SoulEquipStrengthenView);
  await game.pass(3000);
  expect([page.bar.level, soul.strengthenLevel]).toEqual([5, 0]);
  await tap(game, 'strengthenBtn');
  expect([soul.strengthenLevel, page.feed.chosen]).toEqual([5, []]);
  await closeResult(game);

  await tap(game, '神鑄', 'forgeBtn');
  await closeResult(game);
  const first = soul.optionSkillId;
  await tap(game, 'washBtn', 'keepBtn');
  expect(soul.optionSkillId).toBe(first);
  await tap(game, 'offerBtn', 'saveBtn');
  expect([soul.optionSkillId === first, game.shows('saveBtn')]).toEqual([false, false]);
  await tap(game, 'resetBtn', 'yesBtn');
  expect(soul.forge).toBe(false);
});

it('dresses a partner from the main view and takes the piece off, also when the line breaks on the way', async () => {
  const game = await play('player', { whole: true });
  const [cell] = GameData.warriorData.getWarrior(BARE_PARTNER)!.gear.getSoulEquipCellItem();
  const back = () => game.until(() => !GameData.reconnect && !GameData.tryReconnect);
  await tap(game, 'feature1004', `warrior${BARE_PARTNER}`, 'nextTabs', '禦魂', 'soul1');
  game.world.faults.aim('cutBefore', 'soulEquip');
  await tap(game, 'wearBtn');
  await back();
  expect(cell.item).toBeNull();
  await tap(game, 'wearBtn', 'closeBtn', 'soul1');
  expect(cell.item?.categoryTemplate.soulSlot).toBe(1);
  game.world.faults.aim('cutAfter', 'unSoulEquip');
  await tap(game, 'unequipBtn');
  await back();
  expect(cell.item).toBeNull();
  await tap(game, 'soul1');
  expect(game.text).toContain('這個位置還空著');
});

it("lists a partner's piece last, takes it from him, and takes it off", async () => {
  const game = await play();
  const cell = major().gear.getSoulEquipCellItem()[3];
  const { equipList } = await game.open(SoulEquipReplaceCmd, cell);
  equipList.scrollTo(equipList.array.length - 1);
  await game.rest();
  const { item } = equipList.array.at(-1);
  const partner = GameData.warriorData.getWarrior(item.pos)!;
  await game.tap(game.all(GearRow).find((row) => row.dataSource?.item === item)!.wearBtn);
  expect([cell.item?.templateId, partner.gear.getSuitWearInfo()]).toEqual([PARTNERS_PIECE, null]);
  await tap(game, 'unequipBtn');
  expect(cell.item).toBeNull();
});

it('shows a lock as the server keeps it and a piece in the chat, and leads from the bag to the slot', async () => {
  const game = await play();
  await game.open(SoulEquipBagCmd);
  await tap(game, '人', '焚城·人魂', 'lockBtn');
  expect(game.find('lockBtn').label).toBe('解鎖');
  game.world.faults.aim('refuse', 'soulEquipLock');
  await tap(game, 'lockBtn');
  expect(game.find('lockBtn').label).toBe('解鎖');
  await tap(game, 'showBtn');
  expect(game.text).toContain('展示成功，快去和大家一起聊聊你的焚城·人魂吧！');
  await tap(game, 'wearBtn');
  expect((await game.waitFor('equipList')).parent.selectEquip.pos).toBe(3);
});
