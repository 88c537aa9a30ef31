import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../test/sample';
import { BagCmd } from '../commands';

/** The details of what the player holds of that template, over the bag. */
const details = (templateId: number, ...taps: string[]): Sample => ({
  open: BagCmd,
  taps: [
    () => {
      const { id } = GameData.itemData.getDefaultItem(templateId);
      Facade.notify('ITEM_OPEN_INFO', GameData.itemData.getItemById(id));
    },
    ...taps,
  ],
});

export default {
  props: { from: 'scene', taps: ['feature1006'], heavy: true },
  gear: { open: BagCmd, taps: ['feature100602'] },
  empty: { account: 'new', open: BagCmd },
  material: details(32400011),
  pack: details(30100002),
  batch: details(30200002),
  card: details(50100222),
  choose: details(30800002, 'useBtn'),
  confirm: details(30800002, 'useBtn', '靈玉', 'maxBtn', 'affirmBtn'),
} satisfies Samples;
