/*
 * Runs a hunt as one object on the hunter's state. `startHunt` takes the payment and creates it,
 * `refreshPrey` adds waves, `hunt` sends off arrows, and `hitPrey` matches an arrow with a prey
 * and lets `kill` add to `res`. Nothing is paid out until `settle`, which is reached through
 * `endHunt`, through a new start or through a reminder after the end. Contest grounds take the
 * same path but leave out skills, coins and experience, and turn `res` into a score.
 */
import type { HuntBowTemplate } from '@/conf/career/career';
import { chance } from '@/engine';
import { CareerType } from '@/model/meta/career/CareerData';
import type { ArrowRecord } from '@/model/meta/career/Hunt';
import { SECOND } from '@/utils/spans';
import { int, number } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import { neighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { careerOf, gainCareerExp } from './careers';
import { HUNTING, huntContest, scoreInContest } from './contests';
import { ageOf, compareWithHuntRecords, type Hunt, hunterOf, hunterRecord, huntLogsOf, skillSum } from './hunter';
import type { PreyRow } from './sheets/prey';

const STARTED = 1731;
const BOW_SWITCHED = 1732;
const WAVE = 1733;
const WOUNDED = 1734;
const KILLED = 1735;
const GOT_THROUGH = 1736;
const ENDED = 1737;
const SHOT = 1738;
const PHOTO_ACTIVATED = 1739;
const LEVEL_AWARDED = 1740;
const HOLDER_RENAMED = 1741;
const OWN_RECORD = 1742;
const BOW_ACTIVATED = 1743;
const RUNNING = 1744;
const MISSED = 1745;
const RECORDS = 1746;
const HUNTER = 1748;

const FEATURE = 10030602;
const [VITALITY, CONTEST_TRIES] = [2002, 2004];
const COST = 6304;
const HUNT_COIN = 10100025;
/** A bow waits for it. */
const MOON_HORN = 200100003;

const HUNT_TIME = 45 * SECOND;
/** Until the hunter's own countdown has run out. */
const COUNT_DOWN = 3 * SECOND;
/** A hunt that nobody ends is settled by itself. */
const SETTLED_AFTER = 5 * SECOND;
const ARROWS = 40;
/** Two shots may come a little closer together than they were made. */
const LEAST_GAP = 250;
const [SMALLEST_WAVE, LARGEST_WAVE] = [3, 6];

const preyRow = (id: number) => needRow<PreyRow>('prey', id);
const levelOf = (player: Player) => careerOf(player, CareerType.HUNTER).level;
const isContest = ({ ground }: Hunt) => !!needRow('huntGround', ground).contest;

/** Shots and reports may still be on their way when the hunt has ended: nobody minds. */
const runningHunt = (player: Player): Hunt | null => {
  // Allows 5 seconds beyond the finish and gives null afterwards, even if the hunt has not been
  // settled yet. Callers then drop the report or answer it without changing anything.
  const { hunt } = hunterOf(player);
  return hunt && player.world.clock.now() < hunt.finishTime + SETTLED_AFTER ? hunt : null;
};

function payFor(player: Player, ground: number) {
  // A contest costs one of its tries and leaves the vitality alone.
  if (needRow('huntGround', ground).contest) {
    player.counter(CONTEST_TRIES).spend();
    return;
  }
  const cost = Number(needRow('constant', COST).value);
  if (player.counter(VITALITY).left < cost) player.refuse('活力不足');
  player.counter(VITALITY).spend(cost);
}

function settle(player: Player) {
  const hunter = hunterOf(player);
  const { hunt } = hunter;
  if (!hunt) return;
  // Emptied before anything is given, so that a second call, from the reminder or from `endHunt`,
  // finds no hunt and pays nothing.
  hunter.hunt = null;
  if (isContest(hunt)) {
    scoreInContest(player, HUNTING, hunt.res);
  } else {
    // The hunter's own screen tells of them.
    if (hunt.res) player.bag.give([{ id: HUNT_COIN, num: hunt.res }], true);
    // Experience goes by the hunter's level and not by the bag: a hunt without a single kill earns
    // it too.
    gainCareerExp(player, CareerType.HUNTER, needRow('hunterLevel', levelOf(player)).huntExp ?? 0);
  }
  player.push(ENDED, { huntFinishTime: 0 });
}

/** Rare ones come more often to those who know their tracks. */
function choose(player: Player, ground: number): PreyRow {
  const { wish } = hunterOf(player);
  // Unlike a fisher's wish this one is not used up. It holds for each prey of the coming waves
  // until it is set to 0.
  if (wish) return preyRow(wish);
  const kinds = needRow('huntGround', ground).preyList!.map(preyRow);
  // The skills count in percent: a sum of 20 gives a luck of 1.2.
  const luck = 1 + skillSum(levelOf(player), 'specialRateAdd') / 100;
  // Colours 1, 2 and 3 weigh 7, 6 and 5, and those above 3 weigh just `luck`. With one prey of
  // colour 1 and one of colour 4, a hunter without skills meets the rare one in 1 of 8 cases.
  const shareOf = ({ color = 1 }: PreyRow) => (color > 3 ? luck : 8 - color);
  let rest = chance() * kinds.reduce((sum, kind) => sum + shareOf(kind), 0);
  // The roll is used up share by share, and the prey that brings it below zero comes. The first
  // stands in if none does.
  return kinds.find((kind) => (rest -= shareOf(kind)) < 0) ?? kinds[0];
}

function kill(player: Player, hunt: Hunt, arrowId: number, { id: preyId, templateId, age }: Hunt['preys'][number]) {
  const hunter = hunterOf(player);
  const { coins, category, baseScore = 0 } = preyRow(templateId);
  const more = 1 + skillSum(levelOf(player), 'coinAdd') / 100;
  // A contest counts the bare base score, so levels give no advantage. Elsewhere 12 coins with 20
  // percent more make 14.4, rounded to 14.
  const awardRes = isContest(hunt) ? baseScore : Math.round(coins * more);
  hunt.res += awardRes;
  // Taking the prey off the list keeps a second arrow from killing it again; that arrow then
  // counts as missed.
  hunt.preys = hunt.preys.filter((prey) => prey.id !== preyId);
  hunt.kills[category!] = (hunt.kills[category!] ?? 0) + 1;
  player.push(KILLED, { preyId, arrowId, awardRes });
  const count = (hunter.huntCountInfo[templateId] ?? 0) + 1;
  hunter.huntCountInfo[templateId] = count;
  // The own record never falls, while the comparison with the shared records below gets the age of
  // this very prey.
  hunter.huntAgeInfo[templateId] = Math.max(hunter.huntAgeInfo[templateId] ?? 0, age);
  player.push(OWN_RECORD, { templateId, age: hunter.huntAgeInfo[templateId], count });
  compareWithHuntRecords(player, { profileId: player.profile.id, name: player.profile.name }, templateId, age);
  progress(player, 'huntCount', templateId);
  if (isContest(hunt)) progress(player, 'contestHunt');
}

export default remote({
  today: [
    ...each(
      'receiveHunterLevelAward',
      rowsOf('hunterLevel').map(({ level }) => level),
    ),
    ...each('activePreyPhoto', rowsOf('prey')),
  ],

  methods: {
    startHunt: takes([int, int], (player, ground, bowId) => {
      const hunter = hunterOf(player);
      const template = row('huntGround', ground) ?? player.refuse('獵場尚未開放');
      // Contest grounds ask whether the contest is on, the others whether the player has the
      // feature; neither asks for both.
      if (template.contest ? !huntContest.isOn(player.world) : !player.hasFeature(FEATURE))
        player.refuse('獵場尚未開放');
      // Pays out the old hunt before the new object takes its place, or its `res` would be lost.
      if (hunter.hunt) settle(player);
      // In a contest the bow sent along is ignored and the one from the global info is used,
      // whether or not the player has activated it.
      const bow = template.contest ? globalInfoOf(player.world).huntContestBow : bowId;
      if (!template.contest && !hunter.activedBows.includes(bow)) player.refuse('啟動後可使用');
      payFor(player, ground);
      const arrowNum = ARROWS + (template.contest ? 0 : skillSum(levelOf(player), 'arrowAdd'));
      const time = HUNT_TIME + (template.contest ? 0 : skillSum(levelOf(player), 'timeAdd') * SECOND);
      // The countdown is added on top, so without skills the finish lies 48 seconds ahead. A
      // `timeAdd` of 5 makes it 53.
      const finishTime = player.world.clock.now() + COUNT_DOWN + time;
      if (!template.contest) hunter.currentBow = bow;
      // `lastId` numbers prey and arrows alike, so no id occurs twice within a hunt.
      hunter.hunt = {
        ground,
        bow,
        finishTime,
        arrowNum,
        lastShot: 0,
        lastId: 0,
        res: 0,
        preys: [],
        arrows: [],
        kills: {},
      };
      player.remind('hunt', [finishTime + SETTLED_AFTER], (player) => {
        // The finish time tells hunts apart: a reminder left over from an earlier hunt does not
        // match and leaves the newer one running.
        if (hunterOf(player).hunt?.finishTime === finishTime) settle(player);
      });
      player.push(STARTED, { arrowNum });
    }),

    refreshPrey(player) {
      const hunt = runningHunt(player);
      if (!hunt) return;
      // Three to six, each equally likely with an even roll: 0.5 gives 3 + 2 = 5.
      const number = SMALLEST_WAVE + Math.floor(chance() * (LARGEST_WAVE - SMALLEST_WAVE + 1));
      const preyList = Array.from({ length: number }, () => {
        const { id: templateId, hp } = choose(player, hunt.ground);
        return { id: ++hunt.lastId, templateId: templateId!, hp, age: ageOf(templateId!) };
      });
      // A new wave joins the prey that are still there. Each carries its own `hp`, which the hits
      // wear down.
      hunt.preys.push(...preyList);
      player.push(WAVE, { huntFinishTime: hunt.finishTime, preyList });
    },

    hunt: takes([number], (player) => {
      const hunt = runningHunt(player);
      const now = player.world.clock.now();
      // A shot without arrows left or too soon after the last is dropped without an answer. After
      // a shot at 1000 ms, one at 1249 is ignored and one at 1250 counts.
      if (!hunt || hunt.arrowNum <= 0 || now - hunt.lastShot < LEAST_GAP) return;
      hunt.lastShot = now;
      hunt.arrowNum--;
      // One shot takes one from the stock however many fly: a bow with 3 `arrows` lowers 40 to 39
      // and creates three ids, each good for one hit.
      const { arrows: number = 1 } = needRow('huntBow', hunt.bow);
      const arrows = Array.from({ length: number }, (): ArrowRecord => {
        return { id: ++hunt.lastId, templateId: hunt.bow };
      });
      hunt.arrows.push(...arrows);
      player.push(SHOT, arrows);
    }),

    hitPrey: takes([int, int], (player, arrowId, preyId) => {
      const hunt = runningHunt(player);
      if (!hunt) return;
      // Has to be looked up before the arrow is removed two lines below. The arrow is spent either
      // way, even if the prey is already gone.
      const isFlying = hunt.arrows.some(({ id }) => id === arrowId);
      const prey = hunt.preys.find(({ id }) => id === preyId);
      hunt.arrows = hunt.arrows.filter(({ id }) => id !== arrowId);
      if (!isFlying || !prey) {
        player.push(MISSED, arrowId);
        return;
      }
      // At least 1 for a hit, more with skills outside a contest. A prey with 3 `hp` and an
      // `attAdd` of 1 is left with 1 after the first hit and dies of the second.
      prey.hp -= 1 + (isContest(hunt) ? 0 : skillSum(levelOf(player), 'attAdd'));
      if (prey.hp > 0) player.push(WOUNDED, { preyId, arrowId, hp: prey.hp });
      else kill(player, hunt, arrowId, prey);
    }),

    missPrey: takes([int], (player, arrowId) => {
      const hunt = runningHunt(player);
      // The arrow can no longer hit after this. The answer goes out even when no hunt is running.
      if (hunt) hunt.arrows = hunt.arrows.filter(({ id }) => id !== arrowId);
      player.push(MISSED, arrowId);
    }),

    attackedByPrey: takes([int], (player, preyId) => {
      const hunt = runningHunt(player);
      // The prey leaves the hunt without adding to `res` or to the counts.
      if (hunt) hunt.preys = hunt.preys.filter(({ id }) => id !== preyId);
      player.push(GOT_THROUGH, preyId);
    }),

    endHunt(player) {
      // Asks for the stored hunt and not for `runningHunt`, so one that is past its time is still
      // paid out. Without a hunt the player gets the same message that `settle` sends.
      if (hunterOf(player).hunt) settle(player);
      else player.push(ENDED, { huntFinishTime: 0 });
    },

    switchBow: takes([int], (player, bowId) => {
      const hunter = hunterOf(player);
      if (!hunter.activedBows.includes(bowId)) player.refuse('啟動後可使用');
      if (hunter.hunt && isContest(hunter.hunt)) player.refuse('打獵大賽僅能使用指定的弓箭');
      hunter.currentBow = bowId;
      // Changes the running hunt too: later shots use the new bow, while arrows already in the air
      // keep their ids and can still hit.
      if (hunter.hunt) hunter.hunt.bow = bowId;
      player.push(BOW_SWITCHED, bowId);
    }),

    checkHunterOnline(player) {
      const hunt = runningHunt(player);
      // Stricter than `runningHunt`: in the 5 seconds after the finish late hits still count, but
      // there is no hunt left to return to.
      if (!hunt || hunt.finishTime <= player.world.clock.now()) {
        player.push(RUNNING, null);
        return;
      }
      const { ground, finishTime, arrowNum, res, bow, preys, kills } = hunt;
      // Arrows in the air are forgotten, so a hit reported for one of them later is answered as
      // missed. Prey, stock and `res` stay as they were.
      hunt.arrows = [];
      player.push(RUNNING, {
        huntFinishTime: finishTime,
        currGround: ground,
        arrowCount: arrowNum,
        currentRes: res,
        currentBow: bow,
        preyList: preys,
        preyCategoryNumMap: kills,
      });
    },

    activeHunterBow: takes([int], (player, bowId) => {
      const { activedBows } = hunterOf(player);
      const { consumeList = [] } = row<HuntBowTemplate>('huntBow', bowId) ?? player.refuse('弓箭不存在');
      if (activedBows.includes(bowId)) player.refuse('弓箭已經啟動');
      // Paid before the bow is noted, so a payment that fails with an error leaves it inactive. A
      // bow without a `consumeList` costs nothing.
      player.bag.take(consumeList);
      activedBows.push(bowId);
      player.push(BOW_ACTIVATED, bowId);
    }),

    activePreyPhoto: takes([int], (player, id) => {
      const { huntCountInfo, preyTypeActived } = hunterOf(player);
      // Asks for at least one kill of this prey, and the list allows the reward once.
      if (!huntCountInfo[id] || preyTypeActived.includes(id)) player.refuse('該圖鑑無法啟動');
      preyTypeActived.push(id);
      player.bag.give([preyRow(id).awardItem!], true);
      player.push(PHOTO_ACTIVATED, id);
    }),

    receiveHunterLevelAward: takes([int], (player, level) => {
      const { levelAwardReceiveds } = hunterOf(player);
      const { awards = [] } = row('hunterLevel', level) ?? {};
      // A level without a row counts as one without awards and is refused.
      if (!awards.length || level > levelOf(player) || levelAwardReceiveds.includes(level)) {
        player.refuse('無法領取該獎勵');
      }
      levelAwardReceiveds.push(level);
      player.bag.give(awards);
      player.push(LEVEL_AWARDED, level);
    }),

    getHuntLog: (player) => player.push(RECORDS, huntLogsOf(player)),
  },

  areas: (player) => ({ careerData: { hunterInfo: hunterRecord(player) } }),

  deeds: {
    opened(player, features) {
      if (features.includes(FEATURE)) player.push(HUNTER, hunterRecord(player));
    },
    renamed(player) {
      const { id: profileId, name } = player.profile;
      // The name may stand in a log as holder or as the one before; the matching place is changed
      // in the log itself.
      const held = huntLogsOf(player).filter((log) => log.profileId === profileId || log.lastProfileId === profileId);
      for (const log of held) {
        if (log.profileId === profileId) log.profileName = name;
        else log.lastProfileName = name;
      }
      if (held.length) for (const other of player.world.online) other.push(HOLDER_RENAMED, { profileId, name });
    },
  },

  playerOwns: { [MOON_HORN]: 0 },

  once: {
    hunting(player) {
      if (!player.practised) return;
      const hunter = hunterOf(player);
      Object.assign(careerOf(player, CareerType.HUNTER), { level: 4, exp: 90 });
      for (const [prey, num] of [
        [1, 40],
        [2, 22],
        [3, 3],
        [4, 31],
        [5, 12],
        [7, 8],
      ]) {
        hunter.huntCountInfo[prey] = num;
        // Six tenths of the kind's `to`, rounded: 25 gives 15. That leaves room for the player to
        // better his own record.
        hunter.huntAgeInfo[prey] = Math.round(preyRow(prey).to * 0.6);
        hunter.preyTypeActived.push(prey);
      }
      // One photo and one award wait, and a third bow can be activated.
      hunter.preyTypeActived.pop();
      hunter.levelAwardReceiveds = [2];
      hunter.activedBows = [1, 2];
    },
  },

  switches: {
    '下一批獵物 (id)': (player, prey) => void (hunterOf(player).wish = Number(prey) ? preyRow(Number(prey)).id! : 0),
    別人創下狩獵紀錄: (player) => {
      const kinds = rowsOf('prey');
      // Each new log moves on to the next prey and starts over after the last one.
      const prey = kinds[huntLogsOf(player).length % kinds.length].id!;
      const best = Math.max(0, ...huntLogsOf(player).map((log) => (log.templateId === prey ? log.age : 0)));
      const holder = neighbours[huntLogsOf(player).length % neighbours.length];
      // Seven above the higher of the standing record and the kind's `to`: a best of 30 and a `to`
      // of 25 give 37.
      compareWithHuntRecords(player, holder, prey, Math.max(best, preyRow(prey).to) + 7);
    },
  },
});
