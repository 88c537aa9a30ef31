/*
 * Leads a player through a short questionnaire, one question at a time, and pays an award at its
 * end. The state holds when it was begun, the last question answered and the answers by question.
 * The current question isn't stored but follows from the last one and its answer, which is how an
 * answer can skip a question. The order is start, answers until no question remains, then the
 * award. Who finished without collecting it has it handed on through the season's rest.
 */
import type { QuestionRecord } from '@/model/meta/activity/Question';
import { int, text } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { activity } from './blocks';

const QUESTIONS = 46303;
const BEGUN = 46304;
const ANSWERED = 46305;
const PAID = 46306;
const [SINGLE, MULTIPLE, FREE_TEXT] = [1, 2, 3];
const LONGEST = 300;

const awards = [
  { id: 10100001, num: 200 },
  { id: 34000022, num: 1 },
];

/**
 * Options are numbered from 1 by their place, and answers are stored as these numbers, so changing
 * the order would change what stored answers mean.
 */
const options = (...all: [optionDesc: string, next: number][]) =>
  all.map(([optionDesc, next], i) => ({ templateId: i + 1, optionDesc, next }));

/** Who has come by chance isn't asked about his friends. */
const questions: QuestionRecord[] = [
  {
    templateId: 1,
    type: SINGLE,
    desc: '俠士因何踏入這片江湖？',
    options: options(['好友相邀，結伴同行', 2], ['偶然路過，一見傾心', 3], ['久聞其名，特來拜訪', 3]),
  },
  {
    templateId: 2,
    type: SINGLE,
    desc: '與好友多久一同闖蕩一次？',
    options: options(['日日相伴', 3], ['三五日一聚', 3], ['各自修行，偶爾切磋', 3]),
  },
  {
    templateId: 3,
    type: MULTIPLE,
    desc: '平日最愛做哪些事？<#o>（可多選）<#n>',
    options: options(
      ['遊歷山河，聽人說故事', 4],
      ['打理客棧，招呼南來北往的客人，看看今日又有哪位奇人帶著他的煩惱與好酒推門而入', 4],
      ['與各路高手比試', 4],
      ['垂釣打獵', 4],
    ),
  },
  {
    templateId: 4,
    type: SINGLE,
    desc: '近日的對手，俠士覺得如何？',
    options: options(['不堪一擊', 5], ['旗鼓相當', 5], ['屢戰屢敗', 5]),
  },
  { templateId: 5, type: FREE_TEXT, desc: '還有什麼話想對我們說？', next: 0 },
];

const season = activity(3020);
const stateOf = season.area('questionnaire', () => ({
  begun: 0,
  last: 0,
  received: false,
  answers: {} as Record<number, string>,
}));

function nextOf({ type, next = 0, options = [] }: QuestionRecord, answer: string): number {
  if (type === FREE_TEXT) return next;
  // For several choices the first alone sets the path: 2#4 goes where option 2 leads. The options
  // of such a question should therefore share one next, as they do above.
  return options.find(({ templateId }) => templateId === Number(answer.split('#')[0]))?.next ?? 0;
}

/** The question that is to be answered; 0 after the last. */
function currentOf(player: Player): number {
  const { last, answers } = stateOf(player);
  const question = questions.find(({ templateId }) => templateId === last);
  // Nothing is answered while last is 0, which matches no question and leads to the first. After
  // answer 2 to question 1 this gives 3, so question 2 is passed over.
  return question ? nextOf(question, answers[last]) : questions[0].templateId;
}

function isAnswer({ type, options = [] }: QuestionRecord, answer: string): boolean {
  if (type === FREE_TEXT) return answer.length <= LONGEST;
  const ids = answer.split('#').map(Number);
  const areOffered = ids.every((id) => options.some(({ templateId }) => templateId === id));
  // Choices must be on offer and may not repeat: 1#1 fails by its set of size 1 against 2 ids. 1#2
  // passes only where several choices are allowed.
  return areOffered && new Set(ids).size === ids.length && (type === MULTIPLE || ids.length === 1);
}

// Empty while a question is open or once the award was received, so it isn't paid twice.
season.on({ rest: (player) => (currentOf(player) || stateOf(player).received ? [] : awards) });

export default remote({
  activities: [season],
  arrive(player) {
    const { begun, last, received } = stateOf(player);
    // Copied into the profile on arrival as a snapshot; the methods below work on the area and
    // don't update these fields.
    Object.assign(player.profile.activityData, {
      startQuestionnaireTime: begun,
      currQuestionId: last,
      questionnaireReceived: received,
      finishQuestionnaire: !currentOf(player),
    });
  },
  methods: {
    getQuestionnaire(player) {
      const { answers } = stateOf(player);
      // Lists the questions that were skipped or are still to come as well, with empty text for an
      // answer.
      const answered = questions.map((one) => ({ ...one, answer: answers[one.templateId] ?? '' }));
      player.push(QUESTIONS, { questions: answered, awards });
    },

    startQuestionnaire(player) {
      const state = stateOf(player);
      season.need(player);
      if (state.begun) player.refuse('問卷已經開始');
      state.begun = player.world.clock.now();
      player.push(BEGUN, state.begun);
    },

    questionnaire: takes([int, text], (player, id, answer) => {
      const state = stateOf(player);
      season.need(player);
      const question = questions.find(({ templateId }) => templateId === id);
      // Only the current question is accepted. As each answer moves on to the next, an earlier one
      // can't be changed later.
      if (!state.begun || !question || currentOf(player) !== id) return player.refuse('這個問題已經答過了');
      if (!isAnswer(question, answer)) player.refuse('無效的回答');
      state.answers[id] = answer;
      state.last = id;
      player.push(ANSWERED, { templateId: id, answer });
    }),

    receiveQuestionnaireAward(player) {
      const state = stateOf(player);
      season.need(player);
      // The current question is 1 before anything is answered, so this also refuses who hasn't
      // begun.
      if (currentOf(player)) player.refuse('尚未達到領取條件');
      if (state.received) player.refuse('獎勵已領取');
      state.received = true;
      player.bag.give(awards, true);
      player.push(PAID, awards);
    },
  },
});
