import { TooltipSprite } from '@/component';
import { Dispatcher, drawPicture, type IListRenderer, measureTextWidth, type PointerEvt } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { follow } from '@/model/meta/Updater';

const FONT_SIZE = 22;
const TEXT_MIDDLE = 92;
const UNDERLINE = 12;
const ICON_GAP = 4;
const ICON = { width: 22, height: 26 };

const [HERE, OPEN, LOCKED] = ['#71FF45', '#ffffff', '#959595'];

/** A scene in the list of scenes. A tap on one that is open asks to go there. */
export class PveSceneMapItem extends TooltipSprite implements IListRenderer {
  static readonly ENTRY_MAP = 'ENTRY_MAP';

  private pveScene: PveScene | null = null;

  constructor(width = 200, height = 32) {
    super();
    this.size(width, height);
  }

  override get dataSource(): PveScene | null {
    return this.pveScene;
  }

  override set dataSource(scene: PveScene | null) {
    this.pveScene = scene;
    follow(this, scene, this.draw);
    this.draw();
  }

  override onClick(e: PointerEvt): void {
    e.stopPropagation();
    if (this.pveScene?.open) Dispatcher.dispatch(this, PveSceneMapItem.ENTRY_MAP, this.pveScene.templateId);
  }

  private draw(): void {
    const { pveScene: scene, graphics } = this;
    graphics.clear();
    if (!scene || this.destroyed) return;
    const isHere = GameData.pveData.currScene === scene;
    const { name } = scene.getTemplate();
    const color = isHere ? HERE : scene.open ? OPEN : LOCKED;
    const middle = this.height / 2;
    this.mouseEnabled = scene.open && !isHere;

    const width = measureTextWidth(name, FONT_SIZE, 'body');
    const left = TEXT_MIDDLE - width / 2;
    graphics.fillText(name, TEXT_MIDDLE, middle, {
      font: 'body',
      size: FONT_SIZE,
      color,
      align: 'center',
      valign: 'middle',
    });
    graphics.drawRect(left, middle + UNDERLINE, width, 1, color);
    const icon = isHere ? 'ui/main/me_icon.png' : scene.open ? '' : 'ui/main/lock_icon.png';
    const x = (left - ICON_GAP - ICON.width) / 2;
    drawPicture(graphics, icon, x, middle + 2 - ICON.height / 2, ICON.width, ICON.height);
  }
}
