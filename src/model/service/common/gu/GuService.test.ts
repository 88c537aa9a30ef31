/*
 * Plays the gu features through a running game and compares two sides: what GuService leaves in
 * the client's GameData, and what the game's own player holds. Most tests send a request through
 * the service, wait for game.settle(), and then read gu, slots, flags and opened commands. The
 * wait matters because answers arrive later and the dots are recomputed through CallLater. Some
 * tests push an answer directly or change the player inside game.world.step(), to reach states
 * that no request here brings about.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import {
  CENTIPEDE,
  COIN,
  cardOf,
  DEW,
  DREAMER,
  FIREFLY,
  GILDED,
  MARROW,
  MOTH,
} from '../../../../../world/features/gu/kinds';
import { playGameIn } from '../../../../../world/playGame';
import { GuMotherService } from './GuMotherService';
import { GuService } from './GuService';

/**
 * The gap skips the third type, so HP is 4.
 */
const [ATT, PHY_DEF, , HP] = [1, 2, 3, 4];
const INK = 221;

const { guData, featureData, warriorData } = GameData;
const service = () => Facade.getService(GuService);
const gu = (id: number) => guData.guMap[id];
const hero = (id = INK) => warriorData.getWarrior(id)!;
/**
 * Index 0 is place 1: a gu linked at place 1 shows up as slots()[0]. An empty slot reads 0.
 */
const slots = (id?: number) => hero(id).gear.guList.map((slot) => slot.gu?.templateId ?? 0);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ItemService, GuService, WarriorService);
});

/**
 * Reads the flag that the service's activation check sets, so it tells whether that check has run
 * as much as whether a card is there.
 */
const isAnyDue = () => guData.guList.some((one) => one.hasFlag(Gu.FLAG_ACTIVE));
/**
 * Counts in the bag of the game's player, while cards() below reads the client's pack. Locked
 * cards count here too.
 */
const held = (id: number) => game.player.bag.count(id);
/**
 * The match is case-sensitive, so 'wash' does not count a 'saveWash'.
 */
const sent = (method: string) => game.calls.filter((call) => call.includes(method)).length;
const cards = () => GameData.itemData.getItemPack(Gu.PACK).getItemList();
const opened = (command: string) => game.opened.filter(([name]) => name === command).map(([, context]) => context);

describe('a gu', () => {
  it('is activated by its card, once, and strengthens every hero with its star', async () => {
    const { hp } = hero().getForm();
    const cards = held(cardOf(COIN));
    expect(isAnyDue()).toBe(true);
    // Two taps before any answer may cost one card only, and may open the activation once.
    service().active(gu(COIN));
    service().active(gu(COIN));
    await game.settle();
    expect([gu(COIN).activated, gu(COIN).star, held(cardOf(COIN))]).toEqual([true, 1, cards - 1]);
    expect(hero().getForm().hp).toBeGreaterThanOrEqual(hp);
    // COIN was the one gu due, so no flag is left once it is active.
    expect(isAnyDue()).toBe(false);
    expect(opened('GuActivateCmd')).toEqual([{ guId: COIN, handler: null, boneMode: false }]);
  });

  it('is marked for its card as soon as the list of gu opens', async () => {
    const { featureData } = GameData;
    // With the feature closed, the activation check returns before it marks anything, even though
    // the card is in the bag.
    const closed = vi.spyOn(featureData, 'isFeatureOpen').mockReturnValue(false);
    await game.logInAnew();
    expect(isAnyDue()).toBe(false);
    closed.mockRestore();
    // Opening the features has to reach the service's FEATURE_UPDATE listener, since nothing else
    // here asks for a new check.
    featureData.openFeatureList();
    await game.settle();
    expect(isAnyDue()).toBe(true);
  });

  it('has places for all its stars, also for those before the one that it begins with', () => {
    const stars = GameConfig.getGroup('guStar', 'guId', COIN);
    expect(gu(COIN).getTopStar()).toBe(stars.length);
    // Only the next lookup gets the list without its first two rows. Counting rows would then give
    // two stars too few.
    vi.spyOn(GameConfig, 'getGroup').mockReturnValueOnce(stars.slice(2));
    expect(gu(COIN).getTopStar()).toBe(stars.length);
  });

  it('can be paid with cards that lie in one stack', () => {
    const cards = GameData.itemData.getItemListFromPacks([Gu.PACK], cardOf(CENTIPEDE));
    const stack = cards.find(({ lock }) => !lock)!;
    const held = Gu.countHeld(stack.templateId);
    // Adds to one stack and makes no new one, so countHeld must sum the amounts and not count the
    // stacks.
    stack.num += 4;
    expect(Gu.countHeld(stack.templateId)).toBe(held + 4);
    // GameData is shared by the tests here, so the borrowed amount goes back.
    stack.num -= 4;
  });

  it('spends no locked card on a star', async () => {
    const { star } = gu(CENTIPEDE);
    const cards = game.player.bag.items.filter(({ templateId }) => templateId === cardOf(CENTIPEDE));
    // The lock is set on the player's side and each card is pushed, so that the client knows of it
    // before canUpgradeStar is asked.
    await game.world.step(() => {
      for (const card of cards) {
        card.lock = true;
        game.player.bag.pushItem(card);
      }
    });
    await game.settle();
    expect(gu(CENTIPEDE).canUpgradeStar()).toBe(false);
    // The service sends this without a check of its own, so the refusal has to come from the other
    // side. Star and cards stay as they were.
    service().upgradeStar(gu(CENTIPEDE));
    await game.settle();
    expect([gu(CENTIPEDE).star, held(cardOf(CENTIPEDE))]).toEqual([star, cards.length]);

    // A refused request must not block the next one. The single entry below also shows that the
    // refusal opened nothing.
    service().upgradeStar(gu(FIREFLY));
    await game.settle();
    expect(opened('GuStarUpgradeCmd')).toEqual([{ gu: gu(FIREFLY), oldStar: 1, newStar: 2 }]);
  });
});

