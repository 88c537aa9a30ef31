// On a slow line the player opens his settings, and only then comes what he had asked for before.
import { beforeAll, expect, it, vi } from 'vitest';
import { ButtonTab, TabCell } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { FestivalContestService } from '@/model/service/activity/festival/FestivalContestService';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { holdAnswers } from './holdAnswers';
import { type Game, play } from './play';

const open = (id: number) => () => Facade.getService(FeatureService).openFeature(id);

let game: Game;
beforeAll(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await play('player', { whole: true });
  await game.press('開啟活動', 'a1005');
});

it.each<[hub: string, ask: () => void, opens: string]>([
  ['仙盟', open(FeatureId.CLAN), 'ClanViewMediator'],
  ['仙盟戰', open(FeatureId.CLAN_BATTLE), 'ClanBattleInfoViewMediator'],
  ['品劍大會', open(FeatureId.AREA_BATTLE), 'AreaBattleViewMediator'],
  ['潛龍會', open(FeatureId.DRAGON), 'DragonBattleViewMediator'],
  ['三才縱橫', open(FeatureId.APEX), 'ApexBattleViewMediator'],
  ['a limited hero', open(5012), 'WarriorUpViewMediator'],
  [
    'the teams of the fishing contest',
    () => Facade.getService(FishContestService).enterTeamChannel(),
    'FishTeamListViewMediator',
  ],
  ['the teams of a cave', () => Facade.getService(TeamService).getCurrentTeamList(), 'TeamPointJoinViewMediator'],
  ['the pet race', () => Facade.getService(PetRaceService).getPetRaceInfo(), 'PetRaceSceneViewMediator'],
  [
    'the ranks of the snowman',
    () => Facade.getService(FestivalContestService).getContestRank(GameData.festivalData.snowMan),
    'FestivalSnowManRankViewMediator',
  ],
])('%s closes nothing when it comes late, and opens when nothing else has', async (_, ask, opens) => {
  const before = Facade.getMediators();
  const opened = () => Facade.getMediators().flatMap((one) => (before.includes(one) ? [] : one.constructor.name));
  const look = async () => {
    for (let i = 0; i < 10; i++) {
      await new Promise((done) => setTimeout(done, 2));
      game.wait(100);
    }
  };
  for (const isElsewhere of [true, false]) {
    const release = holdAnswers();
    ask();
    await look();
    if (isElsewhere) open(FeatureId.SETTINGS)();
    await look();
    release();
    await look();
    if (isElsewhere) expect(opened()).toEqual(['SettingViewMediator']);
    else expect(opened()).toContain(opens);
    for (const screen of Facade.getMediators().toReversed())
      if (!before.includes(screen)) Facade.removeMediator(screen);
  }
});

it.each([['試煉'], ['商店'], ['好友']])(
  'a hub stays away when the player has turned to another tab of %s',
  async (page) => {
    const before = Facade.getMediators();
    await game.tapInTurn(page);
    const release = holdAnswers();
    open(FeatureId.DRAGON)();
    const tabs = [...game.all(ButtonTab), ...game.all(TabCell)];
    await game.tap(tabs.find(({ dataSource: tab }) => tab && !tab.isSelected())!);
    release();
    await game.rest();
    const opened = Facade.getMediators().filter((one) => !before.includes(one));
    for (const screen of opened.toReversed()) Facade.removeMediator(screen);
    expect(opened.map((one) => one.constructor.name)).not.toContain('DragonBattleViewMediator');
  },
);
