import { type RowOf, sheet } from '../../../game/sheet';
import { themes } from '../warriorUpThemes';

/** What each event is drawn with, and its currency. */
export default sheet<RowOf<'item'>>(
  themes.flatMap(({ id, name, sign, ticket, currency }) => [
    {
      id: ticket,
      name: `${name}箋`,
      color: 6,
      category: 324,
      icon: `talisman+${sign}`,
      desc: `可進行一次${name}召喚。`,
      path: [`1#warriorUpShop#${id}`, ...(id === 1 ? ['1#warriorUpQuests#1'] : [])],
    },
    {
      id: currency,
      name: `${name}印`,
      color: 5,
      category: 101,
      icon: `seal+${sign}`,
      desc: `可在${name}的商店中兌換。`,
      path: [...(id === 1 ? ['1#warriorUpBoss#1', '1#warriorUpQuests#1'] : []), `1#warriorUpShop#${id}`],
    },
  ]),
);
