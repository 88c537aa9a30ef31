import { PuzzleFinishPopup } from '@/component';

/** The picture that the hunter has put together. */
export class ContestPuzzleFinishView extends PuzzleFinishPopup {}
