import { expect, it } from 'vitest';
import { LocalFormation } from '@/component/formation/LocalFormation';
import { GridCell } from '@/component/grid/GridCell';
import { wearerOf } from '@/component/item/shown';
import { Facade, isSettled } from '@/core/mvc';
import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { CircleMakeGiftService } from '@/model/service/activity/circle/CircleMakeGiftService';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { ApparelService } from '@/model/service/common/artifact/ApparelService';
import { ArtifactService } from '@/model/service/common/artifact/ArtifactService';
import { DevilStoneService } from '@/model/service/common/devil/DevilStoneService';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { FormationService } from '@/model/service/common/fight/FormationService';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { GuService } from '@/model/service/common/gu/GuService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { poolOf, WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import {
  AncientChooseAwardCmd,
  CardTreasurePrizeCmd,
  GoldenHouseSelectCmd,
  LuckyWheelFinalAwardCmd,
} from '@/modules/activity/commands';
import { limitForms } from '@/modules/activity/summon/limit/limitForms';
import { ClanHallMemberChangeViewItem } from '@/modules/clan/hall/ClanHallMemberChangeViewItem';
import { ShopItemBuyCmd } from '@/modules/common/commands';
import { InnWaiterWarriorView } from '@/modules/common/inn/info/waiter/InnWaiterWarriorView';
import { TeamsFormationView } from '@/modules/fight/formation/teams/preset/TeamsFormationView';
import { WarriorWeaponReplaceCmd } from '@/modules/major/commands';
import { ElfReplaceViewItem } from '@/modules/major/elf/formation/ElfReplaceViewItem';
import { GearRow } from '@/modules/major/warrior/GearRow';
import type { Watcher } from '../world/game/World';
import { holdAnswers } from './holdAnswers';
import { type Game, play, shown, textOf } from './play';
import { differences } from './rough/goods';
import { findSamples, openSample, type Step, showSample } from './sample';

const cell = (index: number) => (game: Game) => game.tap(game.all(GridCell)[index]);
/** Some popups close with their choice, others with its answer. */
const award = (open: Step, index: number): Step[] => [open, cell(index), 'affirmBtn'];
const ancient = () => AncientChooseAwardCmd.start();
const cards = () => CardTreasurePrizeCmd.start();
const house = () => GoldenHouseSelectCmd.start();
const wheel = () => LuckyWheelFinalAwardCmd.start(luckyWheels.luckyWheel);
const weapon = (index: number): Step[] => [
  () => WarriorWeaponReplaceCmd.start(GameData.warriorData.getWarrior(101)!),
  cell(index),
  'replaceBtn',
];
const digit = (key: string): Step[] => [
  (game) => game.shows('delete') || game.tap('inputBtn'),
  'delete',
  key,
  'confirmBtn',
];
const frame = (name: string): Step[] => [
  (game) => game.tap(shown(game.app).findLast((node) => textOf(node).startsWith(name))!),
  'useBtn',
];
const spirit = (name: string) => (game: Game) =>
  game.tap(game.all(ElfReplaceViewItem).find(({ dataSource }) => dataSource?.template.name === name)!.actBtn);
let wornBefore = 0;
/** The first piece that is offered, and then the one that was worn before it. */
const wearOther: Step = (game) => {
  const [{ dataSource, wearBtn }] = game.all(GearRow);
  wornBefore = dataSource!.worn!.id;
  return game.tap(wearBtn);
};
const wearAgain: Step = (game) =>
  game.tap(game.all(GearRow).find(({ dataSource }) => dataSource?.item.id === wornBefore)!.wearBtn);
/** While somebody else wears it, the player is asked first. */
const wearStone = (name: string): Step[] => [
  'replaceBtn',
  (game) => game.tap(game.all(GearRow).find(({ dataSource }) => dataSource?.item.template.name === name)!.wearBtn),
  (game) => game.shows('yesBtn') && game.tap('yesBtn'),
];
const waiter = (id: number) => (game: Game) =>
  game.tap(game.all(InnWaiterWarriorView).find(({ dataSource }) => (dataSource as Warrior)?.templateId === id)!);
