/*
 * Runs the tracking quests: one is begun, handed in and rewarded with a card, and the map that a
 * card may hold is used to get an egg. The state lives in trackingOf, where status goes from
 * UNDER_WAY to COMPLETE when the quest is handed in, and to RECEIVED when endQuest counts it.
 * checkQuests is the one place that begins a quest, so the other steps call it before they need a
 * quest or after they have ended one. Beside this, profile.elfTreasureLevel rises once the
 * condition quests of its level are done, and it chooses which cards are shown.
 */
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { played } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { oneOf } from '../item/things';
import { checkStanding, give, hand, progress, questsOf, renew } from '../quests/quests';
import { FOREST_MAP, MARSH_MAP } from './kinds';

const TRACKING = 1455;
const CARDS = 1456;
const EGG = 1458;
const ADVANCED = 1466;
const NOT_ADVANCED = 1467;
const SEEN = 1468;
const ENDED_BY_HOLIDAY = 1469;
const QUEST_CHANGED = 3601;

/**
 * The order of the numbers matters, because statuses are compared with > and >= as well as for
 * equality.
 */
const [OFFERED, UNDER_WAY, COMPLETE, RECEIVED] = [3, 4, 5, 6];
const [FEATURE, LEVEL_FEATURE] = [1900105, 19001051];
const [COUNTER, TRACKING_QUESTS] = [2114, 11];
const [MAP_PACK, MAPS] = [13, 1301];

/** Where the map that has a place leads. */
const IN_THE_MARSH = { scene: 1005, pointX: 1760, pointY: 1300 };

declare module '../../game/profile' {
  interface Profile {
    elfTreasureLevel: number;
  }
}

const trackingOf = area('elfTracking', () => ({
  /** How many quests have been begun: they take turns, and so do the cards. */
  turn: 0,
  questsId: 0,
  status: 0,
  levelSeen: false,
  nextEgg: 0,
}));

function recordOf(player: Player) {
  const { turn, questsId, status } = trackingOf(player);
  return { templateId: turn, questsId, status, doing: (questsOf(player).held[questsId]?.status ?? 0) > OFFERED };
}

const conditionsOf = ({ profile }: Player) =>
  rowsOf('elfTreasureLevel').flatMap(({ level, quests }) => (level === profile.elfTreasureLevel ? quests! : []));

/** Begins what the player can begin, and tells him how his tracking stands. */
function checkQuests(player: Player) {
  // This is the live state of the player, so the changes below last beyond the call.
  const tracking = trackingOf(player);
  const { held } = questsOf(player);
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  for (const id of player.hasFeature(LEVEL_FEATURE) ? conditionsOf(player) : []) {
    // A condition that is already held is left alone, so its progress survives repeated calls.
    if (!held[id]) player.push(QUEST_CHANGED, { ...renew(player, id) });
  }
  // Comes after the loop, so that a fighting strength condition begun just now is already held
  // when the standing is looked at.
  checkStanding(player, 'profileFc');
  // A COMPLETE quest still blocks the next one, since its cards have not been taken. One that is
  // under way blocks it only while the player really holds it; if it is gone from held, another is
  // begun.
  const isBusy = tracking.status === COMPLETE || (tracking.status === UNDER_WAY && held[tracking.questsId]);
  if (!isBusy && player.counter(COUNTER).left > 0) {
    const quests = rowsOf('quests').filter(({ type }) => type === TRACKING_QUESTS);
    // The remainder walks through the quests in sheet order. With two quests, turn 0 picks the
    // first and turn 1 the second, and turn 2 comes back to the first.
    tracking.questsId = quests[tracking.turn++ % quests.length].id!;
    tracking.status = UNDER_WAY;
    // The same id returns after a full round, so the record of its last time has to go before the
    // quest is given again.
    delete held[tracking.questsId];
    give(player, tracking.questsId);
  }
  player.push(TRACKING, recordOf(player));
}

/** Counts the quest, and gives the cards with the one that the player gets: two times of three the best map. */
function endQuest(player: Player) {
  const tracking = trackingOf(player);
  tracking.status = RECEIVED;
  player.counter(COUNTER).spend();
  progress(player, 'elfTreasure');
  const cards = rowsOf('elfTreasureLevelShow').find(({ level }) => level === player.profile.elfTreasureLevel)!
    .showAwards!;
  // checkQuests has already raised turn for this quest, so the first and second quests see 1 and 2
  // and win cards[0]. The third sees 3, leaves no remainder and draws from the other cards.
  return { cards, won: tracking.turn % 3 ? cards[0] : oneOf(cards.slice(1)) };
}

/** Hands the quest in as if the player had done it. */
function finishQuest(player: Player, before?: () => void) {
  // Begins a quest if none is running, so the call also works for a player who has not opened
  // tracking yet. It is refused below when cards are waiting or no count is left.
  checkQuests(player);
  const { questsId, status } = trackingOf(player);
  if (status !== UNDER_WAY) player.refuse('沒有進行中的尋蹤任務');
  // Must run before the quest is handed in. If it is endQuest, the status is RECEIVED by then, so
  // questsHanded passes the quest over and no cards are left waiting.
  before?.();
  questsOf(player).held[questsId].status = COMPLETE;
  hand(player, questsId);
}

