import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsType'>>([
  { id: 'warriorStar', name: '點亮星位', path: 'warriorStar', canPath: true },
]);
