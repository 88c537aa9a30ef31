import { dressTitle, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { Sprite } from '@/engine';
import { AbstractPopup } from '@/view';
import type layout from './ContestPhotoView.layout';

/** A line of cells with its gap, and what lies below them. */
const [LINE, MOST_LINES, FOOT, MARGIN] = [130, 3, 80, 20];

export interface ContestPhotoView extends Named<typeof layout> {}

/** What the ground of a contest holds. */
export abstract class ContestPhotoView extends AbstractPopup {
  /** It closes with this area activity. */
  abstract readonly activityId: number;

  protected fill(title: string, cell: new () => Sprite, entries: readonly unknown[], hint: string): void {
    dressTitle(this, title);
    this.photoList.itemRender = cell;
    const lines = Math.min(MOST_LINES, Math.ceil(entries.length / this.photoList.repeatX));
    this.photoList.height = lines * LINE;
    this.height = this.photoList.y + lines * LINE + (hint ? FOOT : MARGIN);
    this.photoList.array = [...entries];
    writeIn(this.hintBox, hint, { size: 22, align: 'center' });
  }
}
