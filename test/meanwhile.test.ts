// What happens by itself, or comes late, leaves the player with what he reads, chooses or waits for.
import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView } from '@/core/ui';
import { type Callback, loader, runCallback } from '@/engine';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { TabContext } from '@/model/meta/TabContext';
import { ApexTeamService } from '@/model/service/activity/tournament/ApexTeamService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { isEngaged } from '@/model/service/common/quests/stage';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { CircleExchangeView } from '@/modules/activity/circle/exchange/CircleExchangeView';
import {
  type BoxTurntableCmd,
  CircleActivityCmd,
  ContestExchangeCmd,
  FestivalCmd,
  RevelCmd,
} from '@/modules/activity/commands';
import { ClanGuardCmd } from '@/modules/clan/commands';
import { GuardGrid } from '@/modules/clan/guard/GuardGrid';
import { ownClan } from '@/modules/clan/members';
import { BagCmd, MailCmd, RankTypeCmd, TrainFormationCmd, VipCmd } from '@/modules/common/commands';
import { RankTypeViewMediator } from '@/modules/common/rank/RankTypeViewMediator';
import { FundGiftView } from '@/modules/common/vip/fund/FundGiftView';
import { ServerInfoCmd } from '@/modules/login/commands';
import { FishGameBaseView } from '@/modules/major/career/fisher/game/FishGameBaseView';
import { FishGameCmd, MajorCmd, UniversalGroupListCmd, WarriorWeaponReplaceCmd } from '@/modules/major/commands';
import { DevilMirageView } from '@/modules/major/warrior/devil/mirage/DevilMirageView';
import { AirWarCmd, ArenaAwardPreviewCmd } from '@/modules/pve/commands';
import { PveSceneViewMediator } from '@/modules/pve/scene/PveSceneViewMediator';
import { ArenaAwardPreviewView } from '@/modules/pve/trial/arena/ArenaAwardPreviewView';
import { TowerPointInfoView } from '@/modules/pve/trial/trialtower/TowerPointInfoView';
import { holdAnswers } from './holdAnswers';
import { type Game, play } from './play';
import { heroOf, sceneOf, soon, talk, untilFree } from './sluice';

const TALK = 1001000201;
const PEARL = 34000002;
const POWER_RANK = 3;
const TO_REEDS = 10010001;
const SCALE_MAN = 10010002;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

const opened = (name: string) => Facade.getMediators().filter((one) => one.constructor.name === `${name}ViewMediator`);

const endFight = () => Facade.getService(FightService).playEnd(GameData.fightData.fight!);
const startTalk = () => Facade.getService(QuestsStoryService).startDialogue(DialogueContext.create([TALK]));

const reconnect = (game: Game) => game.reconnect();
async function midnight(game: Game) {
  game.world.advance(game.world.clock.untilMidnight() + 1000);
  await game.pass(2000);
}

it.each([
  ['news', () => GameData.arenaData.update()],
  ['a lost line', reconnect],
  ['midnight', midnight],
])('shows the arena awards of the chosen page, where they were read, after %s', async (_, happens) => {
  const game = await play('player');
  await game.press('停用功能', '10050104');
  await game.open(ArenaAwardPreviewCmd);
  const [{ tabBox, tipLabel, awardList }] = game.all(ArenaAwardPreviewView);
  await game.tap(tabBox);
  awardList.scrollTo(0);
  const page = () => [tipLabel.text, awardList.vScrollBar?.value];
  const before = page();
  expect(before[0]).toContain('每日');
  await happens(game);
  await game.rest(1000);
  expect(page()).toEqual(before);
});

it.each([
  ['a lost line', reconnect],
  ['midnight', midnight],
])('shows the days of a fund that were read after %s', async (_, happens) => {
  const game = await play('player');
  await game.open(VipCmd, new TabContext(GameData.featureData.getFeature(91010802)));
  const [{ dayPanel }] = game.all(FundGiftView);
  dayPanel.scrollTo(0, 400);
  const before = dayPanel.vScrollBar!.value;
  await happens(game);
  await game.rest(1000);
  expect([before > 0, dayPanel.vScrollBar!.value]).toEqual([true, before]);
});

