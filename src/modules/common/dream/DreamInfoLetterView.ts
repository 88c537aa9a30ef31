/*
 * Fills a popup for one dream with a picture chosen by the dream's id and the letter from its
 * template. The ok button closes it through the onClose it inherits.
 */
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractPopup } from '@/view';
import type layout from './DreamInfoLetterView.layout';

export interface DreamInfoLetterView extends Named<typeof layout> {}

/** What the player reads before he first enters a dream. */
export class DreamInfoLetterView extends AbstractPopup {
  constructor(private readonly dreamId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.picture.skin = AssetsUtil.getDreamQuestsBgUrl(`letter_${this.dreamId}`);
    // A dream without a template or without a letter gives an empty text instead of an error.
    this.letterLabel.text = GameConfig.getDreamInfoTemplate(this.dreamId)?.letter ?? '';
    this.okBtn.on('click', this, this.onClose);
  }
}