const appoint = (pos: number): Step[] => [
  (game) =>
    game.tap(game.all(ClanHallMemberChangeViewItem).find(({ dataSource }) => dataSource?.templateId === pos)!.button),
  'yesBtn',
];
/** Two heroes change places. */
const swap = (game: Game) => {
  const [view] = game.all(LocalFormation);
  const [one, other] = [...view.tempWarriorList].sort((a, b) => a.templateId - b.templateId);
  view.addWarriorToPos(one.templateId, other.pos);
};

/** The last hero goes to a free cell. */
const moveAndSave = (game: Game) => {
  const [view] = game.all(LocalFormation);
  const free = view.attInfoList.find((cell) => cell.isPosOpen() && !view.getWarriorByPos(cell.pos))!;
  view.addWarriorToPos(view.tempWarriorList.at(-1)!.templateId, free.pos);
  return game.tap('startBtn');
};

it('keeps the last word of a player who is quicker than the server', async () => {
  const game = await play('player');
  const { circleActivityData, dragonData, majorSkillData } = GameData;

  const lottery = Facade.getService(WarriorLotteryService);
  const [wish, other] = limitForms().map(({ templateId }) => templateId);
  for (const id of [wish, wish, other, wish]) lottery.limitWarriorId(id);

  const gifts = Facade.getService(CircleMakeGiftService);
  gifts.makeGift(2, 22, 2202);
  gifts.makeGift(2, 23, 2302);

  const skills = Facade.getService(SkillService);
  const { activeSkillList } = majorSkillData;
  const [worn, spare] = [activeSkillList.find(({ pos }) => pos > 1)!, majorSkillData.getUnequipActiveSkill()!];
  const { pos } = worn;
  skills.unequipSkill(worn.skillId);
  skills.equipSkill(worn.skillId, pos);
  skills.equipSkill(spare.skillId, pos);

  const tournament = Facade.getService(DragonService);
  const [{ templateId }] = dragonData.getOwnWarriorList();
  for (const cell of [4, 5]) tournament.changeFormation({ [templateId]: cell });

  const [home, next] = GameData.elfData.positionList;
  const spirit = home.elfItem!.id;
  for (const { pos } of [next, home, next]) Facade.getService(ElfService).changeElfPos(spirit, pos);

  await game.settle();
  expect(poolOf(6).meetWarriorFormId).toBe(wish);
  expect(circleActivityData.makeGiftMap[2].otherAwardMap).toMatchObject({ 22: 2202, 23: 2302 });
  expect([worn.pos, spare.pos]).toEqual([0, pos]);
  expect(dragonData.getWarrior(templateId)?.pos).toBe(5);
  expect(next.elfItem?.id).toBe(spirit);
});