it('shows a floor of the exchange that has opened elsewhere at once, and not after the next purchase', async () => {
  const game = await play('player');
  const { circleExchanges } = GameData.profile.activityData;
  Object.assign(circleExchanges, { circleExchangeUnlock: 3, newFloorUnlock: true });
  await game.open(CircleActivityCmd, GameData.featureData.getFeature(3100806));
  await game.until(() => game.all(CircleExchangeView).length);
  expect([circleExchanges.newFloorUnlock, game.text]).toEqual([false, expect.stringContaining('第三層')]);
});

it('keeps the choice of a partner open when another room has its answer', async () => {
  const game = await play('player');
  await game.open(TrainFormationCmd, 1003);
  const answer = async (templateId: number) => {
    const [{ formId }] = GameData.warriorData.getTrainWarriors();
    game.player.push(30012, { templateId, formId, unlock: true, endTime: 9e15, award: null });
    await game.rest();
    return opened('TrainFormation').length;
  };
  expect([await answer(1004), await answer(1003)]).toEqual([1, 0]);
});

it("keeps the choice of a weapon open when another hero's has its answer", async () => {
  const game = await play('player');
  const [own, other] = [101, 223].map((id) => GameData.warriorData.getWarrior(id)!);
  await game.open(WarriorWeaponReplaceCmd, own);
  const weapons = Facade.getService(WeaponService);
  const open = [];
  for (const { templateId } of [other, own]) {
    const weapon = [own, other].find((one) => one.templateId !== templateId)!.gear.weaponItem!;
    weapons.equip(weapon.id, templateId);
    await game.rest();
    open.push(opened('WarriorWeaponReplace').length);
  }
  expect(open).toEqual([1, 0]);
});

it('keeps a list of presets open that was opened after another one was used', async () => {
  const game = await play('player');
  const list = () => game.open(UniversalGroupListCmd, { formationType: 0, isFight: false });
  await list();
  const release = holdAnswers();
  await game.tap('使用');
  opened('UniversalGroupList').forEach(Facade.removeMediator, Facade);
  await list();
  const late = release();
  await game.rest();
  expect([late > 0, opened('UniversalGroupList').length]).toEqual([true, 1]);
  await game.tap('使用');
  await game.rest();
  expect(opened('UniversalGroupList').length).toBe(0);
});

it('asks no more about beasts whose levels another officer has exchanged', async () => {
  const game = await play();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(70010405));
  const [a, b] = guardsOf(ownClan()).guardList;
  for (const guard of [a, b]) {
    await game.tap(game.all(GuardGrid)[0].grid.findCell(({ item }) => item === guard)!);
  }
  await game.tap('經驗轉換');
  expect(game.text).toContain('互換兩隻守護獸的等級');
  await game.press('盟友轉換等級');
  expect(game.shows('yesBtn')).toBe(false);
});

it('opens a second lucky box when the turntable of the first has closed', async () => {
  const game = await play('player', { whole: true });
  for (const _ of [1, 2]) await game.press('送來寶箱');
  const shown = [];
  for (const _ of [1, 2, 3]) {
    const [turntable] = opened('BoxTurntable');
    shown.push(!!turntable);
    if (turntable) Facade.removeMediator(turntable);
    await game.pass(1000);
  }
  expect(shown).toEqual([true, true, false]);
});

it('lets a second lucky box wait for a talk that begins while its pictures are on their way', async () => {
  const game = await play('player', { whole: true });
  for (const _ of [1, 2]) await game.press('送來寶箱');
  const awaited = vi.spyOn(loader, 'awaitedBy').mockReturnValue(['chest']);
  Facade.removeMediator(opened('BoxTurntable')[0]);
  await game.pass(1000);
  startTalk();
  awaited.mockRestore();
  await game.pass(3000);
  expect([opened('Dialogue').length, opened('BoxTurntable').length]).toEqual([1, 0]);
  Facade.removeMediator(opened('Dialogue')[0]);
  await game.until(() => opened('BoxTurntable').length);
});

it.each([
  ['a lucky box', '送來寶箱', 'BoxTurntable'],
  ['a team-mate who wants to lead', '有人申請隊長', 'ApexAccusePrompt'],
  ['the cards of a tracking quest', '完成尋蹤任務', 'ElfTreasureResult'],
  ['the news of advanced tracking', '完成高級尋蹤的條件', 'ElfTreasureLevelResult'],
])('lets %s wait until the fight is over', async (_, happens, popup) => {
  const game = await play('player', { whole: true });
  Facade.getService(ApexTeamService).apexCreateTeam('霽月', 1);
  await game.pass(500);
  await game.press('三才隊伍滿員');
  await game.press('演示戰鬥', 'street');
  await game.until(() => GameData.fightData.fight);
  await game.press(happens);
  await game.pass(3000);
  expect(opened(popup)).toEqual([]);
  Facade.getService(FightService).playEnd(GameData.fightData.fight!);
  await game.until(() => opened(popup).length);
});

