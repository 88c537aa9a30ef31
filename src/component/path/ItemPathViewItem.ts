import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { GameResource } from '@/utils/GameResource';
import type layout from './ItemPathViewItem.layout';

const TEXT_SIZE = 23;

export interface ItemPathViewItem extends Named<typeof layout> {}

/** A line of a list of sources. Its button raises "E_PATH" with the path. */
export class ItemPathViewItem extends View {
  private readonly text = TextUtil.createHtmlDivElement(TEXT_SIZE, false, onPaper.text, 'left', 'middle');

  constructor() {
    super();
    this.createView('ItemPathViewItem');
    this.text.style.height = this.nameBox.height;
    this.nameBox.addChild(this.text);
    this.goBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_PATH', this.dataSource));
  }

  override get dataSource(): ItemPath | null {
    return super.dataSource;
  }

  override set dataSource(path: ItemPath | null) {
    super.dataSource = path;
    if (!path) return;
    const pattern = path.pathTemplate ? '前往<#o>{0}<#n>獲取' : '{0}';
    const text = GameResource.fill(pattern, path.getName());
    this.text.innerHTML = TextUtil.parse(text, null, TextUtil.colorBrightMap);
    this.goBtn.visible = path.available;
    this.lockLabel.text = path.available ? '' : path.getLockDesc();
  }
}
