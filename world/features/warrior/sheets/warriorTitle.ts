import { type RowOf, sheet } from '../../../game/sheet';

/** Titles over a player's name. Each is unlocked by the item with its id, or by those that have it as their target. Kinds 1 to 3 are parts of one title, 4 stands alone. */
export default sheet<RowOf<'warriorTitle'>>([
  { id: 101, name: '初入江湖', type: 4 },
  { id: 102, name: '名動一方', type: 4 },
  { id: 103, name: '霽山之主', type: 4 },
  { id: 104, name: '百戰不殆', type: 4 },
  { id: 201, name: '月下聽簫', type: 1 },
  { id: 202, name: '踏雪尋梅', type: 1 },
  { id: 203, name: '醉臥松雲', type: 1 },
  { id: 204, name: '獨釣寒江', type: 1 },
  { id: 301, name: '白衣', type: 2 },
  { id: 302, name: '仗劍', type: 2 },
  { id: 303, name: '逍遙', type: 2 },
  { id: 401, name: '少俠', type: 3 },
  { id: 402, name: '過客', type: 3 },
  { id: 403, name: '宗師', type: 3 },
  { id: 32200015, name: '月下過客', type: 4 },
]);
