import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { Command, Facade } from '@/core/mvc';
import { AlertView, installView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { Quests } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { playGame } from '../../../../world/playGame';
import type { SurfaceQuests } from './SurfaceQuests';
import { SurfaceViewMediator } from './SurfaceViewMediator';

const MAJOR = 10000020;
let calls: string[];
let routes: SurfaceQuests;

beforeEach(async () => {
  await playGame('player', QuestsService);
  routes = new SurfaceViewMediator({} as any).quests;
  calls = [];
  const path = Facade.getService(QuestsPathService);
  const { questsData } = GameData;
  vi.spyOn(path, 'stopPath').mockImplementation(() => {
    calls.push('stop');
    questsData.pathQuests = null;
  });
  vi.spyOn(Facade.getService(QuestsStoryService), 'checkQuestsAndDrama').mockImplementation(
    () => void calls.push('check'),
  );
  vi.spyOn(path, 'pathQuests').mockImplementation((id) => void calls.push(`path ${id}`));
  Command.opener = (command) => calls.push(command.constructor.name);
  onTestFinished(() => void vi.restoreAllMocks());
});

const quest = (templateId: number, fields: Partial<Quests> = {}) => {
  const quests = Object.assign(new Quests(), { templateId, status: 4 }, fields);
  GameData.questsData.questsDic![templateId] = quests;
  return quests;
};

const lines: Record<string, [line: () => QuestsParent, calls: string[]]> = {
  'the main quest': [() => (GameData.questsData.majorQuests = quest(MAJOR)), ['stop', 'check', `path ${MAJOR}`]],
  'a dream without a quest': [() => new DreamInfo(), ['QuestsDreamInfoCmd']],
  'a dream under way': [
    () => Object.assign(new DreamInfo(), { quest: quest(MAJOR).templateId, checkEndingQuests: () => false }),
    ['stop', 'check', `path ${MAJOR}`],
  ],
  'a dream at its end': [
    () =>
      Object.assign(new DreamInfo(), { quest: quest(MAJOR, { status: 6 }).templateId, checkEndingQuests: () => true }),
    ['QuestsDreamInfoPanelCmd'],
  ],
  'an entry whose award waits': [() => Object.assign(new QuestsSeeInfo(), { status: 5 }), ['QuestsSeeInfoCmd']],
  'an entry without its quest': [() => Object.assign(new QuestsSeeInfo(), { status: 4 }), []],
};

it.each(Object.entries(lines))('leads along %s', (_, [line, expected]) => {
  routes.pathQuests(line());
  expect(calls).toEqual(expected);
});

it('sets out once when the check of the story has done so already', () => {
  const major = quest(MAJOR);
  GameData.questsData.majorQuests = major;
  vi.mocked(Facade.getService(QuestsStoryService).checkQuestsAndDrama).mockImplementation(() => {
    GameData.questsData.pathQuests = major;
  });
  major.addGuideFlag(64);
  routes.pathQuests(major);
  expect(calls).toEqual(['stop']);
  expect([major.hasGuideFlag(1), major.hasGuideFlag(64)]).toEqual([true, false]);
});

it('asks before it leads out of a hidden map, until the player has had enough of it', () => {
  const questions: any[] = [];
  installView(AlertView, { confirm: (context: any) => questions.push(context) } as any);
  onTestFinished(() => installView(AlertView, null));
  const major = quest(MAJOR);
  GameData.questsData.majorQuests = major;
  GameData.pveData.currScene = { templateId: 1001, getTemplate: () => ({ hasSceneFlag: () => true }) } as any;

  routes.pathQuests(Object.assign(new QuestsSeeInfo(), { status: 5 }));
  expect([questions.length, calls]).toEqual([0, ['QuestsSeeInfoCmd']]);
  routes.pathQuests(major);
  expect([questions.length, calls.length]).toEqual([1, 1]);
  questions[0].yesHandler(true);
  expect(calls.length).toBe(4);
  routes.pathQuests(major);
  expect([questions.length, calls.length]).toEqual([1, 7]);
});
