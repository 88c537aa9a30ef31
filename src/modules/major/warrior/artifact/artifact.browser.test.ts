import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';

it('wears, raises, activates and resolves artifacts, from the main view by taps', async () => {
  const game = await play('player', { whole: true });
  const { artifactData, itemData, profile, warriorData } = GameData;
  const slot = artifactData.artifactEquipedMap[1402];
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

  await game.tapInTurn('圖鑑', 'suit2', 'activateBtn');
  await game.until(() => artifactData.artifactSuitMap[2].getActiveNum() === 4);
  await game.pass(1500);
  await game.tapAt(360, 1240);
  await game.rest();

  const held = itemData.getItemNum(34000009);
  await game.tapInTurn('分解', '全選藍色', 'resolveBtn');
  await game.until(() => itemData.getItemNum(34000009) > held);
});
