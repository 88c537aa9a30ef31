import type { Named } from '@/component/layout';
import { quality } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type Callback, Ease, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { runSafely } from '../dialog/runSafely';
import { ItemView_88_80 } from '../item/sizes';
import type layout from './ItemUseView.layout';
import { later } from './later';

const RIGHT = 16;
/** Above the quest, the round buttons and the navigation. */
const BOTTOM = 330;
const SLIDE_MS = 260;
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
    this.cell.addChild(new ItemView_88_80()).dataSource = this.item;
    this.useBtn.on('click', this, this.onUse);
    this.closeBtn.on('click', this, this.onClose);
    this.x = ClientConfig.width;
    this.place();
    Facade.addNotify('RESIZE', this, this.place);
    Tween.to(this, { x: this.x - this.width - RIGHT }, SpeedUtil.transformTime(SLIDE_MS), Ease.cubicOut);
  }

  private place(): void {
    this.y = ClientConfig.height - this.height - BOTTOM;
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
