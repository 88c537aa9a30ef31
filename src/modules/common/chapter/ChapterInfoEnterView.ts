import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';

/** The story's bookshelf: its chapters, its pictures, and the moments that places remember. */
export class ChapterInfoEnterView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/chapter_bg.jpg';

  get featureId(): number {
    return FeatureId.CHAPTERS;
  }
}
