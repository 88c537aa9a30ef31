import { chance } from '@/engine/time/sources';
import type { FavorNpcRecord, FavorQuestion } from '@/model/meta/favor/FavorNpc';
import { area } from '../../game/area';
import { count, int, listOf, record } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { asAttack, ownWarriors, pushWarriors } from '../warrior/warriors';
import { DICE, friendOf, friends, QUESTION } from './friends';
import { questions } from './questions';
import { giftIds } from './sheets/item.favor';

const TALKED = 4901;
const GIFTS_TAKEN = 4902;
const LEVEL_AWARD = 4903;
const MET = 4904;
const THROWN = 4905;
const CREDIT_AWARD = 4906;
const ASKED = 4907;
const JUDGED = 4908;

const CREDIT = 10100091;
const GAMES = 2071;
const TALKS_A_DAY = 7005;
const [BIG, SMALL] = [1, 2];
const BIG_FROM = 10;

interface Npc extends Required<Omit<FavorNpcRecord, 'question'>> {
  /** A row of the questions, and the order in which he names its answers. */
  asked: { question: number; order: number[] } | null;
}

const newNpc = (templateId: number): Npc => ({
  templateId,
  favorLevel: 1,
  favorNum: 0,
  lastChatTime: 0,
  receiveds: [1],
  asked: null,
});

const favorOf = area('favor', (player) => ({
  npcs: Object.fromEntries(
    ownWarriors(player).flatMap(({ templateId }) => {
      const friend = friendOf(templateId);
      return friend ? [[friend.id, newNpc(friend.id)]] : [];
    }),
  ) as Record<number, Npc>,
  creditReceivedList: [] as number[],
  /** What the operator has decided about the next throw. */
  nextThrow: null as boolean | null,
}));

const npcOf = (player: Player, id: number): Npc => favorOf(player).npcs[id] ?? player.refuse('尚未結識該夥伴');

const nextLevel = ({ templateId, favorLevel }: Npc) => row('favorLevel', templateId, favorLevel + 1);

function questionOf({ asked }: Npc): FavorQuestion | null {
  if (!asked) return null;
  const [desc, ...answers] = questions[asked.question];
  return { desc, answer: asked.order.map((i) => answers[i]) };
}

const recordOf = (npc: Npc): FavorNpcRecord => {
  const { asked: _, ...record } = npc;
  return { ...record, question: questionOf(npc) };
};

/** The client adds the favour of gifts and games itself, and has to come to the same levels. */
function addFavor(player: Player, npc: Npc, amount: number) {
  const before = npc.favorLevel;
  npc.favorNum += amount;
  let credit = 0;
  for (let next = nextLevel(npc); next && npc.favorNum >= next.favorNum!; next = nextLevel(npc)) {
    npc.favorNum -= next.favorNum!;
    npc.favorLevel++;
    credit += next.creditExp!;
  }
  if (!nextLevel(npc)) npc.favorNum = 0;
  if (npc.favorLevel === before) return;
  player.bag.give([{ id: CREDIT, num: credit }], true);
  pushWarriors(player);
}

/** Ends a game of the day, and tells what its result brings. */
function finishGame(player: Player, npc: Npc, game: number, won: boolean): number {
  player.counter(GAMES).spend();
  progress(player, 'favorGame');
  const gain = nextLevel(npc) ? needRow('favorInteract', game, Number(won)).favorNum! : 0;
  if (gain) addFavor(player, npc, gain);
  return gain;
}

const needGame = (player: Player, id: number, game: number) => {
  if (friends.find((friend) => friend.id === id)?.game !== game) player.refuse('他不玩這個');
};

const die = () => 1 + Math.floor(chance() * 6);

function throwDice(wanted: boolean | null, choice: number) {
  for (;;) {
    const dice = [die(), die(), die()];
    const isBig = dice[0] + dice[1] + dice[2] >= BIG_FROM;
    const won = isBig === (choice === BIG);
    if (wanted === null || won === wanted) return { dice, won };
  }
}

/** Sets a friend's level, as an operator does. The client has to see it whole. */
function setLevel(player: Player, id: number, favorLevel: number, favorNum = 0) {
  const npc = npcOf(player, id);
  Object.assign(npc, { favorLevel, favorNum });
  player.push(MET, recordOf(npc));
}

function talkToAll(player: Player) {
  for (const npc of Object.values(favorOf(player).npcs)) npc.lastChatTime = player.world.clock.now();
}

const levelsOf = (id: number) => rowsOf('favorLevel').filter((one) => one.id === id).length;

