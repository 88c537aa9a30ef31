import { beforeEach, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { FERRY, sheets, startAtFerry } from '../../../../../test/atFerry';
import { QuestsPathService } from './QuestsPathService';

const REEDS = 1005;
const SCALE_MAN = 10010002;
const WEASEL = 10050021;

const { pveData, questsData, uiStatus } = GameData;
const scene = (id: number) => pveData.getScene(id)!;

let game: ReturnType<typeof startAtFerry>;
beforeEach(() => {
  game = startAtFerry();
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
  expect(Facade.getService(QuestsPathService).startPath(...to)).toBe(!isLocked);
  expect(questsData.pathType).toBe({ new: to[0], none: null, old: 'point' }[after]);
  expect(notices()).toEqual(told);
  expect(game.shown('TipsView.showAlert')).toEqual(refusal ? [[refusal]] : []);
});

it('shows the scene to whoever asks to be led there, unless he is held', () => {
  const quests = Facade.getService(QuestsPathService);
  quests.goTo('npc', SCALE_MAN);
  questsData.lockPath('fishing');
  quests.goTo('npc', SCALE_MAN);
  expect(notices()).toEqual(['NAVIGATE_CLICK', 'PVE_PATH_NPC', 'PATH_STOP', 'QUESTS_PATH_LOCK']);
});
