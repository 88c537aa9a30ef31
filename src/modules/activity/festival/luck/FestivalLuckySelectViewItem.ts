import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { Dispatcher, View } from '@/engine';

export const KEY = { width: 118, height: 96 };

/** A key of the pad: a digit, or below 0 the one that deletes. Raises "E_SELECT" with it. */
export class FestivalLuckySelectViewItem extends View {
  private isSelect = false;

  constructor(readonly num: number) {
    super();
    this.name = num < 0 ? 'delete' : `num${num}`;
    this.size(KEY.width, KEY.height);
    this.on('click', this, () => this.isSelect || Dispatcher.dispatch(this, 'E_SELECT', num));
    this.showSelect(false);
  }

  /** One that was chosen can't be chosen again. */
  showSelect(isSelect: boolean): void {
    const { graphics, num } = this;
    this.isSelect = isSelect;
    this.alpha = isSelect ? 0.4 : 1;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, KEY.width, KEY.height);
    graphics.fillText(num < 0 ? '刪除' : String(num), KEY.width / 2, KEY.height / 2, {
      font: 'title',
      size: num < 0 ? 30 : 46,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }
}
