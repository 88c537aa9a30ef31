import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { int } from '../../game/args';
import { counterValue } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow } from '../../sheets';
import { activity } from '../activity/blocks';
import { ownWarriors } from '../warrior/warriors';
import { talks } from './talks';

const CHOSEN = 5451;
const BOXES_TAKEN = 5452;
const ASKED = 5453;
const JUDGED = 5454;
const GIVEN = 5455;
const LEVELS = 5456;
const BOXES = 5457;
const DIALOGUES = 5458;

const TALKS = 2185;
const TALK_ITEM = 10300047;
const [BEST_EXP, OTHER_EXP] = [20, 10];

const partners = [21301, 21101, 21601, 22501, 22601, 23001];
/** What each level needs to become the next; the tenth is the last. */
const needs = [60, 80, 100, 130, 160, 200, 240, 280, 320, 0];
/** The joy that each box needs, and its fragments on the first level. */
const boxes = [
  [20, 1],
  [60, 2],
  [120, 3],
  [200, 4],
  [300, 6],
  [420, 10],
].map(([exp, first], i) => ({
  id: i + 1,
  exp,
  nums: needs.map((_, level) => first + Math.floor((level * first) / 3)),
}));

/** Of each talk: what comes before the answer, after the best one, and after any other. */
const [BEFORE, AFTER_BEST, AFTER_OTHER] = [1, 2, 3];
const dialogueOf = (talk: number, part: number) => (talk + 1) * 10 + part;
const linesOf = (lines: string[]) =>
  lines.map((line) => ({ content: line.replace(/^~/, ''), isSelf: line.startsWith('~') }));
const dialogues = talks.flatMap(({ before, best, other }, talk) =>
  [before, best, other].map((lines, i) => ({ id: dialogueOf(talk, i + 1), lines: linesOf(lines) })),
);

const garden = activity(3042);
/** What the partners feel, by form. It outlasts the runs. */
const heartsOf = area('circleHearts', ({ practised }) => ({
  levels: (practised ? { 21301: 3 } : {}) as Record<number, number>,
  exps: (practised ? { 21301: 90 } : {}) as Record<number, number>,
}));
const stateOf = garden.area('circleFavor', () => ({
  formId: 0,
  level: 0,
  joy: 0,
  taken: [] as number[],
  /** A talk that waits for its answer, and the order of its answers. */
  asked: null as { talk: number; order: number[] } | null,
  lastTalk: -1,
}));

/** The client adds the favour of answers itself, and has to come to the same levels. */
function addFavor(player: Player, amount: number) {
  const [state, { levels, exps }] = [stateOf(player), heartsOf(player)];
  const { formId } = state;
  state.joy += amount;
  exps[formId] = (exps[formId] ?? 0) + amount;
  for (let need = needs[levels[formId] - 1]; need && exps[formId] >= need; need = needs[levels[formId] - 1]) {
    exps[formId] -= need;
    levels[formId]++;
  }
}

/** What his joy has filled and he hasn't taken. It counts as taken. */
function takeBoxes(player: Player): Goods[] {
  const state = stateOf(player);
  const { formId, level, joy, taken } = state;
  const due = boxes.filter(({ id, exp }) => joy >= exp && !taken.includes(id));
  state.taken = [...taken, ...due.map(({ id }) => id)];
  const num = due.reduce((sum, { nums }) => sum + nums[level - 1], 0);
  return num ? [{ id: needRow('warriorForm', formId).fragment!, num }] : [];
}

garden.on({ rest: takeBoxes });

const needPartner = (player: Player) => {
  garden.need(player);
  if (!stateOf(player).formId) player.refuse('請先指定夥伴');
};

/** Favour with one partner in each run: talks bring joy, and joy fills boxes with his fragments. */
export default remote({
  activities: [garden],
  valueItems: { [TALK_ITEM]: counterValue(TALKS) },

  arrive(player) {
    const [{ formId, level, joy, taken }, { levels, exps }] = [stateOf(player), heartsOf(player)];
    const isOn = garden.isOn(player.world);
    Object.assign(player.profile.activityData, {
      circleFavorWarriorId: isOn ? formId : 0,
      currCircleFavorLevel: isOn ? level : 0,
      circleFavorJoy: isOn ? joy : 0,
      circleFavorReceived: isOn ? taken : [],
      circleFavorWarriorLevel: levels,
      circleFavorWarriorExp: exps,
    });
  },

  methods: {
    getFavorLevelTemp: (player) =>
      player.push(
        LEVELS,
        needs.map((needExp, i) => ({ level: i + 1, needExp })),
      ),
    getFavorAwardTemp: (player) => player.push(BOXES, { formIds: partners, boxes }),
    getFavorDialogueTemp: (player) => player.push(DIALOGUES, dialogues),

    selectFavorWarrior: takes([int], (player, formId) => {
      garden.need(player);
      const [state, { levels }] = [stateOf(player), heartsOf(player)];
      if (state.formId) player.refuse('本期已指定夥伴');
      if (!partners.includes(formId)) player.refuse('無法指定該夥伴');
      if (!ownWarriors(player).some(({ forms }) => formId in forms)) player.refuse('尚未招募該夥伴');
      levels[formId] ??= 1;
      Object.assign(state, { formId, level: levels[formId] });
      player.push(CHOSEN, { circleFavorWarriorId: formId, currCircleFavorLevel: state.level });
    }),

    receiveFavorAward(player) {
      needPartner(player);
      const awardList = takeBoxes(player);
      if (!awardList.length) player.refuse('沒有可領取的獎勵');
      player.bag.give(awardList, true);
      player.push(BOXES_TAKEN, { receiveds: [...stateOf(player).taken], awardList });
    },

    /** He asks the same until he has got an answer. */
    randomQuestion(player) {
      needPartner(player);
      const state = stateOf(player);
      if (!state.asked) {
        if (player.counter(TALKS).left < 1) player.refuse('互動次數不足');
        const talk = (state.lastTalk + 1 + Math.floor(chance() * (talks.length - 1))) % talks.length;
        const order = talks[talk].answers.map((_, i) => i).sort(() => chance() - 0.5);
        Object.assign(state, { asked: { talk, order }, lastTalk: talk });
      }
      const { talk, order } = state.asked!;
      const answer = order.map((i) => talks[talk].answers[i]);
      const dialogue = dialogueOf(talk, BEFORE);
      player.push(ASKED, { answer, dialogue, bestExp: BEST_EXP, otherExp: OTHER_EXP });
    },

    answer: takes([int], (player, position) => {
      needPartner(player);
      const state = stateOf(player);
      const { talk, order } = state.asked ?? player.refuse('這個問題已經答過了');
      if (!(position - 1 in order)) player.refuse('沒有這個答案');
      const isBest = order[position - 1] === 0;
      player.counter(TALKS).spend();
      state.asked = null;
      addFavor(player, isBest ? BEST_EXP : OTHER_EXP);
      player.push(JUDGED, {
        result: Number(isBest),
        answer: talks[talk].answers[0],
        afterDialogue: dialogueOf(talk, isBest ? AFTER_BEST : AFTER_OTHER),
      });
    }),
  },

  switches: {
    '心意增加 (數量)'(player, value) {
      needPartner(player);
      const amount = Number(value) || 50;
      addFavor(player, amount);
      player.push(GIVEN, amount);
    },
  },
});
