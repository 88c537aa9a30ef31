import { JADE } from '@/conf/goods';
import { INN_COPPER, INN_EXP } from '@/conf/inn/InnConstants';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { progress, questsOf } from '../quests/quests';
import { pushWarriors } from '../warrior/warriors';
import { addExp, innOf, WAITER } from './inn';

const INFO = 4303;
const DISH_RAISED = 4311;
const GRADE = 4313;
const PLACES_OPENED = 4323;
const LEVEL = 4331;
const DRAWN = { [CounterId.INN_JADE_DRAWS]: 4340, [CounterId.INN_COPPER_DRAWS]: 4345 } as const;

const UPGRADE_QUEST = 2813;
const [MOST_COPPER_DRAWS, PRICE_RISE] = [2811, 2812];
const STEPS = 10;

const constant = (id: number) => Number(needRow('constant', id).value);
const gradeOf = (player: Player) => row('innGrade', innOf(player).inn.grade);

/** What the inn's level opens besides features. Gives the dish that the cook has learned last. */
function openWithLevel(player: Player): number | undefined {
  const { inn, staff } = innOf(player);
  const dishes = rowsOf('recipes').filter((dish) => dish.level === 1 && dish.innLevel! <= inn.level);
  const learned = dishes.flatMap(({ type = 0 }) => (inn.recipeInfo[type] ? [] : type));
  for (const type of learned) inn.recipeInfo[type] = 1;
  const places = staff.filter(
    ({ type, active, lockLevel = 0 }) => type === WAITER && !active && lockLevel <= inn.level,
  );
  for (const place of places) place.active = true;
  if (places.length) player.push(PLACES_OPENED, places);
  return learned.at(-1);
}

function setGrade(player: Player, grade: number, gradeStep: number) {
  Object.assign(innOf(player).inn, { grade, gradeStep });
  player.push(GRADE, { grade, gradeStep });
  pushWarriors(player);
}

/** Takes the price of a draw for which no free one is left. */
function payDraw(player: Player, id: number) {
  const counter = player.counter(id);
  const isJade = id === CounterId.INN_JADE_DRAWS;
  const { bought } = counter;
  const most = isJade ? (row('vip', player.profile.vip)?.buyCounts?.[id] ?? 0) : constant(MOST_COPPER_DRAWS);
  if (bought >= most) player.refuse('今日次數已達上限');
  if (isJade) {
    const { prices = [] } = needRow('formula', 'innDraw');
    player.bag.take([{ id: JADE, num: prices[bought] ?? prices.at(-1)! }]);
  } else {
    const { drawConsume = 0 } = row('innInfo', innOf(player).inn.level)!;
    player.bag.take([{ id: INN_COPPER, num: Math.floor(drawConsume * (bought ? constant(PRICE_RISE) : 1)) }]);
  }
  counter.countBuy();
}

/** The stages that this draw completes, each once a day, also when a new star has given a free draw back. */
function completeStages(player: Player) {
  const { inn } = innOf(player);
  const [jade, copper] = [CounterId.INN_JADE_DRAWS, CounterId.INN_COPPER_DRAWS].map((id) => player.counter(id));
  const draws = (copper.left ? 0 : 1) + jade.bought + copper.bought;
  const reached = rowsOf('innDrawStage').filter(({ id = 0 }) => id > inn.drawStage && id <= draws);
  inn.drawStage = reached.at(-1)?.id ?? inn.drawStage;
  return reached.flatMap(({ awards = [] }) => awards);
}

