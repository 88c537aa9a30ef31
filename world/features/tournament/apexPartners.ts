// Whom the apex tournament lends. The sheets follow from this list.
import { firstForms } from '../warrior/heroes';

/** The stages of an awakening count as further stars. */
export const TOP_STAR = 10;

/** Seventeen of all elements. Those with a weapon of their own can raise it, too. */
const LENT = [206, 211, 212, 213, 214, 216, 218, 219, 221, 223, 224, 225, 226, 228, 230, 231, 232];
const PRICES: Record<number, number> = { 3: 1, 4: 2, 5: 4, 6: 8 };

export const apexPartners = LENT.map((id) => {
  const form = firstForms.find(({ warriorId }) => warriorId === id)!;
  return { id, form, cardNum: PRICES[form.color] };
});
