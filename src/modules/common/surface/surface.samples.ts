import type { FeatureTemplate } from '@/conf/feature/FeatureTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { sheetsAsJson } from '../../../../world/sheets';
import { SurfaceCmd } from '../commands';

/** Makes entries of some features that have none, before the welfare hub with its red dot. */
const crowd = (entries: number) => () => {
  const sheets: { feature: FeatureTemplate[] } = JSON.parse(sheetsAsJson());
  const { featureData } = GameData;
  const isSpare = ({ id, pos, name }: FeatureTemplate) => !pos && name.length < 5 && featureData.isFeatureOpen(id);
  const spare = sheets.feature.filter(isSpare).sort((a, b) => b.order - a.order);
  for (const row of spare.slice(0, entries)) row.pos = 10;
  sheets.feature.find(({ id }) => id === 5007)!.order = spare[0].order + 1;
  GameConfig.load(sheets);
  featureData.openFeatureList();
};

export default {
  alone: { open: SurfaceCmd },
  beginner: { account: 'new', open: SurfaceCmd },
  crowded: { from: 'scene', open: crowd(8) },
  more: {
    from: 'scene',
    open: crowd(8),
    taps: ['moreBtn'],
    allow: { button: 'the board lies over the quests until the next tap' },
  },
  /** The board scrolls. */
  most: {
    from: 'scene',
    open: crowd(30),
    taps: ['moreBtn'],
    allow: { button: 'the board lies over the quests until the next tap' },
  },
} satisfies Samples;
