import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { type DramaAction, DramaTemplate } from '@/conf/pve/DramaTemplate';
import { Command, type Ctor, Facade, type NoticeName, type Service } from '@/core/mvc';
import { addLayouts, clock, loader, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import * as services from '@/model/service/services';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { mapFile } from '../../../../world/features/pve/art/map';
import { playGame } from '../../../../world/playGame';
import { sheetsAsJson } from '../../../../world/sheets';
import { DramaCmd, PveSceneCmd } from '../commands';
import miniMap from '../scene/PveSceneMiniMapView.layout';
import { PveSceneView } from '../scene/PveSceneView';
import { PveSceneViewMediator } from '../scene/PveSceneViewMediator';
import { HERO } from './DramaCast';
import { DramaTransitionView } from './DramaTransitionView';
import { DramaView } from './DramaView';
import { DramaViewMediator } from './DramaViewMediator';

const FERRY = 1001;
const [SCALE_MAN, WEAVER, GOOSE_CLERK, MILLER] = [10010002, 10010003, 10010004, 10080002];
const NOBODY = 999;
const OLD_ORE = -99;
const [FIRST, SECOND] = [10000020, 10000070];
/** Dialogues; what they say doesn't matter here. */
const [A, B, C, D] = [1000002051, 1000002052, 1000002053, 1000002054];
const OFFERED_QUEST = 20000010;
const DRAMA_DONE = 1038;

const TICK_MS = 40;
/** How long the player reads a dialogue. */
const READING_MS = 600;
/** Play goes on so soon after a login. */
const LOADING_MS = 100;

const { dramaData, pveData } = GameData;
const sheets = JSON.parse(sheetsAsJson());

addLayouts({ PveSceneMiniMapView: miniMap });

let faults: string[];
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  faults = [];
  setFaultSink((fault, where) => where === 'drama' && faults.push(String(fault)));
});

const stands = (templateId: number, locX: number, locY: number, dir = 4) => ({ templateId, locX, locY, dir });

type Plan = Partial<DramaTemplate>;
type Answers = Record<number, Partial<DialogueContext>>;

/** A player at the ferry, where these dramas wait for him in a line. He gives `answers` to their dialogues. */
async function watch(plans: Plan[], answers: Answers = {}) {
  const game = await playGame('player', ...(Object.values(services) as Ctor<Service>[]));
  const app = GameApp.open();
  const said: number[] = [];
  const quests = Facade.getService(services.QuestsStoryService);

  const read = (context: DialogueContext) => {
    said.push(...context.dialogues);
    context.run('preludeStartFadeIn');
    clock.once(null, READING_MS, context, () => {
      Object.assign(context, answers[context.dialogues[0]]);
      if (context.params?.type === 'cancel') Facade.notify('DIALOGUE_LEFT', context);
      else quests.finishDialogue(context);
    });
  };
  Command.opener = (command) => {
    if (command instanceof DialogueCmd) read(command.context);
    else if (command instanceof DramaCmd) {
      Facade.registerMediator(new DramaViewMediator(app.popupLayer.addChild(new DramaView(command.context)), command));
    } else if (command instanceof PveSceneCmd) {
      const scene = pveData.currScene!;
      loader.cacheRes(scene.getMapUrl(), mapFile(scene.getMapName()));
      Facade.registerMediator(new PveSceneViewMediator(app.addChildAt(new PveSceneView(command.context), 0), command));
    }
  };
  Facade.getService(services.PveService).checkEnterScene(false);
  await game.settle();
  clock.advance(1000);

  const ids = [FIRST, SECOND].slice(0, plans.length);
  const drama = plans.map((plan, i) => ({
    id: ids[i],
    scene: FERRY,
    pre: ids[i - 1] ?? 0,
    lineDrama: i + 1 in ids,
    nextDrama: ids[i + 1] ?? 0,
    ...plan,
  }));
  // Only this sheet differs: to read all of them anew takes long.
  GameConfig.loadLater({ drama });
  onTestFinished(() => GameConfig.loadLater({ drama: sheets.drama }));
  game.world.step(() => (game.player.profile.simpleData.finishDrama = [10000010]));
  GameData.profile.simpleData.finishDrama = [];
  dramaData.init([]);
  game.calls.length = 0;
  quests.checkQuestsAndDrama(false);

  const mapView: PveSceneView = Facade.getMediator(PveSceneViewMediator)!.view;
  const reports = () => game.calls.filter(([, method]) => method === 'finishDrama').map((call) => call.slice(2));
  const playUntil = (isTrue: () => unknown) => {
    for (let ms = 0; ms < 60_000 && !isTrue(); ms += TICK_MS) clock.advance(TICK_MS);
  };
  return {
    ...game,
    mapView,
    said,
    reports,
    view: (): DramaView | undefined => Facade.getMediator(DramaViewMediator)?.view,

    playUntil,
    /** Until the end has gone out; nobody has answered yet. */
    playOut: () => playUntil(() => reports().length),

    /** Who of the actors is in the scene, where, and how. */
    people: () =>
      [HERO, SCALE_MAN, WEAVER, GOOSE_CLERK, MILLER].flatMap((id) => {
        const view = id === HERO ? mapView.role : mapView.getRoleView(id);
        return view
          ? [[id, Math.round(view.x), Math.round(view.y), view.roleData!.dir, view.roleData!.bodyAssets]]
          : [];
      }),

    async reconnect() {
      const notice = (name: NoticeName) => new Promise((done) => Facade.addNotify(name, done, done));
      const [loaded, back] = [notice('RECONNECTED'), notice('PVE_RECONNECTED')];
      game.player.connection!.close();
      await loaded;
      await game.settle();
      clock.advance(LOADING_MS);
      await back;
    },
  };
}