/** What opens until nothing does any more, each closed before the next. */
async function readAll(game: Game): Promise<string[]> {
  const read: string[] = [];
  while (game.app.popups.length) {
    const [top] = game.app.popups;
    read.push(top.constructor.name.replace(/View$/, ''));
    Facade.removeMediator(Facade.getMediators().find(({ viewComponent }) => viewComponent === top)!);
    await game.pass(1500);
  }
  return read;
}

it.each([
  ['talk', startTalk, () => Facade.removeMediator(opened('Dialogue')[0])],
  ['fight', (game: Game) => game.press('演示戰鬥', 'street'), endFight],
])('shows what happens during a %s afterwards, one after the other', async (_, begin, end) => {
  const game = await play('player', { whole: true });
  const { guData } = GameData;
  await begin(game);
  await game.until(isEngaged);
  await game.pass(1000);
  const open = game.app.popups.length;
  for (const skillId of [120002, 210004]) Service.receive(2501, { skillId, level: 1, notify: true });
  Service.receive(1483, { templateId: guData.recruitedList[0].templateId, mutate: true });
  Service.receive(1458, { eggId: 21, itemVO: { id: 1, templateId: JADE, num: 1 } });
  joins();
  Service.receive(2108, [{ id: JADE, num: 1 }]);
  await game.pass(3000);
  expect(game.app.popups).toHaveLength(open);
  end();
  await game.until(() => !isEngaged());
  await game.pass(1500);
  expect((await readAll(game)).sort()).toEqual([
    'AwardResult',
    'ElfTreasureEgg',
    'GuMutate',
    'MajorSkillLearn',
    'MajorSkillLearn',
    'WarriorRecruit',
  ]);
});

it.each<[string, shown: string, happens: (game: Game) => unknown]>([
  ['a hero joins', 'WarriorRecruit', joins],
  ['he reaches a level', 'MajorUpgrade', (game) => game.press('主角升級', '1')],
])('lets nobody speak to the player before he has seen that %s on his way', async (_, shown, happens) => {
  const game = await play('player', { whole: true });
  const show = () => opened(shown)[0];
  await untilFree(game);
  sceneOf(game).pathNpc(SCALE_MAN);
  expect(heroOf(game).path).toBeTruthy();
  await happens(game);
  await soon(game, show);
  await game.pass(6000);
  expect([!!show(), opened('NpcOption'), heroOf(game).action]).toEqual([true, [], 'stand']);
  Facade.removeMediator(show());
  await soon(game, () => opened('NpcOption').length);
});

it('lets a piece of the treasure map fly to its place before the next thing shows', async () => {
  const game = await play('player', { whole: true });
  startTalk();
  await game.until(isEngaged);
  await game.press('完成目前的線索');
  Service.receive(1458, { eggId: 21, itemVO: { id: 1, templateId: JADE, num: 1 } });
  await game.pass(3000);
  Facade.removeMediator(opened('Dialogue')[0]);
  await game.until(() => opened('OpenTreasureFragment').length);
  expect(opened('ElfTreasureEgg')).toEqual([]);
  await game.until(() => opened('ElfTreasureEgg').length);
});

function joins() {
  const [{ templateId }] = GameData.warriorData.unrecruitedList;
  Service.receive(2801, { warrior: { templateId }, show: true });
}

function findAntiques() {
  for (const { templateId } of GameData.collectionData.collectionItemList.filter(({ active }) => !active).slice(0, 2)) {
    Service.receive(47101, { collectionItem: { templateId } });
  }
}

it('shows new antiques in the middle of a talk, which is hidden meanwhile and goes on', async () => {
  const game = await play('player', { whole: true });
  startTalk();
  await game.until(isEngaged);
  await game.pass(1000);
  const talks = () => opened('Dialogue').map(({ viewComponent }) => viewComponent!.visible);
  findAntiques();
  for (const _ of [1, 2]) {
    await game.pass(2000);
    expect([opened('CollectionActive').length, talks()]).toEqual([1, [false]]);
    Facade.removeMediator(opened('CollectionActive')[0]);
  }
  await game.pass(2000);
  expect([opened('CollectionActive').length, talks()]).toEqual([0, [true]]);
});

