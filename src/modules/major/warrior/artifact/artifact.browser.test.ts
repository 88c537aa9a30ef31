import { expect, it } from 'vitest';
import { GridCell } from '@/component/grid/GridCell';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { FightFormationCmd } from '@/modules/fight/commands';
import { FightView } from '@/modules/fight/core/FightView';
import { play } from '../../../../../test/play';
import { ArtifactChildCmd } from '../../commands';
import { ArtifactActivateView } from './ArtifactActivateView';
import { DemonViewItem } from './DemonViewItem';

it('wears, raises, activates and resolves artifacts, from the main view by taps', async () => {
  const game = await play('player', { whole: true });
  const { artifactData, itemData, profile, warriorData } = GameData;
  const slot = artifactData.equippedArtifacts[1402];
  const { fc } = profile;
  await game.tapInTurn('feature1003', '仙器');
  await game.waitFor('slot1402');
  await game.rest();
  await game.tapInTurn('slot1402', 'wearBtn');
  await game.until(() => slot.item);
  await game.until(() => profile.fc > fc);
  const power = warriorData.getArtifactFc();
  await game.tapInTurn('upgradeBtn');
  await game.until(() => slot.level === 2);
  expect(warriorData.getArtifactFc()).toBeGreaterThan(power);
  await game.tapInTurn('itemBox', 'showBtn', 'closeBtn');

  await game.tapInTurn('圖鑑', 'suit2', 'activateBtn');
  await game.until(() => artifactData.artifactSuitMap[2].getActiveNum() === 4);
  await game.pass(1500);
  expect(game.all(ArtifactActivateView)[0].suitTemplate.getArtifactAssets()).toBe(2);
  await game.tapAt(360, 1240);
  await game.rest();

  await game.tapInTurn('仙器囊');
  const isShown = (item: unknown) => game.all(GridCell).some(({ dataSource }) => dataSource?.item === item);
  expect([isShown(slot.item), itemData.getItemPack(14).getItemList().every(isShown)]).toEqual([false, true]);

  const held = itemData.getItemNum(34000009);
  await game.tapInTurn('分解', '全選藍色', 'resolveBtn');
  await game.until(() => itemData.getItemNum(34000009) > held);
});

it('leads from a missing part to its demon, which is fought on the map or by force', async () => {
  const game = await play('player', { whole: true });
  const { demonData, fightData, profile } = GameData;
  const isLiningUp = () => Facade.getMediators().some(({ command }) => command instanceof FightFormationCmd);
  await game.tapInTurn('feature1003', '仙器');
  await game.waitFor('slot1402');
  await game.tapInTurn('圖鑑', 'pathBtn');
  await game.waitFor('listView');
  const first = game.all(DemonViewItem).find(({ y }) => y === 0)!;
  expect(first.dataSource?.getSuitPart()?.activated).toBe(false);
  await game.tap(first.challengeBtn);
  await game.tapInTurn('stormBtn');
  await game.until(isLiningUp);
  expect([fightData.fight?.type, profile.getCd(CounterId.DEMON_FORCED_ATTACKS).getValue()]).toEqual([18, 2]);
  await game.tapInTurn('開始戰鬥', '繼續挑戰');
  await game.until(() => fightData.fight?.receiveResult);
  expect([
    profile.getCd(CounterId.DEMON_FORCED_ATTACKS).getValue(),
    demonData.bossList.every((boss) => boss.isAlive()),
  ]).toEqual([1, true]);

  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.rest(2000);
  await game.tapInTurn('確定');
  await game.until(() => game.shows('listView'));
  // The victory has brought what the handbook lacked.
  expect(game.text).not.toContain('看圖鑑');
});

it('walks over the map to a challenged demon, and is back at the list after the fight', async () => {
  const game = await play('player', { whole: true });
  const { demonData, featureData, fightData, profile } = GameData;
  const challenges = profile.getCd(CounterId.DEMONS).getValue();
  ArtifactChildCmd.start(new ArtifactContext(new TabContext(featureData.getFeature(FeatureId.DEMONS))));
  await game.waitFor('challengeBtn');
  await game.tapInTurn('challengeBtn');
  await game.waitFor('stormBtn');
  await game.rest();
  await game.tapInTurn('challengeBtn');
  await game.until(() => fightData.fight?.type === 17);
  await game.tapInTurn('開始戰鬥', '繼續挑戰');
  await game.until(() => fightData.fight?.receiveResult);
  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.rest(2000);
  await game.tapInTurn('確定');
  await game.until(() => !fightData.fight && game.shows('listView'), 'the list never came back');
  expect([profile.getCd(CounterId.DEMONS).getValue(), demonData.bossList[0].isAlive()]).toEqual([
    challenges - 1,
    false,
  ]);
});

it.each([
  [15601, ['feature1003', 'feature100305', 'feature10030504', 'challengeBtn', 'stormBtn']],
  [15701, ['feature1003', 'feature100305', 'replaceBtn', 'wearBtn']],
  [15801, ['feature1003', 'feature100305', 'feature10030503', 'activateBtn']],
])('is on the way of guide %i, which ends with its last step', async (guide, way) => {
  const game = await play('player', { whole: true });
  GameData.profile.simpleData.guide[guide] = 0;
  GuideView.check();
  const pointed: string[] = [];
  for (await game.rest(); GuideView.current() && pointed.length < 8; await game.rest(1500)) {
    pointed.push(GuideView.lastGuideTarget!.name);
    await game.tap(GuideView.lastGuideTarget!);
    await game.rest();
  }
  expect([pointed, GameData.profile.simpleData.guide[guide]]).toEqual([way, 1]);
});
