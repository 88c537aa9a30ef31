import { chance } from '@/engine/time/sources';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { rowsOf } from '../../sheets';
import { questions } from '../circle/questions';
import { activity, Ladder, ShopWares } from './blocks';

const LOGIN_GIFT_TAKEN = 46701;
const REBATE_TAKEN = 46702;
const DRAWN = 46703;
const PACK_BOUGHT = 46704;
const JUDGED = 46705;
const ASKED = 46706;
const QUESTION_GIFT_TAKEN = 46707;

const QUESTIONS = 2156;
const PACKS = 152;
/** What one who has played for long has drawn and answered before he comes. */
const [PRACTISED_DRAWS, PRACTISED_ANSWERS] = [12, 1];

const [login, rebate, market, quiz] = [3028, 3029, 3031, 3032].map(activity);

const drawsOf = rebate.area('circleDraws', (player) => ({ num: rebate.isPractised(player) ? PRACTISED_DRAWS : 0 }));
const quizOf = quiz.area('circleQuiz', () => ({
  right: 0,
  selected: 0,
  /** A row of the questions, and the order in which its answers stand. */
  asked: { question: -1, order: [] as number[] },
}));

const loginGifts = new Ladder(login, 'circleLoginGifts', {
  rungs: rowsOf('threeLoginGift').map(({ id, day = 0, awards = [] }) => ({ id, need: day, awards })),
  measure: ({ world }) => login.day(world),
});
const rebates = new Ladder(rebate, 'circleRebates', {
  rungs: rowsOf('lotteryRebate').map(({ id, num = 0, awardList = [] }) => ({ id, need: num, awards: awardList })),
  measure: (player) => drawsOf(player).num,
  lapses: 8001,
});
const quizGifts = new Ladder(quiz, 'circleQuizGifts', {
  rungs: rowsOf('dailyQuestionGift').map(({ id, needQuestion = 0, awardList = [] }) => ({
    id,
    need: needQuestion,
    awards: awardList,
  })),
  measure: (player) => quizOf(player).right,
});
const packs = new ShopWares(
  market,
  rowsOf('shopItem').filter(({ subType }) => subType === PACKS),
  (player, { templateId }) => player.push(PACK_BOUGHT, templateId),
);

/** The right answer is known only once he has given his. */
function questionOf(player: Player) {
  const { asked, selected: selectIndex } = quizOf(player);
  const [desc = '', ...answers] = questions[asked.question] ?? [];
  const rightAnswer = selectIndex ? answers[0] : '';
  return { id: asked.question + 1, desc, answers: asked.order.map((i) => answers[i]), selectIndex, rightAnswer };
}

/** Another one than the last. */
function ask(player: Player) {
  const state = quizOf(player);
  const step = 1 + Math.floor(chance() * (questions.length - 1));
  const question = (Math.max(0, state.asked.question) + step) % questions.length;
  const order = questions[question].slice(1).map((_, i) => i);
  for (let i = order.length - 1; i > 0; i--) {
    const other = Math.floor(chance() * (i + 1));
    [order[i], order[other]] = [order[other], order[i]];
  }
  Object.assign(state, { asked: { question, order }, selected: 0 });
  player.push(ASKED, questionOf(player));
}

function draw(player: Player, count: number) {
  const draws = drawsOf(player);
  draws.num += count;
  player.push(DRAWN, draws.num);
}

rebate.on({
  join: (player) => player.push(DRAWN, drawsOf(player).num),
  summoned: (player, _pool, count) => draw(player, count),
});
quiz.on({ login: ask });

/** The circle's login gifts, its rebate on draws, its packs and the daily question. Its codes begin at 46701. */
export default remote({
  activities: [login, rebate, market, quiz],
  paidGoods: packs.paidGoods,

  arrive(player) {
    Object.assign(player.profile.activityData, {
      threeLoginGiftReceiveds: loginGifts.of(player).taken,
      lotteryRebateNum: drawsOf(player).num,
      lotteryRebateReceiveds: rebates.of(player).taken,
      currentQuestion: questionOf(player),
      dailyQuestionNum: quizOf(player).right,
      dailyQuestionReceives: quizGifts.of(player).taken,
    });
  },

  today: [
    ...each('receiveThreeLoginGift', [1, 2]),
    ...each('receiveLotteryRebateAward', [1, 2, 3]),
    ['buyCircleGift', 8501],
    ['receiveDailyQuestionGift', 1],
  ],

  methods: {
    receiveThreeLoginGift: takes([int], (player, id) => {
      loginGifts.claim(player, id);
      player.push(LOGIN_GIFT_TAKEN, id);
    }),

    receiveLotteryRebateAward: takes([int], (player, id) => {
      rebates.claim(player, id);
      player.push(REBATE_TAKEN, id);
    }),

    buyCircleGift: takes([int], (player, id) => packs.buy(player, id)),

    answer: takes([int], (player, selectIndex) => {
      quiz.need(player);
      const state = quizOf(player);
      const { answers } = questionOf(player);
      if (state.selected) player.refuse('這個問題已經答過了');
      if (!answers[selectIndex - 1]) player.refuse('沒有這個答案');
      player.counter(QUESTIONS).spend();
      state.selected = selectIndex;
      const { rightAnswer: answer } = questionOf(player);
      const result = answers[selectIndex - 1] === answer;
      if (result) state.right++;
      player.push(JUDGED, { answer, selectIndex, result });
    }),

    refreshQuestion(player) {
      quiz.need(player);
      if (!quizOf(player).selected) player.refuse('請先回答這個問題');
      if (player.counter(QUESTIONS).left < 1) player.refuse('今日的問題已經答完');
      ask(player);
    },

    receiveDailyQuestionGift: takes([int], (player, id) => {
      quizGifts.claim(player, id);
      player.push(QUESTION_GIFT_TAKEN, id);
    }),
  },

  once: {
    beginCircleQuiz(player) {
      if (player.practised) quizOf(player).right ||= PRACTISED_ANSWERS;
    },
  },

  switches: {
    '計入召喚 (次數)'(player, value) {
      rebate.need(player);
      draw(player, Number(value) || 10);
    },
  },
});
