import { AbstractFullTabPopup } from '@/view';

const STORY = 100104;

/** The story's bookshelf: its chapters, its pictures, and the moments that places remember. */
export class ChapterInfoEnterView extends AbstractFullTabPopup {
  get featureId(): number {
    return STORY;
  }
}
