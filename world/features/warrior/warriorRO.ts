import { count, flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { dropForeignWeapon } from '../weapon/weapons';
import { experience, experienceFor, gainExperience } from './growth';
import { cardOf, formCardOf, forms, fragmentOf, PROTAGONIST } from './heroes';
import { pushSkills } from './skills';
import {
  newForm,
  ownWarriors,
  photosOf,
  pushWarrior,
  pushWarriors,
  recordOf,
  recruit,
  updateFc,
  warriorOf,
} from './warriors';

const BECAME_FRAGMENTS = 2805;
const FORM_UNLOCKED = 2830;
const FORM_CHANGED = 2831;
const PHOTO_ADVANCED = 2860;
const RESET = 2880;
const RESET_LEARNT = 2881;

const EXPERIENCE = 10200001;
const PILLS = 331;
const FREE_RESETS = 2123;
const FREE_RESET_LEVEL = 4301;
const HAS_STARS = 101;

const numbersIn = (value: string) => value.split(/\D+/).filter(Boolean).map(Number);

const owns = (player: Player, templateId: number) => ownWarriors(player).some((one) => one.templateId === templateId);

/** The hero of a form whom the player has, and the form's row. */
function formOf(player: Player, formId: number) {
  const template = row('warriorForm', formId) ?? player.refuse('形態不存在');
  return { template, warrior: warriorOf(player, template.warriorId!) };
}

/** What a form costs in fragments. */
const fragmentsFor = (formId: number): Goods => {
  const { fragment = 0, initStar = 1 } = needRow('warriorForm', formId);
  return { id: fragment, num: needRow('warriorStarLevel', initStar).recruitNum! };
};

/** All experience that a hero has gained, as the largest pills that fit. */
function pillsFor({ level, exp }: { level: number; exp: number }): Goods[] {
  let rest = exp;
  for (let done = 1; done < level; done++) rest += needRow('warriorLevel', done).exp!;
  const pills = rowsOf('item').filter(({ category }) => category === PILLS);
  const returned: Goods[] = [];
  for (const { id = 0, resNum = 1 } of [...pills].sort((a, b) => b.resNum! - a.resNum!)) {
    const num = Math.floor(rest / resNum);
    if (num) returned.push({ id, num });
    rest -= num * resNum;
  }
  return returned;
}

export default remote({
  today: each('upgradeWarriorPhoto', rowsOf('warriorForm')),

  methods: {
    /** The first card brings the hero, each further one fragments of him. */
    useWarriorCard: takes([int, count, flag], (player, cardId, num, show) => {
      const {
        id: templateId = 0,
        initForm = 0,
        cardToFragmentNum = 0,
      } = rowsOf('warrior').find(({ card }) => card === cardId) ?? player.refuse('這不是夥伴卡');
      player.bag.take([{ id: cardId, num }]);
      const isNew = !owns(player, templateId);
      if (isNew) recruit(player, templateId, show);
      const spare = isNew ? num - 1 : num;
      if (!spare) return;
      const fragments = { id: needRow('warriorForm', initForm).fragment!, num: spare * cardToFragmentNum };
      player.bag.give([fragments], true);
      player.push(BECAME_FRAGMENTS, fragments);
    }),

    useWarriorFragment: takes([int], (player, templateId) => {
      const { initForm = 0 } = row('warrior', templateId) ?? player.refuse('夥伴不存在');
      if (owns(player, templateId)) player.refuse('已招募該夥伴');
      player.bag.take([fragmentsFor(initForm)]);
      recruit(player, templateId, true);
    }),

    /** With the form's card, or else with fragments. */
    activeWarriorForm: takes([int], (player, formId) => {
      const { template, warrior } = formOf(player, formId);
      if (warrior.forms[formId]) player.refuse('形態已啟動');
      const card = { id: template.card!, num: 1 };
      player.bag.take([player.bag.count(card.id) ? card : fragmentsFor(formId)]);
      warrior.forms[formId] = newForm(formId);
      const form = recordOf(player, warrior).formList!.find(({ templateId }) => templateId === formId);
      player.push(FORM_UNLOCKED, form!);
    }),

    changeWarriorForm: takes([int], (player, formId) => {
      const { warrior } = formOf(player, formId);
      if (!warrior.forms[formId]) player.refuse('形態尚未啟動');
      warrior.formId = formId;
      dropForeignWeapon(player, warrior.templateId, formId);
      player.push(FORM_CHANGED, formId);
      if (warrior.templateId === PROTAGONIST) pushSkills(player);
      pushWarrior(player, warrior.templateId);
    }),

    /** Cards of a form that is unlocked become its fragments. */
    useWarriorFormCard: takes([int, count], (player, cardId, num) => {
      const {
        id: formId = 0,
        initStar = 1,
        fragment = 0,
      } = rowsOf('warriorForm').find(({ card }) => card === cardId) ?? player.refuse('這不是形態卡');
      if (!formOf(player, formId).warrior.forms[formId]) player.refuse('形態尚未啟動');
      player.bag.take([{ id: cardId, num }]);
      player.bag.give([{ id: fragment, num: num * needRow('warriorStarLevel', initStar).fragmentNum! }]);
    }),

    upgradeWarriorPhoto: takes([int], (player, formId) => {
      const form = formOf(player, formId).warrior.forms[formId] ?? player.refuse('形態尚未啟動');
      const photos = photosOf(player);
      const order = (photos[formId] ?? 0) + 1;
      if (order > form.star) player.refuse('夥伴星級不足');
      player.bag.take((row('warriorPhoto', formId, order)?.consumes ?? []) as Goods[]);
      photos[formId] = order;
      player.push(PHOTO_ADVANCED, { formId, recruited: true, order });
      pushWarriors(player);
    }),

    warriorReset: takes([int], (player, templateId) => {
      const warrior = warriorOf(player, templateId);
      if (templateId === PROTAGONIST || warrior.level < 2) player.refuse('1級夥伴無法重生');
      if (player.profile.level >= Number(needRow('constant', FREE_RESET_LEVEL).value)) payReset(player);
      const items = pillsFor(warrior);
      player.bag.give(items, true);
      Object.assign(warrior, { level: 1, exp: 0 });
      const more = player.world.remotes.all('reborn').map((follow) => follow(player, templateId));
      player.push(RESET, Object.assign({ warriorVO: recordOf(player, warrior), items }, ...more));
      updateFc(player);
    }),

    warriorResetLearn(player) {
      player.profile.simpleData.showResetWarrior = true;
      player.push(RESET_LEARNT);
    },
  },

  /** Every step of the handbook serves all heroes. */
  attributes(add, player) {
    for (const [formId, reached] of Object.entries(photosOf(player))) {
      for (let order = 1; order <= reached; order++) add(row('warriorPhoto', Number(formId), order));
    }
  },

  requirements: {
    [HAS_STARS]: (player, formId, star) => ownWarriors(player).some(({ forms }) => forms[formId]?.star >= star),
  },

  /** Any number of rebirths can be bought. */
  moreUses: (_, counter) => ({ free: 0, toBuy: counter === FREE_RESETS ? Number.POSITIVE_INFINITY : 0 }),

  valueItems: { [EXPERIENCE]: experience },

  playerOwns: {
    // Two partners could join at once: one by his card, others by their fragments, the rest not yet.
    [cardOf(222)]: 1,
    70300226: 80,
    70300227: 10,
    // A further form of one of his heroes.
    [formCardOf(22102)]: 1,
  },

  switches: {
    '主角升級 (級數)': (player, value) =>
      void gainExperience(player, PROTAGONIST, experienceFor(player, Number(value) || 0)),
    '夥伴經驗 (夥伴 經驗)': (player, value) => {
      const [templateId = 0, exp = 0] = numbersIn(value);
      gainExperience(player, templateId, exp);
    },
    '夥伴卡 (夥伴)': (player, value) => {
      const { card } = row('warrior', Number(value)) ?? {};
      player.bag.give([{ id: card || player.refuse('沒有這位夥伴的卡'), num: 1 }]);
    },
    '夥伴碎片 (夥伴或形態 數量)': (player, value) => {
      const [id, num = 10] = numbersIn(value);
      const form = forms.find((one) => one.id === id || one.warriorId === id) ?? player.refuse('夥伴不存在');
      player.bag.give([{ id: fragmentOf(form), num }]);
    },
    '形態星級 (形態 星級)': (player, value) => {
      const [formId = 0, star = 0] = numbersIn(value);
      const { warrior } = formOf(player, formId);
      if (!row('warriorStar', formId, star)) player.refuse('沒有這個星級');
      Object.assign(warrior.forms[formId] ?? player.refuse('形態尚未啟動'), { star, starStep: 0 });
      pushWarrior(player, warrior.templateId);
    },
  },
});

function payReset(player: Player) {
  const resets = player.counter(FREE_RESETS);
  if (!resets.left) resets.buy(1);
  resets.spend();
}
