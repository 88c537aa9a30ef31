import { type RowOf, sheet } from '../../../game/sheet';

/** The beasts that guard clans: see `world/art/guardians.ts`. */
export default sheet<RowOf<'assets'>>(
  ['baize', 'qilin', 'tortoise', 'vermilion', 'pixiu'].map((name, i) => ({ id: 530101 + i, url: `spirit_${name}` })),
);
