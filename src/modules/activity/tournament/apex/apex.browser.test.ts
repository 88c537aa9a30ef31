import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { FightView } from '@/modules/fight/core/FightView';
import { DAY } from '@/utils/spans';
import { type Game, play } from '../../../../../test/play';
import { findSamples, showSample } from '../../../../../test/sample';
import { partners } from '../../../../../world/features/tournament/apex';
import { tellTeam } from '../../../../../world/features/tournament/apexRO.teams';
import { teamOf } from '../../../../../world/features/tournament/apexTeams';
import { ApexCreateCmd, ApexFormationCmd } from '../../commands';
import type { ApexFormationView } from './partners/ApexFormationView';
import type { ApexCreateView } from './team/ApexCreateView';

const { apexData: data } = GameData;

let game: Game;

it('leads from the main view to a team that takes part, and to its first partner', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.tapInTurn('更多', '三才縱橫', '組建隊伍', '創建隊伍');
  game.find('inputText').text = '霽';
  await game.tapInTurn('創建');
  await game.waitForText('隊伍名稱不少於2個字');
  game.find('inputText').text = '霽月';
  await game.tapInTurn('創建');
  await game.waitForText('霽月（隊伍編號');
  const another = await game.open<undefined, ApexCreateView>(ApexCreateCmd);
  expect(another.inputText.text).toBe('');
  another.onClose();
  await game.press('三才隊伍滿員');
  await game.tapInTurn('closeBtn', '報名');
  await game.waitForText('已報名，靜候初賽');
  game.world.advance(2 * DAY);
  await game.waitForText('初賽已開啟，快領取初始資源吧！');
  await game.rest();
  await game.tapInTurn('領取', '招募', 'partner212', 'pathBtn', '確定');
  await game.until(() => data.recruitedList.length === 1, 'he never came');
});

it('fights for the team on a fight day alone, and keeps the awards for the next', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1014 4');
  await game.tapInTurn('更多', '三才縱橫', '匹配對手');
  await game.waitForText('秒後開始比賽');
  await game.tapInTurn('countBox', '開始戰鬥');
  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.rest(3000);
  await game.tapInTurn('確定');
  const { score } = data.myInfo;
  expect(score).not.toBe(230);
  await game.waitForText(`積分：${score}`);
  expect(data.dayRecordList.length).toBe(4);
  game.world.advance(DAY);
  await game.waitForText('培養夥伴');
  await game.tapInTurn('獎勵');
  expect(game.text.split('領取').length).toBeGreaterThan(3);
  game.world.advance(10.6 * DAY); // past the last midnight before the finals
  await game.waitForText('後進入決賽');
});

it('shows a member of the team how the captain has lined up, also while the line was lost', async () => {
  game = await play('player', { runs: false });
  await game.press('賽事階段', '1014 3');
  const formation = await game.open<undefined, ApexFormationView>(ApexFormationCmd);
  const [first] = data.recruitedList;
  const team = teamOf(game.player)!;
  team.leaderId = data.myTeam!.leaderId = team.members.find((id) => id !== game.player.profile.id)!;
  game.player.push(21527, [{ templateId: first.templateId, pos: 8 }]);
  await game.rest();
  expect(formation.getWarriorMap()).toEqual({ [first.templateId]: 8 });
  partners.place(game.player, { [first.templateId]: 4 });
  await game.reconnect();
  expect(formation.getWarriorMap()).toEqual({ [first.templateId]: 4 });
});

it('leads a finalist into his match before it reminds him of awards, which would come up over the first game', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1014 6');
  await game.tapInTurn('更多', '三才縱橫');
  await game.waitForText('第1局　即將開戰');
  expect(game.text).not.toContain('您還有未領取的初賽獎勵');
});

it('asks the captain about each who wishes to lead, one after the other', async () => {
  game = await play('player');
  for (const [i, name] of ['青鸞', '白鹿', '白鹿'].entries())
    game.player.push(21515, { name, profileId: 7 + Math.min(i, 1) });
  await game.waitForText('青鸞申請成為隊長');
  await game.pass(2500);
  game.world.faults.aim('refuse', 'apexAppoint');
  await game.tapInTurn('同意', 'closeBtn');
  await game.waitForText('白鹿申請成為隊長');
  await game.rest(1000);
  await game.tapInTurn('拒絕');
  await game.rest();
  expect(game.text).not.toContain('申請成為隊長');
});

it('closes the question about a team-mate who has left when the captain agrees', async () => {
  const [accused] = await findSamples(['apexTeam/accused']);
  game = await showSample(accused!);
  const team = teamOf(game.player)!;
  team.members = [game.player.profile.id];
  game.world.step(() => tellTeam(game.world, team));
  await game.pass(500);
  await game.tap('同意');
  await game.rest();
  expect(game.text).not.toContain('申請成為隊長');
});
