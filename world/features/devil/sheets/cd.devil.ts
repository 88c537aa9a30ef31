import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([{ id: 2118, name: '幻境每日獎勵', max: 1, show: true, feature: 1004010401 }]);
