import type { Panel } from '@/engine';

/** Lets lists and panels scroll as everywhere in the game: by touch, without a bar to see, a little beyond their ends. */
export class StyleUtil {
  static setUpPanelVerticalScrollBar(panel: Panel): void {
    panel.vScrollBarSkin = '';
  }
}
