import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';

import type { Sample, Samples } from '../../../../../test/sample';
import { WarriorInfoCmd } from '../../commands';

const [INK, PROTAGONIST] = [221, 101];
const links = (hero: number): Sample => ({
  open: () => {
    const { warriorData, featureData } = GameData;
    WarriorInfoCmd.start(
      new WarriorInfoContext(warriorData.getWarrior(hero)!, featureData.getFeature(FeatureId.GU_EQUIP)),
    );
  },
});

export default {
  links: links(PROTAGONIST),
  replace: { ...links(INK), taps: ['guSlot1'] },
  empty: { ...links(INK), taps: ['guSlot1', '斷連結'] },
} satisfies Samples;
