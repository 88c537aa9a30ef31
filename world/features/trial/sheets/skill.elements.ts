/*
 * Makes a passive skill for each spirit.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { SPIRIT_SKILLS, spirits } from '../elements';

const PASSIVE = 2;

export default sheet<RowOf<'skill'>>(
  spirits.map(({ element, name, desc }) => {
    // The same sum as in elementPoint, whose skill column must find this row.
    const id = SPIRIT_SKILLS + element;
    return { id, name, icon: String(id), type: PASSIVE, level: 1, desc };
  }),
);