const talk = (dialogue: number, more: DramaAction = {}): DramaAction => ({ dialogues: [dialogue], ...more });
const jumps = (tag: string) => ({ dramaJumpTag: tag, params: { type: 'jump', value: tag } });

describe('the steps', () => {
  const tagged = (first: DramaAction) => [talk(A, first), talk(B), talk(C, { tag: 'c' }), talk(D, { tag: 'd' })];

  it.each<[string, DramaAction[] | undefined, Answers, number[]]>([
    ['follow each other', tagged({ centerTarget: -1 }), {}, [A, B, C, D]],
    ['go on where one of them says', tagged({ next: 'c' }), {}, [A, C, D]],
    ['go on where the player chooses, whatever the step says', tagged({ next: 'c' }), { [A]: jumps('d') }, [A, D]],
    ['end at a tag that none has', tagged({}), { [A]: jumps('nowhere') }, [A]],
    [
      'go on as if nothing was said when he turns away',
      tagged({}),
      { [A]: { ...jumps('d'), params: { type: 'cancel', value: '' } } },
      [A, B, C, D],
    ],
    ['may be missing', undefined, {}, []],
  ])('%s', async (_, actionList, answers, dialogues) => {
    const game = await watch([{ actionList }], answers);
    game.playOut();
    expect([game.said, game.reports().length, !!game.view()]).toEqual([dialogues, 1, true]);
    await game.settle();
    expect([game.view(), dramaData.drama, game.mapView.lockCenter]).toEqual([undefined, null, false]);
  });

  it('go on while somebody leaves, and the end waits for him', async () => {
    const walkers = [stands(SCALE_MAN, 1600, 1000), stands(HERO, 1060, 1100)];
    const game = await watch([{ actionList: [{ npcList: walkers, leaveList: [SCALE_MAN, HERO] }, talk(A)] }]);
    clock.advance(1400);
    expect([game.said, game.reports(), !!game.mapView.getRoleView(SCALE_MAN)]).toEqual([[A], [], true]);
    game.playOut();
    expect([game.reports()[0][3], game.mapView.getRoleView(SCALE_MAN)]).toEqual([{ [SCALE_MAN]: false }, null]);
    await game.settle();
    expect(game.mapView.role!.roleData!.dramaMoving).toBe(false);
  });

  it('teleport nobody without a dialogue', async () => {
    const game = await watch([{ actionList: [talk(A), { teleport: true, npcList: [stands(SCALE_MAN, 1200, 1200)] }] }]);
    const before = game.people();
    game.playOut();
    expect(game.people()).toEqual(before);
  });
});

