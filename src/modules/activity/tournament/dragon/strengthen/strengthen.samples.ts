import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { DragonCmd, DragonEquipChainCmd } from '../../../commands';

const partner = (i: number) => GameData.dragonData.recruitedList[i];

export default {
  level: { open: DragonCmd },
  star: { open: DragonCmd, taps: ['feature210010102'] },
  talent: { open: DragonCmd, taps: ['feature210010103'] },
  equip: { open: DragonCmd, taps: ['feature210010104'] },
  activation: { open: DragonCmd, taps: ['upBtn', 900] },
  top: { switches: ['潛龍夥伴全部滿級'], open: DragonCmd, taps: ['feature210010102'] },
  unpaid: { switches: ['用盡潛龍道具'], open: DragonCmd, taps: ['feature210010103'] },
  attributes: { open: DragonCmd, taps: ['attBtn'] },
  chain: { open: () => DragonEquipChainCmd.start(partner(1)) },
  chainSkills: { open: () => DragonEquipChainCmd.start(partner(1)), taps: ['技能'] },
  chainQuestion: { open: () => DragonEquipChainCmd.start(partner(1)), taps: ['技能', 'chainSkill4011'] },
  chainAttributes: { open: () => DragonEquipChainCmd.start(partner(1)), taps: ['屬性'] },
} satisfies Samples;
