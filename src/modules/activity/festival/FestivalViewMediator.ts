import type { Feature } from '@/model/meta/feature/Feature';
import type { FestivalCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import { FestivalView } from './FestivalView';

/** Each event brings its page from a folder of its own. */
export class FestivalViewMediator extends CommonActivityViewMediator<FestivalView, FestivalCmd> {
  /** The pages show what they ask for themselves. */
  override hideRes = true;

  override onStartAgain(context: Feature | number | undefined): void {
    super.onStartAgain(FestivalView.tabOf(context));
  }
}
