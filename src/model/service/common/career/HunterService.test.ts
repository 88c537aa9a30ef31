/*
 * Plays hunts and bow activation against a simulated world and compares what `HunterService`
 * leaves in `hunterInfo`, in the item counts and in its notifications. `hunt` brings a test to the
 * point where the first wave stands in the field; `shoot` and `hit` then play single shots.
 * Requests are answered while the game settles, so a test settles before it looks at a result.
 * `heard` collects the names of the notifications in the order in which they come, and `news`
 * reads them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { resumeGames } from '@/component/scene/resumeGames';
import { GameConfig } from '@/conf/GameConfig';
import { HUNTER_COIN } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGameIn } from '../../../../../world/playGame';
import { CareerService } from './CareerService';
import { HunterService } from './HunterService';

/**
 * Keys of `allHuntGroundMap`. `hunt` treats the last one differently: there it leaves the bow
 * alone.
 */
const [WOOD, SLOPE, CONTEST] = [101, 102, 201];

/**
 * Taken once for all tests, so they rely on a login filling these same objects again and not
 * replacing them.
 */
const { careerData, itemData } = GameData;
const { hunterInfo } = careerData;
/**
 * Looked up at each call, because the service is handed to `playGameIn` in `beforeEach`, long
 * after this line has run.
 */
const hunter = () => Facade.getService(HunterService);

let game: Awaited<ReturnType<typeof playGameIn>>;
const heard = vi.fn();
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  heard.mockClear();
  // The record tip compares the server's time with this one, so it is set before the login, where
  // that comparison is first made.
  GameData.setLocalValue('huntLogTime', 0);
  game = await playGameIn({ terse: true }, 'player', ItemService, CareerService, HunterService);
  for (const name of [
    'HUNT_ARROW',
    'HUNT_END',
    'HUNT_FLEE',
    'HUNT_KILL_PREY',
    'HUNT_REFRESH_PREY',
    'HUNT_RESTORED',
  ] as const) {
    // Passes on the name alone: the tests can tell which notifications came and in what order, but
    // not what they carried.
    Facade.addNotify(name, heard, () => heard(name));
  }
});
const news = () => heard.mock.calls.map(([name]) => name).splice(0);

/** Opens a hunt with its first wave, all of one kind. */
async function hunt(ground = WOOD, prey = 1, bow = 1) {
  // Must come before the wave is asked for, since it decides the kind of the next one.
  await game.press('career', '下一批獵物 (id)', String(prey));
  hunter().openHuntGameView(hunterInfo.allHuntGroundMap[ground]);
  // Opening the view chooses a bow itself, so the wish is set after it, and before `startHunt`,
  // which sends the bow in hand.
  if (ground !== CONTEST) hunterInfo.currentBow = bow;
  hunter().startHunt(hunterInfo.allHuntGroundMap[ground]);
  await game.settle();
  hunter().refreshPrey();
  await game.settle();
  // Drops what opening and the first wave have told, so that a test hears just its own events.
  heard.mockClear();
}
/**
 * Returns the whole `arrowList`, to which new arrows are appended. Its first entry is the arrow
 * just loosed only when none was in flight before.
 */
async function shoot() {
  game.world.advance(400);
  hunter().hunt();
  await game.settle();
  return hunterInfo.arrowList;
}
/**
 * The default is read anew at each call, so repeated calls work through the wave as dead prey
 * leave the list.
 */
async function hit(preyId = hunterInfo.preyList[0].id) {
  const [{ id }] = await shoot();
  hunter().hitPrey(id, preyId);
  await game.settle();
}

