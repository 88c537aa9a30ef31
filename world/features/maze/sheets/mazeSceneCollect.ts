import { type RowOf, sheet } from '../../../game/sheet';

const [CHEST, MONSTER] = [1, 4];

/** Whoever wants to see what a box turns into has to knock first. */
export default sheet<RowOf<'mazeSceneCollect'>>([
  { id: 1, collectNum: 1, finishState: CHEST, showAction: true },
  { id: 2, collectNum: 1, finishState: MONSTER },
]);
