import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Command, Facade, type NoticeName, type Notifications } from '@/core/mvc';
import { clock } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DramaContext } from '@/model/meta/pve/DramaContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { ItemService } from '@/model/service/common/item/ItemService';
import type { ProfileService } from '@/model/service/common/profile/ProfileService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { FightCmd, FightFormationCmd } from '@/modules/fight/commands';
import { pointWon, progress, take } from '../../../../../world/features/quests/quests';
import { experienceFor, gainExperience } from '../../../../../world/features/warrior/growth';
import { playGame, playGameIn } from '../../../../../world/playGame';
import { row } from '../../../../../world/sheets';
import { QuestsPathService } from './QuestsPathService';
import { QuestsService } from './QuestsService';
import { QuestsStoryService } from './QuestsStoryService';

/**
 * These look the service up on each call, not once at load, when no game has been started yet.
 */
const quests = () => Facade.getService(QuestsService);
const path = () => Facade.getService(QuestsPathService);
const tales = () => Facade.getService(QuestsStoryService);
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
// Puts back the methods that playStory spies on, some of them on prototypes that every later case
// would share.
afterEach(() => void vi.restoreAllMocks());

/** The first chapter, and what says that more will come. */
const story = [
  ...[10000010, 10000020, 10000030, 10000040, 10000050, 10000070, 10000080, 10000090, 10000100, 10000110],
  10006669,
];

/** A player whose walks, talks and fights end at once. */
async function playStory() {
  const game = await playGameIn({ terse: true }, 'new', QuestsService);
  const { pveData, uiStatus } = GameData;
  vi.spyOn(AssetsUtil, 'preLoad').mockImplementation(() => {});
  // Every screen that would open has closed again. A line-up stays as it is.
  Command.opener = (command) =>
    command instanceof FightFormationCmd ? FightCmd.start(command.context) : command.notOpened();

  const role = new RoleData();
  // The scene has to be current before the checks run, because the DRAMA_CHECK handler below picks
  // its dramas by currScene. The server is told of the place first, then quests and dramas are
  // looked at, then the path.
  const enter = (id: number) => {
    pveData.currScene = Object.assign(pveData.getScene(id)!, { role });
    quests().clientCheck('pveScene', [id]);
    tales().checkQuestsAndDrama(false);
    path().checkPath();
  };
  for (const { id } of GameConfig.getSheetList('pveScene', 'id')) pveData.getScene(id)!.open = true;
  vi.spyOn(PveService.prototype, 'enter').mockImplementation((id) => {
    enter(id);
    return true;
  });
  // Taken before the spy replaces it; looked up later, the call inside would end in the spy
  // itself. The spy is a plain function, not an arrow, so that it can hand its own this on.
  const openFeature = FeatureService.prototype.openFeature;
  vi.spyOn(FeatureService.prototype, 'openFeature').mockImplementation(function (this: ProfileService, id, ...more) {
    if (id !== FeatureId.WORLD_MAP || !GameData.featureData.isFeatureOpen(id))
      return openFeature.call(this, id, ...more);
    // Instead of a map screen, only its flag is set and the path is asked again.
    // PATH_SCENE_ON_WORLD then clears the flag and enters the scene it names, if any.
    uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    path().checkPath();
  });

  // Ties the type of the data to the name of the notice and passes on the data alone.
  const listen = <N extends NoticeName>(name: N, fn: (data: Notifications[N]) => void) =>
    Facade.addNotify(name, game, ({ data }) => fn(data));
  listen('PATH_SCENE_ON_WORLD', (scene) => {
    uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_WORLD);
    if (scene) enter(scene.id);
  });
  listen('DRAMA_CHECK', () => {
    // The callback names the very context being built, which works because it runs only after the
    // constructor has returned.
    const context = new DramaContext(() => tales().finishDrama(context));
    // Those of the story. Others wait at places where nobody comes by.
    const met = GameData.dramaData.getDramaList(pveData.currScene?.templateId).filter(({ type }) => type === 1);
    GameData.dramaData.checkDramaList(met, context);
  });
  // An entry leads on into the scene of the point before it; any other point counts as reached.
  // The handler may use arrive, declared further down, because it is called only later.
  listen('PVE_PATH_NPC', (id) => {
    const point = GameConfig.getPvePointTemplate(id)!;
    if (point.isEntry()) enter(point.getPre()!.scene);
    else arrive(id);
  });

  /** What the scene does where the role has walked to. */
  const arrive = (id: number) => {
    // Read before stopPath, so that the quest is still at hand whatever that call clears.
    const { pathQuests } = GameData.questsData;
    path().stopPath();
    if (!pathQuests) return;
    const { templateId, status } = pathQuests;
    const { acceptDialogue, handDialogue, needType } = pathQuests.getTemplate();
    const talk = (dialogue: number, then: (context: DialogueContext) => void) =>
      tales().startDialogue(DialogueContext.create([dialogue], then, { showSkip: true, quests: pathQuests }));
    // At status 3 or 5 the request waits for the end of the dialogue, whose context it takes
    // along. In any other status the quest is worked on: by collecting, or by a fight that is won
    // at once on the server.
    if (status === 3) talk(acceptDialogue, (context) => quests().accept(templateId, context));
    else if (status === 5) talk(handDialogue, (context) => quests().hand(templateId, context));
    else if (needType === 'collect') quests().clientCheck('collect', [id]);
    else {
      game.world.step(() => pointWon(game.player, id));
      fights.push(id);
    }
  };

  const fights: number[] = [];
  /** Until the server has answered; fights that have ended let the story go on. */
  const goOn = async () => {
    await game.settle();
    // splice empties the list as it counts it, so two fights won since the last round cause one
    // check, and the next round none.
    if (fights.splice(0).length) tales().checkQuestsAndDrama();
  };
  return { ...game, enter, goOn };
}

