/*
 * Raises a hero's form through its stars, then through awakening with its fires, stages and
 * skills, and last through the five energies. Each part opens the next: the top star allows
 * awakening, and only a full awakening allows the energies. Progress is kept on the form itself,
 * and costs are read from the sheets by that progress, so a reset can work out what was paid
 * without a separate record. Most changes run inside grow, which keeps fullAwaken in step and
 * sends the hero.
 */
import { JADE } from '@/conf/goods';
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { forms, fragmentOf } from './heroes';
import { type Form, ownAttributes, pushWarrior, recordOf, updateFc, warriorOf } from './warriors';

const STAR_RAISED = 2826;
const FIRE_LIT = 2870;
const SKILL_RAISED = 2871;
const AWAKENING_BEGUN = 2872;
const STAGE_REACHED = 2873;
const FULLY_AWAKENED = 2874;
const AWAKENING_UNDONE = 2882;
const WOULD_RETURN = 2883;
const GAS_RAISED = 44510;

const STEPS = 10;
const STAGES = 3;
const TOP_STAR = 10;
const TOP_SKILL = 5;
/** What a level of an awakening skill adds, beside what it does in a fight. */
const SKILL_GAIN = { hp: 200 };
const [LANTERN, SWORDSMAN, MIRROR] = [21201, 22501, 51040];

/**
 * Any run of other signs parts the numbers, so '22501 2 5' gives 22501, 2 and 5. A minus is such a
 * sign too, and no number comes out negative.
 */
const numbersIn = (value: string) => value.split(/\D+/).filter(Boolean).map(Number);

/**
 * How many steps the next star upgrade takes; a switch can raise it for one use.
 */
const luckOf = area('starLuck', () => ({ steps: 1 }));

function formOf(player: Player, formId: number) {
  const template = row('warriorForm', formId) ?? player.refuse('形態不存在');
  const warrior = warriorOf(player, template.warriorId!);
  return { template, warrior, form: warrior.forms[formId] ?? player.refuse('形態尚未啟動') };
}

/** Changes a form, and then tells how its hero stands. */
function grow(player: Player, formId: number, change: (form: Form) => void) {
  const { warrior, form } = formOf(player, formId);
  // Must be read before the change, which may itself set fullAwaken; otherwise the moment of
  // becoming full would go untold.
  const wasFull = form.fullAwaken;
  change(form);
  form.fullAwaken = isFull(form);
  if (form.fullAwaken && !wasFull) player.push(FULLY_AWAKENED, formId);
  pushWarrior(player, warrior.templateId);
}

/**
 * A form without awakening skills is full as soon as it reaches the last stage.
 */
const isFull = ({ awakenStage, awakenSkillList }: Form) =>
  awakenStage === STAGES && awakenSkillList.every(({ level }) => level === TOP_SKILL);

/** The rows of all the fires that are lit, those of finished stages too. */
const firesOf = (formId: number, { awakenStage, awakenLevel }: Form) =>
  Array.from({ length: awakenStage * STEPS + awakenLevel }, (_, i) =>
    needRow('warriorAwakenLevel', formId, Math.floor(i / STEPS) + 1, (i % STEPS) + 1),
  );

/** All that a form's awakening has cost. The first level of a skill was a gift. */
function paidFor(formId: number, form: Form): Goods[] {
  // Stage 2 with 3 fires gives 2 * 10 + 3 = 23 rows; the last, at index 22, is step 3 of stage 3.
  const costs = firesOf(formId, form).map(({ consumes }) => consumes);
  for (let stage = 1; stage <= form.awakenStage; stage++) {
    costs.push(needRow('warriorAwakenStage', formId, stage).consumeList);
  }
  for (const { awakenSkillId, level } of form.awakenSkillList) {
    // Starts at 2, so a skill at level 4 returns the costs of levels 2, 3 and 4, and one at level
    // 1 returns nothing.
    for (let paid = 2; paid <= level; paid++) costs.push(needRow('warriorAwakenSkill', awakenSkillId, paid).consumes);
  }
  const sums = new Map<number, number>();
  // The same item may stand in many costs and is returned as one sum.
  for (const { id, num } of costs.flat() as Goods[]) sums.set(id, (sums.get(id) ?? 0) + num);
  return [...sums].map(([id, num]) => ({ id, num }));
}

/** Each of the first stages teaches one skill. */
function awaken(form: Form, awakenStage: number, awakenLevel = 0, skillLevel = 1) {
  Object.assign(form, { star: TOP_STAR, starStep: STEPS, startAwaken: true, awakenStage, awakenLevel });
  // With stage 2 the first two skills get the level and later ones are locked at 0.
  for (const [i, skill] of form.awakenSkillList.entries()) skill.level = i < awakenStage ? skillLevel : 0;
  // Set here as well, since the first setup of a practised player calls this without grow.
  form.fullAwaken = isFull(form);
}

