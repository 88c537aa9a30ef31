import { beforeEach, expect, it, vi } from 'vitest';
import { installPopups } from '@/component/popups';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { addLayouts, clock, loader, type Sprite } from '@/engine';
import { FightOp } from '@/model/meta/fight/FightAction';
import { FightFormation } from '@/model/meta/fight/FightFormation';
import { type FightInit, FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { GameApp } from '@/view';
import { goods } from '../../../../world/features/fight/fightSamples';
import { sheetsAsJson } from '../../../../world/sheets';
import { picturesOf } from '../core/preload';
import loseLayout from './FightResultLoseView.layout';
import type { FightResultTrialTowerWinView } from './FightResultTrialTowerWinView';
import type { FightResultView } from './FightResultView';
import type { FightResultWinView } from './FightResultWinView';
import winLayout from './FightResultWinView.layout';
import { createResultView, mediatorOf } from './resultScreens';
import { shareExperience } from './shareExperience';
import { TowerPointFastAttackView } from './TowerPointFastAttackView';
import { TowerPointFastAttackViewMediator } from './TowerPointFastAttackViewMediator';

const sheets = JSON.parse(sheetsAsJson());

const WEASEL = 10050021;
const SPIDER = 24000001;
const MAJOR = 1;
const PARTNER = 2;
const OPENING_MS = 2000;

let playEnd: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  Facade.reset();
  GameConfig.load(sheets);
  addLayouts({ FightResultWinView: winLayout, FightResultLoseView: loseLayout });
  GameApp.open();
  installPopups();
  // All pictures are here.
  vi.spyOn(loader, 'awaitedBy').mockReturnValue([]);
  playEnd = vi.spyOn(Facade.getService(FightService), 'playEnd').mockImplementation(() => {});
});

function open(type: number, result: object = {}, data: Partial<FightInit> = {}, countDown = 10): FightResultView {
  const record = new FightRecord();
  record.setData({ id: 1, type, ...data, actionList: [{ op: FightOp.RESULT, fightId: 1, score: 1, ...result }] });
  GameData.fightData.fight = record;
  const context = { record, result: record.getResultAction()!, countDown };
  const view = GameApp.getInstance().popupLayer.addChild(createResultView(context));
  Facade.registerMediator(new (mediatorOf(record))(view));
  return view;
}

it.each([1, 0])('begins with pictures that the fight has asked for, with a score of %i', (score) => {
  const asked = vi.spyOn(loader, 'load').mockImplementation(() => {});
  const attacker = { warriorList: [{ id: 1, templateId: PARTNER, pos: 1, bodyAssets: 110104, hp: 1, maxHp: 1 }] };
  const { record } = open(14, { score }, { attacker } as object);
  const own = asked.mock.calls.flatMap(([url]) => url as string).filter((url) => /fight.result|^body/.test(url));
  const files = own.map((url) => url.replace(/^(ui\/fight\/result)\/.*/, '$1.json'));
  expect(files.length).toBeGreaterThan(3);
  expect(picturesOf(record, record.actionList)).toEqual(expect.arrayContaining(files));
});

it.each<[type: number, won: string, lost: string]>([
  ...[1, 5, 14, 31, 32].map((type): [number, string, string] => [type, 'PveWin', 'Lose']),
  [3, 'ArenaWin', 'Lose'],
  [6, 'TrialTowerWin', 'Lose'],
  [11, 'MazeWin', 'Lose'],
  [12, 'XuyuMirageWin', 'Lose'],
  [13, 'ClanBoss', 'ClanBoss'],
  [15, 'AreaBattle', 'AreaBattle'],
  [16, 'AreaBattle', 'AreaBattle'],
  [17, 'Demon', 'Lose'],
  [18, 'DemonAttackWin', 'Lose'],
  [19, 'ArenaWin', 'AreaArenaLose'],
  [21, 'Win', 'TeamPointLose'],
  [24, 'WarriorUp', 'WarriorUp'],
  [25, 'SharpPlus', 'SharpPlus'],
  [26, 'Dragon', 'Dragon'],
  [27, 'DragonFinals', 'DragonFinals'],
  [29, 'SurpriseWin', 'Lose'],
  [34, 'Win', 'Lose'],
  [37, 'YamaTierWin', 'Lose'],
  [38, 'YamaTierWin', 'Lose'],
  [39, 'YamaBoss', 'YamaBoss'],
  [41, 'Win', 'GuTowerLose'],
  [42, 'Apex', 'Apex'],
  [43, 'ApexFinals', 'ApexFinals'],
])('opens the screen of fight type %i', (type, won, lost) => {
  const names = [1, 0].map((score) => open(type, { score }).constructor.name);
  expect(names).toEqual([won, lost].map((name) => `FightResult${name}View`));
});

const texts = (sprite: Sprite): string =>
  [
    ...((sprite.ownGraphics?.cmds ?? []) as readonly { text?: { text?: string } }[]).map((cmd) => cmd.text?.text ?? ''),
    ...sprite.children.map(texts),
  ].join('');