describe('a link', () => {
  it('moves with the gu, and a slot gives up the one before', async () => {
    // At the start one gu serves two heroes, 101 and INK, both at place 1.
    expect([slots(101)[0], slots()[0]]).toEqual([CENTIPEDE, CENTIPEDE]);
    const power = hero().gear.getGuFc();
    // What he has tapped last counts, also before the first answer.
    for (const id of [FIREFLY, GILDED]) service().linkWarrior(INK, [id], 1);
    await game.settle();
    expect([slots()[0], slots(101)[0]]).toEqual([GILDED, CENTIPEDE]);
    // Losing the slot also removes INK from the gu's own links. Hero 101 keeps his, because a link
    // ends per hero and not per gu.
    expect(gu(CENTIPEDE).linkWarriorInfo).toEqual({ 101: 1 });
    expect(hero().gear.getGuFc()).toBeGreaterThan(power);

    service().breakWarrior(INK, [GILDED], 1);
    await game.settle();
    // The emptied place can be filled again, which is why the hero is marked.
    expect([slots()[0], hero().hasFlag(Warrior.FLAG_GU)]).toEqual([0, true]);
    // Logging in rebuilds the slots from the links received, so this proves that the break was
    // stored and not just shown.
    await game.logInAnew();
    expect([slots()[0], slots(101)[0]]).toEqual([0, CENTIPEDE]);
  });

  it('may end no other', () => {
    // Place 2 is free and no breakList comes along, so place 1 has to stay untouched: the slots
    // read CENTIPEDE, then GILDED.
    game.answer(1487, { linkList: [{ ...gu(GILDED), templateId: GILDED, linkWarriorInfo: { [INK]: 2 } }] });
    expect(slots().slice(0, 2)).toEqual([CENTIPEDE, GILDED]);
  });

  it('is as the server has it after a request that was cut off', async () => {
    // The break is carried out but its answer is lost. The empty slot after reconnecting can only
    // come from the state that is loaded anew.
    game.world.faults.aim('cutAfter', 'breakWarrior');
    service().breakWarrior(INK, [CENTIPEDE], 1);
    await game.reconnect();
    await game.settle();
    expect([slots()[0], slots(101)[0]]).toEqual([0, CENTIPEDE]);
  });

  it('stands also where no other gu has given way', () => {
    // The place is taken by CENTIPEDE, yet no breakList says that it gives way. Filling the slot
    // has to replace it all the same.
    game.answer(1487, { linkList: [{ templateId: GILDED, linkWarriorInfo: { [INK]: 1 } }] });
    expect(slots()[0]).toBe(GILDED);
  });

  it('ends when the hero is reborn', async () => {
    Facade.getService(WarriorService).warriorReset(INK);
    await game.settle();
    // Only INK's link goes, and hero 101 is still served.
    expect([slots()[0], gu(CENTIPEDE).linkWarriorInfo]).toEqual([0, { 101: 1 }]);
  });
});

