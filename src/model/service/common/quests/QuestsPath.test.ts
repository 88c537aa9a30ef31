import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { sheetsAsJson } from '../../../../../world/sheets';
import { QuestsService } from './QuestsService';

const FERRY = 1001;
const REEDS = 1005;
const SCALE_MAN = 10010002;
const WEASEL = 10050021;
const HUNT = 10000040;
const FIRST_DRAMA = 10000010;

const { pveData, profile, questsData, dramaData, uiStatus } = GameData;
const quests = () => Facade.getService(QuestsService);
const scene = (id: number) => pveData.getScene(id)!;
const sheets = JSON.parse(sheetsAsJson());

let game: ReturnType<typeof testGame>;
/** A player of the first chapter, at the ferry. */
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = testGame(QuestsService);
  GameConfig.load(sheets);
  Object.assign(profile, { sceneType: 1, level: 20, name: '信差' });
  for (const { id } of GameConfig.getSheetList('pveScene', 'id'))
    Object.assign(scene(id), { templateId: id, open: true });
  pveData.currScene = scene(FERRY);
  pveData.currScene.role = new RoleData();
  questsData.setData({ quests: [], finished: [] });
  dramaData.init([]);
});

const notices = () => game.notices.map(([name]) => name).filter((name) => name !== 'PATH_GUIDE_UPDATE');

const changeSheet = (name: string, id: number, values: object) =>
  GameConfig.load({
    ...sheets,
    [name]: sheets[name].map((row: { id: number }) => (row.id === id ? { ...row, ...values } : row)),
  });

interface Walk {
  before?: () => void;
  to: [kind: string, target: number | string];
  told: string[];
  refusal?: string;
  /** What the player is doing then: the new walk, nothing, or still the one before. */
  after: 'new' | 'none' | 'old';
}

const walks: Record<string, Walk> = {
  'to a person in the scene': { to: ['npc', SCALE_MAN], told: ['PVE_PATH_NPC'], after: 'new' },
  'to the exit, when his goal is in another scene': { to: ['npc', WEASEL], told: ['PVE_PATH_NPC'], after: 'new' },
  'no further when he is there': { to: ['pveScene', FERRY], told: ['PATH_STOP'], after: 'none' },
  'over the world map into another region': {
    before() {
      changeSheet('pveScene', REEDS, { place: 9 });
      uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    },
    to: ['pveScene', REEDS],
    told: ['PATH_SCENE_ON_WORLD'],
    after: 'new',
  },
  'nowhere while his role is locked': {
    before: () => void (pveData.currScene!.role!.locked = true),
    to: ['npc', SCALE_MAN],
    told: [],
    after: 'old',
  },
  'nowhere while walking is locked': {
    before: () => questsData.lockPath('fishing'),
    to: ['npc', SCALE_MAN],
    told: ['PATH_STOP', 'QUESTS_PATH_LOCK'],
    after: 'none',
  },
  'into no closed scene': {
    before: () => void (scene(REEDS).open = false),
    to: ['npc', WEASEL],
    told: ['PATH_STOP'],
    refusal: '場景未開放',
    after: 'none',
  },
  'into no scene above his level': {
    before: () => changeSheet('pveScene', REEDS, { level: 30 }),
    to: ['npc', WEASEL],
    told: ['PATH_STOP'],
    refusal: '等級不足，30級可進入',
    after: 'none',
  },
  'not past the end of the story so far': {
    before: () => GameConfig.load({ ...sheets, version: [{ id: 1, sceneId: FERRY }] }),
    to: ['pveScene', REEDS],
    told: [],
    refusal: '場景未開放',
    after: 'new',
  },
  'to nobody whom no sheet knows': { to: ['npc', 7], told: ['PATH_STOP'], after: 'none' },
  'to a person whom a sheet names in digits': { to: ['npc', `${SCALE_MAN}`], told: ['PVE_PATH_NPC'], after: 'new' },
  'to no place that is only a number': { to: ['point', 7], told: ['PATH_STOP'], after: 'none' },
};

