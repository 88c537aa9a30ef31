import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopGroup'>>([{ id: 22, name: '霓裳閣', featureId: 10030102, resId: 10100001 }]);
