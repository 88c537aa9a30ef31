import { PuzzleFinishPopup } from '@/component';

/** The picture that was put together. */
export class PuzzleFinishView extends PuzzleFinishPopup {}