export default remote({
  today: [...each('innDraw', [2119, 2126]), ['upgradeInnStarState']],

  methods: {
    upgradeInnLevel(player) {
      const { inn } = innOf(player);
      const { exp = 0, consumes = [] } = needRow('innInfo', inn.level);
      const { awards = [] } = row('innInfo', inn.level + 1) ?? player.refuse('已升到最高等級');
      const quest = constant(UPGRADE_QUEST);
      if (row('quests', quest) && !questsOf(player).finished.includes(quest)) player.refuse('主線尚未完成');
      if (inn.exp < exp) player.refuse('評價值不足');
      player.bag.take(consumes);
      inn.level++;
      inn.exp -= exp;
      const recipe = openWithLevel(player);
      player.bag.give(awards, true);
      player.push(LEVEL, { level: inn.level, exp: inn.exp, ...(recipe && { recipe }), awardItems: awards });
      player.checkFeatures();
    },

    upgradeInnStarState(player) {
      const { inn } = innOf(player);
      const { levelLimit = 0, consumes = [] } =
        row('innStarStep', inn.grade + 1, inn.gradeStep + 1) ?? player.refuse('星路已全部點亮');
      if (inn.level < levelLimit) player.refuse('客棧等級不足');
      player.bag.take(consumes);
      setGrade(player, inn.grade, inn.gradeStep + 1);
    },

    upGradeInnGradeStar(player) {
      const { inn } = innOf(player);
      const { levelLimit = 0, consumes = [] } = row('innGrade', inn.grade + 1) ?? player.refuse('已滿級');
      if (inn.gradeStep < STEPS) player.refuse('星路尚未全部點亮');
      if (inn.level < levelLimit) player.refuse('客棧等級不足');
      player.bag.take(consumes);
      for (const id of [CounterId.INN_JADE_DRAWS, CounterId.INN_COPPER_DRAWS])
        if (!player.counter(id).left) player.counter(id).add(1);
      setGrade(player, inn.grade + 1, 0);
    },

    upgradeRecipe: takes([int], (player, type) => {
      const { inn } = innOf(player);
      const level = inn.recipeInfo[type] ?? player.refuse('還沒學會這道菜');
      const { innLevel = 0 } = row('recipes', type, level + 1) ?? player.refuse('已滿級');
      if (inn.level < innLevel) player.refuse('客棧等級不足');
      player.bag.take(row('recipes', type, level)!.consume ?? []);
      inn.recipeInfo[type] = level + 1;
      player.push(DISH_RAISED, { type, level: level + 1 });
    }),

    innDraw: takes([int], (player, id) => {
      if (id !== CounterId.INN_JADE_DRAWS && id !== CounterId.INN_COPPER_DRAWS) player.refuse('招財方式不存在');
      if (!player.hasFeature(100211)) player.refuse('功能尚未開放');
      if (player.counter(id).left) player.counter(id).spend();
      else payDraw(player, id);
      const { inn } = innOf(player);
      const { drawCurrency = 0, drawExp = 0 } = row('innInfo', inn.level)!;
      const gain =
        id === CounterId.INN_JADE_DRAWS
          ? { id: INN_COPPER, num: drawCurrency + (gradeOf(player)?.currency ?? 0) }
          : { id: INN_EXP, num: drawExp };
      const awards = [gain, ...completeStages(player)];
      player.bag.give(awards, true);
      player.push(DRAWN[id as keyof typeof DRAWN], { awards, drawStage: inn.drawStage });
      progress(player, 'innDraw');
    }),
  },

  daily(player) {
    innOf(player).inn.drawStage = 0;
    player.push(INFO, { drawStage: 0 });
  },

  allows: (player, { innLevel = 0 }) => innLevel <= 1 || innOf(player).inn.level >= innLevel,

  soonerUses(player, counter) {
    if (counter !== CounterId.YAOHE) return 0;
    const { grade } = innOf(player).inn;
    return rowsOf('innGrade').reduce(
      (sum, { level = 0, yaoheCdReduce = 0 }) => sum + (level <= grade ? yaoheCdReduce : 0),
      0,
    );
  },

  worth: (player) => gradeOf(player)?.additionFc ?? 0,

  attributes(add, player) {
    const { grade, gradeStep } = innOf(player).inn;
    const steps = rowsOf('innStarStep').filter((one) => one.grade === grade + 1 && one.step! <= gradeStep);
    const all = gradeOf(player)?.wu ?? 0;
    for (const { id = '', fightAttrList = [] } of rowsOf('warriorMainAttr')) {
      if (!PropertyConstants.WUWEI_PROP_LIST.includes(id)) continue;
      const main = steps.reduce((sum, step) => sum + (Number(step[id as 'wu']) || 0), all);
      for (const { fightAttr, effect } of fightAttrList) add({ [fightAttr]: main * effect });
    }
  },

  switches: {
    客棧等級: (player, value) => {
      innOf(player).inn.level = Math.max(1, Math.min(10, Number(value) || 1));
      openWithLevel(player);
      player.checkFeatures();
      player.connection?.close();
    },
    客棧評價值裝滿: (player) => addExp(player, row('innInfo', innOf(player).inn.level)!.exp!),
    '客棧星級 (星級 步數)': (player, value) => {
      const [grade = 0, step = STEPS] = value.split(' ').filter(Boolean).map(Number);
      setGrade(player, Math.max(0, Math.min(5, grade)), Math.max(0, Math.min(STEPS, step)));
    },
  },
});
