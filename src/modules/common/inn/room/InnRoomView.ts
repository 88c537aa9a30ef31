import { SceneView } from '@/component/scene';
import { InnPoint } from '@/conf/inn/InnConstants';
import { type Image, Point, Sprite, stamp } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import { InnPointView } from './InnPointView';
import { InnRoleView } from './InnRoleView';
import { toss } from './toss';

/** The cook throws each dish to its table, from his pan. */
const THROW = { pan: { x: -46, y: -100 }, ms: 620, rise: 130 };

/** The inn's room. The player has no figure here, and drags it about. */
export class InnRoomView extends SceneView {
  /** What flies through the room, above everybody. */
  readonly airLayer = this.contentLayer.addChild(new Sprite());
  /** It was seen in the last tick: what is new has happened before the player's eyes. */
  private isWatched = false;

  constructor() {
    super();
    this.contentPanel.draggable = true;
    this.airLayer.mouseEnabled = false;
  }

  override createRoleView(): InnRoleView {
    return new InnRoleView();
  }

  override createPointView(): InnPointView {
    return new InnPointView();
  }

  override getPoint(id: number): InnPointView | null {
    return super.getPoint(id) as InnPointView | null;
  }

  getFurnitureView(furniture: Furniture | undefined): InnPointView | null {
    return this.getPoint(furniture?.getTemplate().getPointTemplate(GameData.innData.inn.skin)?.id ?? 0);
  }

  /** The till's place in the room; null while the counter doesn't show. */
  get tillPlace(): { x: number; y: number } | null {
    const counter = this.getPoint(this.scene?.pointMap[InnPoint.TILL]?.host?.id ?? 0);
    const till = counter?.getRole(InnPoint.TILL);
    return counter && till ? { x: counter.x + till.x, y: counter.y + till.y } : null;
  }

  /** Where a place of the room is on the stage. */
  toStage({ x, y }: { x: number; y: number }): Point {
    return this.dynamicLayer.localToGlobal(new Point(x, y));
  }

  override updateFrame(): void {
    this.pause = !this.dynamicLayer.isSeen;
    if (!this.pause && this.scene) {
      // The service moves people, too.
      for (const id in this.playerMap) this.playerMap[id].place();
      this.checkDishes();
    }
    this.isWatched = !this.pause;
    super.updateFrame();
  }

  private checkDishes(): void {
    const { tableList, furnitureMap } = GameData.innData;
    for (const { furnitureId, chairList } of tableList) {
      const table = this.getFurnitureView(furnitureMap[furnitureId]);
      for (const dish of table?.checkDishes(chairList) ?? []) this.serve(dish, table!);
    }
  }

  private serve(dish: Image, table: Sprite): void {
    const kitchen = this.isWatched && this.getPoint(InnPoint.KITCHEN);
    dish.visible = !kitchen;
    if (!kitchen) return;
    const from = { x: kitchen.x + THROW.pan.x, y: kitchen.y + THROW.pan.y };
    const to = { x: table.x + dish.x, y: table.y + dish.y };
    toss(this.airLayer, { ...THROW, url: dish.skin, size: dish.width, from, to }, () => {
      if (dish.destroyed) return;
      dish.visible = true;
      stamp(dish);
    });
  }
}
