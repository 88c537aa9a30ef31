/*
 * Plays the weapon hunt against a simulated game world and checks what the client's data and red
 * dots show afterwards. Most tests send requests through the service and let the game settle;
 * others feed single server answers in with game.answer to reach rare shapes of data. Each test
 * gets a freshly played game, while the data objects are taken once from GameData and shared. The
 * expected numbers therefore rest on the state that the world gives its player at the start.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Channel } from '@/conf/ChannelConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { WEAPON_ORE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { DateUtil } from '@/utils/DateUtil';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { scenesOf } from '../../../../../world/features/pve/scenes';
import { progress } from '../../../../../world/features/quests/quests';
import { linesFor } from '../../../../../world/features/social/chat';
import { BIG, todaysMines } from '../../../../../world/features/weapon/mines';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { OpenWeaponService } from './OpenWeaponService';

const { openWeaponData: hunt, profile, featureData } = GameData;
const service = () => Facade.getService(OpenWeaponService);
const tips = (id: number) => featureData.getFeature(id).displayTipNum;

let game: Awaited<ReturnType<typeof playGame>>;
const player = () => game.world.online[0];
const ore = () => player().bag.count(WEAPON_ORE);
/**
 * The argument of the latest award window; earlier ones from the same test are passed over.
 */
const awards = () => game.shown('AwardResultView.alert').flat().at(-1) as any;

beforeEach(async () => {
  vi.restoreAllMocks();
  game = await playGame('player', OpenWeaponService, QuestsService, ActivityService, ShopService);
  // The client reads the world's clock, so advancing that clock also moves the client's waiting
  // times.
  vi.spyOn(DateUtil, 'now').mockImplementation(() => game.world.clock.now());
  await game.settle();
});

it('lets each mine be dug once, where it lies, and a big one be told of', async () => {
  const mine = todaysMines(game.world).find(({ type }) => type === BIG)!;
  expect([hunt.getMineList().length, hunt.mineRecordList.length, tips(FeatureId.OPEN_WEAPON_MINES)]).toEqual([8, 1, 1]);
  // From a scene where the mine doesn't lie, digging must leave no record.
  scenesOf(player()).scene = 1007;
  service().pickMine(mine.id);
  await game.settle();
  expect(hunt.mineRecordObject[mine.id]).toBeUndefined();

  scenesOf(player()).scene = hunt.mineObject[mine.id].getPointTemplate().scene;
  const before = ore();
  service().pickMine(mine.id);
  await game.settle();
  // The dig brings 80 ore, and the dug mine comes first in the list of available records.
  expect([
    ore() - before,
    profile.getCd(CounterId.MINE_DIGS).getValue(),
    hunt.getMineRecordAvailableList()[0].mineId,
  ]).toEqual([...[80, 4, mine.id]]);
  expect(awards()).toMatchObject({ content: '恭喜開採到了天外玄鐵，可以分享位置給他人', showShare: true });

  service().doShareToFriend(GameData.relationData.friendList[0].profileId, mine.id);
  // Sharing just now blocks another share; after the clock has moved by 10_000 it is allowed
  // again.
  expect(service().checkShare()).toBe(false);
  game.world.clock.advance(10_000);
  expect(service().checkShare()).toBe(true);
  // The share to the world channel calls the server's method directly, so the client's waiting
  // time plays no part in it.
  player()
    .world.remotes.all('methods')
    .find(({ shareMine }) => shareMine)!
    .shareMine(player(), mine.id, Channel.WORLD);
  await game.settle();
  expect(linesFor(player()).at(-1)?.content).toContain(`openMinePath,${mine.id}`);

  // The walk itself is replaced, as the test just asks whether the chat link passes on the right
  // mine.
  const walk = vi.spyOn(Facade.getService(QuestsPathService), 'startPath').mockReturnValue(true);
  TextUtil.followLink(`openMinePath,${mine.id}`);
  expect(walk.mock.lastCall).toEqual(['openMinePath', mine.id]);
});

it('opens the next floor with what is spent', async () => {
  expect(hunt.exchangeFloorList.map(({ unlock }) => unlock)).toEqual([true, true, false, false, false]);
  expect(tips(FeatureId.OPEN_WEAPON_EXCHANGE)).toBe(8);
  // Both must be refused: 21 is above the limit of exchange 104, which has 19 left after one is
  // bought, and 301 is still locked.
  service().exchange(104, 21);
  service().exchange(301, 1);
  await game.settle();
  expect(hunt.exchangeMap[104].bought).toBe(0);
  service().exchange(104, 1);
  await game.settle();
  // The spending has reached the next floor, but the floor stays shut in the list until
  // showNewFloors is called.
  expect([hunt.newFloorUnlock, hunt.exchangeFloorList[2].unlock, hunt.exchangeMap[104].left]).toEqual([
    true,
    false,
    19,
  ]);
  service().showNewFloors();
  expect(hunt.exchangeMap[301].isUnlock()).toBe(true);
});

it('pays the days that are reached, and free packs', async () => {
  expect([tips(FeatureId.OPEN_WEAPON_LOGINS), tips(FeatureId.OPEN_WEAPON_GIFTS)]).toEqual([3, 3]);
  // Three days are reached, so day 4 is refused and day 3 is paid. The dot falls from 3 to 2, and
  // the free pack lowers its own dot likewise.
  service().receiveOpenWeaponDailyLogin(4);
  service().receiveOpenWeaponDailyLogin(3);
  service().buyOpenWeaponGift({ id: 8601 } as never);
  await game.settle();
  expect([hunt.dailyLoginReceived, tips(FeatureId.OPEN_WEAPON_LOGINS), tips(FeatureId.OPEN_WEAPON_GIFTS)]).toEqual([
    [3],
    2,
    2,
  ]);
});