describe('a hunt', () => {
  it('counts its kills, and brings coins and experience when it ends', async () => {
    const [coins, { exp }] = [itemData.getItemNum(HUNTER_COIN), careerData.getCareerByType(2)!];
    const vitality = GameData.profile.getCd(CounterId.VITALITY).getValue();
    await hunt();
    // Fixed beforehand, because each kill shortens `preyList` and the last one calls for a new
    // wave.
    const wave = hunterInfo.preyList.length;
    for (let i = 0; i < wave; i++) await hit();
    // Killing the last prey makes the service ask for more. `hit` has settled for the kill, and
    // this one lets the wave arrive.
    await game.settle();
    // The last one of a wave is told of before the next wave comes.
    expect(news().slice(-2)).toEqual(['HUNT_KILL_PREY', 'HUNT_REFRESH_PREY']);
    expect([hunterInfo.comboNum, hunterInfo.preyInfoMap[1].num]).toEqual([wave, wave]);
    expect(Object.values(hunterInfo.preyAgeMap)).toEqual([wave]);
    // Kind 1 brings 2 coins a kill, and each shot takes one of 43 arrows: a wave of 5 would leave
    // 10 coins and 38 arrows.
    expect([hunterInfo.currentRes, hunterInfo.arrowNum]).toEqual([wave * 2, 43 - wave]);
    hunter().endHunt();
    await game.settle();
    expect([hunterInfo.huntFinishTime, hunterInfo.preyList, hunterInfo.arrowList]).toEqual([0, [], []]);
    expect(itemData.getItemNum(HUNTER_COIN)).toBe(coins + wave * 2);
    // `currentExp` still holds the experience from before the hunt, while the career itself has
    // already gained 36.
    expect([hunterInfo.currentExp, careerData.getCareerByType(2)!.exp]).toEqual([exp, exp + 36]);
    expect(GameData.profile.getCd(CounterId.VITALITY).getValue()).toBe(vitality - 5);
  });

  it('wounds what takes several hits, and forgets the combo with a miss', async () => {
    await hunt(SLOPE, 2);
    // The same object serves after the hit, as `setHitPrey` changes its `hp` in place.
    const [prey] = hunterInfo.preyList;
    await hit();
    expect([prey.hp, prey.maxHp, hunterInfo.comboNum]).toEqual([1, 2, 1]);
    const [{ id }] = await shoot();
    hunter().missPrey(id);
    await game.settle();
    expect([hunterInfo.comboNum, hunterInfo.arrowList]).toEqual([0, []]);
  });

  it('looses three arrows for one', async () => {
    await hunt(WOOD, 1, 2);
    const arrows = await shoot();
    // One shot takes one arrow from the supply, 43 to 42, though three fly.
    expect([arrows.map(({ spread }) => spread), hunterInfo.arrowNum]).toEqual([[-15, 0, 15], 42]);
    // Two arrows in one demon: the second finds nobody.
    const [prey] = hunterInfo.preyList;
    for (const { id } of arrows) hunter().hitPrey(id, prey.id);
    await game.settle();
    // All three arrows were aimed at the same prey: one kill is paid, and yet each arrow leaves
    // the list.
    expect([hunterInfo.currentRes, hunterInfo.arrowList]).toEqual([2, []]);
  });

  it('brings the next wave when the last demon has fled', async () => {
    await hunt();
    for (const { id } of hunterInfo.preyList) hunter().attackedByPrey(id);
    await game.settle();
    await game.settle();
    // `setAttackedByPrey` asks for the wave before it tells of the flight, but the wave needs an
    // answer first, so `HUNT_FLEE` is heard earlier.
    expect(news().slice(-2)).toEqual(['HUNT_FLEE', 'HUNT_REFRESH_PREY']);
  });

  // Pairs of an age and the class it counts under, just below and exactly at a border. 999 goes
  // under 100 because the lowest class begins at 0 but bears that number.
  it.each([
    [999, 100],
    [1000, 1000],
    [999_999, 10_000],
    [1_000_000, 1_000_000],
  ])('counts an age of %i under %i', async (age, under) => {
    await hunt();
    // Changing the client's copy is enough, since `setKillPrey` sorts by the age of the prey it
    // holds.
    Object.assign(hunterInfo.preyList[0], { age });
    await hit();
    expect(hunterInfo.preyAgeMap).toEqual({ [under]: 1 });
  });

  it('goes on after the line was cut, with what is still there', async () => {
    await hunt(SLOPE, 2);
    await hit();
    const { arrowNum, preyList } = hunterInfo;
    // With the lock set, a restored hunt is announced by `HUNT_RESTORED`; without it the service
    // would open the screen instead.
    hunterInfo.gameLock = true;
    hunter().checkHunterOnline();
    await game.settle();
    expect(news()).toContain('HUNT_RESTORED');
    expect([hunterInfo.arrowNum, hunterInfo.preyList.length]).toEqual([arrowNum, preyList.length]);
    // The prey is built anew from the server's record, so the one hit point left after the wound
    // is now its maximum as well.
    expect(hunterInfo.preyList[0]).toMatchObject({ hp: 1, maxHp: 1 });
  });

  it('goes on for a player who has left the game meanwhile', async () => {
    await hunt();
    const { huntFinishTime } = hunterInfo;
    await game.logInAnew();
    resumeGames();
    await game.settle();
    // No lock is set here, so the service opens the screen itself, with the finish time that the
    // server still knows.
    expect([hunterInfo.huntFinishTime, game.opened.at(-1)?.[0]]).toEqual([huntFinishTime, 'HunterGameCmd']);
  });

  it('has demons at once when the end of the last one was lost', async () => {
    await hunt();
    // The server ends the hunt, but the client never hears of it and keeps its field and its open
    // requests.
    game.world.faults.aim('loseAnswer', 'endHunt');
    hunter().endHunt();
    await game.settle();
    // The field goes on meanwhile, and its last demon calls for the next wave.
    hunter().refreshPrey();
    hunter().checkHunterOnline();
    await game.settle();
    expect(hunterInfo.huntFinishTime).toBe(0);
    await hunt();
    // Works because `clearHunt` has forgotten the unanswered requests; a `refreshPrey` still noted
    // as asked would keep this hunt from asking for its wave.
    expect(hunterInfo.preyList.length).toBeGreaterThan(0);
  });

  it('is settled by the server when nobody ends it, and lets the scenes ask no more', async () => {
    await hunt();
    // This pair of values leads the answer without a hunt into the branch that releases
    // `checkLock`.
    Object.assign(hunterInfo, { checkLock: true, gameLock: false });
    game.world.advance(60_000);
    await game.settle();
    expect(news()).toContain('HUNT_END');
    hunter().checkHunterOnline();
    await game.settle();
    expect(hunterInfo.checkLock).toBe(false);
  });
});

