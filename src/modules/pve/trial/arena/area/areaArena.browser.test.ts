import { beforeEach, expect, it, vi } from 'vitest';
import { FormationTypeTemplate } from '@/conf/fight/fight';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { ArenaFightFormationView } from '@/modules/fight/formation/teams/ArenaFightFormationView';
import { holdAnswers } from '../../../../../../test/holdAnswers';
import { type Game, play } from '../../../../../../test/play';

let game: Game;
const { areaArenaData, fightData, arenaData } = GameData;
const heroesOf = (teams: { warriorList: { templateId: number }[] }[]) =>
  teams.map(({ warriorList }) => warriorList.map(({ templateId }) => templateId).sort());
const kept = () => heroesOf(areaArenaData.arenaFightTeam!.formationList);

async function tap(...names: (string | Sprite)[]) {
  for (const name of names) {
    await game.tap(typeof name === 'string' ? await game.waitFor(name) : name);
    await game.rest();
  }
}

beforeEach(async () => {
  game = await play('player', { whole: true });
  await tap('試煉', '競技場', '跨服競技');
});

it('keeps the three teams as the player has edited and ordered them', async () => {
  await tap('防守陣容');
  expect(kept().map((team) => team.length)).toEqual([5, 5, 4]);
  await tap('team2', '一鍵下陣', '保存');
  expect(game.text).toContain('陣上至少需要1個夥伴');
  await tap('team1', '一鍵上陣', 'team2', '一鍵上陣', '保存');
  const [first, second, third] = kept();
  expect([first, second, third].map((team) => team.length)).toEqual([6, 4, 4]);
  // He saves again before the server has answered the first time.
  const answer = holdAnswers();
  await tap('場次調整', 'swap1', '確定', 'swap2', '確定');
  answer();
  expect([kept(), game.shows('swap1')]).toEqual([[second, third, first], false]);
  await game.reconnect();
  expect(kept()).toEqual([second, third, first]);
  // A preset takes its heroes out of the other teams.
  await tap('編組列表', 'useBtn', '保存');
  const heroes = kept().flat();
  expect([heroes.length < 14, new Set(heroes).size]).toEqual([true, heroes.length]);
});

it('fights with three teams in the order that the player gives them, and takes the better rank', async () => {
  const challenge = async () => {
    await tap('挑戰');
    await game.until(() => game.text.includes('佈陣剩餘'), 'the formation never opened');
    await game.rest();
  };
  await challenge();
  const fight = fightData.fight!;
  const [first, second, third] = heroesOf(fight.attackerTeam!.formationList);
  const answer = holdAnswers();
  await tap('場次調整', 'swap2', '保存', 'swap1');
  answer();
  await tap('swap2', '保存');
  expect(heroesOf(fight.attackerTeam!.formationList)).toEqual([third, second, first]);
  expect([heroesOf([fight.attacker]), game.shows('swap1')]).toEqual([[third], false]);
  await tap('team3', '開始戰鬥');
  await game.until(() => fight.receiveResult || fight.actionList.length, 'the fight never began');
  Facade.getService(FightService).rpc('fightRO', 'quickEnd', [fight.id]);
  await game.until(() => fight.receiveResult, 'the fight was never decided');
  expect(fight.actionList.filter(({ op }) => op === 24)).toHaveLength(3);
  expect(kept()).toEqual([first, second, third]);
  const { rank } = fight.getResultAction()!;
  Facade.getService(FightService).playEnd(fight);
  await game.until(() => !fightData.fight, 'the fight never ended');
  await game.rest(1000);
  expect([areaArenaData.myRank, arenaData.cd.getValue()]).toEqual([rank, 9]);
  expect(game.text).toContain(`我的排名：${rank}`);
});

it('lets the protagonist leave one team for another, also where kept teams hold him', async () => {
  await tap('挑戰');
  await game.until(() => game.text.includes('佈陣剩餘'), 'the formation never opened');
  await game.rest();
  const [view] = game.all(ArenaFightFormationView);
  vi.spyOn(view, 'formationType', 'get').mockReturnValue(new FormationTypeTemplate());
  view.event('FIGHT_WARRIOR_CLICK', view.attFormation.getMajorWarrior());
  await game.rest();
  expect(view.attFormation.getMajorWarrior()).toBeNull();
});

it('closes with the season, and looks back at it once', async () => {
  await game.press('結束活動', 'a1002');
  expect(game.text).not.toContain('防守戰力');
  await tap('跨服競技');
  expect(game.text).toContain('活動未開啟');
  await game.press('開啟活動', 'a1002');
  await tap('跨服競技');
  await game.pass(4000);
  expect(game.text).toContain('賽季總結');
  await tap('確定', 'backBtn', '跨服競技');
  expect([game.text.includes('防守戰力'), game.text.includes('賽季總結')]).toEqual([true, false]);
});

it.each([
  ['場次調整', '敵方'],
  ['開始戰鬥', '繼續挑戰'],
])('begins by itself when the time is up, and closes what %s has opened', async (button, shown) => {
  await tap('挑戰');
  await game.until(() => game.text.includes('佈陣剩餘'), 'the formation never opened');
  const { data, attackerTeam } = fightData.fight!;
  const [{ templateId }] = attackerTeam!.formationList[2].warriorList;
  Facade.getService(FightService).rpc('fightRO', 'changePosition', [data.id, 2, templateId, -1]);
  await game.rest();
  await tap(button);
  expect(game.text).toContain(shown);
  await game.pass(61_000);
  await game.until(() => fightData.fight!.actionList.length, 'the fight never began');
  await game.until(() => !game.text.includes(shown), 'the popup never closed');
});
