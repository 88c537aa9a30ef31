/*
 * Trains a warrior in five values that fill up step by step, and lets him break through to the
 * next foster level once all are full. Both methods start from nextOf, which finds the row of the
 * level he is working towards and the values still below its maximum. The warrior record holds the
 * level and the partial values, and attributes turns both into fighting strength.
 */
import { chance } from '@/engine/time/sources';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row } from '../../sheets';
import { progress } from '../quests/quests';
import { cultivationOf, isCrit, payFor, setValues, traineeOf, VALUES } from './cultivation';
import { firstLineup, PROTAGONIST } from './heroes';
import { asAttack, pushWarrior, warriorOf } from './warriors';

const REFINED = 2840;
const BROKE_THROUGH = 2841;

/** Of a full value: three steps fill it, or with bad luck four. */
const GAIN = { least: 0.3, spread: 0.15 };
/** Talent and cultivation of a practised role's lineup. */
const FIRST_LEVELS = [
  [6, 3],
  [7, 3],
  [5, 2],
  [4, 2],
  [3, 2],
];

function nextOf(player: Player, templateId: number) {
  const warrior = traineeOf(player, templateId);
  // Rows are looked up by the level to be reached, so a warrior without a next row is at the top
  // and is refused.
  const next = row('warriorFoster', warrior.fosterLevel + 1) ?? player.refuse('修煉已圓滿');
  const max = next.fosterMax!;
  // A value that was never trained counts as 0, and so is open.
  return { warrior, next, max, open: VALUES.filter(([field]) => (warrior[field] ?? 0) < max) };
}

export default remote({
  methods: {
    foster: takes([int], (player, warriorId) => {
      const { warrior, next, max, open } = nextOf(player, warriorId);
      // The value is drawn before anything is paid. With none open the index finds nothing, and
      // the call is refused without cost.
      const value = open[Math.floor(chance() * open.length)] ?? player.refuse('五項已滿，請先突破');
      payFor(player, warrior, [next.fosterConsume as Goods]);
      // The client gets 2 for a critical step and 0 for a plain one, so the sum below turns 0 into
      // a factor of 1.
      const crit = isCrit(player, chance()) ? 2 : 0;
      const before = warrior[value[0]] ?? 0;
      // With max 200 and a middle roll of 0.5 the step is 200 * 0.375 = 75, or 150 when critical.
      // From 100 the critical step is cut to 100, so that no value passes max.
      const fosterValue = Math.min(max - before, Math.round(max * (GAIN.least + GAIN.spread * chance())) * (crit || 1));
      warrior[value[0]] = before + fosterValue;
      progress(player, 'foster');
      // The type is the value's place in VALUES counted from 1, so the order of VALUES matters to
      // the client.
      player.push(REFINED, { warriorId, fosterType: VALUES.indexOf(value) + 1, fosterValue, crit });
      pushWarrior(player, warriorId);
    }),

    fosterUpgrade: takes([int], (player, warriorId) => {
      const { warrior, next, open } = nextOf(player, warriorId);
      if (open.length) player.refuse('五項尚未修滿');
      if (warrior.level < next.levelLimit!) player.refuse('夥伴等級不足');
      payFor(player, warrior, [next.upgradeConsume as Goods]);
      // The values start again at 0, since the finished level now counts in full in attributes.
      setValues(warrior, 0);
      const fosterLevel = ++warrior.fosterLevel;
      player.push(BROKE_THROUGH, { warriorId, fosterLevel, fosterUpgradeNum: fosterLevel });
      pushWarrior(player, warriorId);
    }),
  },

  attributes(add, _player, warrior, formId) {
    // Finished levels count whole, each with its own breachRate; the unfinished one follows below
    // in part.
    for (let level = 1; level <= warrior.fosterLevel; level++) {
      const done = needRow('warriorFoster', level);
      add(asAttack(formId, done), done.breachRate);
    }
    const next = row('warriorFoster', warrior.fosterLevel + 1);
    if (!next) return;
    // Each value gives its share of the next level's row, rounded down: 30 of 200 on a row worth
    // 500 gives 75.
    const gains = VALUES.map(([field, key]) => [
      key,
      Math.floor((next[key]! * (warrior[field] ?? 0)) / next.fosterMax!),
    ]);
    add(asAttack(formId, Object.fromEntries(gains)));
  },

  once: {
    'talent and cultivation': (player) => {
      if (!player.practised) return;
      for (const [i, [talentLevel, fosterLevel]] of FIRST_LEVELS.entries()) {
        Object.assign(warriorOf(player, firstLineup[i]), { talentLevel, fosterLevel });
      }
    },
  },

  switches: {
    下次天賦或修煉暴擊: (player) => {
      cultivationOf(player).isCritDue = true;
    },
    '修煉五項全滿 (夥伴)': (player, value) => {
      // Input that is 0 or no number means the protagonist.
      const { warrior, max } = nextOf(player, Number(value) || PROTAGONIST);
      setValues(warrior, max);
      pushWarrior(player, warrior.templateId);
    },
  },
});
