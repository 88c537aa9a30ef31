import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([{ id: 2152, name: '玄鐵開採', max: 5 }]);