const against = (playerId: number, name = '石將軍', hp = 1) => ({
  defender: { playerId, name, warriorList: [{ templateId: 101, type: 2, hp }] },
});

it.each<[type: number, data: Partial<FightInit>, damage: number, told: string]>([
  [34, against(1, '<#r>壞'), 0, '恭喜你戰勝<#r>壞'],
  [37, against(7), 0, '恭喜您戰勝石將軍已通關神樹7層'],
  [38, against(7), 0, '恭喜您戰勝石將軍'],
  [39, against(1), 100_000, '本次您對石將軍造成傷害100000達到80萬傷害可領取下一檔獎勵'],
  [35, { ...against(1), defenderTeam: { name: '聽雨樓' } }, 0, '恭喜你戰勝聽雨樓'],
  [29, against(WEASEL), 0, '恭喜您戰勝偷油鼬'],
  [29, against(1), 0, ''],
  [12, against(2), 0, '恭喜您戰勝須臾幻境第1境第2重解鎖須臾幻境第1境第3重'],
  [12, against(20), 0, '恭喜您戰勝須臾幻境第1境第20重已通關，40級重置可進入下一境'],
  [12, against(40), 0, '恭喜您戰勝須臾幻境第2境第20重已通關，敬請期待更多關卡'],
  [24, against(SPIDER), 10_000, '本次您對石將軍造成傷害10000達到100000傷害可領取下一檔獎勵'],
  [24, against(SPIDER), 2.5e6, '本次您對石將軍造成傷害2500000您已解鎖全部獎勵'],
  [17, against(1), 0, '已有玩家擊殺石將軍，您獲得了擊殺獎勵'],
  [18, against(1), 0, '恭喜你成功擊殺石將軍，獲得強攻獎勵'],
])('tells what a victory of type %i has come to', (type, data, defendLoss, told) => {
  expect(texts((open(type, { defendLoss }, data) as FightResultWinView).infoView)).toBe(told);
});

const duel = (attacker: string, defender: string, playerId = 7, attackerId = GameData.profile.id) => ({
  name: '擂主',
  attacker: { name: attacker, playerId: attackerId },
  defender: { name: defender, playerId },
});

it.each<[type: number, result: object, data: Partial<FightInit>, told: string, replays: boolean]>([
  [3, { oldRank: 25, rank: 9 }, duel('我', '<#r>壞'), '恭喜您挑戰<#r>壞成功，排名上升第25名第9名', true],
  [3, { rank: 900 }, duel('我', '他'), '恭喜您挑戰他成功，排名上升未上榜第900名', true],
  [15, {}, duel('我', '他'), '', true],
  [16, { score: 0 }, duel('我', '他'), '', false],
  [26, { winScore: 24 }, duel('我', '他'), '恭喜您挑戰擂主成功段位積分+24', true],
  [42, { score: 0, winScore: -12 }, duel('我', '他'), '很遺憾，您挑戰擂主失敗段位積分-12', true],
  [27, {}, duel('我', '他'), '恭喜您，在本局中成功戰勝他', false],
  [43, { score: 0 }, duel('他', '我', GameData.profile.id), '很遺憾，在本局中您落敗於他', false],
  [27, { score: 0 }, duel('甲', '乙', 7, 8), '乙在本局中戰勝甲', false],
])('tells how a duel of type %i has ended', (type, result, data, told, replays) => {
  const view = open(type, result, data) as FightResultWinView;
  expect([texts(view.infoView), view.replayBtn.visible, view.titleContent.visible]).toEqual([told, replays, view.win]);
});

it('tells the first who has killed a demon', () => {
  GameData.demonData.setData({
    bossList: [{ templateId: 1, killId: GameData.profile.id, alive: false, nextRefreshTime: 0, kills: [] }],
  });
  expect(texts((open(17, {}, against(1)) as FightResultWinView).infoView)).toContain('獲得首殺獎勵');
});

it.each([
  [1, '恭喜您，本次造成了70傷害提升傷害可獲得更多秘境積分'],
  [0, '恭喜您，本次造成了70傷害，並造成了擊殺'],
])("tells what a fight in a clan's forest has done, with %i life left", (hp, told) => {
  const view = open(23, { hurt: 70 }, against(WEASEL, '', hp)) as FightResultWinView;
  expect(texts(view.infoView)).toBe(told);
});

const [FIRST_LEVEL, LATER_LEVEL, LEVEL_END] = [3, 28, 36];

it.each<
  [how: string, floor: number, auto: boolean, act: (view: FightResultTrialTowerWinView) => void, goesOn: boolean]
>([
  ['the countdown of the ticked box', LATER_LEVEL, true, () => clock.advance(11_000), true],
  ['the countdown without it', LATER_LEVEL, false, () => clock.advance(11_000), false],
  ['the button', FIRST_LEVEL, false, (view) => view.yesBtn.event('click'), true],
  ['a tap beside the buttons', LATER_LEVEL, true, (view) => view.bottomView.event('click'), false],
  ['the text beside the box, which unticks it', LATER_LEVEL, true, (view) => view.selectCheckBox(), false],
  ['the end of a level', LEVEL_END, true, () => clock.advance(11_000), false],
])('leads on to the next floor of the tower, or not, by %s', (_, floor, auto, act, goesOn) => {
  GameData.trialData.autoStartNext = auto;
  const view = open(6, { reliableList: goods(3) }, against(floor)) as FightResultTrialTowerWinView;
  clock.advance(OPENING_MS);
  act(view);
  clock.advance(11_000);
  expect([view.destroyed, view.record.resultConfirm]).toEqual([true, goesOn]);
  expect(GameData.trialData.autoStartNext).toBe(auto && goesOn);
});

