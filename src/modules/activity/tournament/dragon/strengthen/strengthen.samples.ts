/*
 * Lists samples of the strengthening screens, with their taps and switches. The chain samples open
 * through functions, because the partner has to be looked up when the sample runs and not when the
 * table is loaded.
 */
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { LEVEL } from '@/model/meta/tournament/ApexWarrior';
import type { Game } from '../../../../../../test/play';
import type { Samples } from '../../../../../../test/sample';
import { DragonCmd, DragonEquipChainCmd } from '../../../commands';
import { PartnerActivationView } from '../../partner/PartnerActivationView';
import { PartnerPageView } from '../../partner/PartnerPageView';

/**
 * Counts from zero, so partner(1) is the second one recruited.
 */
const partner = (i: number) => GameData.dragonData.recruitedList[i];

/** Another partner three times a second, with a scroll flying over them all the while. */
function leafThrough(game: Game) {
  const [page] = game.all(PartnerPageView);
  const { dragonData: data } = GameData;
  // The index comes from the clock and not from a count of calls, so the pace is the same however
  // often this runs. With five partners, 1000 ms gives index 3, and 1665 ms gives 5, which wraps
  // round to 0.
  const next = data.recruitedList[Math.floor(clock.now / 333) % data.recruitedList.length];
  // The event is sent only when the partner changes, not on each call within the same third of a
  // second.
  if (page.warrior !== next) page.partnerList.event('WARRIOR_SELECT', next);
  const [first] = data.recruitedList;
  const activation = data.getWarriorActivateTemplate(LEVEL, first);
  // Shows the first partner's activation again as soon as the last one has gone, whoever is on the
  // page, and never two at once.
  if (activation && !game.all(PartnerActivationView).length) page.showActivation(activation);
}

export default {
  level: { open: DragonCmd },
  star: { open: DragonCmd, taps: ['feature210010102'] },
  talent: { open: DragonCmd, taps: ['feature210010103'] },
  equip: { open: DragonCmd, taps: ['feature210010104'] },
  activation: { open: DragonCmd, taps: ['upBtn', 900], heavy: leafThrough },
  top: { switches: ['潛龍夥伴全部滿級'], open: DragonCmd, taps: ['feature210010102'] },
  unpaid: { switches: ['用盡潛龍道具'], open: DragonCmd, taps: ['feature210010103'] },
  resonance: { open: DragonCmd, taps: ['chainBtn'] },
  attributes: { open: DragonCmd, taps: ['attBtn'] },
  chain: { open: () => DragonEquipChainCmd.start(partner(1)) },
  chainSkills: { open: () => DragonEquipChainCmd.start(partner(1)), taps: ['技能'] },
  chainQuestion: { open: () => DragonEquipChainCmd.start(partner(1)), taps: ['技能', 'chainSkill4011'] },
  chainChosen: {
    // Confirms skill 4011 and then taps 4012, to show a skill other than the one just chosen.
    open: () => DragonEquipChainCmd.start(partner(1)),
    taps: ['技能', 'chainSkill4011', '選擇技能', 'chainSkill4012'],
  },
  chainAttributes: { open: () => DragonEquipChainCmd.start(partner(1)), taps: ['屬性'] },
} satisfies Samples;
