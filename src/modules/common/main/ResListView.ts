import { ClientConfig } from '@/conf/ClientConfig';
import { COPPER, JADE, STAMINA } from '@/conf/goods';
import { drawPicture, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { HeadView } from './HeadView';
import { ResListViewItem } from './ResListViewItem';

/** Money comes from playing; the others can be bought. */
const BOUGHT = [STAMINA, JADE];

const HEIGHT = 100;
const GROUND = 'ui/main/res_top.png';
/** The first item stands to the right of the head. */
const START = 268;
const END = 8;
const GAP = 18;
const TOP = 9;
/** Items don't grow beyond this: on a wide stage they get narrower and leave room between them. */
const USUAL_WIDTH = 136;
const MOST_EXCESS = 44;

/** The bar at the top of the stage: the player's head and his currencies. */
export class ResListView extends Sprite {
  items: Item[] = [];
  readonly itemViews: ResListViewItem[] = [];
  readonly itemViewMap: Record<number, ResListViewItem> = {};

  private readonly bgView = this.addChild(new Sprite());
  readonly headView = this.addChild(new HeadView());

  constructor(public align = 'center') {
    super();
    this.bgView.mouseEnabled = false;
    this.headView.pos(3, 3);
    this.headView.setProfile(GameData.profile);
    this.setItems();
  }

  /** Without items it shows stamina, money and jade. */
  setItems(items: Item[] = [STAMINA, COPPER, JADE].map((id) => GameData.itemData.getDefaultItem(id))): void {
    this.items = items;
    this.layout();
  }

  layout(): void {
    const { width } = ClientConfig;
    this.size(width, HEIGHT);
    const { graphics } = this.bgView;
    graphics.clear();
    drawPicture(graphics, GROUND, 0, 0, width, HEIGHT, { grid: '0,4,0,4' });
    this.drawItems();
    this.checkLayout();
  }

  checkLayout(): void {
    // Where the head gives way to a screen's title, the shade would dim that title.
    this.bgView.visible = this.headView.visible = GameData.uiStatus.headFlag.visible;
  }

  refreshHead(): void {
    this.headView.refreshHead();
  }

  /** The width of one is the room that the next one begins with. */
  private drawItems(): void {
    const { items, itemViews, itemViewMap } = this;
    const count = items.length;
    let width = Math.floor((this.width - START - END - GAP * (count - 1)) / count);
    let excess = 0;
    let x = START;
    items.forEach((item, i) => {
      itemViews[i] ??= this.addChild(new ResListViewItem());
      const view = itemViews[i];
      itemViewMap[item.templateId] = view;
      if (width > USUAL_WIDTH) excess = Math.min(width - USUAL_WIDTH, MOST_EXCESS);
      if (excess) width = USUAL_WIDTH - excess / 2;
      view.width = width;
      view.hasMore = BOUGHT.includes(item.templateId);
      view.setItem(item);
      view.draw();
      view.pos(x, TOP);
      width = view.width;
      x += width + GAP;
    });
    itemViews.forEach((view, i) => {
      view.visible = i < count;
    });
  }
}