it('counts the days of another run from its start, and has its first floor open before anything was spent', () => {
  // The activity passes through status 1 before it starts with status 2 and a new launch time.
  game.answer(1301, { id: 3026, status: 1 });
  hunt.dailyLoginReceived = [];
  game.answer(1301, { id: 3026, status: 2, launchTime: game.world.clock.now() });
  // The launch lies at the present moment, and that day already counts as the first.
  expect(hunt.dailyLoginTotalDay).toBe(1);
  // Even with 0 as the unlocked floor, the first one must be open.
  game.answer(44002, { openWeaponExchangeUnlock: 0 });
  expect(hunt.exchangeFloorList.map(({ unlock }) => unlock)).toEqual([true, false, false, false, false]);
});

it('raises the pass by experience, jade and money', async () => {
  expect([hunt.openWeaponPassLevel, hunt.openWeaponPassExp, tips(FeatureId.OPEN_WEAPON_PASS_AWARDS)]).toEqual([
    12, 40, 3,
  ]);
  expect(hunt.passQuestsList).toHaveLength(6);
  // At level 12 the award of level 10 can be taken and that of level 13 can't, so 10 ends up last
  // in the list.
  service().receiveLevelPassAward(10);
  service().receiveLevelPassAward(13);
  await game.settle();
  expect(hunt.openWeaponPassBaseReceives.at(-1)).toBe(10);
  service().buyPassLevel(1);
  await game.settle();
  expect([hunt.openWeaponPassLevel, tips(FeatureId.OPEN_WEAPON_PASS_AWARDS)]).toEqual([13, 0]);

  // The quest's progress is made in the world, and the dot shows 1 until the quest is handed in.
  game.world.step(() => progress(player(), 'weaponForge'));
  await game.settle();
  expect(tips(FeatureId.OPEN_WEAPON_PASS_QUESTS)).toBe(1);
  Facade.getService(QuestsService).hand(77000350);
  await game.settle();
  // Handing in adds 50 experience, from 40 to 90, which isn't enough for another level.
  expect([hunt.openWeaponPassLevel, hunt.openWeaponPassExp, tips(FeatureId.OPEN_WEAPON_PASS_QUESTS)]).toEqual([
    13, 90, 0,
  ]);
});

it('keeps what an exchange leaves out, and begins another run with nothing', () => {
  const { openWeaponExchanges: record } = profile.activityData;
  const exchanged = () => [record.openWeaponExchangeConsume, record.openWeaponExchangeReceiveds[101]];
  game.answer(44001, { openWeaponExchangeConsume: 900, openWeaponExchangeReceiveds: { 101: 2 } });
  // A null field means no change here: 900 spent and 2 received must survive it.
  game.answer(44001, { openWeaponExchangeConsume: null, openWeaponExchangeReceiveds: null });
  expect([exchanged(), hunt.exchangeMap[101].bought]).toEqual([[900, 2], 2]);
  // A null answer as a whole is a reset: nothing spent or received, and the unlocked floor back at
  // 1.
  game.answer(44002, null);
  expect([exchanged(), hunt.exchangeMap[101].bought, record.openWeaponExchangeUnlock]).toEqual([[0, undefined], 0, 1]);
});

it('brings the awards of the high track, too, with a level that is bought after the high pass', () => {
  const brought = () => hunt.getLevelAwards(1).map(({ id }) => id);
  // Buying one level reaches the level after the current one, so that entry holds the awards to
  // expect.
  const { baseAward, highAward } = hunt.levelList.find(({ level }) => level === hunt.openWeaponPassLevel + 1)!;
  // Without the high pass just the base awards of that level come; with it, below, both tracks do.
  game.answer(44042, { passLevel: hunt.openWeaponPassLevel, buyHighPass: false });
  expect(brought()).toHaveLength(baseAward.length);
  game.answer(44042, { passLevel: hunt.openWeaponPassLevel, buyHighPass: true });
  expect(brought()).toEqual(expect.arrayContaining([...baseAward, ...highAward].map(({ id }) => id)));
});

it('keeps the level of the pass when only its experience comes', () => {
  const { openWeaponPassLevel: level } = hunt;
  // The answer has no passLevel, and the missing field must not wipe the level.
  game.answer(44043, { passExp: 70 });
  expect([hunt.openWeaponPassLevel, hunt.openWeaponPassExp]).toEqual([level, 70]);
});

it('takes a level also where the server leaves out the list of the high pass', () => {
  // The list of the high track is absent, and it must read as empty rather than undefined.
  game.answer(44040, { passBaseReceives: [1], awardList: [{ id: WEAPON_ORE, num: 5 }] });
  expect([hunt.openWeaponPassBaseReceives, hunt.openWeaponPassHighReceives]).toEqual([[1], []]);
  expect(awards().awardList).toHaveLength(1);
});

it('ends with everything gone, and sends what the ore has become', async () => {
  // The amount is noted before the end, as the letter must carry exactly as many of the item that
  // replaces the ore.
  const before = ore();
  await game.press('activity', '結束活動 (編號)', '3026');
  // Mines, pass level, login days and the ore in the bag are all gone, while the first exchange
  // floor stays open as at any start.
  expect([hunt.mineObject, hunt.openWeaponPassLevel, hunt.dailyLoginReceived, ore()]).toEqual([{}, 0, [], 0]);
  expect(hunt.exchangeFloorList.map(({ unlock }) => unlock)).toEqual([true, false, false, false, false]);
  expect(lettersOf(player())).toContainEqual(
    expect.objectContaining({ title: '神兵開鋒', attachment: [{ id: 70100001, num: before }] }),
  );
  // He has no screen of the hunt open.
  expect(game.shown('AlertView.alert')).toEqual([]);
});
