import { type RowOf, sheet } from '../../../game/sheet';
import { type ArmKind, armSkill, arms, STARS } from '../arms';

/** What each kind adds in the lowest quality. */
const gains: Record<ArmKind, RowOf<'weapon'>> = {
  sword: { phyAtt: 160, agi: 12 },
  saber: { phyAtt: 190, absDmg: 8 },
  spear: { phyAtt: 120, hp: 1100, phyDef: 20 },
  staff: { magAtt: 130, hp: 900 },
  brush: { magAtt: 180, luck: 10 },
  fan: { magAtt: 140, agi: 14, magDef: 16 },
};

/** The weapons. Each quality is worth twice the one before, more than all stars add. */
export default sheet<RowOf<'weapon'>>(
  arms.map(({ id, formId, color, kind }) => ({
    id,
    itemId: id,
    formId,
    stars: STARS,
    skills: [1, 2, 3].map((number) => armSkill(kind, number)),
    ...Object.fromEntries(Object.entries(gains[kind]).map(([key, value]) => [key, Number(value) * 2 ** (color - 3)])),
  })),
  { id: 'item', itemId: 'item', formId: 'warriorForm', skills: 'skill' },
);