function needAwakening(player: Player, formId: number) {
  // A form can awaken only if the sheet has a first stage for it.
  if (!row('warriorAwakenStage', formId, 1)) player.refuse('該形態無法覺醒');
}

/** Stars, awakening and the five energies. */
export default remote({
  today: [['startAwaken', MIRROR]],

  methods: {
    starUpgrade: takes([int], (player, formId) => {
      const { warrior, form } = formOf(player, formId);
      if (form.starStep < STEPS) {
        // Steps are priced by the row of the present star, while a new star below is priced by its
        // own row.
        player.bag.take(needRow('warriorStar', formId, form.star).stepConsumeList as Goods[]);
        // A lucky upgrade costs one step but may give three. It stops at the tenth: from 8 it
        // reaches 10, and the rest is lost.
        form.starStep = Math.min(STEPS, form.starStep + luckOf(player).steps);
        luckOf(player).steps = 1;
      } else {
        const next = row('warriorStar', formId, form.star + 1) ?? player.refuse('已滿星');
        player.bag.take(next.consumeList as Goods[]);
        form.star++;
        // The last star leads nowhere, so it comes with its steps.
        form.starStep = form.star === TOP_STAR ? STEPS : 0;
      }
      player.push(STAR_RAISED, recordOf(player, warrior));
      progress(player, 'warriorStar');
      updateFc(player);
    }),

    startAwaken: takes([int], (player, formId) => {
      const { form } = formOf(player, formId);
      needAwakening(player, formId);
      // Refuses a second beginning too, and since a reset leaves startAwaken true, awakening is
      // begun once for each form.
      if (form.startAwaken || form.star < TOP_STAR) player.refuse('現在無法覺醒');
      form.startAwaken = true;
      player.push(AWAKENING_BEGUN, formId);
    }),

    upgradeAwakenLevel: takes([int], (player, formId) =>
      grow(player, formId, (form) => {
        // A form not yet begun gives false and a missing fire gives undefined; both end in the
        // refusal on the next line, before anything is taken.
        const next = form.startAwaken && row('warriorAwakenLevel', formId, form.awakenStage + 1, form.awakenLevel + 1);
        player.bag.take((next || player.refuse('沒有可點亮的節點')).consumes as Goods[]);
        player.push(FIRE_LIT, { templateId: formId, awakenLevel: ++form.awakenLevel });
      }),
    ),

    upgradeAwakenStage: takes([int], (player, formId) =>
      grow(player, formId, (form) => {
        const next = form.awakenLevel === STEPS && row('warriorAwakenStage', formId, form.awakenStage + 1);
        player.bag.take((next || player.refuse('尚未點亮全部節點')).consumeList as Goods[]);
        // Read before the stage goes up, so the old stage is the index: going from 0 to 1 teaches
        // the first skill. Past the end of the list nothing is taught.
        const taught = form.awakenSkillList[form.awakenStage];
        if (taught) taught.level = 1;
        form.awakenLevel = 0;
        // The order of the fields counts: awakenStage goes up before isFull looks at the form, so
        // fullAwaken already tells of the new stage.
        player.push(STAGE_REACHED, {
          templateId: formId,
          awakenStage: ++form.awakenStage,
          awakenLevel: 0,
          fullAwaken: isFull(form),
          awakenSkillVOList: taught && [taught],
        });
      }),
    ),

    upgradeAwakenSkill: takes([int], (player, awakenSkillId) => {
      // The client names only the skill, so the form is found by the list of skills in its row.
      const { id: formId = 0 } =
        rowsOf('warriorForm').find((one) => one.awakenSkills?.includes(awakenSkillId)) ?? player.refuse('技能不存在');
      grow(player, formId, (form) => {
        const skill = form.awakenSkillList.find((one) => one.awakenSkillId === awakenSkillId)!;
        // Level 0 means that its stage is not reached; only a stage can give the first level.
        if (!skill.level) player.refuse('技能尚未解鎖');
        const next = row('warriorAwakenSkill', awakenSkillId, skill.level + 1) ?? player.refuse('技能已滿級');
        player.bag.take(next.consumes as Goods[]);
        player.push(SKILL_RAISED, { formId, awakenSkillId, level: ++skill.level });
      });
    }),

    getAwakenResetItem: takes([int], (player, warriorId) => {
      const { formId, forms } = warriorOf(player, warriorId);
      // Only a preview, by the same sum that the reset pays out; nothing changes.
      player.push(WOULD_RETURN, { warriorId, items: paidFor(formId, forms[formId]) });
    }),

    warriorAwakenReset: takes([int], (player, warriorId) => {
      const { formId } = warriorOf(player, warriorId);
      grow(player, formId, (form) => {
        // Must be worked out first, because awaken wipes the progress it is read from.
        const items = paidFor(formId, form);
        if (!items.length) player.refuse('該夥伴尚未覺醒');
        player.bag.take([{ id: JADE, num: needRow('formula', 'warriorAwakenReset').prices![0] }]);
        player.bag.give(items, true);
        // Back to stage 0 with no fires and all skills locked. Stars and the energies stay, and
        // paidFor does not count what the energies cost.
        awaken(form, 0);
        player.push(AWAKENING_UNDONE, { warriorId, formId, items });
      });
    }),

    upgradeGas: takes([int], (player, formId) => {
      const { template, warrior } = formOf(player, formId);
      grow(player, formId, (form) => {
        if (!isFull(form)) player.refuse('夥伴圓滿覺醒後可繼續提升');
        // The row of the present place holds the price of leaving it, and the level that the hero
        // needs for that.
        const next = row('warriorGas', form.gasLevel, form.gasStage) ?? player.refuse('已滿階');
        if (warrior.level < next.limitLevel!) player.refuse('夥伴等級不足');
        player.bag.take(next.consume as Goods[]);
        if (next.needNum) player.bag.take([{ id: template.fragment!, num: next.needNum }]);
        // Stages run from 0 to 10. Going on from 9 gives 10; going on from 10 gives stage 0 of the
        // next level.
        if (form.gasStage++ === STEPS) Object.assign(form, { gasLevel: form.gasLevel + 1, gasStage: 0 });
        player.push(GAS_RAISED, { formId, gasLevel: form.gasLevel, gasStage: form.gasStage });
      });
    }),
  },

  attributes(add, _player, warrior, formId) {
    const form = warrior.forms[formId];
    if (!form?.startAwaken) return;
    for (const fire of firesOf(formId, form)) add(fire);
    for (const { level } of form.awakenSkillList) add(SKILL_GAIN, level);
    // Stage 0 has no share of its own attributes, so a missing row counts as 0.
    add(ownAttributes(warrior, formId), row('warriorAwakenStage', formId, form.awakenStage)?.attrPer ?? 0);
    // The five energies outlast a reset, but rest until the last stage is back.
    if (form.awakenStage < STAGES) return;
    // A level has eleven rows, stages 0 to 10, so level 2 and stage 3 take the first 2 * 11 + 3 =
    // 25. This needs the sheet to be in the order of progress.
    for (const node of rowsOf('warriorGas').slice(0, form.gasLevel * (STEPS + 1) + form.gasStage)) add(node);
  },

  playerOwns: {
    34000020: 2000,
    34000021: 3000,
    34000022: 3000,
    ...Object.fromEntries(
      forms
        .filter(({ id }) => [10101, 22101, 22301, 21601, SWORDSMAN, MIRROR].includes(id))
        .map((form) => [fragmentOf(form), 600]),
    ),
  },

  once: {
    stars(player) {
      if (!player.practised) return;
      Object.assign(formOf(player, LANTERN).form, { star: TOP_STAR, starStep: STEPS });
      awaken(formOf(player, SWORDSMAN).form, STAGES, 0, TOP_SKILL);
    },
    'ready to awaken': (player) => {
      if (player.practised) Object.assign(formOf(player, MIRROR).form, { star: TOP_STAR, starStep: STEPS });
    },
  },

  switches: {
    '星位 (形態 星級 節點)': (player, value) => {
      const [formId = 0, star = 0, starStep = 0] = numbersIn(value);
      // Checked before grow, so that a place missing from the sheet never reaches the form.
      if (!row('warriorStar', formId, star) || starStep > STEPS) player.refuse('沒有這個星位');
      grow(player, formId, (form) => Object.assign(form, { star, starStep }));
    },
    下次連點三個星位: (player) => void (luckOf(player).steps = 3),
    '覺醒進度 (形態 階 節點 技能等級)': (player, value) => {
      const [formId = 0, stage = 0, level = 0, skillLevel = 1] = numbersIn(value);
      needAwakening(player, formId);
      // Stage 2 with 10 fires is 30 and allowed, stage 3 with 1 is 31 and refused. The second test
      // stops 12 fires at stage 0, which the sum alone would pass.
      if (stage * STEPS + level > STAGES * STEPS || level > STEPS || skillLevel > TOP_SKILL) player.refuse('超出上限');
      grow(player, formId, (form) => awaken(form, stage, level, skillLevel));
    },
    '五氣進度 (形態 重 節點)': (player, value) => {
      const [formId = 0, gasLevel = 0, gasStage = 0] = numbersIn(value);
      const { warrior } = formOf(player, formId);
      needAwakening(player, formId);
      // Lifts the hero to the level this place asks for, and never lowers him.
      warrior.level = Math.max(warrior.level, row('warriorGas', gasLevel, gasStage)?.limitLevel ?? 0);
      grow(player, formId, (form) => {
        // The energies add nothing before the last stage and cannot be raised without a full
        // awakening, so that is set along with them.
        awaken(form, STAGES, 0, TOP_SKILL);
        Object.assign(form, { gasLevel, gasStage });
      });
    },
  },
});
