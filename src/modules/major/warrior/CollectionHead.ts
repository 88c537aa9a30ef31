import { FilterRow, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import type layout from './CollectionHead.layout';

export interface CollectionHead extends Named<typeof layout> {}

/** Above roster and handbook: the filter by element, and how much the player has collected. */
export class CollectionHead extends View {
  readonly filter = FilterRow.ofElements();

  constructor() {
    super();
    this.createView('CollectionHead');
    this.filterBox.addChild(this.filter);
  }

  setProgress(held: number, all: number): void {
    writeIn(this.progressView, GameResource.fill('收集進度：<#c>{0}/{1}<#n>', held, all), {
      size: 21,
      bold: true,
    });
    this.progressBar.value = all && held / all;
  }
}
