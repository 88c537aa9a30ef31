// Whom the dragon tournament lends. The sheets follow from this list.
import { firstForms } from '../warrior/heroes';

/** Fifteen of all elements, from those that everybody gets to the legends. */
const FREE = [211, 214, 216];
const LENT = [...FREE, 212, 218, 219, 221, 223, 224, 225, 226, 228, 230, 231, 232];
const PRICES: Record<number, number> = { 4: 2, 5: 4, 6: 8 };

export const dragonPartners = LENT.map((id) => {
  const form = firstForms.find(({ warriorId }) => warriorId === id)!;
  return { id, form, free: FREE.includes(id), cardNum: PRICES[form.color] };
});