it('leads through the first chapter by itself, and sends every step once', async () => {
  const game = await playStory();
  const { questsData, uiStatus, dramaData } = GameData;
  tales().checkQuestsAndDrama();
  // Until the player has a name, the story only asks for one and sends nothing.
  expect([uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_NAMING), game.calls]).toEqual([true, []]);
  GameData.profile.name = '信差';
  uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_NAMING);
  game.enter(1001);

  // Ends with the chapter's last drama. The limit of 60 rounds lets a story that is stuck fail
  // below instead of running on forever.
  for (let i = 0; i < 60 && !dramaData.finished[10000110]; i++) await game.goOn();
  // A call lists the remote object, the method and then its arguments, so the third element is the
  // id.
  const sent = (method: string) => game.calls.filter((call) => call[1] === method).map((call) => call[2]);
  // Comparing whole lists checks the order too, and that nothing was sent twice. The last id of
  // story is left out, as it is never handed in.
  expect(sent('hand')).toEqual([...story.slice(0, -1)]);
  expect(sent('accept')).toEqual([10000070]);
  expect(sent('finishDrama')).toEqual([10000010, 10000020, 10000030, 10000050, 10000070, 10000110]);
  expect(questsData.majorQuests?.templateId).toBe(10000120);
  expect(game.notices).toContainEqual(['CHAPTER_UPDATE', undefined]);
});

