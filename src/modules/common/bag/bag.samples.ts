import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Sample, Samples } from '../../../../test/sample';
import { newForm, pushWarrior, warriorOf } from '../../../../world/features/warrior/warriors';
import { BagCmd } from '../commands';

/** A further form of a hero, of whose cards he needs no more. */
const [HERO, FORM] = [221, 22102];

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
  form: {
    ...details(50200000 + FORM, 'useBtn'),
    setUp({ player }: Game) {
      warriorOf(player, HERO).forms[FORM] = newForm(FORM);
      pushWarrior(player, HERO);
    },
  },
  choose: details(30800002, 'useBtn'),
  confirm: details(30800002, 'useBtn', '靈玉', 'maxBtn', 'affirmBtn'),
} satisfies Samples;
