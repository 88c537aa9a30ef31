import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { ChapterInfoEnterView } from './ChapterInfoEnterView';
import { ChapterInfoViewMediator } from './ChapterInfoViewMediator';

export class ChapterInfoEnterViewMediator extends AbstractFullTabPopupMediator<ChapterInfoEnterView> {
  override closeWhenFullPopup = false;

  override getUIUrl(featureId?: number): string | null {
    return featureId === FeatureId.CHAPTER_INFO ? 'chapter/title.png' : null;
  }

  /** From a chapter's page the way back leads to the carousel first. */
  override closeHandler(event?: unknown): void {
    const { current } = this;
    if (current instanceof ChapterInfoViewMediator && current.current) current.closePage();
    else super.closeHandler(event);
  }
}