it('opens with the title, then the details, the awards and the buttons', () => {
  const view = open(1, { reliableList: [...goods(14, 100), { id: 1, num: 1 }] }) as FightResultWinView;
  const { titleText, infoImg, awardImg, awardList, bottomView } = view;
  const parts = () => [titleText.visible, infoImg.alpha, awardImg.alpha, awardList.array.length, bottomView.alpha];
  const seen = [360, 240, 200, 200, 200].map((ms) => {
    clock.advance(ms);
    return parts().filter(Boolean).length;
  });
  expect(seen).toEqual([0, 1, 2, 3, 5]);
  expect([awardList.array.length, awardList.width]).toEqual([14, 684]);
});

it.each([
  ['after ten seconds', 1, 10, 10_000],
  ['after three for a team that is ready by itself', 21, 10, 3000],
  ['never without a countdown', 1, 0, Number.POSITIVE_INFINITY],
])('closes %s', (_, type, countDown, after) => {
  GameData.teamPointData.autoPrepareCheck = true;
  const view = open(type, { score: 0 }, {}, countDown);
  clock.advance(Math.min(after, 60_000) - 100);
  expect(view.destroyed).toBe(false);
  clock.advance(200);
  expect(view.destroyed).toBe(countDown > 0);
});

it.each<[how: string, wait: number, act: (view: any) => void]>([
  ['its countdown', 0, () => clock.advance(11_000)],
  ['its button', OPENING_MS, (view) => view.confirmBtn.event('click')],
  ['the end of the fight while it opens', 100, () => Facade.notify('FIGHT_ENDED')],
])('hands the fight back once when it is closed by %s', (_, wait, act) => {
  const view = open(1, { reliableList: goods(5, 100) });
  clock.advance(wait);
  act(view);
  act(view);
  expect([view.destroyed, playEnd.mock.calls.length, GameData.uiStatus.isLocked()]).toEqual([true, 1, false]);
});

it.each([
  ['while it opens', 100, 0],
  ['by itself, ten seconds after its awards', OPENING_MS, 10_000],
])('closes the popup of a guard who has fled %s, and leaves no lock behind', (_, opening, wait) => {
  const view = GameApp.getInstance().popupLayer.addChild(new TowerPointFastAttackView(25));
  Facade.registerMediator(new TowerPointFastAttackViewMediator(view));
  clock.advance(opening);
  expect(view.destroyed).toBe(false);
  if (wait) clock.advance(wait);
  else view.event('CLOSE');
  expect([view.destroyed, GameData.uiStatus.isLocked()]).toEqual([true, false]);
});

it('leaves another fight alone that shows by now, and a tap while it opens without effect', () => {
  const view = open(1) as any;
  view.confirmBtn.event('click');
  expect(view.destroyed).toBe(false);
  GameData.fightData.fight = null;
  Facade.notify('FIGHT_END');
  expect([view.destroyed, playEnd.mock.calls.length]).toEqual([true, 0]);
});

it('shows the fight again, and gives up none of its actions', () => {
  const view = open(1) as any;
  clock.advance(OPENING_MS);
  view.replayBtn.event('click');
  expect(GameData.fightData.replayFight).toMatchObject({ actionList: view.record.actionList, replay: false });
  expect(view.destroyed).toBe(true);
});

it.each([
  ['within a level', [10, 0], [10, 0], 100, 120, [100, 100]],
  ['across several levels', [1, 60], [3, 0], 500, 120, [500, 380]],
  ['up to the highest level', [9, 0], [9, 0], 1e6, 10, [9 * 60 + 8 * 81, 9 * 40 + 4 * 81]],
  ['at the highest level', [10, 0], [9, 0], 100, 10, [0, 100]],
  ['above the protagonist', [5, 0], [9, 0], 100, 120, [100, 0]],
  ['where more than that waits already', [9, 0], [9, 2000], 100, 120, [100, 0]],
])('brings experience %s', (_, major, partner, awardExp, cap, gained) => {
  const side = new FightFormation();
  side.setData(
    {
      warriorList: [
        { id: MAJOR, templateId: majorId(), level: major[0] },
        { id: PARTNER, templateId: 0, level: partner[0] },
      ],
    },
    8,
  );
  for (const [i, [, exp]] of [major, partner].entries()) side.warriorList[i].exp = exp;
  shareExperience(side, awardExp, cap);
  expect(side.warriorList.map((one) => one.awardExp)).toEqual(gained);
});

const majorId = () => GameConfig.getSheetList('warrior', 'id').find((one: any) => one.isMajor?.() ?? one.major)!.id;