const choices: [sample: string, other: Step[], old: Step[]][] = [
  ['limitLottery/wish', ['wish23002'], ['wish23204']],
  ['ancient/set', award(ancient, 0), award(ancient, 1)],
  ['cardTreasure/dealt', award(cards, 1), award(cards, 0)],
  ['luckywheel/chosen', award(wheel, 1), award(wheel, 2)],
  ['goldenhouse/chosen', award(house, 1), award(house, 0)],
  ['festivalEgg/chosen', award('switchBtn', 1), award('switchBtn', 0)],
  ['festivalLuck/picked', digit('num1'), digit('num0')],
  ['form/taken', ['form22101', 'changeBtn'], ['form22102', 'changeBtn']],
  ['apparel/worn', ['apparel1006', 'changeBtn'], ['apparel1002', 'changeBtn']],
  ['apparel/lights', ['rightChangeBtn'], ['leftChangeBtn']],
  ['titles/worn', ['卸下'], ['佩戴']],
  ['titles/colors', ['松綠', 'useBtn'], ['流金', 'useBtn']],
  ['setting/frames', frame('青竹框'), frame('初始頭像框')],
  ['weapon/better', weapon(17), weapon(18)],
  ['resonateFormation/placed', ['position1', 'form20401'], ['position1', 'form10101']],
  ['presets/lineup', [swap, 'startBtn'], [swap, 'startBtn']],
  ['towerexchange/list', ['remindBox'], ['remindBox']],
  ['elf/formation', ['elfPosition1', spirit('墨池鯉')], ['elfPosition1', spirit('燈火貓')]],
  ['piece/replace', [wearOther], [wearAgain]],
  ['artifact/worn', ['replaceBtn', wearOther], ['replaceBtn', wearAgain]],
  ['devil/major', wearStone('鎮嶽魄晶'), wearStone('微光魄晶').slice(0, 2)],
  ['info/waiters', [waiter(221)], [waiter(221)]],
  ['clanHall/change', appoint(2), appoint(3)],
];

it.each(choices)('lets the player go back to his old choice before the first answer: %s', async (name, ...taps) => {
  const game = await showSample((await findSamples([name]))[0]);
  let said: string[] = [];
  game.world.watchers.add(
    ({ method, args }) => void (method !== 'finishGuide' && said.push(JSON.stringify([method, args]))),
  );
  const choose = async () => {
    said = [];
    for (const choice of taps) await openSample(game, { taps: choice });
    return said;
  };
  const quickly = await choose();
  const release = holdAnswers();
  const slowly = await choose().finally(release);
  expect([new Set(quickly).size, slowly]).toEqual([2, quickly]);
});

it('hunts with the bow that was reached for last, also on the way back to the first', async () => {
  const game = await showSample((await findSamples(['hunting/field']))[0]);
  const { hunterInfo } = GameData.careerData;
  const own = hunterInfo.currentBow;
  const release = holdAnswers();
  for (const button of ['rightBtn', 'leftBtn']) await game.tap(button);
  release();
  await game.rest();
  expect(hunterInfo.currentBow).toBe(own);
});

it('has a choice settled by its own answer, not by that to the one before', async () => {
  await play('player');
  const looks = Facade.getService(ApparelService);
  const release = holdAnswers();
  looks.changeApparel(GameData.apparelData.apparelMap[1006].getTemplate()!, 1);
  looks.takeOff(1);
  const settled = [1, 2].map(() => {
    looks.answeredFirst(['takeOff', 'changeApparel']);
    return isSettled(true);
  });
  release();
  expect(settled).toEqual([false, true]);
});

/** The server does what the player asks for next, and its answer gets lost. */
function loseNextAnswer({ world }: Game) {
  const lose: Watcher = ({ method }) => {
    if (method === 'finishGuide') return undefined;
    world.watchers.delete(lose);
    world.faults.aim('loseAnswer', method);
    return undefined;
  };
  world.watchers.add(lose);
}

it.each(choices)(
  'has a choice settled also when the answer to the one before got lost: %s',
  async (name, lost, heard) => {
    const game = await showSample((await findSamples([name]))[0]);
    loseNextAnswer(game);
    for (const taps of [lost, heard]) await openSample(game, { taps });
    expect([isSettled(true), differences(game.player)]).toEqual([true, []]);
  },
);

it.each([
  ['hunting/field', 'leftBtn'],
  ['apparel/lights', 'rightChangeBtn'],
])('counts the same tap again a second after an answer got lost: %s', async (name, button) => {
  const game = await showSample((await findSamples([name]))[0]);
  const said: unknown[] = [];
  game.world.watchers.add(({ method, args }) => void said.push([method, args]));
  loseNextAnswer(game);
  for (const taps of [[button], [1000, button]]) await openSample(game, { taps });
  expect([said.length, said[0], isSettled(true)]).toEqual([2, said[1], true]);
});