it('shows new antiques after a fight', async () => {
  const game = await play('player', { whole: true });
  await game.press('演示戰鬥', 'street');
  await game.until(isEngaged);
  findAntiques();
  await game.pass(3000);
  expect(opened('CollectionActive')).toEqual([]);
  endFight();
  await game.pass(2000);
  expect(await readAll(game)).toEqual(['CollectionActive', 'CollectionActive']);
});

it('ends a fight that has brought a hero and a level: the level shows first', async () => {
  const game = await play('player', { whole: true });
  await game.press('勝利結果', '14 5 1');
  await game.until(() => GameData.fightData.fight);
  joins();
  await game.pass(3000);
  expect((await readAll(game)).slice(0, 3)).toEqual(['FightResultPveWin', 'MajorUpgrade', 'WarriorRecruit']);
  expect(GameData.fightData.fight).toBe(null);
});

/** The next script comes when the function that it gives is called. */
function holdScript(): () => void {
  let arrive: Callback = null;
  vi.spyOn(loader, 'loadScript').mockImplementationOnce((_, done) => {
    arrive = done;
  });
  return () => runCallback(arrive, true);
}

const startFight = (game: Game) => game.press('演示戰鬥', 'street');
async function endFightWithTalk(game: Game) {
  endFight();
  const arrive = holdScript();
  startTalk();
  await game.pass(1000);
  expect(opened('Mail')).toEqual([]);
  arrive();
  await talk(game);
}

it.each([
  ['a fight', 'Fight', startFight, endFight],
  ['a fight and the talk that follows', 'Fight', startFight, endFightWithTalk],
  ['a talk', 'Dialogue', startTalk, (game: Game) => talk(game)],
])('leaves %s to the player when a screen that he has asked for before is late', async (_, stage, begin, end) => {
  const game = await play('player', { whole: true });
  const arrive = holdScript();
  MailCmd.start();
  await game.pass(500);
  const isWaiting = () => game.text.includes('正在載入');
  const waited = isWaiting();
  await begin(game);
  await game.until(() => opened(stage).length);
  expect([waited, isWaiting()]).toEqual([true, false]);
  arrive();
  await game.pass(1000);
  expect(opened('Mail')).toEqual([]);
  await end(game);
  await game.until(() => opened('Mail').length);
});

it('shows that a scene is known whole after the words that are about to come', async () => {
  const game = await play('player', { whole: true });
  GameData.pveData.showClearance = true;
  Facade.getService(PveSceneService).checkPveClearance();
  const arrive = holdScript();
  startTalk();
  await game.pass(1000);
  expect(opened('PveClearance')).toEqual([]);
  arrive();
  await talk(game);
  await soon(game, () => opened('PveClearance').length);
});

it('tells after a fight what it was about to tell when the fight began', async () => {
  const game = await play('player', { whole: true });
  const arrive = holdScript();
  startTalk();
  await startFight(game);
  await game.until(() => opened('Fight').length);
  arrive();
  await game.pass(1000);
  expect(opened('Dialogue')).toEqual([]);
  endFight();
  await game.until(() => opened('Dialogue').length);
});

it('keeps a question that was open when a fight began until it is over', async () => {
  const game = await play('player', { whole: true });
  AlertView.alert(AlertContext.onlyWay('報名獎勵', null, '領取'));
  await game.pass(500);
  const isSeen = () => game.text.includes('報名獎勵');
  const before = isSeen();
  await game.press('演示戰鬥', 'street');
  await game.until(() => opened('Fight').length);
  expect([before, isSeen()]).toEqual([true, false]);
  endFight();
  await game.until(isSeen);
});

it.each([
  ['two', 2, [2, 4]],
  ['three', 3, [2, 3, 5, 6]],
])('opens all lucky boxes after the bag, when %s came with each of two turntables', async (_, count, all) => {
  const game = await play('player', { whole: true });
  const close = async (name: string) => {
    opened(name).forEach(Facade.removeMediator, Facade);
    await game.pass(1000);
  };
  await game.open(BagCmd);
  for (const _ of [1, 2]) {
    for (let i = 0; i < count; i++) await game.press('送來寶箱');
    await close('BoxTurntable');
  }
  expect(opened('BoxTurntable')).toEqual([]);
  await close('Bag');
  const shown = [];
  for (let [next] = opened('BoxTurntable'); next; [next] = opened('BoxTurntable')) {
    shown.push((next.command as BoxTurntableCmd).context.box.id);
    await close('BoxTurntable');
  }
  expect(shown).toEqual(all);
});

