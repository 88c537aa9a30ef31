import type { Named } from '@/component/layout';
import { quality } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type Callback, Ease, Rect, signsIn, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { runSafely } from '../dialog/runSafely';
import { ItemView } from '../item/ItemView';
import type layout from './ItemUseView.layout';
import { later } from './later';

const EDGE = 12;
/** Between the buttons at the right of the scene and those at its foot. */
const BOTTOM = 309;
/** As high as the strip allows. */
const [CELL, PICTURE] = [60, 54];
const SLIDE_MS = 260;
const LOOK_MS = 1000;
/** By then the server has answered, and the next thing can be offered. */
const NEXT_MS = 1000;

export interface ItemUseView extends Named<typeof layout> {}

declare module '@/core/mvc' {
  interface Notifications {
    ITEM_USE_VIEW_CLOSE: undefined;
  }
}

/** Offers to use what has just come in. It floats over the scene and gives way to every screen that wants it to. */
export class ItemUseView extends View {
  private static instance: ItemUseView | null = null;
  private static wasAllowed = true;

  static show(item: Item, use: Callback): void {
    ItemUseView.close();
    ItemUseView.instance = GameApp.getInstance().surfaceLayer.addChild(new ItemUseView(item, use));
    GameData.itemData.useViewOpen = true;
  }

  static close(): void {
    ItemUseView.instance?.destroy();
    ItemUseView.instance = null;
    GameData.itemData.useViewOpen = false;
  }

  /** Follows the screens that hide it and let it come back. */
  static listen(): void {
    GameData.uiStatus.onUpdate(ItemUseView, ItemUseView.onStatus);
  }

  private static onStatus(): void {
    const isAllowed = GameData.uiStatus.hideItemUseFlag.visible;
    if (isAllowed === ItemUseView.wasAllowed) return;
    ItemUseView.wasAllowed = isAllowed;
    if (isAllowed) Facade.notify('ITEM_USE_VIEW_CHECK');
    else ItemUseView.close();
  }

  private constructor(
    private readonly item: Item,
    private readonly use: Callback,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.createView('ItemUseView');
    const { name, color } = this.item.getTemplate();
    this.nameLabel.text = name;
    this.nameLabel.color = quality[color - 1]?.line ?? quality[0].line;
    this.cell.addChild(new ItemView(CELL, PICTURE)).dataSource = this.item;
    this.useBtn.on('click', this, this.onUse);
    this.closeBtn.on('click', this, this.onClose);
    this.place();
    Tween.from(this, { x: ClientConfig.width }, SpeedUtil.transformTime(SLIDE_MS), Ease.cubicOut);
    Facade.addNotify('RESIZE', this, () => this.callLater(this, this.place));
    this.timerLoop(LOOK_MS, this, this.place);
  }

  /**
   * Where the scene has buttons of its own at the right it moves aside: another scene may have opened below it. And while a hand
   * that points has its words there, it waits.
   */
  private place(): void {
    const { width, height } = this;
    const app = GameApp.getInstance();
    const usual = ClientConfig.width - width - EDGE;
    const y = ClientConfig.height - height - BOTTOM;
    const below = [
      ...app.children.slice(0, app.sceneCount),
      ...app.surfaceLayer.children.filter((view) => view !== this),
    ];
    const inBand = signsIn(below).buttons.filter((button) => button.bottom > y && button.y < y + height);
    let x = usual;
    for (const button of inBand.sort((one, other) => other.right - one.right)) {
      if (button.right > x && button.x < x + width) x = button.x - EDGE - width;
    }
    this.pos(x < EDGE ? usual : x, y);
    const own = new Rect(this.x, y, width, height);
    this.visible = signsIn([app.messageLayer]).texts.every((text) => text.intersection(own).isEmpty);
  }

  private onUse(): void {
    const { use } = this;
    ItemUseView.close();
    runSafely(use);
    later(NEXT_MS, () => Facade.notify('ITEM_USE_VIEW_CHECK'));
  }

  private onClose(): void {
    ItemUseView.close();
    Facade.notify('ITEM_USE_VIEW_CLOSE');
  }
}
