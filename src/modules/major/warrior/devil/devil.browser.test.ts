import { expect, it } from 'vitest';
import { GuideView } from '@/component/guide/GuideView';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';
import { GearRow } from '../GearRow';
import { DevilStoneReplaceView } from './DevilStoneReplaceView';
import { DevilMirageItemView } from './mirage/DevilMirageItemView';
import { DevilMirageView } from './mirage/DevilMirageView';

const [SECOND, ORANGE_FLAME, TRUE_FLAME] = [221, 90100004, 90100104];

it('opens the deep mirage with a fourth orange stone, forges that, and explores, from the main view by taps', async () => {
  const game = await play('player', { whole: true });
  const { devilMirageData, warriorData, profile } = GameData;
  const slot = warriorData.getWarrior(SECOND)!.gear.getDevilStone(6)!;
  const { fc } = profile;
  await game.tapInTurn('feature1004', `warrior${SECOND}`, '魄晶');
  await game.waitFor('slot6');
  await game.rest();
  await game.tapInTurn('slot6');
  await game.waitFor('wearBtn');
  const free = game
    .all(GearRow)
    .find(({ dataSource }) => dataSource?.item.templateId === ORANGE_FLAME && !dataSource.item.pos);
  await game.tap(free!.wearBtn);
  await game.until(() => slot.item);
  expect([slot.item!.templateId, profile.fc > fc, devilMirageData.devilMirageHighOpen]).toEqual([
    ORANGE_FLAME,
    true,
    true,
  ]);
  // The chosen stone alone decides about its button, also when the hero's other stones stay as they are.
  const canRise = slot.hasFlag(WarriorDevilStone.FLAG_SLOT_UPGRADE);
  const hasDot = () => !!game.find('upgradeBtn').getChildByName('redDot')?.visible;
  slot.setFlag(WarriorDevilStone.FLAG_SLOT_UPGRADE, !canRise);
  expect(hasDot()).toBe(!canRise);

  await game.tapInTurn('鍛造', 'selectBtn', '熾焰魄晶', 'forgeBtn');
  await game.until(() => profile.devilHighEquipMaxNum);
  const worn = warriorData.getWarrior(SECOND)!.gear.devilStoneList.map(({ item }) => item?.templateId);
  expect([worn.includes(TRUE_FLAME), devilMirageData.forging]).toEqual([true, false]);
  await game.pass(1000);
  await game.tapAt(360, 1100);

  await game.tapInTurn('幻境', 'okBtn');
  const price = devilMirageData.devilMirageMap[1].currentFloor.getTemplate().consume!;
  const held = GameData.itemData.getItemNum(price.id);
  await game.tap(game.all(DevilMirageItemView)[0]);
  await game.tap(game.all(DevilMirageItemView)[1]);
  await game.pass(1200);
  expect(GameData.itemData.getItemNum(price.id)).toBe(held - price.num);

  await game.tapInTurn('autoBtn');
  await game.until(
    () => devilMirageData.devilMirageMap[1].isOnTop && game.all(DevilMirageView)[0].autoBtn.label === '自動探索',
  );
});

it('leads the player to the first free socket as soon as he has a stone', async () => {
  const game = await play('player', { whole: true });
  const { simpleData } = GameData.profile;
  simpleData.guide = { ...simpleData.guide, 14901: 0 };
  GuideView.check();
  while (!game.all(DevilStoneReplaceView).length) {
    await game.rest();
    await game.until(() => GuideView.current());
    await game.tap(GuideView.lastGuideTarget!);
  }
  expect(game.all(DevilStoneReplaceView)[0].slot).toBe(GameData.warriorData.getMajorWarrior().gear.getDevilStone(4));
});