const HERO = 101;
const gear = () => GameData.warriorData.getWarrior(HERO)!.gear;
const freeIn = (pack: number, category: number) =>
  GameData.itemData
    .getItemPack(pack)
    .getItemListByCategory(category)
    .filter((item) => !wearerOf(item));
const spareSkills = () => GameData.majorSkillData.activeSkillList.filter((skill) => skill.isLearn() && !skill.pos);

it.each<[what: string, spare: () => number[], wear: (id: number) => void, worn: () => number | undefined]>([
  [
    'artifacts',
    () => freeIn(14, 1401).map(({ id }) => id),
    (id) => Facade.getService(ArtifactService).equip(id),
    () => GameData.artifactData.equippedArtifacts[1401].item?.id,
  ],
  [
    'soul equipment',
    () => freeIn(17, 1501).map(({ id }) => id),
    (id) => Facade.getService(SoulEquipService).soulEquip(HERO, id),
    () => gear().getSoulEquipCellItem()[0].item?.id,
  ],
  [
    'devil stones',
    () => freeIn(9, 901).map(({ id }) => id),
    (id) => Facade.getService(DevilStoneService).equipDevilStone(HERO, id, 1),
    () => gear().getDevilStone(1)?.item?.id,
  ],
  [
    'weapons',
    () => freeIn(22, 2101).map(({ id }) => id),
    (id) => Facade.getService(WeaponService).equip(id, HERO),
    () => gear().weaponItem?.id,
  ],
  [
    'spirit gu',
    () => GameData.guData.recruitedList.filter((gu) => !gu.getLinkNum()).map(({ templateId }) => templateId),
    (id) => Facade.getService(GuService).linkWarrior(HERO, [id], 1),
    () => gear().guMap[1]?.gu?.templateId,
  ],
  [
    'skills',
    () => spareSkills().map(({ skillId }) => skillId),
    (id) => Facade.getService(SkillService).equipSkill(id, 2),
    () => GameData.majorSkillData.getSkillEquipListByType(1)[1].skill?.skillId,
  ],
])('knows who has given way when an answer got lost, and takes a second tap after a second: %s', async (...row) => {
  const [, spare, wear, worn] = row;
  const game = await play('player');
  game.world.step(() => game.player.bag.give([{ id: 140100001, num: 2 }], true));
  await game.settle();
  const [first, second] = spare();
  const seen = [];
  for (const [lost, heard] of [
    [first, second],
    [first, first],
  ]) {
    loseNextAnswer(game);
    for (const id of [lost, heard]) {
      wear(id);
      await game.pass(1100);
    }
    seen.push([worn(), isSettled(true), differences(game.player), spare().includes(heard)]);
  }
  expect(seen).toEqual([second, first].map((id) => [id, true, [], false]));
});

it('shows what the server holds once that refuses to take off what has given way long ago', async () => {
  const game = await play('player');
  const artifacts = Facade.getService(ArtifactService);
  const slot = GameData.artifactData.equippedArtifacts[1401];
  const [before, [next]] = [slot.item!.id, freeIn(14, 1401)];
  loseNextAnswer(game);
  artifacts.equip(next.id);
  artifacts.unequip(before);
  await game.pass(2000);
  expect([slot.item?.id, isSettled(true), differences(game.player)]).toEqual([next.id, true, []]);
});

it.each<[when: string, choose: (game: Game) => unknown]>([
  [
    'it has refused another choice',
    (game) => {
      game.world.faults.aim('refuse', 'changeApparel');
      return game.tap('leftChangeBtn');
    },
  ],
  ['a choice on another screen is answered', () => Facade.getService(FormationService).changeFormationName(1, '燈下')],
])('shows what the server holds when %s', async (_, choose) => {
  const game = await showSample((await findSamples(['apparel/lights']))[0]);
  const look = () => ['leftChangeBtn', 'rightChangeBtn'].map((name) => game.shows(name));
  await game.tap('rightChangeBtn');
  const before = look();
  const release = holdAnswers();
  await choose(game);
  await game.pass(50);
  const meanwhile = look();
  release();
  await game.rest();
  expect([before, meanwhile, look()]).toEqual([[true, false], [true, true], before]);
});

