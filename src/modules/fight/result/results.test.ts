import { beforeEach, expect, it, vi } from 'vitest';
import { installPopups } from '@/component/popups';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { addLayouts, clock } from '@/engine';
import { FightFormation } from '@/model/meta/FightFormation';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/FightService';
import { GameApp } from '@/view';
import { goods, resultOf } from '../../../../world/game/fight/resultOf';
import { sheetsAsJson } from '../../../../world/sheets';
import loseLayout from './FightResultLoseView.layout';
import type { FightResultView } from './FightResultView';
import { FightResultViewMediator } from './FightResultViewMediator';
import winLayout from './FightResultWinView.layout';
import { createResultView } from './resultScreens';
import { shareExperience } from './shareExperience';

const MAJOR = 1;
const PARTNER = 2;
const OPENING_MS = 2000;

let playEnd: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  Facade.reset();
  GameConfig.load(JSON.parse(sheetsAsJson()));
  addLayouts({ FightResultWinView: winLayout, FightResultLoseView: loseLayout });
  GameApp.open();
  installPopups();
  playEnd = vi.spyOn(Facade.getService(FightService), 'playEnd').mockImplementation(() => {});
});

function open(...what: Parameters<typeof resultOf>): FightResultView {
  const view = GameApp.getInstance().popupLayer.addChild(createResultView(resultOf(...what)));
  Facade.registerMediator(new FightResultViewMediator(view));
  return view;
}

it.each([
  [1, 'PveWin', 'Lose'],
  [3, 'Win', 'Lose'],
  [11, 'MazeWin', 'Lose'],
  [12, 'XuyuMirageWin', 'Lose'],
  [13, 'ClanBoss', 'ClanBoss'],
  [17, 'Demon', 'Lose'],
  [18, 'DemonAttackWin', 'Lose'],
  [19, 'Win', 'AreaArenaLose'],
  [21, 'Win', 'TeamPointLose'],
  [24, 'WarriorUp', 'WarriorUp'],
  [25, 'SharpPlus', 'SharpPlus'],
  [29, 'SurpriseWin', 'Lose'],
  [41, 'Win', 'GuTowerLose'],
])('opens the screen of fight type %i', (type, won, lost) => {
  const names = [1, 0].map((score) => open(type, { score }).constructor.name);
  expect(names).toEqual([won, lost].map((name) => `FightResult${name}View`));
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
])('brings experience %s', (_, major, partner, awardExp, cap, gained) => {
  const side = new FightFormation();
  const [level, exp] = major;
  side.setData(
    {
      warriorList: [
        { id: MAJOR, templateId: majorId(), level },
        { id: PARTNER, templateId: 0, level: partner[0] },
      ],
    },
    8,
  );
  side.warriorList[0].exp = exp;
  shareExperience(side, awardExp, cap);
  expect(side.warriorList.map((one) => one.awardExp)).toEqual(gained);
});

const majorId = () => GameConfig.getSheetList('warrior', 'id').find((one: any) => one.isMajor?.() ?? one.major)!.id;
