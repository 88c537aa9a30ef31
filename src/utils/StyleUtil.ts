import type { List, Panel } from '@/engine';

/** Lets lists and panels scroll as everywhere in the game: by touch, without a bar to see, a little beyond their ends. */
export class StyleUtil {
  static setUpListVerticalScrollBar(list: List): void {
    list.vScrollBarSkin = '';
  }

  static setUpListHorizontalScrollBar(list: List): void {
    list.hScrollBarSkin = '';
  }

  static setUpPanelVerticalScrollBar(panel: Panel): void {
    panel.vScrollBarSkin = '';
  }

  static setUpPanelHorizontalScrollBar(panel: Panel): void {
    panel.hScrollBarSkin = '';
  }
}
