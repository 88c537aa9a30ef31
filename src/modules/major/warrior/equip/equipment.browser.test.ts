/*
 * Plays the equipment pages in a whole game against a simulated world, by taps on names and points
 * as a player would make them. The helpers open the hero page, tap and forge; the tests then
 * compare the screen with the game data and the player's bag. Time moves only as far as a test
 * passes it, so `game.tap` followed by a check looks into a running effect, while the local `tap`
 * lets things settle first.
 */
import { describe, expect, it } from 'vitest';
import { COPPER, EXPERIENCE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import { ItemPath } from '@/model/meta/item/ItemPath';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { type Game, play } from '../../../../../test/play';
import { take } from '../../../../../world/features/quests/quests';
import { experienceFor } from '../../../../../world/features/warrior/growth';
import { EquipExploreCmd, WarriorInfoCmd } from '../../commands';
import { EquipResultUpView } from './chain/EquipResultUpView';
import { EquipResultView } from './EquipResultView';
import { EquipView } from './EquipView';
import { EquipExploreResultViewItem } from './explore/EquipExploreResultViewItem';
import { EquipExploreView } from './explore/EquipExploreView';
import { EquipDetailView } from './piece/EquipDetailView';
import { EquipStrengthenView } from './piece/EquipStrengthenView';

const JADE_INGOT = 33600005;
const SIDE_QUEST = 20000030;
const BARE_PARTNER = 225;

/**
 * These look the data up at each call, so a check after a forge or a reconnect doesn't hold on to
 * a replaced piece.
 */
const major = () => GameData.warriorData.getMajorWarrior();
const helm = () => major().gear.equipList[0].item!;
const stamina = () => GameData.profile.getCd(CounterId.STAMINA).getValue();

/**
 * Waits for each name to appear and rests after each tap, so a list of names can lead through
 * several popups. Use `game.tap` where the next step must fall into an animation.
 */
async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

/**
 * The switches are pressed before the page opens, so it is built from the changed state.
 */
async function openPage(...switches: [string, string?][]) {
  const game = await play();
  for (const [name, value] of switches) await game.press(name, value);
  await game.open(WarriorInfoCmd);
  return game;
}

/** Lets the hammer fall, and taps the result away. */
async function forge(game: Game) {
  await tap(game, 'forgeBtn');
  await game.pass(2500);
  expect(game.text).toContain('鍛造成功');
  await game.tapAt(360, 1100);
  await game.pass(1000);
}

it('leads from the main view to a missing material, and back to the forge', async () => {
  const game = await play('player', { whole: true });
  // Without materials the forge button has to lead to exploring; the 400 stamina pays for the
  // rounds that follow.
  await game.press('鍛造材料清空');
  await game.press('體力設為', '400');
  await tap(game, 'feature1004', `warrior${major().templateId}`, 'equip601', 'forgeBtn');
  expect(game.text).toContain('江湖遊歷中探索到足夠的材料');
  await tap(game, `material${JADE_INGOT}`, 'exploreTen5');
  await game.pass(3000);
  // What a round brings isn't fixed, so the loop goes by the button: its label changes to this one
  // when a worn piece is selected and the aim is reached.
  while (game.find('completeBtn').label !== '返回鍛造') {
    await tap(game, 'exploreBtn');
    await game.pass(3000);
  }
  expect(game.text).toContain(`${game.player.bag.count(JADE_INGOT)}/15`);
  await tap(game, 'completeBtn');
  expect(game.all(EquipExploreView)).toEqual([]);
  await forge(game);
  expect(helm().template.name).toBe('墨玉冠');
});

it('dresses heroes from the main view, by one tap and by hand, and makes nobody weaker by a better piece', async () => {
  const game = await play('player', { whole: true });
  const wears = (hero: Warrior) => hero.gear.equipList.map(({ item }) => item?.template.name);
  // Taken before the dressing, because the better piece must keep the strengthening chain level as
  // well as raise the power.
  const [before, strength] = [major().getFc(), major().gear.strengthenChainLevel];
  await tap(game, 'feature1004', `warrior${major().templateId}`, 'fastDressBtn');
  expect([wears(major())[2], major().gear.strengthenChainLevel]).toEqual(['流雲符', strength]);
  expect(major().getFc()).toBeGreaterThan(before);

  const partner = GameData.warriorData.getWarrior(BARE_PARTNER)!;
  await tap(game, 'backBtn', `warrior${BARE_PARTNER}`, 'equip601');
  // The first request is cut off, so the slot must still be empty afterwards. Only when the game
  // has reconnected does the second tap on the same button dress the hero.
  game.world.faults.aim('cutBefore', 'equip');
  await tap(game, 'wearBtn');
  expect(wears(partner)[0]).toBeUndefined();
  await game.until(() => GameData.tryReconnect === 0 && !GameData.reconnect);
  await tap(game, 'wearBtn');
  expect(wears(partner)[0]).toBe('白銀冠');
});

it('lets a new player dress, explore and forge for his side quest', async () => {
  const game = await play('new');
  // Experience and quest are given on the world's side; the reconnect below brings them into the
  // game's data.
  await game.world.step(() => {
    game.player.bag.give([{ id: EXPERIENCE, num: experienceFor(game.player, 3) }], true);
    take(game.player, SIDE_QUEST);
  });
  await game.reconnect();
  await game.waitForText('新功能開啟');
  // Takes away the notice of new features, which would lie over the page.
  await game.tapAt(10, 10);
  await game.open(WarriorInfoCmd);
  await tap(game, 'equip601', 'exploreBtn', 'explore11');
  await game.pass(1000);
  // The slot is still empty here, so the result offers the way back to the equipment instead of to
  // the forge. The piece found is put on first, and its forging then asks for a material.
  await tap(game, '返回裝備', 'equip601', 'wearBtn', 'pathBtn', 'material33600001', 'exploreTen1');
  await game.pass(3000);
  while (game.find('completeBtn').label !== '返回鍛造') {
    // Refilled before each round, so the loop can't come to a halt for lack of stamina.
    await game.press('體力設為', '120');
    await tap(game, 'exploreBtn');
    await game.pass(3000);
  }
  await tap(game, 'completeBtn');
  await forge(game);
  await tap(game, 'backBtn');
  expect(GameData.questsData.questsDic![SIDE_QUEST].isFinished()).toBe(true);
});

describe('forging', () => {
  it('keeps the piece when the popup is taken away during the effect', async () => {
    const game = await openPage();
    await tap(game, 'equip601');
    // Tapped without a rest, to catch the popup while the effect still plays.
    await game.tap('forgeBtn');
    const [view] = game.all(EquipDetailView);
    view.onClose();
    // An ordinary close is held back during the effect, and the page still shows the old piece.
    // Navigation away does destroy the popup, and the forged piece must then be in place at once.
    expect([view.destroyed, helm().template.name]).toEqual([false, '白銀冠']);
    Facade.notify('NAVIGATE_CLICK', 1001);
    expect([view.destroyed, helm().template.name]).toEqual([true, '墨玉冠']);
  });

  it('can be tried again after a refusal', async () => {
    const game = await openPage();
    await tap(game, 'equip601');
    // The world turns down the first request; the button has to work again for the second.
    game.world.faults.aim('refuse', 'forge');
    await tap(game, 'forgeBtn');
    await forge(game);
    expect(helm().template.name).toBe('墨玉冠');
  });

  it('shows a level without skills on the page, until another hero comes', async () => {
    const game = await openPage(['主角差一次鍛造啟靈', '3']);
    await tap(game, 'equip601');
    await forge(game);
    // This level offers no skills, so the small result on the page appears and the full popup
    // stays away.
    expect([game.all(EquipResultView).length, game.all(EquipResultUpView).length]).toEqual([1, 0]);
    // Moving to another hero has to take the result along, since it belongs to the one before.
    await game.tap(game.all(EquipView)[0].showcase.rightBtn);
    await game.rest();
    expect(game.all(EquipResultView)).toEqual([]);
  });

  it('shows a level with skills on the whole stage, and leads to their choice', async () => {
    const game = await openPage(['主角差一次鍛造啟靈', '4']);
    await tap(game, 'equip601');
    await forge(game);
    // This tap on empty ground falls into the entrance, so the popup must survive it. The 2000 ms
    // after it let the button arrive.
    await game.tapAt(20, 1000);
    expect(game.all(EquipResultUpView).length).toBe(1);
    await game.pass(2000);
    await tap(game, '前往啟靈', 'chainSkill4022', 'selectBtn');
    // The skill belongs to the second entry of the chain list, hence index 1.
    expect(major().gear.chainList[1].selectSkillId).toBe(4022);
    expect(game.text).toContain('使用中');
  });
});

describe('strengthening', () => {
  it('takes as many levels as can be paid, and gives them back', async () => {
    const game = await openPage();
    const { bag } = game.player;
    // Leaves exactly 4000 copper, enough for three levels at 3900 together.
    await game.world.step(() => bag.take([{ id: COPPER, num: bag.count(COPPER) - 4000 }]));
    await tap(game, 'equip601', 'strengthenBtn', '強化3次');
    expect([helm().getEquipStrengthenLevel(), bag.count(COPPER)]).toEqual([13, 100]);
    await tap(game, 'resetBtn', 'yesBtn');
    // The reset pays back more than was just spent: 10,400 copper, of which 3900 are for the three
    // new levels and 6500 for the ten the piece already had.
    expect([helm().getEquipStrengthenLevel(), bag.count(COPPER)]).toEqual([0, 10_500]);
  });

  it('rests while a new chain level plays, and goes on after its result', async () => {
    const game = await openPage(['主角差一次強化連鎖', '3']);
    await tap(game, 'equip601', 'strengthenBtn');
    // Two presses in quick succession: the level must stop at 20, where the new chain level starts
    // to play, and the result has to be tapped away before a further press leads to 21.
    for (let i = 0; i < 2; i++) await game.tap('strengthenBtn');
    await game.pass(3000);
    expect([helm().getEquipStrengthenLevel(), game.text]).toEqual([20, expect.stringContaining('連鎖等級')]);
    await game.tapAt(360, 1200);
    await game.rest();
    await tap(game, 'strengthenBtn');
    expect(helm().getEquipStrengthenLevel()).toBe(21);
  });

  it('moves on from a piece at its cap', async () => {
    const game = await openPage();
    await tap(game, 'equip601', 'strengthenBtn', 'strengthenTenBtn', 'strengthenTenBtn');
    // At the cap the selection passes on to the next piece, category 602.
    expect(game.all(EquipStrengthenView)[0].selectEquip.category.id).toBe(602);
  });
});

// Each row gives the guide to start and the ids of its steps in the order they must appear.
it.each([
  ['strengthening', 12401, [12401, 12403, 12405, 12406, 12407]],
  ['chain skills', 16501, [16501, 16503, 16505, 16506, 16507, 16508]],
])('the guide of %s leads from the main view to its end', async (_, guide, steps) => {
  const game = await play('player', { whole: true });
  // Marks the guide as not yet done, so that the check picks it up.
  GameData.profile.simpleData.guide[guide] = 0;
  GuideView.check();
  const seen: number[] = [];
  for (let i = 0; i < steps.length; i++) {
    await game.pass(1200);
    // A missing step is noted as 0, so the comparison below shows where the guide broke off.
    seen.push(GuideView.current()?.id ?? 0);
    await game.tap(GuideView.lastGuideTarget!);
  }
  // Besides the order of steps, the guide must count as done and not be offered again.
  expect([seen, GameData.profile.guideable(guide)]).toEqual([steps, false]);
});

describe('exploring', () => {
  it('is reached from the sources of a material, and opens plainly for what no place gives', async () => {
    const game = await play();
    // Follows the first source listed for the material, as a tap on that source would.
    const path = ItemPath.create(GameData.itemData.getDefaultItem(33600009).template.path[0])!;
    Facade.getService(QuestsPathService).startPath(path.pathTemplate!.path, path.getTarget());
    await game.waitFor('exploreTen9');
    await tap(game, 'backBtn');
    const view = await game.open(EquipExploreCmd, new EquipExploreContext(EquipExploreContext.ITEM, 1));
    // With no place to go to, the view falls back to the first group.
    expect(view.group.id).toBe(1);
  });

  it('skips with a tap, and repeats with stamina that was just bought', async () => {
    const game = await play();
    await game.press('體力設為', '60');
    await game.open(EquipExploreCmd);
    await tap(game, 'exploreTen1');
    // No rest here: the lines must still be coming in when the next tap skips them.
    await game.tap('exploreBtn');
    expect(game.text).toContain('正在掃蕩中');
    await game.tap('completeBtn');
    await game.pass(300);
    // Ten explorations give ten lines and a total, which makes 11, and use up all 60 stamina.
    expect([game.all(EquipExploreResultViewItem).length, stamina()]).toEqual([11, 0]);
    // With nothing left, the repeat button leads to the ways of getting stamina.
    await tap(game, 'exploreBtn', 'useBtn');
    await game.pass(1500);
    await game.tapAt(360, 1240);
    await game.rest();
    await tap(game, 'buyBtn', 'closeBtn');
    expect(stamina()).toBe(80);
    await tap(game, 'exploreBtn');
    // The purchase left 80, and ten more explorations cost 60.
    expect(stamina()).toBe(20);
  });
});