/** What is left of today's quests is done, without their awards. */
export function finishToday(player: Player) {
  const counter = player.counter(COUNTER);
  if (counter.left <= 0 || trackingOf(player).status === COMPLETE) return;
  finishQuest(player, () => endQuest(player));
  // endQuest has already spent one, so this takes the rest: of 3 left, 1 goes there and 2 here.
  counter.spend(counter.left);
  player.push(ENDED_BY_HOLIDAY, player.profile.simpleData.finishDrama);
}

export default remote({
  today: [played(2114), ['checkElfTreasureQuests']],

  methods: {
    checkElfTreasureQuests: checkQuests,

    receiveElfTreasureQuestsAward(player) {
      if (trackingOf(player).status !== COMPLETE) player.refuse('尋蹤任務尚未完成');
      const { cards, won } = endQuest(player);
      // The popup of the cards puts it into the client's bag.
      const [receiveItem] = player.bag.add([won]);
      player.push(CARDS, { awardList: cards, finishDrama: player.profile.simpleData.finishDrama, receiveItem });
      // Begins the next quest if the counter allows. It has to follow endQuest, because a COMPLETE
      // status would block it and turn must still be that of the ended quest.
      checkQuests(player);
    },

    seeTreasureLevel(player) {
      trackingOf(player).levelSeen = true;
      player.push(SEEN);
    },

    updateElfTreasureLevel(player) {
      const conditions = conditionsOf(player);
      const isMet = (id: number) => questsOf(player).held[id]?.status >= COMPLETE;
      // An empty list passes every(), so a level without conditions has to be refused by its
      // length. With the rows of elfTreasureLevel, level 0 can be left and level 1 is the end.
      if (!conditions.length || !conditions.every(isMet)) player.refuse([NOT_ADVANCED]);
      player.push(ADVANCED, ++player.profile.elfTreasureLevel);
    },
  },

  questsHanded: {
    [TRACKING_QUESTS](player, questsId) {
      const tracking = trackingOf(player);
      // A quest of this type that is not the current one, or that endQuest has already counted,
      // changes nothing.
      if (tracking.questsId !== questsId || tracking.status !== UNDER_WAY) return;
      tracking.status = COMPLETE;
      player.push(TRACKING, recordOf(player));
    },
  },

  itemUses: {
    [MAPS](player, { id }) {
      const tracking = trackingOf(player);
      // A nextEgg of 0 means that chance decides. An egg set by the switch below serves one map
      // and is then cleared.
      const egg = needRow('elfTreasureEgg', tracking.nextEgg || oneOf(rowsOf('elfTreasureEgg')).id!);
      tracking.nextEgg = 0;
      // The popup of the egg puts it into the client's bag.
      const [itemVO] = player.bag.add([egg.award!]);
      player.push(EGG, { eggId: egg.id!, itemVO, type: id === MARSH_MAP ? 2 : egg.effectType! });
      progress(player, 'elfEgg');
      return true;
    },
  },

  profile: () => ({ elfTreasureLevel: 0 }),
  areas: (player) => ({
    questsElfTreasureData: { questsElfTreasure: recordOf(player) },
    elfTreasureData: { treasureLevelSeen: trackingOf(player).levelSeen },
  }),

  singlePacks: [MAP_PACK],
  instanceMakers: { [MAP_PACK]: (templateId) => (templateId === MARSH_MAP ? { ...IN_THE_MARSH } : {}) },
  playerOwns: { [FOREST_MAP]: 3, [MARSH_MAP]: 1 },

  switches: {
    尋蹤圖補到29張: ({ bag }) => {
      // Maps of both kinds count here: with 4 held, 25 forest maps are added, and with 29 or more,
      // none.
      const held = bag.items.filter(({ packIndex }) => packIndex === MAP_PACK).length;
      bag.give([{ id: FOREST_MAP, num: Math.max(0, 29 - held) }], true);
    },
    完成尋蹤任務: (player) => finishQuest(player),
    一鍵完成尋蹤: (player) => {
      finishQuest(player, () => player.bag.give([endQuest(player).won]));
      player.push(ENDED_BY_HOLIDAY, player.profile.simpleData.finishDrama);
      checkQuests(player);
    },
    完成高級尋蹤的條件: (player) => {
      // Puts the missing conditions into held first, since the loop marks the records it finds
      // there.
      checkQuests(player);
      for (const id of conditionsOf(player)) {
        const quest = Object.assign(questsOf(player).held[id], { status: COMPLETE });
        player.push(QUEST_CHANGED, { ...quest });
      }
    },
    '下一枚靈卵 (1–8 禦靈, 21–22 材料)': (player, id) => {
      trackingOf(player).nextEgg = needRow('elfTreasureEgg', Number(id)).id!;
    },
  },
});
