import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10100052, name: '劍意', color: 4, category: 101, icon: 'swords', desc: '論劍時所悟，可在品劍商店換物。' },
  { id: 10100054, name: '龍鱗', color: 5, category: 101, icon: 'jade', desc: '潛龍出水時所落，可在潛龍商店換物。' },
  { id: 10300011, name: '品劍令', color: 4, category: 103, icon: 'flag', desc: '品劍大會的挑戰次數。' },
  { id: 10300042, name: '巔峰令', color: 5, category: 103, icon: 'swords', desc: '增加巔峰會次數。' },
  {
    id: 32500001,
    name: '潛龍招募令',
    color: 5,
    category: 325,
    icon: 'token',
    path: ['2#潛龍會報名', '1#shop#8'],
    desc: '招募潛龍會的夥伴，本屆有效。',
  },
  {
    id: 32500002,
    name: '潛龍強化石',
    color: 5,
    category: 325,
    icon: 'stone',
    path: ['2#潛龍會報名', '1#shop#8'],
    desc: '強化潛龍會的夥伴，本屆有效。',
  },
  { id: 32700002, name: '巔峰招募令', color: 5, category: 327, icon: 'token', desc: '招募巔峰會的夥伴。' },
  { id: 32700003, name: '巔峰強化石', color: 5, category: 327, icon: 'stone', desc: '強化巔峰會的夥伴。' },
]);