it.each(['presets/lineup', 'preset/three'])('asks nobody to save again what is on its way: %s', async (name) => {
  const game = await showSample((await findSamples([name]))[0]);
  const release = holdAnswers();
  for (let i = 0; i < 2; i++) await moveAndSave(game);
  game.all(LocalFormation)[0].event('CLOSE');
  await game.settle();
  expect([game.shows('yesBtn'), game.all(LocalFormation)]).toEqual([false, []]);
  release();
});

it('leaves a reminder as the player has left it, and hears each change of it', async () => {
  const game = await showSample((await findSamples(['sharpplus/exchange']))[0]);
  const isTicked = () => game.find('remindBox').selected;
  const before = isTicked();
  const release = holdAnswers();
  for (const tick of [!before, before]) {
    await game.tap('remindBox');
    GameData.sharpData.update();
    await game.pass(100);
    expect(isTicked()).toBe(tick);
  }
  release();
  await game.rest();
  expect(isTicked()).toBe(before);
});

it.each(['dragon/formation', 'apexPartners/formation', 'presets/lineup', 'preset/three'])(
  'saves a line-up as it was when 保存 was tapped last: %s',
  async (name) => {
    const game = await showSample((await findSamples([name]))[0]);
    const mediator = Facade.getMediators().findLast(({ viewComponent }) => 'tempWarriorList' in viewComponent)!;
    const view = mediator.viewComponent as LocalFormation;
    const shown = () =>
      JSON.stringify(view instanceof TeamsFormationView ? view.getFormationListStr() : view.getWarriorMap());
    const saves: string[] = [];
    game.world.watchers.add(
      ({ method, args }) => void (/orm/.test(method!) && saves.push(JSON.stringify(args!.at(-1)))),
    );
    const release = holdAnswers();
    for (let i = 0; i < 2; i++) await moveAndSave(game);
    release();
    await game.pass(1500);
    expect([game.text.includes('保存成功'), saves.at(-1)]).toEqual([true, shown()]);
  },
);

it.each([
  ['dragon/formation', 'changeFormation'],
  ['presets/lineup', 'updateDefaultFormation'],
  ['preset/three', 'syncAreaFormation'],
])('saves a line-up when 保存 is tapped again after a lost answer: %s', async (name, method) => {
  const game = await showSample((await findSamples([name]))[0]);
  game.world.faults.aim('loseAnswer', method);
  await moveAndSave(game);
  await game.pass(1200);
  const before = game.text;
  await game.tap('startBtn');
  await game.rest();
  expect([before, game.text].map((text) => text.includes('保存成功'))).toEqual([false, true]);
});

it('buys each good that was chosen, and closes a popup only for its own', async () => {
  const game = await play('player', { whole: true });
  const { shopData } = GameData;
  shopData.loginShopAlert = false;
  const shops = shopData.shopGroupList.flatMap(({ shopList }) => shopList);
  const [first, second] = shops
    .flatMap((shop) => shop.getShowItemList())
    .filter((good) => good.canBuy() && good.getTemplate().consumeItem && good.getTemplate().limitBuy > 2);
  for (const taps of [false, true]) {
    await game.open(ShopItemBuyCmd, new ShopContext(second));
    const release = holdAnswers();
    Facade.getService(ShopService).buySure(first, 1);
    if (taps) await game.tap('buyBtn');
    release();
    await game.rest();
    await game.rest();
    expect([first.realBought, second.realBought, game.shows('buyBtn')]).toEqual(taps ? [2, 1, false] : [1, 0, true]);
  }
});
