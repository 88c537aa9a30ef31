/*
 * Checks the branch panel without a game around it: which tab it opens with, how it slides, which
 * line is marked, how much of the list it shows, and when it makes way. The quests under way come
 * from a replaced initDoingQuests that reads a table by tab, and the engine's clock is moved by
 * hand, so a slide is over as soon as a test says so.
 */
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { Quests } from '@/model/meta/quests/Quests';
import { QuestsData } from '@/model/meta/quests/QuestsData';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { textOf } from '../../../../test/play';
import { QuestsBranchView } from './QuestsBranchView';

/**
 * At least as long as a slide, so that one step of the clock brings it to its end.
 */
const SLIDE = 320;

/** What is under way, by tab. */
let doing: Record<number, QuestsParent[]>;
const dream = (templateId: number) => {
  const info = Object.assign(new DreamInfo(), { templateId });
  // A name of its own spares the test a template for the quest.
  info.getQuestsName = () => `夢${templateId}`;
  return info;
};

beforeEach(() => {
  doing = { 1: [], 2: [] };
  // Hands out a copy, so the panel can change its list without changing the table. The table is
  // read at each call, so a test may alter it at any time.
  vi.spyOn(GameData.questsData, 'initDoingQuests').mockImplementation((type) => [...doing[type]]);
  // The selection lives in the shared GameData and would otherwise reach into the next test.
  GameData.questsData.branchSelect = GameData.questsData.majorQuests = null;
  onTestFinished(() => void vi.restoreAllMocks());
});

const open = () => {
  const view = new QuestsBranchView();
  // The panel may slide open when it is made; the tests begin once that is over.
  clock.advance(SLIDE);
  return view;
};

it('starts shut with nothing to show, and opens with the tab of a new quest', () => {
  const view = open();
  const seen = () => {
    view.refreshQuests();
    clock.advance(SLIDE);
    return [view.selectType, view.viewShow, view.questsViewList.length];
  };
  expect(seen()).toEqual([1, false, 0]);
  doing[2] = [dream(1)];
  expect(seen()).toEqual([2, true, 1]);
  // The story goes before the activities.
  doing = { 1: [dream(2)], 2: [dream(1), dream(3)] };
  expect(seen()).toEqual([1, true, 1]);
  doing[1] = [];
  // The chosen tab stays although it is now empty and the other still has two quests: only new
  // quests change the tab.
  expect(seen()).toEqual([1, true, 0]);
});

it('slides once, however quickly its button is tapped', () => {
  doing[1] = [dream(1)];
  const view = open();
  view.upViewStatus();
  // Comes while the first slide still runs and must be ignored; if it counted, the panel would end
  // up open again.
  view.upViewStatus();
  clock.advance(SLIDE);
  expect([view.viewShow, view.clipWidth]).toEqual([false, 0]);
  view.upViewStatus();
  clock.advance(SLIDE);
  expect([view.viewShow, view.clipWidth]).toEqual([true, 204]);
});

it('marks the chosen line until its quest is over', () => {
  const lines = [dream(1), dream(2)];
  doing[1] = lines;
  const view = open();
  const marked = () => lines.map((line) => line.hasFlag(QuestsData.SELECT_QUEST));
  // Without a choice by the player the first line is marked.
  expect(marked()).toEqual([true, false]);
  view.updateSelectQuests(lines[1]);
  expect(marked()).toEqual([false, true]);
  doing[1] = [lines[0]];
  view.refreshQuests();
  // The chosen quest is no longer under way, so the refresh must let go of it and not keep a line
  // that isn't shown.
  expect(GameData.questsData.branchSelect).toBeNull();
});

it.each([1, 3, 5])('shows up to three of %i quests whole, and leaves the rest to the scene', (count) => {
  const quests = Object.assign(new Quests(), { getQuestsDesc: () => ({ desc: '替鵝帳房向撕頁獺討回帳頁' }) });
  doing[1] = Array.from({ length: count }, (_, i) => Object.assign(dream(i + 1), { getQuests: () => quests }));
  const view = open();
  // The last line that must be seen whole: the only one for a count of 1, and the third for 3 and
  // 5.
  const lowest = view.questsViewList[Math.min(count, 3) - 1];
  const foot = 41 + lowest.y + lowest.height;
  const isGround = (y: number) => !!view.findHit(100, y);
  // Without its goal a line is 41 high, so more than 80 means that the goal has wrapped. Just
  // above the foot the panel takes the tap; just below it the tap goes through, even with two more
  // quests in the list.
  expect([lowest.height > 80, isGround(foot - 5), isGround(foot + 5)]).toEqual([true, true, false]);
});

it('says that an award waits as soon as a tap leads to it, and until then what is to be done', () => {
  const quests = Object.assign(new Quests(), { getQuestsDesc: () => ({ desc: '讓一件裝備達到2階' }) });
  const entry = Object.assign(new QuestsSeeInfo(), { getQuests: () => quests, getQuestsName: () => '' });
  doing[1] = [entry];
  const view = open();
  // Sets the entry and its quest apart from each other, to show which of the two decides the text.
  const goalAt = (status: number, questStatus: number) => {
    entry.status = status;
    quests.status = questStatus;
    view.refreshQuests();
    return textOf(view.questsViewList[0]);
  };
  const { STATUS_DOING, STATUS_COMPASSABLE } = QuestsSeeInfo;
  // Somebody may still wait to hear of it, or the next quest is on its way.
  expect(goalAt(STATUS_DOING, Quests.STATUS_COMPASSABLE)).toContain('2階');
  // Even a finished quest keeps its goal on the line while the entry itself is still being done.
  expect(goalAt(STATUS_DOING, Quests.STATUS_FINISHED)).toContain('2階');
  expect(goalAt(STATUS_COMPASSABLE, Quests.STATUS_COMPASSABLE)).toBe('獎勵可領取');
  expect(goalAt(STATUS_COMPASSABLE, Quests.STATUS_FINISHED)).toBe('獎勵可領取');
});

it('gives way to the hero, unless the player opens it meanwhile', () => {
  doing[1] = [dream(1)];
  const view = open();
  const after = (act: () => void) => {
    act();
    clock.advance(SLIDE);
    return view.viewShow;
  };
  const gives = (way: boolean) => after(() => view.giveWay(way));
  expect([gives(true), gives(false)]).toEqual([false, true]);
  // The panel gives way and shuts, then the player opens it. From then on the hero's walking
  // leaves it open, and so does the end of the walk.
  expect([gives(true), after(() => view.upViewStatus()), gives(true), gives(false)]).toEqual([false, true, true, true]);
  // The player shuts it himself, so the end of the walk must not open it: only what gave way comes
  // back.
  expect([after(() => view.upViewStatus()), gives(true), gives(false)]).toEqual([false, false, false]);
});