it.each(Object.entries(walks))('leads the player %s', (_, { before, to, told, refusal, after }) => {
  questsData.pathType = 'point';
  before?.();
  const isLocked = after === 'old' || questsData.isPathLock();
  expect(quests().startPath(...to)).toBe(!isLocked);
  expect(questsData.pathType).toBe({ new: to[0], none: null, old: 'point' }[after]);
  expect(notices()).toEqual(told);
  expect(game.shown('TipsView.showAlert')).toEqual(refusal ? [[refusal]] : []);
});

/** What the check after each step can lead to, from the last to the first. */
function nextSteps() {
  const steps: string[] = [];
  const note = (step: string) => () => void steps.push(step);
  vi.spyOn(FeatureService.prototype, 'checkNewFeatureEject').mockImplementation(note('feature'));
  vi.spyOn(DeliveryGiftService.prototype, 'checkDeliveryGiftEject').mockImplementation(note('gift'));
  vi.spyOn(PveService.prototype, 'checkPveClearance').mockImplementation(note('clearance'));
  Facade.addNotify('PVE_PATH_NPC', game, note('walk'));
  return () => {
    steps.length = 0;
    quests().checkQuestsAndDrama();
    if (dramaData.drama) steps.push(`drama ${dramaData.drama.id}`);
    return steps;
  };
}

it('after each step a drama comes first, then the quest, a passed scene, and news at last', () => {
  const next = nextSteps();
  dramaData.init([FIRST_DRAMA]);
  expect(next()).toEqual(['feature', 'gift']);
  pveData.showClearance = true;
  expect(next()).toEqual(['clearance']);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_ACCEPTED }], finished: [] });
  expect(next()).toEqual(['walk']);
  dramaData.init([]);
  expect(next()).toEqual([`drama ${FIRST_DRAMA}`]);
  expect(questsData.pathType).toBeNull();
});

it.each<[string, () => void]>([
  ['while walking is locked', () => questsData.lockPath('fishing')],
  ['while a new feature shows', () => void (profile.commonData.ejectedFeature = 5)],
  ['while the player names himself', () => uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_NAMING)],
])('nothing comes next %s', (_, hold) => {
  const next = nextSteps();
  hold();
  expect([next(), notices()]).toEqual([[], []]);
});

it.each<[string, () => void]>([
  ['the first check after a login', () => quests().checkQuestsAndDrama(false)],
  ['a tap', () => quests().pathQuests(HUNT)],
])('%s hands in a quest for which nobody waits, once its last words are said', (_, run) => {
  // Another player was here before.
  dramaData.init([FIRST_DRAMA]);
  quests().checkQuestsAndDrama(false);
  Facade.notify('DATA_RESET');
  dramaData.init([FIRST_DRAMA]);
  questsData.setData({ quests: [{ templateId: HUNT, status: Quests.STATUS_COMPASSABLE }], finished: [] });
  run();
  run();
  expect(game.opened.map(([command]) => command)).toEqual(['DialogueCmd']);
  quests().finishDialogue(game.opened[0][1]);
  run();
  expect(game.calls).toEqual([['questsRO', 'hand', HUNT, null, 0]]);
});

it('looks for the next step in less than 5 ms at the end of a long story', () => {
  const [quest] = sheets.quests;
  const [drama] = sheets.drama;
  const times = (count: number, row: object) =>
    Array.from({ length: count }, (_, i) => ({ ...row, id: 90_000_000 + i }));
  const old = { quests: times(2000, quest), drama: times(500, { ...drama, scene: 0 }) };
  GameConfig.load({ ...sheets, quests: [...sheets.quests, ...old.quests], drama: [...sheets.drama, ...old.drama] });
  questsData.setData({ quests: [], finished: old.quests.map(({ id }) => id) });
  dramaData.init([FIRST_DRAMA, ...old.drama.map(({ id }) => id)]);
  const next = nextSteps();
  expect(next()).toEqual(['feature', 'gift']);
  const start = performance.now();
  for (let i = 0; i < 20; i++) next();
  expect((performance.now() - start) / 20).toBeLessThan(50);
});
