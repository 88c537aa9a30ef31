import { EffectView, PointRoleView, RoleView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { InnPoint } from '@/conf/inn/InnConstants';
import type { InnTroubleTemplate } from '@/conf/inn/inn';
import { Ease, Image, Rect, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import { GuestStatus } from '@/model/meta/inn/InnGuestData';
import type { InnChair } from '@/model/meta/inn/InnTable';
import type { RoleData } from '@/model/meta/look/RoleData';
import { InnTillView } from './InnTillView';
import { dishUrl, drawTroubleSign } from './signs';

/** A dish stands so far towards its guest, on the table's top. */
const DISH = { size: 48, towards: 0.42, y: -76 };
const BLINK = { alpha: 0.25, ms: 280 };

/** Something that stands in the inn. Furniture shows its trouble, and a table what is eaten and left on it. */
export class InnPointView extends PointRoleView {
  private readonly dishLayer = this.addChildAt(new Sprite(), this.getChildIndex(this.nameView));
  private readonly dishes = new Map<InnChair, Image>();
  private troubleEffect: EffectView | null = null;
  private hasDot = false;

  constructor() {
    super();
    this.hasShadow = this.dishLayer.mouseEnabled = false;
  }

  /** The piece whose own point this is. Its chairs are only parts of it. */
  get furniture(): Furniture | null {
    const { innData } = GameData;
    const furniture = innData.getFurnitureByPoint(this.point.id);
    return furniture?.getTemplate().getPointTemplate(innData.inn.skin)?.id === this.point.id ? furniture : null;
  }

  override roleUpdate(): void {
    super.roleUpdate();
    if (!this.role || this.destroyed) return;
    const { rf = 0, rh = 0 } = this.body ?? {};
    this.content.hitArea = new Rect(-rf, -rh, rf * 2, rh);
    this.content.name = `point${this.point.id}`;
    this.addTroubleEffect();
  }

  override drawStatus(): void {
    const { graphics } = this.statusView;
    graphics.clear();
    if (this.furniture?.troubleId) drawTroubleSign(graphics);
    if (this.hasDot) TextureUtil.drawTipAlert(graphics, (this.body?.rf ?? 0) - 12, 18);
  }

  showDot(shows: boolean): void {
    this.hasDot = shows;
    this.drawStatus();
  }

  /** Shows the furniture's trouble for as long as it lasts. */
  addTroubleEffect(): void {
    const { furniture } = this;
    const key = furniture?.getTroubleTemplate()?.troubleEffect;
    this.troubleEffect?.recover();
    this.troubleEffect = key ? this.playAt(furniture.troublePos).setData(key, true, true) : null;
  }

  addTroubleWorkEffect({ workEffect }: InnTroubleTemplate, place: { x: number; y: number }, done: () => void): void {
    const effect = this.playAt(place);
    effect.setData(workEffect, true, false, null, null, () => {
      effect.recover();
      done();
    });
  }

  /** Clears away what has been eaten, and gives the dishes that are new, each hidden until it is served. */
  checkDishes(chairs: readonly InnChair[]): Image[] {
    return chairs.flatMap((chair) => {
      const stay = chair.guest?.innGuestData;
      const isEating = stay?.status === GuestStatus.EATING;
      if (isEating === this.dishes.has(chair)) return [];
      this.dishes.get(chair)?.destroy();
      this.dishes.delete(chair);
      if (!isEating) return [];
      const dish = this.dishLayer.addChild(new Image(dishUrl(stay.recipe))).size(DISH.size, DISH.size);
      dish.pos((chair.getTargetTemplate().x - this.x) * DISH.towards, DISH.y);
      dish.anchorX = dish.anchorY = 0.5;
      dish.visible = false;
      this.dishes.set(chair, dish);
      return dish;
    });
  }

  /** Lets a tip on this table blink until it has gone. False when it isn't here. */
  blink(tipId: number): boolean {
    const tip = this.getRole(tipId);
    const fade = (alpha: number) =>
      Tween.to(tip!, { alpha }, BLINK.ms, Ease.sineInOut, () => fade(1 + BLINK.alpha - alpha));
    if (tip) fade(BLINK.alpha);
    return !!tip;
  }

  protected override createCarriedView(role: RoleData): RoleView {
    return role.id === InnPoint.TILL ? new InnTillView() : new TipView();
  }

  private playAt({ x, y }: { x: number; y: number }): EffectView {
    const effect = this.addChildAt(EffectView.create(), this.getChildIndex(this.nameView));
    effect.mouseEnabled = false;
    return effect.pos(x, y);
  }
}

class TipView extends RoleView {
  constructor() {
    super();
    this.content.name = 'gratuity';
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }
}
