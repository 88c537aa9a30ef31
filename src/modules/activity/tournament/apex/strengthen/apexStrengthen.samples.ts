import { AwakenSkillCell } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { ApexCmd, ApexEquipChainCmd, ApexWarriorWeaponInfoCmd } from '../../../commands';

const switches: [string, string][] = [['賽事階段', '1014 3']];
/** One who is about to awaken, and has a weapon; one whom a teammate has brought; and one without a weapon. */
const [AWAKENING, THEIRS, UNARMED] = [230, 223, 214];
const partner = (id: number) => GameData.apexData.getWarrior(id)!;
const open = (id: number) => () => ApexCmd.start(partner(id));

export default {
  level: { switches, open: ApexCmd },
  star: { switches, open: open(AWAKENING), taps: ['feature310200102'] },
  awakened: { switches, open: open(AWAKENING), taps: ['feature310200102', '覺醒人階', 1500] },
  awakenSkill: {
    switches,
    open: open(AWAKENING),
    taps: [
      'feature310200102',
      '覺醒人階',
      2500,
      (game) => game.tap(game.all(AwakenSkillCell).find(({ skill }) => skill?.level)!),
    ],
  },
  starSkills: { switches, open: open(AWAKENING), taps: ['feature310200102', '星級技能'] },
  talent: { switches, open: ApexCmd, taps: ['feature310200103'] },
  equip: { switches, open: ApexCmd, taps: ['feature310200104'] },
  weapon: { switches, open: open(AWAKENING), taps: ['feature310200108'], heavy: true },
  theirs: { switches, open: open(THEIRS), taps: ['feature310200108'] },
  unarmed: { switches, open: open(UNARMED), taps: ['feature310200108'] },
  weaponInfo: { switches, open: () => ApexWarriorWeaponInfoCmd.start(partner(AWAKENING)) },
  chain: { switches, open: () => ApexEquipChainCmd.start(partner(AWAKENING)) },
  theirChain: { switches, open: () => ApexEquipChainCmd.start(partner(THEIRS)), taps: ['技能'] },
  chainQuestion: {
    switches,
    open: () => ApexEquipChainCmd.start(partner(AWAKENING)),
    taps: ['技能', 'chainSkill4011'],
  },
} satisfies Samples;
