import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'mazeSceneCollect'>>([{ id: 1, collectNum: 1, finishState: 1, showAction: true }]);
