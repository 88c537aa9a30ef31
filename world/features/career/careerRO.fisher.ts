/*
 * Runs fishing from the cast to the sale. `startFish` charges the player and fixes fish, size,
 * weight and bite window in a line kept on the fisher's state; `catchFish` then holds the clock
 * against that window. A small fish lands at once, while a large one marks the line with
 * `catchTime` and waits for `catchBigFish` or `catchFishLose`. `land` turns a line into a basket
 * item, counts, experience and records, and may leave that fish in `offered` for a buyer. Each
 * step refuses unless the one before left its mark on this shared state.
 */
import { FishGroundTemplate } from '@/conf/career/career';
import { fishPrice } from '@/conf/career/fishPrice';
import { JADE } from '@/conf/goods';
import { chance } from '@/engine';
import { CareerType } from '@/model/meta/career/CareerData';
import { SECOND } from '@/utils/spans';
import { int, listOf } from '../../game/args';
import { counterValue, type Item } from '../../game/Bag';
import { neighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { careerOf, gainCareerExp } from './careers';
import { festivalKitchen } from './contests';
import { compareWithRecords, fisherOf, fisherRecord, groundOf, type Line, logsOf, weigh } from './fisher';
import type { FishRow } from './sheets/fish';
import { FISH_COIN } from './sheets/item.fish';

const CAST = 1632;
const QUEST_FISH = 1646;
const FESTIVAL_CAST = 4716;
const FESTIVAL_CATCH = 4717;
const LARGE_ONE = 1633;
const CAUGHT = 1634;
const TOO_LATE = 1635;
const ESCAPED = 1636;
const PHOTO_ACTIVATED = 1637;
const SOLD = 1638;
const WON_TOO_LATE = 1639;
const GROUND_ACTIVATED = 1641;
const OWN_RECORD = 1642;
const HOLDER_RENAMED = 1643;
const LEVEL_AWARDED = 1644;
const FISHER = 1645;
const RECORDS = 1647;

/** Kinds and numbers of fish that one who has fished for long carries home: 21. */
const CARRIED = [
  [1, 5],
  [2, 5],
  [3, 3],
  [4, 3],
  [6, 3],
  [7, 2],
];

const FEATURE = 10030601;
const BASKET = 20;
const [VITALITY, VITALITY_ITEM] = [2002, 10300018];
const COST = 5802;
const FESTIVAL_CASTS = 2165;
/**
 * Values of a ground's `kind`. They decide what a cast costs, whether a large one can bite and
 * where the catch goes; a ground without a kind follows the ordinary rules.
 */
const { FESTIVAL, QUESTS } = FishGroundTemplate;

/** A fish bites after so long, and lets go after `BITE`. */
const [SOONEST, LATEST, BITE] = [2 * SECOND, 5 * SECOND, 1.5 * SECOND];
/** What the news of a won struggle may take. */
const LEEWAY = 2 * SECOND;
/** Every so many casts a large one bites. */
const LARGE_EACH = 4;
const BUYER_CHANCE = 1 / 10;
const ADVANCED_CHANCE = 1 / 15;
const ADVANCED_TIME = 60 * SECOND;
/** Who has not learnt enough for a ground loses so many of its fish. */
const ESCAPE_CHANCE = 1 / 2;

const fishRow = (id: number) => needRow<FishRow>('fish', id);
/**
 * The basket is no store of its own but the bag's items with this `packIndex`, so it has to be
 * filtered anew after each change to the bag.
 */
const basketOf = ({ bag }: Player) => bag.items.filter(({ packIndex }) => packIndex === BASKET);

/** What lives in a ground, the frequent ones more often. In 龍魚仙境 the rare ones come up. */
function choose(player: Player, groundId: number): number {
  // While the ground's advanced time runs, the weight is the colour squared instead of `often`:
  // colour 3 counts 9 against 1 for a kind without colour.
  const isAdvanced = groundOf(player, groundId).advancedEndTime > player.world.clock.now();
  const kinds = needRow('fishGround', groundId).fishList!.map(fishRow);
  const shareOf = ({ often, color = 1 }: FishRow) => (isAdvanced ? color ** 2 : often);
  // A roll over the sum of the shares, which the search below uses up kind by kind. With shares 5,
  // 3 and 2 and a roll of 0.6, `rest` starts at 6, falls to 1, then to -2, and the second kind is
  // taken.
  let rest = chance() * kinds.reduce((sum, kind) => sum + shareOf(kind), 0);
  // The first kind stands in when `rest` never drops below zero, as when the shares are all 0.
  return kinds.find((kind) => (rest -= shareOf(kind)) < 0)?.id ?? kinds[0].id!;
}

/** How much more often the fisher's skills bring a large one of a kind. */
function luckWith(player: Player, fish: number): number {
  const { level: own } = careerOf(player, CareerType.FISHER);
  // Levels above the fisher's own become `false` and levels without a skill row stay empty; the
  // sum skips both. Rates add up, so 0.05 and 0.03 for the same fish give 0.08, which `throwLine`
  // compares with a roll.
  const skills = rowsOf('fisherLevel').map(({ level = 0, skillId = 0 }) => level <= own && row('fisherSkill', skillId));
  return skills.reduce((sum, skill) => sum + (skill && skill.target === fish ? skill.rate! : 0), 0);
}

/**
 * Settles the whole outcome at the cast, so that pulling is a matter of time and, for learners, of
 * luck. A wish set by a switch goes before the roll.
 */
function throwLine(player: Player, ground: number): Line {
  const fisher = fisherOf(player);
  const { wish } = fisher;
  const fish = wish.fish ?? choose(player, ground);
  const { kind } = needRow('fishGround', ground);
  // A ground with a kind never touches `casts`: quest grounds give a large one, other kinds a
  // small one. Elsewhere the counter rises before the test, so casts 4, 8 and 12 are large
  // whatever the luck. A wish for the size, even `false`, leaves the counter alone.
  const isBig = kind
    ? kind === QUESTS
    : (wish.big ?? (++fisher.casts % LARGE_EACH === 0 || chance() < luckWith(player, fish)));
  // Between 2 and 5 seconds from now: a roll of 0.5 gives a bite after 3.5 seconds, which is lost
  // at 5.
  const biteStartTime = player.world.clock.now() + SOONEST + chance() * (LATEST - SOONEST);
  return {
    ground,
    fish,
    isBig,
    weight: weigh(fish, isBig),
    catchTime: 0,
    biteStartTime,
    biteLoseTime: biteStartTime + BITE,
  };
}

/** It goes to the kitchen, and nobody keeps a record of it. */
function landForFestival(player: Player, { fish }: Line) {
  // Clearing the line ends the catch here. No count, experience, buyer or weight record follows,
  // unlike in `land`.
  fisherOf(player).line = null;
  const [{ id }] = player.bag.give([{ id: fishRow(fish).itemTemplateId!, num: 1 }], true);
  player.push(FESTIVAL_CATCH, { item: player.bag.item(id) });
}

/** Who can't yet fish well in a ground loses many. */
function pull(player: Player) {
  // Also serves `awardQuestsFish`, whose two numbers are not used: the stored line alone says what
  // was caught.
  const fisher = fisherOf(player);
  const line = fisher.line ?? player.refuse('還沒有拋竿');
  const now = player.world.clock.now();
  const { level, kind } = needRow('fishGround', line.ground);
  const isLearning = careerOf(player, CareerType.FISHER).level < level!;
  // A set `catchTime` means the struggle has begun, so a repeated pull passes without a new look
  // at the window or a new roll. The window includes its start but not its end, and the roll for
  // learners is made only inside it.
  if (
    line.catchTime ||
    (now >= line.biteStartTime && now < line.biteLoseTime && !(isLearning && chance() < ESCAPE_CHANCE))
  ) {
    if (!line.isBig) return kind === FESTIVAL ? landForFestival(player, line) : land(player, line);
    // Keeps the first moment, because `catchBigFish` counts its deadline from it. A second pull
    // sends the same time again and wins no delay.
    line.catchTime ||= now;
    player.push(kind === QUESTS ? QUEST_FISH : LARGE_ONE, { fishId: line.fish, catchTime: line.catchTime });
    return;
  }
  // A failed pull costs the line, so the player must cast and pay again. At this point the time is
  // either too late, too early, or inside the window with an unlucky roll, and the messages tell
  // these apart.
  fisher.line = null;
  if (now >= line.biteLoseTime) player.push(TOO_LATE, null);
  else player.push(ESCAPED, now < line.biteStartTime ? '提竿太早，魚被嚇跑了！' : '魚脫鉤了！');
}

/** What a cast there costs. */
function payForCast(player: Player, kind = 0) {
  // Quest casts are free, festival casts use up a counter of their own while the kitchen allows
  // them, and the others cost vitality.
  if (kind === QUESTS) return;
  if (kind === FESTIVAL) {
    festivalKitchen.need(player);
    player.counter(FESTIVAL_CASTS).spend();
    return;
  }
  const cost = Number(needRow('constant', COST).value);
  // Looked up before spending so that the refusal names the lack of vitality.
  if (player.counter(VITALITY).left < cost) player.refuse('活力不足');
  player.counter(VITALITY).spend(cost);
}

/**
 * Works from the line passed in, since the fisher's own is cleared halfway through.
 */
function land(player: Player, { ground: groundId, fish, weight, isBig }: Line) {
  const fisher = fisherOf(player);
  const ground = groundOf(player, groundId);
  const now = player.world.clock.now();
  const [{ id }] = player.bag.give([{ id: fishRow(fish).itemTemplateId!, num: 1 }], true);
  const item = player.bag.item(id);
  // Puts the size and weight fixed at the cast on the new item, so that its price and the records
  // below rest on the same weight.
  Object.assign(item.instance, { weight, isBig });
  fisher.fishCountInfo[fish] = (fisher.fishCountInfo[fish] ?? 0) + 1;
  // This list belongs to the ground and fills by itself with each new kind; the fisher's list of
  // the same name grows through `activeFishPhoto`. Fish with `hidePhoto` stay out, and
  // `activeFishPlacePhoto` does not ask for them.
  if (!fishRow(fish).hidePhoto && !ground.fishTypeActived.includes(fish)) ground.fishTypeActived.push(fish);
  const isBuyer = fisher.wish.buyer ?? chance() < BUYER_CHANCE;
  // A running advanced time is not prolonged by a roll: the chance counts only once the old end
  // has passed.
  const isAdvancing = fisher.wish.advanced ?? (ground.advancedEndTime <= now && chance() < ADVANCED_CHANCE);
  if (isAdvancing) ground.advancedEndTime = now + ADVANCED_TIME;
  // Holds the item's id, or 0 for no buyer. The next cast sets it back to 0, so an offer lasts
  // until then.
  fisher.offered = isBuyer ? id : 0;
  // Wishes are emptied only after buyer and advanced time have read them; they hold for one landed
  // fish.
  Object.assign(fisher, { line: null, wish: {} });
  const advancedEndTime = isAdvancing ? ground.advancedEndTime : 0;
  player.push(CAUGHT, { item, ground: groundId, advancedEndTime, eventBuyFish: fisher.offered });
  const { level } = careerOf(player, CareerType.FISHER);
  gainCareerExp(player, CareerType.FISHER, needRow('fisherLevel', level).fishExp ?? 0);
  // Only a heavier fish counts as an own record; an equal weight changes nothing. The comparison
  // with the records that name their holders follows in either case.
  if (weight > (fisher.fishWeightInfo[fish] ?? 0)) {
    fisher.fishWeightInfo[fish] = weight;
    player.push(OWN_RECORD, { templateId: fish, weight });
  }
  compareWithRecords(player, { profileId: player.profile.id, name: player.profile.name }, fish, weight);
  const { kind, pointId } = needRow('fishGround', groundId);
  if (kind === QUESTS) progress(player, 'fishCount', pointId);
  progress(player, 'fishCatch', fish);
}

/**
 * The way to the price goes from the item's template to its `target`, which is the fish's id, and
 * then to that fish's row. `isCaller` marks a sale to the buyer who came by.
 */
const priceOf = ({ templateId, instance }: Item, isCaller = false) =>
  fishPrice(fishRow(needRow('item', templateId).target!).price!, instance.weight, isCaller);

function pay(player: Player, coins: number) {
  player.bag.give([{ id: FISH_COIN, num: coins }]);
  player.push(SOLD, null);
}

/** The line of a struggle that is under way. */
const struggleOf = (player: Player): Line => {
  // A line whose `catchTime` is still 0 waits for its bite and is refused just like no line at
  // all.
  const { line } = fisherOf(player);
  return line?.catchTime ? line : player.refuse('沒有魚上鉤');
};

/**
 * In the first step of `today`, ten fish stay in bag order and the rest are taken one by one: of
 * 15, 5 go. No coins are paid for them here.
 */
export default remote({
  today: [
    // The better part of his fish is sold.
    (player) =>
      player.bag.takeItems(
        basketOf(player)
          .slice(10)
          .map(({ id }) => ({ id, num: 1 })),
      ),
    ...each(
      'receiveFisherLevelAward',
      rowsOf('fisherLevel').map(({ level }) => level),
    ),
    ...each('activeFishPhoto', rowsOf('fish')),
  ],

  methods: {
    startFish: takes([int], (player, groundId) => {
      const { pointId, kind } = row('fishGround', groundId) ?? player.refuse('漁場尚未開放');
      if (!pointId || groundId === FishGroundTemplate.CONTEST_ID || !player.hasFeature(FEATURE))
        player.refuse('漁場尚未開放');
      // Comes before the payment, so a full basket costs nothing.
      if (basketOf(player).length >= needRow('itemPack', BASKET).size!) player.refuse('魚簍已經裝不下更多魚了！');
      payForCast(player, kind);
      const line = throwLine(player, groundId);
      Object.assign(fisherOf(player), { line, offered: 0 });
      // The player learns the bite window but not the fish or its size, which follow with the
      // pull.
      player.push(kind === FESTIVAL ? FESTIVAL_CAST : CAST, {
        biteStartTime: line.biteStartTime,
        biteLoseTime: line.biteLoseTime,
      });
    }),

    catchFish: pull,
    awardQuestsFish: takes([int, int], (player) => pull(player)),

    catchBigFish(player) {
      const line = struggleOf(player);
      // Counted from the first pull. With a `loseTime` of 10 the news may come up to and including
      // 12 seconds later.
      const isLate = player.world.clock.now() > line.catchTime + fishRow(line.fish).loseTime! * SECOND + LEEWAY;
      if (!isLate) return land(player, line);
      fisherOf(player).line = null;
      player.push(WON_TOO_LATE, '收線太慢，魚掙脫了！');
    },

    catchFishLose(player) {
      const { fish } = struggleOf(player);
      fisherOf(player).line = null;
      player.push(ESCAPED, `${fishRow(fish).name}掙脫了魚鉤！`);
    },

    sellFish: takes([listOf(int)], (player, ids) => {
      // The set drops repeated ids, so a fish named twice is taken and paid once. One item outside
      // the basket, or one with a `questsId`, refuses the whole sale.
      const items = [...new Set(ids)].map((id) => player.bag.item(id));
      if (!items.length || items.some((item) => item.packIndex !== BASKET)) player.refuse('沒有可出售的魚類');
      if (items.some(({ instance }) => instance.questsId)) player.refuse('任務需要的魚不能出售');
      player.bag.takeItems(items.map(({ id }) => ({ id, num: 1 })));
      pay(
        player,
        items.reduce((sum, item) => sum + priceOf(item), 0),
      );
      progress(player, 'fishSell');
    }),

    soldFishEvent: takes([int], (player) => {
      // The fish comes from `offered`, not from the number sent along. Setting it to 0 lets one
      // offer be used once.
      const fisher = fisherOf(player);
      if (!fisher.offered) player.refuse('收魚人已經走了');
      const item = player.bag.item(fisher.offered);
      fisher.offered = 0;
      player.bag.takeItems([{ id: item.id, num: 1 }]);
      pay(player, priceOf(item, true));
    }),

    activeFishPhoto: takes([int], (player, id) => {
      const { fishCountInfo, fishTypeActived } = fisherOf(player);
      // Needs at least one catch of the kind and works once for each. Noting it in the list is
      // what bars a second reward.
      if (!fishCountInfo[id] || fishTypeActived.includes(id)) player.refuse('該圖鑑無法啟動');
      fishTypeActived.push(id);
      player.bag.give([fishRow(id).awardItem!], true);
      player.push(PHOTO_ACTIVATED, id);
    }),

    activeFishPlacePhoto: takes([int], (player, id) => {
      const { fishList = [] } = row('fishGround', id) ?? player.refuse('漁場不存在');
      const ground = groundOf(player, id);
      const isWhole = fishList.every((fish) => fishRow(fish).hidePhoto || ground.fishTypeActived.includes(fish));
      if (ground.actived || !isWhole) player.refuse('該圖鑑無法啟動');
      ground.actived = true;
      player.bag.give([{ id: JADE, num: 50 }]);
      player.push(GROUND_ACTIVATED, id);
    }),

    receiveFisherLevelAward: takes([int], (player, level) => {
      const { levelAwardReceiveds } = fisherOf(player);
      const { awards = [] } = row('fisherLevel', level) ?? {};
      // An unknown level has no awards and is therefore never due, the same as a level the fisher
      // has not reached.
      const isDue = awards.length && level <= careerOf(player, CareerType.FISHER).level;
      if (!isDue || levelAwardReceiveds.includes(level)) player.refuse('無法領取該獎勵');
      levelAwardReceiveds.push(level);
      player.bag.give(awards);
      player.push(LEVEL_AWARDED, level);
    }),

    getFishLog: (player) => player.push(RECORDS, logsOf(player)),
  },

  areas: (player) => ({ careerData: { fisherInfo: fisherRecord(player) } }),

  /** Whoever comes back has to throw his line anew. */
  leave(player) {
    fisherOf(player).line = null;
  },

  deeds: {
    opened(player, features) {
      if (features.includes(FEATURE)) player.push(FISHER, fisherRecord(player));
    },
    renamed(player) {
      const { id: profileId, name } = player.profile;
      // A log names its holder and the one before him, so a new name may belong in either place.
      // The entries are changed where they lie, and the players online hear of it only if one was
      // found.
      const held = logsOf(player).filter((log) => log.profileId === profileId || log.lastProfileId === profileId);
      for (const log of held) {
        if (log.profileId === profileId) log.profileName = name;
        else log.lastProfileName = name;
      }
      if (held.length) for (const other of player.world.online) other.push(HOLDER_RENAMED, { profileId, name });
    },
  },

  valueItems: { [VITALITY_ITEM]: counterValue(VITALITY) },
  singlePacks: [BASKET],
  instanceMakers: {
    // Gives fish that come without a line, such as those from a switch, a weight of their own kind
    // and the small size.
    [BASKET]: (templateId) => ({ weight: weigh(needRow('item', templateId).target!), isBig: false }),
  },

  once: {
    fishing(player) {
      if (!player.practised) return;
      const fisher = fisherOf(player);
      Object.assign(careerOf(player, CareerType.FISHER), { level: 4, exp: 120 });
      for (const [fish, num] of CARRIED) {
        for (const { id } of player.bag.add([{ id: fishRow(fish).itemTemplateId!, num }])) {
          const { weight } = player.bag.item(id).instance;
          // Each carried fish has its own weight, and the heaviest becomes the own record.
          fisher.fishWeightInfo[fish] = Math.max(fisher.fishWeightInfo[fish] ?? 0, weight);
        }
        fisher.fishCountInfo[fish] = num * 3;
        fisher.fishTypeActived.push(fish);
      }
      // One photo and one award wait, and one fish of the ferry was never caught.
      fisher.fishTypeActived.pop();
      fisher.levelAwardReceiveds = [2];
      const caught = CARRIED.map(([fish]) => fish);
      for (const { id, fishList = [] } of rowsOf('fishGround')) {
        groundOf(player, id).fishTypeActived = fishList.filter((fish) => caught.includes(fish));
      }
    },
  },

  switches: {
    '下一條魚 (id)': (player, fish) => void (fisherOf(player).wish.fish = fishRow(Number(fish)).id),
    下一條是大魚: (player) => void (fisherOf(player).wish.big = true),
    下一條是小魚: (player) => void (fisherOf(player).wish.big = false),
    下一條引來收魚人: (player) => void Object.assign(fisherOf(player).wish, { buyer: true, advanced: false }),
    下一條引來龍魚仙境: (player) => void Object.assign(fisherOf(player).wish, { buyer: false, advanced: true }),
    裝滿魚簍: (player) => {
      const room = needRow('itemPack', BASKET).size! - basketOf(player).length;
      player.bag.give([{ id: fishRow(1).itemTemplateId!, num: room }], true);
    },
    別人創下釣魚紀錄: (player) => {
      // Goes through fish 1 to 5 as the number of logs grows: with 7 logs it is fish 3.
      const fish = 1 + (logsOf(player).length % 5);
      const best = Math.max(0, ...logsOf(player).map((log) => (log.templateId === fish ? log.weight : 0)));
      const holder = neighbours[logsOf(player).length % neighbours.length];
      // Lies 0.3 above both the standing record and the kind's `to`, so it beats either. A best of
      // 4.2 and a `to` of 5 give 5.3; the rounding keeps one decimal.
      compareWithRecords(player, holder, fish, Math.round((Math.max(best, fishRow(fish).to) + 0.3) * 10) / 10);
    },
  },
});