it('lets updates wait while a screen holds them, and forgets them with the player', async () => {
  const game = await playGame('player', QuestsService);
  const { questsData } = GameData;
  const [first, second] = [71000030, 71000040];
  // While the lock is set, updates are kept and num stays 0. checkQuestsStatus then applies them
  // in order, so the first quest ends at 2, its later value, and the second at 1.
  questsData.lockStatus = true;
  const updates = [
    { templateId: first, num: 1 },
    { templateId: second, num: 1 },
    { templateId: first, num: 2 },
  ];
  for (const update of updates) game.answer(3601, update);
  expect(questsData.questsDic![first].num).toBe(0);
  quests().checkQuestsStatus();
  expect([questsData.questsDic![first].num, questsData.questsDic![second].num]).toEqual([2, 1]);

  questsData.lockStatus = true;
  for (const update of updates) game.answer(3601, update);
  // The two answers after the updates must have the last word: the first quest ends finished and
  // the second is gone, though both had updates waiting.
  game.answer(3603, first);
  game.answer(3604, second);
  quests().checkQuestsStatus();
  expect([questsData.questsDic![first].isFinished(), questsData.questsDic![second]]).toEqual([true, undefined]);
  game.answer(3602, { templateId: first, status: 1 });

  // A reconnect lifts the lock and drops what was waiting. The update held num 1, yet num is 0
  // even after the next check.
  questsData.lockStatus = true;
  game.answer(3601, updates[0]);
  await game.reconnect();
  const { num } = questsData.questsDic![first];
  expect([questsData.lockStatus, num]).toEqual([false, 0]);
  quests().checkQuestsStatus();
  expect(questsData.questsDic![first].num).toBe(0);

  questsData.lockStatus = true;
  // An error answer to the forge request lifts the lock as well.
  game.answer(1099, { object: 'itemRO', method: 'forge', text: '材料不足' });
  expect(questsData.lockStatus).toBe(false);

  questsData.lockStatus = true;
  game.answer(3601, updates[0]);
  Facade.notify('DATA_RESET');
  expect(questsData).toMatchObject({ lockStatus: false, lockParams: [], questsDic: null, onlineQuestsList: [] });
  // Arrives when questsDic is already null; the case passes only if this doesn't throw.
  game.answer(3601, updates[0]);
});

it('counts a piece of gear that was forged when the player has seen it', async () => {
  const game = await playGame('new', QuestsService, ItemService);
  const { questsData, itemData } = GameData;
  const [BETTER_GEAR, HELMET] = [20000030, 60100001];
  game.world.step(() => {
    // The bag gets the helmet and whatever its row lists for forging, or nothing more if the row
    // names no such items.
    const { forgeConsumes = [] } = row('equip', HELMET)!;
    game.player.bag.give([{ id: HELMET, num: 1 }, ...forgeConsumes]);
    take(game.player, BETTER_GEAR);
  });
  await game.settle();
  const quest = questsData.questsDic![BETTER_GEAR];
  questsData.lastQuests = quest;
  Facade.getService(EquipService).forge(itemData.getDefaultItem(HELMET).id);
  await game.settle();
  // The forge has been answered, but the quest still shows 1. Only checkQuestsStatus, called next,
  // brings it to 2 and makes it compassable.
  expect([quest.num, quest.isAccepted()]).toEqual([1, true]);
  quests().checkQuestsStatus();
  expect([quest.num, quest.isCompassable()]).toEqual([2, true]);
});

it('counts the power that a quest asks for as soon as it has grown', async () => {
  const [PROWESS, PROTAGONIST] = [57000010, 101];
  const { world, player, settle } = await playGameIn({ terse: true }, 'new', QuestsService);
  const { profile, questsData } = GameData;
  world.step(() => take(player, PROWESS));
  const before = player.profile.fc;
  world.step(() => gainExperience(player, PROTAGONIST, experienceFor(player, 3)));
  await settle();
  // Makes sure that the power really grew, as the next line would also hold if nothing had
  // changed. The quest's num is the power itself, not a number of steps.
  expect(profile.fc).toBeGreaterThan(before);
  expect(questsData.questsDic![PROWESS].num).toBe(profile.fc);
});

it('hands a quest in once, however often its update comes, and again after a refusal', async () => {
  const game = await playGame('player', QuestsService);
  // The record claims status 5 while the simulated server has the quest unfinished, so the hand
  // request that follows is refused.
  const reached = { templateId: 20000020, id: 900, status: 5, num: 1 };
  game.answer(3601, reached);
  game.answer(3601, reached);
  const hands = () => game.calls.filter((call) => call[1] === 'hand').length;
  expect(hands()).toBe(1);
  await game.settle();
  expect(game.shown('TipsView.showAlert')).toEqual([['任務尚未完成']]);
  // Goes out only because the refusal has ended the first request; the count rises from 1 to 2.
  quests().hand(20000020);
  expect(hands()).toBe(2);
});