it('hunts in the contest with its one bow, for points and not for coins', async () => {
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', 'a1007');
  const coins = itemData.getItemNum(HUNTER_COIN);
  await hunt(CONTEST);
  // `openHuntGameView` has put the contest's bow in hand, whatever the player carried before.
  expect(hunterInfo.currentBow).toBe(4);
  expect((await shoot())[0].getTemplate().id).toBe(4);
  hunter().hitPrey(hunterInfo.arrowList[0].id, hunterInfo.preyList[0].id);
  await game.settle();
  expect(hunterInfo.currentRes).toBe(GameConfig.getPreyTemplate(1)!.baseScore);
  hunter().endHunt();
  await game.settle();
  expect(itemData.getItemNum(HUNTER_COIN)).toBe(coins);
  hunter().openHuntGameView(hunterInfo.allHuntGroundMap[WOOD]);
  // The contest bow must not stay in hand on an ordinary ground.
  expect(hunterInfo.currentBow).toBe(1);
});

it('activates the bow whose materials are there', async () => {
  const bows = () => hunterInfo.bowList.map(({ actived, available }) => [actived, available]);
  const byId = () => [1, 2, 3, 4].map((id) => hunterInfo.bowDic[id]).map((bow) => [bow.actived, bow.available]);
  // Bows 1 to 4: two are active, the third can be paid for, the fourth neither.
  expect(byId()).toEqual([
    [true, false],
    [true, false],
    [false, true],
    [false, false],
  ]);
  // `checkHunterTip` adds the available bows into this number, so activating one lowers it by 1.
  const dots = () => GameData.featureData.getFeature(1003060201).displayTipNum;
  const before = dots();
  hunter().activeHunterBow(3);
  // The second request goes out while the first is unanswered, and must neither cost materials nor
  // count again.
  hunter().activeHunterBow(3);
  await game.settle();
  expect([byId()[2], dots(), itemData.getItemNum(200100002)]).toEqual([[true, false], before - 1, 47]);
  expect(bows()).toHaveLength(4);
});
