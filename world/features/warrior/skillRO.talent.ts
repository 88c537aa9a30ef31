import { chance } from '@/engine/time/sources';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { progress } from '../quests/quests';
import { isCrit, payFor, talentRow, traineeOf } from './cultivation';
import { PROTAGONIST } from './heroes';
import { pushWarrior } from './warriors';

const RAISED = 2821;
const GAINED = 2822;

/** Of a level's experience. */
const STEP_SHARE = 0.07;

function nextOf(player: Player, templateId: number) {
  const warrior = traineeOf(player, templateId);
  const next = talentRow(warrior, warrior.talentLevel + 1) ?? player.refuse('天賦已滿級');
  return { warrior, next, need: next.exp! };
}

export default remote({
  methods: {
    upgradeTalentStar: takes([int], (player, templateId) => {
      const { warrior, next, need } = nextOf(player, templateId);
      if (warrior.talentExp >= need) player.refuse('經驗已滿');
      payFor(player, warrior, next.consumes as Goods[]);
      const critMultiples = isCrit(player, chance()) ? 2 : 1;
      const gain = Math.min(need - warrior.talentExp, Math.round(need * STEP_SHARE) * critMultiples);
      warrior.talentExp += gain;
      progress(player, 'talentStar');
      player.push(GAINED, { templateId, talentExp: warrior.talentExp, talentStarExpNum: gain, critMultiples });
    }),

    upgradeTalnet: takes([int], (player, templateId) => {
      const { warrior, next, need } = nextOf(player, templateId);
      if (warrior.talentExp < need) player.refuse('天賦經驗不足');
      if (warrior.level < next.warriorLevelReq!) player.refuse('夥伴等級不足');
      if (warrior.forms[warrior.formId].star < next.warriorStarReq!) player.refuse('夥伴星級不足');
      payFor(player, warrior, next.consumeList as Goods[]);
      const talentLevel = ++warrior.talentLevel;
      // At the top all stars stay lit.
      if (talentRow(warrior, talentLevel + 1)) warrior.talentExp = 0;
      player.push(RAISED, { templateId, talentLevel, talentExp: warrior.talentExp });
      pushWarrior(player, templateId);
    }),
  },

  switches: {
    '天賦經驗全滿 (夥伴)': (player, value) => {
      const { warrior, need } = nextOf(player, Number(value) || PROTAGONIST);
      warrior.talentExp = need;
      pushWarrior(player, warrior.templateId);
    },
  },
});
