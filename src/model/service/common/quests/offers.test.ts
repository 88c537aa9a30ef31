import { expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { TodayRechargeService } from '@/model/service/activity/welfare/TodayRechargeService';
import { FisherService } from '@/model/service/common/career/FisherService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { jumpToQuest } from '../../../../../world/features/debug/storyJump';
import { experienceFor, gainExperience } from '../../../../../world/features/warrior/growth';
import { PROTAGONIST } from '../../../../../world/features/warrior/heroes';
import { playGame } from '../../../../../world/playGame';
import { QuestsPathService } from './QuestsPathService';
import { QuestsService } from './QuestsService';

/** Main quests to come to, up to the last, and levels to reach after it. */
const STORY = [10000020, 10000050, 10000080, 10000110, 10000130, 10000150, 10006669];
const LEVELS = [12, 15, 16, 18, 20, 22, 24, 28, 32, 36, 40, 45, 50, 60];
/** Pills, what gear is forged of, heroes and their fragments: whoever lacks them from this level on finds an open way. */
const NEEDED = [331, 336, 501, 703];
const YOUNG = 3;
/** He comes with a clan. */
const CLAN_HERO = '鶴歸';
const SAYS_WHEN = /級開啟|天開啟|可購買|通關|完成任務/;

it('offers a new player nothing that he cannot do, and says of all else when it opens', {
  timeout: 60_000,
}, async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame(
    'new',
    QuestsService,
    QuestsPathService,
    FisherService,
    ShopService,
    TodayRechargeService,
  );
  const { profile, questsData } = GameData;
  const service = Facade.getService(QuestsPathService);
  const fisher = Facade.getService(FisherService);
  const wrong = new Set<string>();
  const goTo = async (what: string, way: () => void) => {
    const told = game.shown('TipsView.showAlert').length;
    way();
    await game.settle();
    for (const [text] of game.shown('TipsView.showAlert').slice(told)) wrong.add(`${what}: ${text}`);
    service.stopPath();
  };

  const rise = (level: number) => {
    const missing = level - game.player.profile.level;
    gainExperience(game.player, PROTAGONIST, experienceFor(game.player, missing));
  };
  const steps = [...STORY.map((id) => () => jumpToQuest(game.player, id)), ...LEVELS.map((level) => () => rise(level))];
  for (const step of steps) {
    game.world.step(step);
    await game.logInAnew();
    const at = `at ${profile.level}`;

    for (const { name, path, category } of GameConfig.getSheetList('item', 'id')) {
      const ways = ItemPath.createList(path);
      const isNeeded = NEEDED.includes(category) && profile.level >= YOUNG && !name.startsWith(CLAN_HERO);
      if (isNeeded && !ways.some(({ available }) => available)) wrong.add(`${at} no open way to ${name}`);
      for (const way of ways) {
        const what = `${at} the way to ${name}, ${way.getName()}`;
        const { pathTemplate } = way;
        if (way.available) await goTo(what, () => service.startPath(pathTemplate!.path, way.getTarget()));
        else if (pathTemplate && !SAYS_WHEN.test(way.getLockDesc())) wrong.add(`${what}: ${way.getLockDesc()}`);
      }
    }
    for (const quests of Object.values(questsData.questsDic!)) {
      const { name, type, needType, needParams } = quests.getTemplate();
      const lock = quests.getLockDesc();
      const isListed = type === 2 || type === 3 ? quests.isShow() : true;
      if (lock && !SAYS_WHEN.test(lock)) wrong.add(`${at} the quest ${name}: ${lock}`);
      if (isListed && !lock && quests.hasOpenWay())
        await goTo(`${at} the quest ${name}`, () => service.pathQuests(quests.templateId));
      // What is fished for lies at the end of a walk.
      const [water] = GameConfig.getGroup('fishGround', 'pointId', Number(needParams[0]));
      if (needType === 'fishCount') await goTo(`${at} casting for ${name}`, () => fisher.startFish(water.id));
    }
  }
  expect([...wrong]).toEqual([]);
});
