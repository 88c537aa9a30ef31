import type { RowOf } from '../../game/sheet';

const [ACTIVE, PASSIVE] = [1, 2];

const skill =
  (type: number) =>
  (id: number, name: string, desc: string): RowOf<'skill'> => ({ id, name, icon: String(id), type, desc, attPer: 100 });

/** What bosses can do, by themselves and all the time. */
export const [active, passive] = [ACTIVE, PASSIVE].map(skill);