it.each<[string, DramaAction, number[]]>([
  ['a person whom nobody knows', { centerTarget: NOBODY, npcList: [stands(NOBODY, 900, 1100)] }, [A, B]],
  ['a mark outside the map', { npcList: [stands(SCALE_MAN, -500, 9000)] }, [A, B]],
  ['a look that does not exist', { effectList: [{ type: 'assets', id: SCALE_MAN, value: NOBODY }] }, [A, B]],
  ['a walk to nowhere', { effectList: [{ type: 'move', id: SCALE_MAN, value: null }] }, [A, B]],
  ['a dialogue that does not exist', { dialogues: [NOBODY] }, [NOBODY, B]],
  ['somebody to look at who is in no list', { centerTarget: NOBODY }, []],
  ['steps that lead in a circle', { tag: 'again', next: 'again' }, [A]],
  ['a list that is none', { npcList: 7 as never }, []],
])('is not held up by %s', async (_, step, dialogues) => {
  const game = await watch([{ actionList: [talk(A, step), talk(B)] }]);
  game.playOut();
  clock.advance(5000);
  expect([game.said, game.reports().length, faults.length]).toEqual([dialogues, 1, 1]);
});

it('reports a line of dramas with its last one, and all that happened in them', async () => {
  const accepts = { params: { type: 'accept', value: `${OFFERED_QUEST}` } };
  const game = await watch(
    [
      { actionList: [talk(A, { npcList: [stands(HERO, 900, 1100)], disappearList: [GOOSE_CLERK] })] },
      { actionList: [talk(B, { effectList: [{ type: 'assets', id: WEAVER, value: 110102 }] })] },
    ],
    { [A]: { ...accepts, actionMap: { [A]: 1 } }, [B]: { ...accepts, actionMap: { [B]: 0 } } },
  );
  game.playOut();
  await game.settle();
  Facade.notify('DRAMA_CHECK');
  expect([game.said, dramaData.drama]).toEqual([[A, B], null]);
  expect(game.reports()).toEqual([
    [SECOND, [FIRST], { [A]: 1, [B]: 0 }, { [GOOSE_CLERK]: false }, { [WEAVER]: 110102 }, [OFFERED_QUEST]],
  ]);

  game.world.advance(10_000);
  const before = game.people();
  await game.reconnect();
  await game.settle();
  expect(game.people().map(([id, , , , look]) => [id, look])).toEqual(before.map(([id, , , , look]) => [id, look]));
  expect(pveData.currScene!.role).toMatchObject({ x: 900, y: 1100 });
});

it('closes without a report when the player frees himself, and can come again from its beginning', async () => {
  const leaves = { npcList: [stands(SCALE_MAN, 1060, 1100)], leaveList: [SCALE_MAN] };
  const game = await watch([{ actionList: [] }, { actionList: [leaves] }]);
  clock.advance(700);
  dramaData.drama = null;
  clock.advance(3000);
  const { mapView } = game;
  expect([game.view(), game.reports(), mapView.lockCenter]).toEqual([undefined, [], false]);
  expect([mapView.getRoleView(SCALE_MAN)?.alpha, dramaData.finished[FIRST]]).toEqual([1, false]);
});

it.each<[string, (game: Awaited<ReturnType<typeof watch>>) => Promise<void> | void]>([
  ['is played', () => {}],
  [
    'is left by the player',
    (game) => {
      game.playUntil(() => game.said.length);
      dramaData.drama = null;
    },
  ],
  ['loses its connection', (game) => game.reconnect()],
])('leaves the speed of the game as it was when it %s', async (_, meet) => {
  SpeedUtil.setSpeedRate(2);
  onTestFinished(() => SpeedUtil.setSpeedRate(SpeedUtil.SPEED_NORMAL));
  const flags = DramaTemplate.FLAG_OPEN_TRANSITION | DramaTemplate.FLAG_CLOSE_HIDE;
  const game = await watch([{ flags, actionList: [talk(A)] }]);
  clock.advance(200);
  expect([!!game.view(), SpeedUtil.getSpeedRate()]).toEqual([true, 1]);
  await meet(game);
  for (let second = 0; second < 10; second++) {
    clock.advance(1000);
    await game.settle();
  }
  expect([game.view(), DramaTransitionView.isShow(), SpeedUtil.getSpeedRate()]).toEqual([undefined, false, 2]);
});

it('reports its end again when the answer was lost', async () => {
  const game = await watch([{ actionList: [talk(A)] }]);
  game.world.faults.lose(DRAMA_DONE);
  game.playOut();
  await game.settle();
  expect(game.view()).toBeDefined();
  clock.advance(16_000);
  await game.settle();
  expect([game.view(), game.reports().length, dramaData.finished[FIRST]]).toEqual([undefined, 2, true]);
});