describe('a wash', () => {
  it('changes what is not locked, and only when it is kept', async () => {
    const moth = gu(MOTH);
    const before = [ATT, PHY_DEF].map((type) => moth.getGuAttrNumByType(type));
    service().lockAttr(moth, ATT);
    // The lock has to be answered before the wash, or the wash could still change ATT.
    await game.settle();
    service().wash(moth);
    service().wash(moth);
    await game.settle();
    // Two taps send one wash, and the locked attribute gets no share in the offer.
    expect([sent('wash'), moth.hasWashResult, moth.getGuWashAttrRateByType(ATT)]).toEqual([1, true, 0]);
    // Read before saving, since the offer is gone afterwards. Until then the gu keeps its old
    // values.
    const offered = moth.getGuWashAttrNumByType(PHY_DEF);
    expect([ATT, PHY_DEF].map((type) => moth.getGuAttrNumByType(type))).toEqual(before);
    // saveWash does nothing while a wash is still unanswered, so the settle above is needed.
    service().saveWash(moth, true);
    await game.settle();
    expect([ATT, PHY_DEF].map((type) => moth.getGuAttrNumByType(type))).toEqual([before[0], offered]);
    expect(moth.hasWashResult).toBe(false);
  });

  it('leads from four orange lines to a talent that keeps what was reached', async () => {
    const dreamer = gu(DREAMER);
    // Fixes the outcome of the next wash, so that the test doesn't hang on chance.
    await game.press('gu', '下次洗髓全橙');
    service().wash(dreamer);
    await game.settle();
    service().saveWash(dreamer, true);
    await game.settle();
    // The feature counts kinds and not gu: one for washing, as others can still be washed, and one
    // for this gu's talent. That makes 2.
    expect([
      dreamer.washAllOrange,
      dreamer.hasFlag(8),
      featureData.getFeature(FeatureId.GU_WASH).displayTipNum,
    ]).toEqual([true, true, 2]);
    const reached = dreamer.getGuAttrNumByType(HP);
    service().upgradeTalent(dreamer);
    await game.settle();
    // The washed part falls to 0 while the total stays equal, so the breakthrough has moved the
    // gain into the gu's own value.
    expect([dreamer.talentLevel, dreamer.getGuWashAttrByType(HP), dreamer.getGuAttrNumByType(HP)]).toEqual([
      2,
      0,
      reached,
    ]);
    expect([opened('GuTalentCmd'), held(MARROW)]).toEqual([[dreamer], 50]);
  });

  it('may change the gu for good', async () => {
    const most = gu(FIREFLY).getGuAttrMaxNumByType(ATT);
    const dew = held(DEW);
    await game.press('gu', '下次洗髓異變');
    service().wash(gu(FIREFLY));
    await game.settle();
    // The wash costs one dew, and the mutation stands without any saveWash.
    expect([opened('GuMutateCmd'), gu(FIREFLY).mutate, held(DEW)]).toEqual([[gu(FIREFLY)], true, dew - 1]);
    expect(gu(FIREFLY).getGuAttrMaxNumByType(ATT)).toBeGreaterThan(most);
  });
});

// The lit values follow the order of marks(): activation, star, wash.
it.each<[string, (player: typeof game.player) => unknown, lit: boolean[]]>([
  [
    'washes',
    (player) => player.counter(CounterId.GU_WASHES).spend(player.counter(CounterId.GU_WASHES).left),
    [true, true, false],
  ],
  [
    'cards',
    ({ bag }) => bag.take(cards().map(({ templateId, num }) => ({ id: templateId, num }))),
    [false, false, true],
  ],
])('has no dot for what there are no %s left for', async (_, spend, lit) => {
  const marks = () => [isAnyDue(), guData.hasCanStar, guData.hasCanWash];
  expect(marks()).toEqual([true, true, true]);
  // Only the player is changed. The client has to learn of it through the packs and counters that
  // the service watches.
  await game.world.step(() => spend(game.player));
  await game.settle();
  expect(marks()).toEqual(lit);
  // The dot for washing also counts talents, so in the row for washes no gu may be due for a
  // talent either.
  expect([FeatureId.GU_STAR, FeatureId.GU_WASH].map((id) => featureData.getFeature(id).displayTipNum > 0)).toEqual(
    lit.slice(1),
  );
});

describe('the furnace', () => {
  const free = (color: number) => cards().filter(({ lock, template }) => !lock && template.color === color);

  it('makes one card of three, and shows it itself where no furnace is on show', async () => {
    const count = cards().length;
    await game.press('gu', '下次融煉出橙');
    const ids = free(3).map(({ id }) => id);
    service().merge(ids.slice(0, 3));
    await game.settle();
    // Three cards go and one comes, which leaves two fewer.
    expect(cards()).toHaveLength(count - 2);
    // No furnace page is open, so the service shows the award itself and sends no notification to
    // a page.
    expect(game.shown('AwardResultView.alert')).toHaveLength(1);
  });

  it('leaves what makes up no three of a quality', async () => {
    // Four of each quality: three melt into one and the fourth stays. Hence one id left and one
    // award per colour.
    const [blue, purple] = [free(3), free(4)].map((list) => list.slice(0, 4).map(({ id }) => id));
    service().allMerge([...blue, ...purple]);
    await game.settle();
    const left = cards().map(({ id }) => id);
    expect([blue, purple].map((ids) => ids.filter((id) => left.includes(id)).length)).toEqual([1, 1]);
    expect(opened('GuMergeResultCmd')[0].map(({ color, awardList }: any) => [color, awardList.length])).toEqual([
      [3, 1],
      [4, 1],
    ]);
  });

  it('takes no more cards than the bag holds', async () => {
    expect(Facade.getService(GuMotherService).checkGuBagLimit(false)).toBe(false);
    await game.press('gu', '裝滿蠱囊');
    await game.settle();
    // The array is evaluated from left to right, so the alert that the first entry causes is there
    // when the second reads the last one.
    expect([Facade.getService(GuMotherService).checkGuBagLimit(), game.shown('TipsView.showAlert').at(-1)]).toEqual([
      true,
      ['靈蠱背包已達上限，先前往合成吧！'],
    ]);
  });
});
