import { type RowOf, sheet } from '../../../game/sheet';
import { dragonPartners } from '../dragonPartners';

const TAGS: Record<number, string> = { 4: '<#p>', 5: '<#o>', 6: '<#r>' };

/** The partners whom the dragon tournament lends, each under his hero's id. */
export default sheet<RowOf<'dragonWarrior'>>(
  dragonPartners.map(({ id, form, free, cardNum }) => ({
    id,
    warriorId: id,
    name: form.hero,
    color: TAGS[form.color],
    free,
    cardNum,
  })),
  { id: 'warrior', warriorId: 'warrior' },
);
