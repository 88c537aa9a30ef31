import { expect, it, vi } from 'vitest';
import { GuideView } from '@/component/guide/GuideView';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { play } from '../../../../test/play';
import { antiqueNamed } from '../../../../world/features/devil/antiques';

it("is reached from the main view by a currency's sources, takes an antique in, and recycles fragments", async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature7002', 'shopBtn', 'addBtn', '前往');
  const jar = antiqueNamed('越窯壺');
  await game.tapInTurn(`antique${jar.id}`, 'repairBtn');
  await game.until(() => GameData.collectionData.collectionItemMap[jar.id].active);
  // The news of it closes by itself.
  await game.pass(15_000);

  await game.tapInTurn('closeBtn', '還原', 'color3');
  const { fragment } = antiqueNamed('青瓷盞');
  expect(game.player.bag.count(fragment)).toBeGreaterThan(0);
  await game.tapInTurn('resolveBtn');
  expect(game.player.bag.count(fragment)).toBe(0);
});

it('leads to the antique that the main quest asks for', async () => {
  const game = await play('player', { whole: true });
  const { id } = antiqueNamed('青瓷盞');
  const quest = new Quests();
  vi.spyOn(quest, 'getTemplate').mockReturnValue(
    Object.assign(new QuestsTemplate(), { needType: 'collectStarPath', needParams: [id] }),
  );
  GameData.questsData.majorQuests = quest;
  Facade.getService(QuestsPathService).startPath('collectStarPath');
  const follow = async () => {
    await game.rest();
    await game.until(() => GuideView.current());
    await game.tap(GuideView.lastGuideTarget!);
  };
  for (let i = 0; i < 3; i++) await follow();
  await game.until(() => GameData.collectionData.collectionItemMap[id].star === 2);
});