describe('a lost connection', () => {
  const line: Plan[] = [
    {
      actionList: [{ npcList: [stands(HERO, 700, 1130), stands(MILLER, 900, 1130, 6)], disappearList: [GOOSE_CLERK] }],
    },
    {
      flags: DramaTemplate.FLAG_OPEN_TRANSITION | DramaTemplate.FLAG_CLOSE_HIDE,
      actionList: [
        talk(A, { centerTarget: SCALE_MAN, npcList: [stands(SCALE_MAN, 1100, 1160, 6)] }),
        talk(B, { npcList: [stands(GOOSE_CLERK, 1300, 1100)] }),
        {
          tag: 'chosen',
          npcList: [stands(WEAVER, 620, 1100)],
          leaveList: [WEAVER],
          effectList: [
            { type: 'assets', id: SCALE_MAN, value: 110102, delay: 200 },
            { type: 'move', id: MILLER, value: SCALE_MAN },
          ],
        },
        talk(C, { teleport: true, npcList: [stands(HERO, 1300, 1160, 6)] }),
        talk(D, { disappearList: [MILLER] }),
      ],
    },
  ];
  const answers = { [A]: jumps('chosen') };

  it.each([null, ...Array.from({ length: 26 }, (_, i) => i * 400)])('after %s ms changes nothing', async (ms) => {
    const game = await watch(line, answers);
    if (ms !== null) {
      clock.advance(ms);
      await game.reconnect();
    }
    game.playOut();
    expect(game.said).toEqual([A, C, D]);
    expect(game.reports()).toEqual([
      [SECOND, [FIRST], null, { [GOOSE_CLERK]: false, [WEAVER]: false }, { [SCALE_MAN]: 110102 }, []],
    ]);
    expect(game.people()).toEqual([
      [HERO, 1300, 1160, 6, expect.any(Number)],
      [SCALE_MAN, 1100, 1160, 6, 110102],
    ]);
    await game.settle();
    expect([game.view(), DramaTransitionView.isShow()]).toEqual([undefined, false]);
  });

  it.each([A, C, D])('during the dialogue %i leaves everybody where he is', async (dialogue) => {
    const game = await watch(line, answers);
    game.playUntil(() => game.said.includes(dialogue));
    const now = () => [game.view()!.actionIndex, game.people(), [...game.said]];
    const before = now();
    if (dialogue !== A) expect(game.people()).toContainEqual([MILLER, 1021, 1148, 3, expect.any(Number)]);
    await game.reconnect();
    expect(now()).toEqual(before);
  });

  it.each([
    ['the report', 2],
    ['the answer', 1],
  ])('that takes %s with it ends the drama all the same', async (lost, reports) => {
    const game = await watch([{ actionList: [talk(A, { npcList: [stands(HERO, 700, 1130)] })] }]);
    if (lost === 'the report') game.world.faults.silent = true;
    else game.world.faults.lose(DRAMA_DONE);
    game.playOut();
    await new Promise((done) => setTimeout(done));
    game.world.faults.silent = false;
    game.world.advance(5000);
    expect(game.view()).toBeDefined();
    await game.reconnect();
    await game.settle();
    expect([game.view(), game.reports().length, dramaData.finished[FIRST]]).toEqual([undefined, reports, true]);
    expect(pveData.currScene!.role).toMatchObject({ x: 700, y: 1130 });
  });

  it('keeps the rumours that stand in the scene, and no ore that has gone with its day', async () => {
    const game = await watch([{ actionList: [talk(A)] }]);
    const scene = pveData.currScene!;
    const rumours = GameData.guData.getGuRumorListByScene(FERRY).filter(({ finish }) => !finish);
    scene.playerEnter(Object.assign(new RoleData(), { id: OLD_ORE, pointType: RoleData.TYPE_MINE }));
    await game.reconnect();
    expect([rumours.length, scene.getPlayer(OLD_ORE)]).toEqual([expect.any(Number), null]);
    expect(rumours.map(({ id }) => !!scene.getPlayer(id))).toEqual(rumours.map(() => true));
  });

  it('leaves the dialogue of a drama without a scene open', async () => {
    const game = await watch([{ scene: 0, dialogues: [A] }]);
    await game.reconnect();
    game.playOut();
    await game.settle();
    expect([game.said, game.reports().length, game.view()]).toEqual([[A], 1, undefined]);
  });
});
