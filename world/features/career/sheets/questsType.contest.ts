import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'contestJoin', name: '參賽' },
  { id: 'contestFish', name: '釣魚', path: 'contestPlay', canPath: true },
  { id: 'contestHunt', name: '打獵', path: 'contestPlay', canPath: true },
  { id: 'contestReap', name: '種田', path: 'farmer', canPath: true },
  { id: 'contestGame', name: '大賽小遊戲', path: 'contest', canPath: true },
  { id: 'contestExchange', name: '大賽兌換', path: 'contestExchange', canPath: true },
]);
