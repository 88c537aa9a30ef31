/*
 * Sample screens of the tower, opened through the resonance command with the arena's feature. Some
 * set the progress by a switch first, others tap on to a floor, the awards or the rules.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { ResonateCmd } from '../../../commands';

/**
 * The feature is looked up when a sample opens, not when this module loads.
 */
const open = () => ResonateCmd.start(GameData.featureData.getFeature(FeatureId.RESONANCE_ARENA));

export default {
  tower: { open },
  foot: { switches: [['登仙臺通過', '0']], open },
  top: { switches: [['登仙臺通過', '308']], open },
  next: { open, taps: ['point206'] },
  passed: { open, taps: ['point205'] },
  awards: { open, taps: ['btnAward'] },
  rule: { open, taps: ['ruleBtn'] },
} satisfies Samples;
