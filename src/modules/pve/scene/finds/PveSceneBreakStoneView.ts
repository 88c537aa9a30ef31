import { EffectView, PieRing, type RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { SceneView } from '@/component/scene';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import { Point, type Sprite, Stage, TICK_MS } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type { PveBreakStoneContext } from '../../commands';
import { chargeOf } from '../SceneStones';
import type layout from './PveSceneBreakStoneView.layout';

const GUIDE = 301;
const NOTICE_TIME = 4901;
const NOTICE_EARLY_MS = 60;
const [UP, DOWN] = ['ui/pvestone/button_hammer_up.png', 'ui/pvestone/button_hammer_down.png'];
const KNOCK_TICKS = 14;
const BELOW_HERO = 60;
const RING = 156;
const FIRST_CHARGE = 0.25;

export interface PveSceneBreakStoneView extends Named<typeof layout> {}

/**
 * The hammer below the hero, which the player holds until its ring is full. Letting go raises "E_BREAK_STONE" or, too early,
 * "E_UN_ENOUGHT_BREAK".
 */
export class PveSceneBreakStoneView extends AbstractPopup implements GuideClient {
  override modalAlpha = 0;
  override closeAnyWhere = false;
  readonly template: PvePointTemplate;
  /** For how long it has been held, in ms; null before the press. */
  heldTime: number | null = null;

  private readonly ring = new PieRing({ size: RING });
  private charge: EffectView | null = null;

  constructor(private readonly context: PveBreakStoneContext) {
    super();
    this.template = GameConfig.getPvePointTemplate(context.pointId)!;
  }

  private get role(): RoleView | null {
    const { mapView } = this.context;
    return mapView instanceof SceneView ? mapView.role : null;
  }

  private get action() {
    return GameConfig.getCollectActionTemplate(this.template.collectAction);
  }

  private get neededTime(): number {
    return this.action?.target ?? 0;
  }

  override createChildren(): void {
    super.createChildren();
    this.glowLayer.addChild(EffectView.create()).setData('break_btn_light', true, true);
    this.glowLayer.addChild(this.ring).pos(-RING / 2, -RING / 2).share = 0;
    // Who has let go too soon is told more by the guide.
    this.hintBox.visible = !GameData.pveData.breakStoneFail;
    this.hammerBtn.on('mousedown', this, this.press);
    this.frameLoop(KNOCK_TICKS, this, this.knock);
  }

  override layout(): void {
    super.layout();
    const feet = this.role?.localToGlobal(new Point());
    if (!feet) return;
    const x = Math.max(0, Math.min(ClientConfig.width - this.width, feet.x - this.width / 2));
    this.pos(Math.round(x), Math.round(Math.min(ClientConfig.height - this.height, feet.y + BELOW_HERO)));
  }

  /** The hero is in the middle of it. */
  override onEscape(): boolean {
    return true;
  }

  getGuideList(): number[] {
    return [GUIDE];
  }

  getGuideTarget(): Sprite | null {
    return GameData.pveData.breakStoneFail && this.heldTime === null ? this.hammerBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private knock(): void {
    this.hammerBtn.skin = this.hammerBtn.skin === UP ? DOWN : UP;
  }

  /** Whoever taps somewhere is shown the hammer. */
  override onPopupClick(): void {
    if (!GameData.pveData.breakStoneFail) TipsView.showEffect('force_guide', this.effectLayer, 0, 0);
  }

  private press(): void {
    const { role } = this;
    const hero = role?.roleData;
    if (this.heldTime !== null || !hero) return;
    this.heldTime = 0;
    this.clearTimer(this, this.knock);
    this.hammerBtn.skin = DOWN;
    this.effectLayer.addChild(EffectView.create()).setData('pve_stone_prepare_stop', true, true);
    role.changeAction(role.body?.actionMap.breakprepare ? 'breakprepare' : 'prepare');
    this.charge = role.addEffect(chargeOf(hero.dir), true);
    this.charge.scale(FIRST_CHARGE);
    if (this.action?.changeWeapon) {
      GameData.pveData.oldWeapon = hero.weaponAssets;
      hero.weaponAssets = 0;
    }
    this.frameLoop(1, this, this.hold);
    Stage.root.on('mouseup', this, this.release);
    this.event('E_PRESS');
  }

  /** A tick of the game, however many pictures the phone draws. */
  private hold(): void {
    const held = this.heldTime!;
    if (held >= this.neededTime) {
      this.release();
      return;
    }
    if (held > 0 && held === ConstantTemplate.getNumberValue(NOTICE_TIME) - NOTICE_EARLY_MS) {
      TipsView.showEffect('pve_stone_prepare_finished', this.effectLayer, 0, 0);
    }
    this.heldTime = held + TICK_MS;
    this.ring.share = Math.min(1, this.heldTime / this.neededTime);
    if (this.charge?.destroyed === false) this.charge.scale(FIRST_CHARGE + (1 - FIRST_CHARGE) * this.ring.share);
  }

  private release(): void {
    this.event(this.heldTime! >= this.neededTime ? 'E_BREAK_STONE' : 'E_UN_ENOUGHT_BREAK');
  }
}
