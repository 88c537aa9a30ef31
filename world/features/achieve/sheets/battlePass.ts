import { type RowOf, sheet } from '../../../game/sheet';

/** The terms of the bounty pass. */
export default sheet<RowOf<'battlePass'>>([{ id: 1, price: 50171, levelExp: 100, levelPrice: 100 }], {
  price: 'shopItem',
});
