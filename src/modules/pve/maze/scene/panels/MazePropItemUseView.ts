import { ItemView_104_96, writeIn } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { sourcesText } from '@/component/tooltip/sourcesText';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type Callback, Point, runCallback, type Sprite, Stage, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameApp } from '@/view';
import type layout from './MazePropItemUseView.layout';

const GAP = 16;
const MARGIN = 12;

export interface MazePropItemUseView extends Named<typeof layout> {}

/** What a prop does, beside its cell, with the button that uses it. A tap elsewhere closes it, and so does a fight. */
export class MazePropItemUseView extends View {
  static instance: MazePropItemUseView | null = null;

  static show(data: Item, target: Sprite, useHandler: Callback): void {
    MazePropItemUseView.instance?.destroy();
    const view = GameApp.getInstance().popupLayer.addChild(new MazePropItemUseView(data, target, useHandler));
    MazePropItemUseView.instance = view;
    view.layout();
  }

  private constructor(
    item: Item,
    private readonly target: Sprite,
    private useHandler: Callback,
  ) {
    super();
    this.createView('MazePropItemUseView');
    const template = item.getTemplate();
    const cell = this.cellBox.addChild(new ItemView_104_96());
    cell.showToolTip = false;
    cell.dataSource = item;
    writeIn(this.nameBox, template.name, { size: 26, font: 'title', color: template.getHexColorInBright() });
    const text = this.descBox.addChild(TextUtil.createHtmlDivElement(21, true, onPaper.text));
    Object.assign(text.style, { width: this.descBox.width, leading: 6 });
    text.innerHTML = dialogText(
      [GameData.itemData.getDesc(template), sourcesText(template.path)].filter(Boolean).join('<br>'),
    );
    this.height = this.descBox.y + text.contextHeight + 24;
    this.useBtn.clickHandler = () => this.onUse();
    Stage.root.on('mousedown', this, this.onPress);
    // By then its target stands in its new place.
    Facade.addNotify('RESIZE', this, () => this.callLater(this, this.layout));
    this.frameLoop(1, this, () => target.isSeen || this.destroy());
  }

  override destroy(destroyChildren?: boolean): void {
    this.useHandler = null;
    if (MazePropItemUseView.instance === this) MazePropItemUseView.instance = null;
    super.destroy(destroyChildren);
  }

  /** Beside the cell, and on the stage. */
  private layout(): void {
    const { target, width, height } = this;
    const layer = this.parent!;
    const { x, y } = layer.globalToLocal(target.localToGlobal(new Point(0, 0)));
    const left = x > ClientConfig.width / 2 ? x - width - GAP : x + target.width + GAP;
    this.pos(left, Math.max(MARGIN, Math.min(ClientConfig.height - height - MARGIN, y)));
  }

  private onUse(): void {
    const { useHandler } = this;
    this.destroy();
    runCallback(useHandler);
  }

  private onPress(): void {
    const { x, y } = this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
    if (x < 0 || y < 0 || x > this.width || y > this.height) this.destroy();
  }
}
