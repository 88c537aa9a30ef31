/*
 * Runs two developers' tools against a played game: the item shop, through to the player's bag,
 * and the formation screen, from choosing a defender over simulated runs to a fight that begins.
 * Both tests set the client's debug flag and the operator edition's debugPlatform before they open
 * anything.
 */
import { expect, it } from 'vitest';
import { ItemView_104_96 } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FightViewMediator } from '@/modules/fight/core/FightViewMediator';
import { play } from '../../../test/play';
import { DebugFloatCmd, DebugShopCmd } from './commands';
import { DebugFormationViewMediator } from './fight/DebugFormationViewMediator';
import { ItemBuyView } from './ItemBuyView';
import { ToolShopView } from './ToolShopView';

/**
 * The defender expected at first, and the one picked in its place.
 */
const [WEASEL, LANTERN] = [10050021, 10080021];
const BAMBOO_CROWN = 60100001;

it('finds an item by what is typed, and grants as many as asked for', async () => {
  const game = await play();
  ClientConfig.debug = game.world.operator.edition.debugPlatform = true;
  const before = game.player.bag.count(JADE);
  await game.open(DebugShopCmd);
  const { inputTxt } = game.all(ToolShopView)[0];
  const find = async (text: string, id: number) => {
    inputTxt.text = text;
    // The shop filters on the 'input' event, so it is raised by hand once the text is set.
    inputTxt.event('input');
    await game.rest();
    const cells = game.all(ItemView_104_96).filter(({ dataSource }) => dataSource);
    // A few letters may fit several items, so the cell is chosen by template id and not by its
    // position.
    await game.tap(cells.find(({ dataSource }) => (dataSource as { templateId?: number }).templateId === id)!);
    await game.rest();
    return game.all(ItemBuyView)[0];
  };
  const gear = await find('zbg', BAMBOO_CROWN);
  await game.tap('maxBtn');
  // The 'max' button stops at 50 for this item.
  expect(gear.buyCount).toBe(50);
  await game.tap(gear.closeBtn);
  await game.rest();
  const { numInput } = await find('lyu', JADE);
  numInput.text = '40';
  numInput.event('input');
  await game.tap('addBtn');
  await game.tap('buyBtn');
  // 40 typed and one added make 41. Comparing with the count taken at the start keeps the result
  // free of what the bag already held.
  expect(game.player.bag.count(JADE) - before).toBe(41);
});

it('lines two sides up, and lets the server fight it out', async () => {
  const game = await play();
  ClientConfig.debug = game.world.operator.edition.debugPlatform = true;
  await game.open(DebugFloatCmd);
  await game.tap('debugFormationBtn');
  await game.waitFor('startBtn');
  // Taken once and read again after the pick, so the checks below rely on these objects being
  // updated in place.
  const { attacker, defender } = GameData.debugFightData;
  await game.until(() => defender.playerId === WEASEL, 'nobody defends');
  await game.tap('defendBg');
  // The entry is found by its label, made of the id, a hyphen and the name.
  await game.tap(await game.waitFor(`${LANTERN}-空殼燈`));
  await game.until(() => defender.playerId === LANTERN, 'the point was not taken');
  expect(attacker.playerId).toBe(GameData.profile.id);
  await game.tap('模拟100次');
  expect(game.text).toMatch(/模擬100次，進攻方獲勝/);
  await game.rest();
  await game.tap('yesBtn');
  await game.rest();
  // Nobody falls any more, and so each fight takes all of its rounds.
  await game.tap('无限血量');
  await game.tap('模拟100次');
  expect(game.text).toContain('平均20回合');
  await game.rest();
  await game.tap('yesBtn');
  await game.rest();
  await game.tap('startBtn');
  await game.until(() => Facade.hasMediator(FightViewMediator), 'no fight has begun');
  // The formation screen has to stay registered while the fight runs.
  expect(Facade.hasMediator(DebugFormationViewMediator)).toBe(true);
});
