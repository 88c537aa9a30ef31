import { FightSkill } from '@/model/meta/fight/FightSkill';
import type { Samples } from '../../../../test/sample';
import { FightSkillLearnCmd } from '../commands';

const skill = () => Object.assign(new FightSkill(), { skillId: 6002, level: 1 });

export default {
  card: { open: () => FightSkillLearnCmd.start({ skill: skill(), callback: null, slot: () => null }) },
} satisfies Samples;
