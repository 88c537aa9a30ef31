import { type RowOf, sheet } from '../../../game/sheet';
import { forms } from '../../warrior/heroes';
import { arms } from '../arms';

const [WEAPON, ANY_WEAPON] = [2101, 2102];
const grades: Record<number, string> = { 3: '優', 4: '珍', 5: '極' };

const ownerOf = (formId: number) => forms.find(({ id }) => id === formId)!.name;

export default sheet<RowOf<'item'>>([
  ...arms.map(({ id, formId, name, color }) => ({
    id,
    name,
    color,
    category: WEAPON,
    stack: 1,
    icon: `arm_${id}`,
    desc: `為${ownerOf(formId)}而鑄，識得舊主的手。`,
  })),
  // They only stand for "any weapon of this quality" where a cost is shown.
  ...[3, 4, 5].map((color) => ({
    id: 210200000 + color,
    name: `${grades[color]}品神兵`,
    color,
    category: ANY_WEAPON,
    icon: 'sword',
    desc: `任意${grades[color]}品1星神兵。`,
  })),
  {
    id: 32400013,
    name: '淬火砂',
    color: 4,
    category: 324,
    icon: 'pouch+fire',
    desc: '神兵升星的材料。',
  },
]);
