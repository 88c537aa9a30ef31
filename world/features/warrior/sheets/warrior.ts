import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf, firstForms, PROTAGONIST, sexOf } from '../heroes';

/** The heroes; their forms stand in `warriorForm`. */
export default sheet<RowOf<'warrior'>>(
  firstForms.map(({ id, warriorId, hero, color }) => {
    const major = warriorId === PROTAGONIST;
    return {
      id: warriorId,
      name: hero,
      initForm: id,
      card: major ? 0 : cardOf(warriorId),
      cardToFragmentNum: 10 * color,
      sex: sexOf(warriorId),
      major,
    };
  }),
  { initForm: 'warriorForm', card: 'item' },
);
