import { type RowOf, sheet } from '../../../game/sheet';
import { elementGuards, SPIRIT_SKILLS } from '../elements';

/** The guards of the elements: who is fought, and what he can do. */
export default sheet<RowOf<'elementPoint'>>(
  elementGuards.map(({ id, tier, element, guard }) => ({
    id,
    tier,
    name: guard.name,
    point: guard.point,
    characterId: element,
    skill: SPIRIT_SKILLS + element,
  })),
  { tier: 'elementTier', point: 'pvePoint', skill: 'skill' },
);
