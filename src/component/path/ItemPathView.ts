import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { AbstractPopup } from '@/view';
import { writeIn } from '../control/writeIn';
import { heldText } from '../item/shown';
import { ItemView_104_96 } from '../item/sizes';
import type layout from './ItemPathView.layout';
import { ItemPathViewItem } from './ItemPathViewItem';

/** Further ones scroll. */
const MOST_LINES = 8;
const LEAST_LINES = 3;
const FOOT = 48;
const HINT_GAP = 8;

export interface ItemPathView extends Named<typeof layout> {}

/** Tells where an item comes from. Its lines raise "E_PATH". */
export class ItemPathView extends AbstractPopup {
  private readonly template: ItemTemplate;

  /** `hint`: why the player is told, above the list. */
  constructor(
    itemId: number,
    private readonly hint = '',
  ) {
    super(true);
    const template = GameConfig.getItemTemplate(itemId);
    if (!template) throw new Error(`there is no item ${itemId}`);
    this.template = template;
  }

  override createChildren(): void {
    super.createChildren();
    const { template, pathList } = this;
    this.cell.addChild(new ItemView_104_96()).dataSource = template;
    this.nameLabel.text = template.name;
    this.nameLabel.color = ColorTemplate.getHexColorInBright(template.color);
    writeIn(this.descBox, GameData.itemData.getDesc(template), { size: 21, wraps: true });
    GameData.itemData.getDefaultItem(template.id).onUpdate(this, this.drawCount);
    this.drawCount();
    this.hintLabel.text = this.hint;
    if (this.hint) pathList.y = this.emptyLabel.y = this.hintLabel.y + this.hintLabel.height + HINT_GAP;
    const paths = ItemPath.createList(template.path, template.id);
    this.emptyLabel.visible = !paths.length;
    pathList.itemRender = ItemPathViewItem;
    pathList.array = paths;
    const lines = Math.max(LEAST_LINES, Math.min(MOST_LINES, paths.length));
    pathList.height = lines * pathList.cellHeight - pathList.spaceY;
    this.height = pathList.y + pathList.height + FOOT;
  }

  private drawCount(): void {
    this.countLabel.text = heldText(this.template);
  }
}
