import { expect, it, onTestFinished } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { addLayouts, clock, Dispatcher, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { PROLOGUE } from '@/model/meta/pve/DramaData';
import { MAJOR_GUIDE, Quests, WANTS_GUIDE } from '@/model/meta/quests/Quests';
import type { HideFlag } from '@/model/meta/UIStatus';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { GameApp } from '@/view';
import { playGame } from '../../../../world/playGame';
import '../main/screens';
import './screens';
import { MainCmd, SurfaceCmd } from '../commands';
import chatTip from './ChatTipView.layout';
import type { PromptView } from './PromptView';
import { QuestsBranchItemView } from './QuestsBranchItemView';
import { QuestsBranchView } from './QuestsBranchView';
import type { SurfaceView } from './SurfaceView';
import { SurfaceViewMediator } from './SurfaceViewMediator';

/** The floating parts as they stand after the start of play. */
async function openHud(account = 'player') {
  addLayouts({ ChatTipView: chatTip });
  const game = await playGame(account, QuestsService);
  const app = GameApp.open();
  for (const command of [new MainCmd(), new SurfaceCmd()]) command.run();
  onTestFinished(() => Facade.notify('LOGOUT'));
  const view: SurfaceView = Facade.getMediator(SurfaceViewMediator)!.view;
  return { app, view, game };
}

type Status = typeof GameData.uiStatus;
type FlagName = { [Name in keyof Status]: Status[Name] extends HideFlag ? Name : never }[keyof Status];

it('shows each part while its own flag, its feature and the story allow it', async () => {
  const { view, app } = await openHud();
  const { uiStatus, dramaData, questsData, featureData, promptData } = GameData;
  promptData.addPrompt(1004, null);
  promptData.addPrompt(2001, null);
  dramaData.finished[PROLOGUE] = true;

  const parts: [name: string, shows: () => boolean | undefined, flag: FlagName, feature?: number][] = [
    ['tracker', () => view.questsPathView.visible, 'questsFlag'],
    ['branch panel', () => view.questsBranchView.visible, 'branchQuestFlag', 1002],
    ['chat ticker', () => view.chatTipView.visible, 'chatFlag', 100203],
    ['right area', () => view.rightArea.visible, 'rightFlag'],
    ['left area', () => view.leftArea.visible, 'leftFlag'],
    ['plot area', () => view.plotArea.visible, 'plotAreaFeatureFlag'],
    ['notice area', () => view.noticeArea.visible, 'noticeFlag'],
    ['prompts', () => view.promptListView.visible, 'promptFlag'],
    ['activity', () => view.activityPromptView?.visible, 'hidePromptFlag'],
    ['scene award', () => view.pveSceneAwardView.visible, 'hidePveSceneAwardFlag', 28001],
    ['foreshow', () => view.foreshowEnterView.visible, 'featureForeshowFlag', 27001],
  ];
  const seen = () => parts.filter(([, shows]) => shows()).map(([name]) => name);
  const all = parts.map(([name]) => name);
  const settle = () => clock.advance(40);

  settle();
  expect(seen()).toEqual(all);
  for (const [name, , flag, feature] of parts) {
    const others = all.filter((other) => other !== name);
    uiStatus.setHideFlag(uiStatus[flag], true, view);
    uiStatus.update();
    settle();
    expect(seen(), `${name} by its flag`).toEqual(others);
    uiStatus.cancelHideFlag(uiStatus[flag], true, view);
    uiStatus.update();
    if (feature) {
      featureData.disabledFeatures = [feature];
      featureData.openFeatureList();
      settle();
      expect(seen(), `${name} by its feature`).not.toContain(name);
      featureData.disabledFeatures = [];
      featureData.openFeatureList();
    }
    settle();
  }

  delete dramaData.finished[PROLOGUE];
  dramaData.update();
  settle();
  expect(seen()).not.toContain('tracker');

  // The button to the chat stands in for the ticker, but not while a story is told.
  uiStatus.setHideFlag(uiStatus.chatFlag, true, view);
  const chatButton = () => {
    uiStatus.update();
    settle();
    return app.topChatBtn!.visible;
  };
  expect(chatButton()).toBe(true);
  questsData.dialogue = {} as any;
  expect(chatButton()).toBe(false);
  questsData.dialogue = null;
  questsData.showGear = true;
  expect(chatButton()).toBe(false);
  questsData.showGear = false;
  uiStatus.cancelHideFlag(uiStatus.chatFlag, true, view);
  expect(chatButton()).toBe(false);
});

it('folds what nobody needs on his way while the hero walks, until he stands or the player taps for it', async () => {
  const { view } = await openHud();
  const { uiStatus, dramaData } = GameData;
  dramaData.finished[PROLOGUE] = true;
  const after = (change: () => void) => {
    change();
    uiStatus.update();
    clock.advance(400);
    const { rightArea, questsPathView, unfoldBtn } = view;
    return [rightArea, questsPathView, unfoldBtn].map((part) => part.isSeen);
  };
  const walk = () => uiStatus.groundFlag.add(view);
  const stand = () => uiStatus.groundFlag.remove(view);
  const tap = (button: Sprite) => button.event('click', { stopPropagation() {} });
  const [open, folded] = [
    [true, true, false],
    [false, true, true],
  ];
  expect(after(walk)).toEqual(folded);
  expect(after(() => tap(view.unfoldBtn))).toEqual(open);
  expect(after(stand)).toEqual(open);
  expect(after(walk)).toEqual(folded);
  expect(after(stand)).toEqual(open);
  // He is looking for something there.
  tap(view.moreView.moreBtn);
  expect(after(walk)).toEqual(open);
});

it('names the first thing that the next feature still takes', async () => {
  const { view } = await openHud();
  const { profile, questsData, globalInfo, featureData } = GameData;
  const { simpleData } = profile;
  const entry = view.foreshowEnterView;
  const shown = () => {
    simpleData.update();
    return entry.graphics.cmds.map((cmd) => (cmd as any).text?.text ?? '').join('');
  };
  const isOpen = (id: number, open: boolean) => {
    featureData.getFeature(id).open = open;
    simpleData.checkCurrForeshow();
  };

  questsData.finished = {};
  isOpen(1008, false);
  expect(shown()).toContain('完成主線開啟');
  questsData.finished[10000050] = true;
  expect(shown()).not.toContain('開啟');

  // Its award waits although the feature is open; then the next one shows.
  isOpen(1008, true);
  expect(simpleData.currForeshow).toBe(1);
  simpleData.featureForeshowList = [1];
  isOpen(1005, false);
  profile.level = 3;
  expect(shown()).toContain('8級開啟');

  // The day is told before the level.
  simpleData.featureForeshowList = [1, 2];
  isOpen(1005, true);
  const firstDay = GameConfig.getFeatureTemplate(31020)!.openDay;
  globalInfo.openTime = DateUtil.now() - (firstDay - 5) * DAY;
  expect([simpleData.currForeshow, globalInfo.getOpenDay()]).toEqual([3, firstDay - 4]);
  expect(shown()).toContain('4天後開啟');

  simpleData.featureForeshowList = [1, 2, 3];
  isOpen(31020, true);
  expect([simpleData.currForeshow, shown(), entry.mouseEnabled]).toEqual([0, '', false]);
  expect(entry.ownGraphics!.isEmpty()).toBe(true);
});

it('follows the chosen line of quests as long as it has something to do, else the main quest', async () => {
  const { view } = await openHud();
  const { majorQuests, questsDic } = GameData.questsData;
  const tracker = view.questsPathView;
  expect([tracker.questParent, tracker.noQuests]).toEqual([majorQuests, false]);
  const branch = Object.values(questsDic!).find((quests) => quests !== majorQuests && !quests.isFinished())!;
  Facade.notify('QUESTS_PATH_UPDATE_LAST_QUEST', branch);
  expect(tracker.questParent).toBe(branch);
  branch.status = 6;
  branch.update();
  expect(tracker.questParent).toBe(majorQuests);
});

it('shows each main quest as it comes', async () => {
  const { view, game } = await openHud('new');
  const shown = () => view.questsPathView.questParent?.getTemplateId();
  expect(shown()).toBeUndefined();
  game.answer(3602, { templateId: 10000010, status: 4 });
  expect(shown()).toBe(10000010);
  game.answer(3603, 10000010);
  game.answer(3601, { templateId: 10000070, status: 3 });
  expect(shown()).toBe(10000070);
});

it('leaves the scene to what the hero is offered where he stands, but for the buttons', async () => {
  const { view } = await openHud();
  const { questsData, uiStatus, promptData } = GameData;
  questsData.majorQuests!.addGuideFlag(WANTS_GUIDE);
  promptData.addPrompt(1004, null);
  promptData.addPrompt(2001, null);
  const seen = () => {
    uiStatus.update();
    clock.advance(400);
    return {
      buttons: view.rightArea.isSeen,
      panel: view.questsBranchView.viewShow,
      prompts: view.promptListView.isSeen,
      activity: view.activityPromptView!.isSeen,
      finger: !!view.getGuideRect(MAJOR_GUIDE),
    };
  };
  const all = { buttons: true, panel: true, prompts: true, activity: true, finger: true };
  expect(seen()).toEqual(all);
  uiStatus.offerFlag.add(view);
  expect(seen()).toEqual({ buttons: true, panel: false, prompts: false, activity: false, finger: false });
  uiStatus.offerFlag.remove(view);
  expect(seen()).toEqual(all);
});

it('takes a tapped line into the tracker, and offers the way back to the main quest', async () => {
  const { view } = await openHud();
  const { questsPathView: tracker, questsBranchView: panel } = view;
  const { majorQuests } = GameData.questsData;
  const tapFirst = () => Dispatcher.dispatch(panel, QuestsBranchItemView.SEE_PATH_QUEST, first());
  const first = () => panel.questsViewList[0].questParent;
  const branch = first();
  const quests = branch!.getQuests()!;
  quests.addFlag(Quests.FLAG_NEW);
  tapFirst();
  expect([tracker.questParent === branch, first() === majorQuests]).toEqual([true, true]);
  expect(quests.hasFlag(Quests.FLAG_NEW)).toBe(false);
  tapFirst();
  expect([tracker.questParent === majorQuests, first() === branch]).toEqual([true, true]);
  // The main quest comes back into the other tab then.
  panel.onTabSelected(QuestsBranchView.tabDataList.itemList[1], false);
  tapFirst();
  expect([tracker.questParent === majorQuests, panel.selectType]).toEqual([false, 2]);
});

it('holds all prompts, has room for five, and shows one activity at a time', async () => {
  const { view } = await openHud();
  const { promptData } = GameData;
  const ids = [1004, 1005, 1006, 1007, 1008, 1009, 1010, 1013, 1018];
  let taps = 0;
  expect(view.promptListView.visible).toBe(false);
  const shown = () => [0, 1, 2, 3, 4].map((i) => (view.promptListView.getCell(i) as PromptView | null)?.prompt?.id);
  for (const id of ids.slice(0, 5)) promptData.addPrompt(id, () => taps++);
  // None has slid under a finger that was on its way to another.
  expect(shown()).toEqual(ids.slice(0, 5));
  for (const id of ids.slice(5)) promptData.addPrompt(id, () => taps++);
  expect(shown()).toEqual(ids.slice(-5));
  expect([view.promptListView.width, view.promptListView.length]).toEqual([360, 9]);
  (view.promptListView.getCell(0) as PromptView).onClick();
  expect(taps).toBe(1);

  // A guide needs the room, whatever else changes meanwhile.
  Facade.notify('GUIDE_STOP_PATH');
  GameData.uiStatus.update();
  clock.advance(40);
  expect(view.promptListView.visible).toBe(false);
  Facade.notify('GUIDE_HIDE');
  expect(view.promptListView.visible).toBe(true);

  promptData.addPrompt(2001, null);
  promptData.addPrompt(2002, null);
  const first = view.activityPromptView!;
  expect(first.prompt!.id).toBe(2001);
  promptData.hidePrompt(2001);
  expect([first.destroyed, view.activityPromptView!.prompt!.id]).toEqual([true, 2002]);
  promptData.removePrompt(2002);
  expect(view.activityPromptView).toBeNull();
});

it('pushes the chat ticker aside, up to the button that brings it back', async () => {
  const { view } = await openHud();
  const ticker = view.chatTipView;
  const after = (slide: () => void) => {
    slide();
    clock.advance(300);
    return ticker.x;
  };
  const tap = { stopPropagation() {} };
  expect(after(() => {})).toBe(12);
  // No tap between its parts falls through to the ground, where it would send the hero off.
  const places = Array.from({ length: ticker.width }, (_, x) => x);
  expect(places.filter((x) => !ticker.findHit(ticker.x + x, ticker.y + 2))).toEqual([]);
  expect(after(() => ticker.hideBtn.event('click', tap))).toBe(28 - 244);
  expect(after(() => ticker.showBtn.event('click', tap))).toBe(12);
});