it('shows nothing of the lucky boxes any more to whoever logs out in mid-spin', async () => {
  const game = await play('player', { whole: true });
  for (const _ of [1, 2]) await game.press('送來寶箱');
  await game.pass(2000);
  await game.tap('openBtn');
  ServerInfoCmd.start();
  await game.pass(2000);
  expect(opened('ServerInfo').length).toBe(1);
  expect([opened('BoxTurntable'), AwardResultView.isShown()]).toEqual([[], false]);
});

it('closes the question how many with the contest', async () => {
  const game = await play('player');
  await game.open(ContestExchangeCmd);
  await game.tap('15');
  expect(opened('ContestExchangeItem').length).toBe(1);
  await game.press('結束活動', 'a1005');
  expect(opened('ContestExchangeItem')).toEqual([]);
});

it('explores a mirage on after the way up', async () => {
  const game = await play('player', { whole: true });
  await game.world.step(() =>
    game.player.bag.give([
      { id: 34000003, num: 50 },
      { id: PEARL, num: 5000 },
    ]),
  );
  Facade.getService(FeatureService).openFeature(1004010401);
  await game.rest(1500);
  if (game.shows('okBtn')) await game.tap('okBtn');
  const [view] = game.all(DevilMirageView);
  const pearls = () => GameData.itemData.getItemNum(PEARL);
  const before = pearls();
  await game.tap('自動探索');
  await game.until(() => pearls() < before);
  // Between two steps.
  game.wait(500);
  await game.tap(view.activeBtn);
  await game.pass(2000);
  const held = pearls();
  await game.pass(5000);
  expect(view.mirage.isOnTop || pearls() < held).toBe(true);
});

it('offers no fight on a floor of the tower whose guard has fled', async () => {
  const game = await play('player', { whole: true });
  await game.press('試煉塔', '26');
  await game.tapInTurn('試煉', '試煉之地', '試煉塔', '挑戰', '挑戰');
  await game.waitForText('恭喜您戰勝');
  expect(game.all(TowerPointInfoView)).toEqual([]);
});

it('leads nobody away from the water whose line is out', async () => {
  const game = await play('player', { whole: true });
  await game.open(FishGameCmd, GameData.careerData.fisherInfo.allFishGroundMap[101]);
  const [view] = game.all(FishGameBaseView);
  // His figure has no pictures here.
  Object.defineProperty(view.angler, 'isReady', { value: true });
  await game.tapInTurn('startBtn', 'bagBtn', '出售');
  expect([view.isStartFish, view.destroyed]).toEqual([true, false]);
});

it('shows what was asked for in place of the air war, and not the hall again', async () => {
  const game = await play('player');
  await game.open(FestivalCmd, FeatureId.FESTIVAL_AIR_WAR);
  await game.open(AirWarCmd, 1002);
  await game.open(MajorCmd);
  await game.rest(1000);
  expect(['AirWar', 'Festival', 'Major'].map((name) => opened(name).length)).toEqual([0, 0, 1]);
});

it('tells who leads the revel, whatever list was looked at meanwhile', async () => {
  const game = await play('player');
  const [rank, shop] = ['feature2300103', 'feature2300104'];
  await game.open(RevelCmd);
  await game.tapInTurn(rank);
  await game.open(RankTypeCmd, POWER_RANK);
  Facade.removeMediatorByType(RankTypeViewMediator);
  await game.tapInTurn(shop, rank);
  expect(game.text).not.toContain('虛位以待');
});

it('marks the page that the player opens while his hero walks into the next scene', async () => {
  const game = await play('player', { whole: true });
  const scene = () => Facade.getMediators().find((one) => one instanceof PveSceneViewMediator)?.viewComponent;
  await game.until(scene);
  scene()!.pathNpc(TO_REEDS);
  await game.until(() => scene()?.scene?.templateId === 1005);
  await game.tap('試煉');
  await game.until(() => !scene()!.role!.roleData!.locked);
  await game.rest();
  expect([opened('Trial').length, GameData.featureData.selectedNavigate]).toEqual([1, 1005]);
});