it('asks by a new login whether a place has counted when the answer got lost', async () => {
  const game = await playGame('new', QuestsService);
  game.world.step(() => take(game.player, 10000020));
  await game.settle();
  game.world.faults.aim('loseAnswer', 'clientCheck');
  // In the first round the answer is lost and the clock moves on 16 seconds; the second sends the
  // same report again. The last call must then be a login.
  for (const wait of [16_000, 0]) {
    quests().clientCheck('pveScene', [1005]);
    await game.settle();
    clock.advance(wait);
    await game.settle();
  }
  expect(game.calls.at(-1)!.slice(0, 2)).toEqual(['accountRO', 'loginDevice']);
});

it('reports minutes of online time until the server has counted them, and never again', async () => {
  const game = await playGame('player', QuestsService);
  const minutes = () => [71000010, 71000020].map((id) => GameData.questsData.questsDic![id].status);
  // Moves the world's time by ms, then the client's clock by 10 seconds, and returns both statuses
  // with the number of calls made so far. That number runs on: [5, 4, 2] after [5, 4, 1] means one
  // more call.
  const wait = async (ms: number) => {
    game.world.advance(ms);
    await game.settle();
    clock.advance(10_000);
    await game.settle();
    return [...minutes(), game.calls.length];
  };
  expect(await wait(0)).toEqual([4, 4, 0]);
  expect(await wait(61_000)).toEqual([5, 4, 1]);
  expect(await wait(0)).toEqual([5, 4, 1]);
  // The refused report leaves the second quest at 4, so the next wait sends it again, with no more
  // time needed in the world.
  game.world.faults.refuse('', 'clientCheck');
  expect(await wait(61_000)).toEqual([5, 4, 2]);
  expect(await wait(0)).toEqual([5, 5, 3]);
  expect(await wait(0)).toEqual([5, 5, 3]);
  GameData.questsData.questsDic![71000020].status = 4; // as after a lost answer: the server has nothing more to say
  expect([await wait(0), await wait(0)]).toEqual([4, 5].map((calls) => [5, 4, calls]));
});

it.each([4, 6])(
  'begins a quest of status %i anew with nothing done for it, though its record says nothing of that',
  async (status) => {
    const game = await playGame('player', QuestsService);
    const [templateId] = GameData.questsData.dailyQuestsList.map((quest) => quest.templateId);
    // Leaves 3 steps and a collected point behind. The next record gives only a status, and the
    // old values must not survive it.
    game.answer(3601, { templateId, status, num: 3, collectPointIds: [7] });
    game.answer(3601, { templateId, status: 4 });
    expect(GameData.questsData.questsDic![templateId]).toMatchObject({ status: 4, num: 0, collectPointIds: [] });
  },
);

it.each([
  [true, 1],
  [false, 0],
])('tells of a reached daily quest only when its page is open: %s', async (isOpen, count) => {
  const game = await playGame('player', QuestsService);
  GameData.featureData.getFeature(FeatureId.DAILY_QUESTS).open = isOpen;
  game.world.step(() => progress(game.player, 'questsFinish'));
  await game.settle();
  const tips = game.shown('TipsView.showAchieveTipView');
  // Other quests may be reached by the same step, so only the tips for this one are counted.
  expect(tips.filter(([{ templateId }]) => templateId === 71000040)).toHaveLength(count);
});

it('has chapters, dreams and memories where the server has nothing to tell', async () => {
  await playGame('player', QuestsService);
  const { questsSeeInfoData, questsDreamData, dreamWakeData } = GameData;
  // No answer arrives between dropping the data and reading the lists, so what they hold was built
  // by onInitialize alone.
  quests().onUninitialize();
  questsSeeInfoData.dropData();
  questsDreamData.dropData();
  dreamWakeData.dropData();
  quests().onInitialize();
  const lists = [questsSeeInfoData.chapterList, questsDreamData.dreamInfoList, dreamWakeData.nodeList];
  expect(lists.map((list) => list.length > 0)).toEqual([true, true, true]);
});
