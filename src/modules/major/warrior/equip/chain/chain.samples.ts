/*
 * Sample states of the chain popups, each reached by taps from the hero page; `forge` waits out
 * the forging effect before it taps the result away, and `levelUp` builds on it.
 */
import type { Samples, Step } from '../../../../../../test/sample';
import { WarriorInfoCmd } from '../../../commands';

const open = WarriorInfoCmd;
const skills = ['equipChainBtn', '連鎖技能'];
const forge: Step[] = ['equip601', 'forgeBtn', 2500, (game) => game.tapAt(360, 1100)];

export default {
  info: { open, taps: ['equipChainBtn'] },
  skills: { open, taps: skills },
  question: { open, taps: [...skills, 'chainSkill4012'] },
  chosen: { open, taps: [...skills, 'chainSkill4012', 'selectBtn', 3000] },
  levelUp: { open, switches: [['主角差一次鍛造啟靈', '4']], taps: [...forge, 3000] },
} satisfies Samples;
