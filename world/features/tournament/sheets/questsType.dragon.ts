import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'dragonFight', name: '潛龍比試' },
  { id: 'dragonWin', name: '潛龍獲勝' },
  { id: 'dragonRaise', name: '強化夥伴' },
  { id: 'dragonRecruit', name: '招募夥伴' },
]);
