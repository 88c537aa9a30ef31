import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopupMediator } from '@/view';
import type { ChapterInfoEnterView } from './ChapterInfoEnterView';
import { ChapterInfoViewMediator } from './ChapterInfoViewMediator';

export class ChapterInfoEnterViewMediator extends AbstractFullTabPopupMediator<ChapterInfoEnterView> {
  override closeWhenFullPopup = false;

  override onStartAgain(tab?: Feature): void {
    if (tab && this.view.tabFeatures.includes(tab)) this.onFeatureSelected(tab);
  }

  /** From a chapter's page the way back leads to the carousel first. */
  override closeHandler(event?: unknown): void {
    const { current } = this;
    if (current instanceof ChapterInfoViewMediator && current.current) current.closePage();
    else super.closeHandler(event);
  }
}