export default remote({
  today: [talkToAll, ['receiveLevelAward', 12202, 4], ['receiveLevelAward', 12201, 4]],

  methods: {
    /** Talks beyond the day's few bring nothing, and get no answer. */
    chat: takes([int], (player, id) => {
      const npc = npcOf(player, id);
      const { clock } = player.world;
      const talks = Object.values(favorOf(player).npcs).filter((one) => clock.isToday(one.lastChatTime)).length;
      if (clock.isToday(npc.lastChatTime) || talks >= Number(needRow('constant', TALKS_A_DAY).value)) return;
      npc.lastChatTime = clock.now();
      if (nextLevel(npc)) addFavor(player, npc, needRow('favorNpc', id).favorNum!);
      player.push(TALKED, recordOf(npc));
      progress(player, 'favorChat');
    }),

    sendGift: takes([int, listOf(record({ id: int, num: count }))], (player, id, gifts) => {
      const npc = npcOf(player, id);
      if (!nextLevel(npc)) player.refuse('好感度已達到最高級');
      const addFavorNum = gifts.reduce((sum, gift) => {
        const { templateId } = player.bag.item(gift.id);
        if (!giftIds.includes(templateId)) player.refuse('這不是禮物');
        return sum + gift.num * needRow('item', templateId).resNum!;
      }, 0);
      if (!addFavorNum) player.refuse('請選擇禮物');
      player.bag.takeItems(gifts);
      addFavor(player, npc, addFavorNum);
      player.push(GIFTS_TAKEN, { templateId: id, addFavorNum });
      progress(player, 'favorGift');
    }),

    shakeDice: takes([int, int], (player, id, choice) => {
      const npc = npcOf(player, id);
      needGame(player, id, DICE);
      if (choice !== BIG && choice !== SMALL) player.refuse('請猜大或小');
      const favor = favorOf(player);
      const { dice, won } = throwDice(favor.nextThrow, choice);
      favor.nextThrow = null;
      const addNum = finishGame(player, npc, DICE, won);
      player.push(THROWN, { templateId: id, compareResult: Number(won), diceResult: dice, addNum });
    }),

    /** He asks the same until he has got an answer. */
    randomQuestion: takes([int], (player, id) => {
      const npc = npcOf(player, id);
      needGame(player, id, QUESTION);
      const order = [0, 1, 2].sort(() => chance() - 0.5);
      npc.asked ??= { question: Math.floor(chance() * questions.length), order };
      player.push(ASKED, { templateId: id, ...questionOf(npc)! });
    }),

    answer: takes([int, int], (player, id, position) => {
      const npc = npcOf(player, id);
      const { answer } = questionOf(npc) ?? player.refuse('這個問題已經答過了');
      if (!answer[position - 1]) player.refuse('沒有這個答案');
      const right = npc.asked!.order.indexOf(0);
      const won = position - 1 === right;
      npc.asked = null;
      finishGame(player, npc, QUESTION, won);
      player.push(JUDGED, { favorNpcId: id, result: Number(won), answer: answer[right] });
    }),

    receiveLevelAward: takes([int, int], (player, id, level) => {
      const npc = npcOf(player, id);
      const { awardList = [] } = row('favorLevel', id, level) ?? player.refuse('獎勵不存在');
      if (level > npc.favorLevel) player.refuse('尚未達到領取條件');
      if (npc.receiveds.includes(level)) player.refuse('獎勵已領取');
      npc.receiveds.push(level);
      player.bag.give(awardList, true);
      player.push(LEVEL_AWARD, { templateId: id, level });
    }),

    receiveCreditAward: takes([int], (player, level) => {
      const { creditReceivedList } = favorOf(player);
      const { creditNum = 0, awardList = [] } = row('credit', level) ?? player.refuse('獎勵不存在');
      if (player.bag.count(CREDIT) < creditNum) player.refuse('尚未達到領取條件');
      if (creditReceivedList.includes(level)) player.refuse('獎勵已領取');
      creditReceivedList.push(level);
      player.bag.give(awardList, true);
      player.push(CREDIT_AWARD, level);
    }),
  },

  areas: (player) => {
    const { npcs, creditReceivedList } = favorOf(player);
    return { favorData: { favorNpcList: Object.values(npcs).map(recordOf) }, creditData: { creditReceivedList } };
  },

  /** Every level of every friend serves all heroes. */
  attributes(add, player, _warrior, formId) {
    for (const { templateId, favorLevel } of Object.values(favorOf(player).npcs)) {
      for (let level = 1; level <= favorLevel; level++) {
        add(asAttack(formId, needRow('favorLevel', templateId, level)));
      }
    }
  },

  recruited(player, warriorId) {
    const friend = friendOf(warriorId);
    if (!friend || favorOf(player).npcs[friend.id]) return;
    favorOf(player).npcs[friend.id] = newNpc(friend.id);
    player.push(MET, recordOf(npcOf(player, friend.id)));
    // His first level serves them already.
    pushWarriors(player);
  },

  playerOwns: { [CREDIT]: 680 },

  once: {
    /** One a small gift short of a level, one with a waiting award, one at the top. */
    friends(player) {
      if (!player.practised) return;
      const { npcs, creditReceivedList } = favorOf(player);
      const [short, waiting, best] = [201, 202, 204].map((warriorId) => npcs[friendOf(warriorId)!.id]);
      const last = levelsOf(best.templateId);
      const upTo = (level: number) => Array.from({ length: level }, (_, i) => i + 1);
      Object.assign(short, { favorLevel: 3, favorNum: 115, receiveds: upTo(3) });
      Object.assign(waiting, { favorLevel: 4, favorNum: 40, receiveds: upTo(3) });
      Object.assign(best, { favorLevel: last, receiveds: upTo(last) });
      creditReceivedList.push(...upTo(6));
    },
  },

  switches: {
    '好感等級 (夥伴 等級)'(player, value) {
      const [warriorId, level] = value.split(/\D+/).map(Number);
      const friend = friendOf(warriorId) ?? player.refuse('沒有這位夥伴');
      setLevel(player, friend.id, Math.max(1, Math.min(levelsOf(friend.id), level || 1)));
    },
    '增加信譽 (數量)': (player, value) => void player.bag.give([{ id: CREDIT, num: Number(value) || 100 }]),
    下一次擲骰獲勝: (player) => void (favorOf(player).nextThrow = true),
    下一次擲骰落敗: (player) => void (favorOf(player).nextThrow = false),
  },
});
