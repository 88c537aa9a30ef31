import { FightConstants } from '@/conf/FightConstants';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { ColorFilter, Dispatcher, drawPicture, Ease, GlowFilter, Point, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { FightWarrior, FULL_MORALE } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { EffectView } from '../clip/EffectView';
import { RoleView } from '../role/RoleView';
import { FightWarriorToolTip } from '../tooltip/FightWarriorToolTip';
import { PveWarriorToolTip } from '../tooltip/PveWarriorToolTip';
import { TooltipProxy } from '../tooltip/TooltipProxy';
import { FightBarsView } from './FightBarsView';

/** Figures are drawn for scenes, where fewer stand together. */
const FIELD_SCALE = 0.74;

/** How a buff shows. */
const AS_EFFECT = 1;
const AS_COLOR = 2;
const AS_ICON = 3;
const ICON = 16;
const ICON_STEP = 18;
const ICON_Y = -36;

const FALLS = 'dead';
const HIDDEN = 115;
const HALF_SEEN = 0.6;
const FADE_MS = 240;
const BURNING = 205;
const POISONED = [204, 222];
const PULSE = 32;

/** A blow lights up whom it hits, for so many frames. */
const FLASH_FRAMES = 3;
const FLASH = [new ColorFilter([0.5, 0, 0, 0, 205, 0, 0.5, 0, 0, 175, 0, 0, 0.5, 0, 140, 0, 0, 0, 1, 0])];

const ROW_WIDTH = 82;
const NAME_BELOW = 16;
const OWN_NAME = '#46C5FF';
const OTHER_NAME = '#FF9C27';
const BOSS_HALO = 'fight_boss_hola';

/** The figure gives way to the one under the finger a moment later, when that is there. */
const CHANGE_MS = 30;
/** Whoever was dropped stands where he stood again when nobody has moved him by then. */
const RETURN_MS = 1000;
/** Who lets go sooner has tapped with a trembling finger. */
const TREMBLE = 12;
/** In these fights also those who must be protected can be moved. */
const PROTECTED_MOVE = 24;

/** Fights of the tournaments, where everybody is a player's hero. */
const TOURNAMENTS = [26, 27, 42, 43];

/** Where a figure was let go on a formation, by the feet. */
export interface CommonWarriorMoveContext {
  warriorId: number;
  point: Point;
}

/** All fighters share the light, which grows and shrinks in one rhythm. */
const glows: Record<string, GlowFilter> = {};
const tones = new Map<number, ColorFilter>();

function tone(keep: number, red: number, green: number): ColorFilter {
  const key = red * 1000 + green;
  const known = tones.get(key);
  if (known) return known;
  const filter = new ColorFilter([keep, 0, 0, 0, red, 0, keep, 0, 0, green, 0, 0, keep, 0, 0, 0, 0, 0, 1, 0]);
  tones.set(key, filter);
  return filter;
}

function glow(color: string, blur: number): GlowFilter {
  glows[color] ??= new GlowFilter(color, blur);
  glows[color].blur = blur;
  return glows[color];
}

/** A fighter in a fight or on a formation, with his bars and buffs. */
export class FightWarriorView extends RoleView {
  /** Shows the bars of life and morale. */
  static readonly FLAG_BARS = 1;
  /** Shows the name with the icon of his way to fight. */
  static readonly FLAG_NAME = 2;

  warrior: FightWarrior | null = null;
  flags = FightWarriorView.FLAG_BARS;
  /** In a running fight. */
  inFight = false;

  hpView: FightBarsView | null = null;
  /** The frame at which the number of his last wound has gone. */
  hpEndFrame = 0;
  /** Where he stands for effects: his cell, or where he has run to. */
  standPoint: Point | null = null;
  /** Above 0: decides who stands before whom. */
  depth = 0;
  /** What he says. */
  fightBubble: { onHide(): void } | null = null;

  /** What a tap and a drag on a formation raise. */
  protected readonly events = { click: 'FIGHT_WARRIOR_CLICK', move: 'FIGHT_WARRIOR_MOVE' };

  /** The light of a team skill. */
  private hejiEffect: EffectView | null = null;
  /** A team skill has hidden bars and buffs. */
  private isBare = false;
  private halo: EffectView | null = null;
  private readonly buffIcon = new Map<number, Sprite>();
  private readonly buffEffects = new Map<number, EffectView>();
  private readonly buffColors: number[] = [];
  private buffFrame = 0;
  private tooltip: TooltipProxy | null = null;
  private canDrag = false;
  /** A drag is in progress. */
  private moveFlag = false;

  override titleViewOffsetY = 4;

  setWarrior(warrior: FightWarrior, autoPlay = false, showFormationInfo = false, showTip = true): void {
    this.warrior?.off('FIGHT_INDEX_UPDATE', this, this.showFightIndex);
    warrior.checkAssetsTemplateScale(FIELD_SCALE);
    if (warrior.isPveBoss() || warrior.isElementPoint()) warrior.haloAssets = BOSS_HALO;
    this.warrior = warrior;
    if (showFormationInfo) {
      warrior.title = warrior.getFightIndexTitle();
      warrior.colorName = warrior.side === SIDE_ATTACKER ? OWN_NAME : OTHER_NAME;
      warrior.showNameBg = true;
      this.flags |= FightWarriorView.FLAG_NAME;
      warrior.on('FIGHT_INDEX_UPDATE', this, this.showFightIndex);
    } else warrior.title = '';
    this.setData(warrior, autoPlay);
    this.refreshHead();
    this.drawHalo(warrior.haloAssets);
    if (showTip && (!showFormationInfo || warrior.side !== SIDE_ATTACKER)) this.setTooltip(warrior);
  }

  setFlags(flags: number): void {
    this.flags = flags;
    this.refreshHead();
  }

  /** Draws name and bars anew. */
  refreshHead(): void {
    this.drawName();
    const { warrior, flags } = this;
    if (warrior && flags & FightWarriorView.FLAG_BARS) {
      this.hpView ??= this.nameView.addChild(new FightBarsView());
      this.hpView.setLook(warrior.side, flags & FightWarriorView.FLAG_NAME ? 0 : warrior.fightType);
      this.hpPercent = warrior.hp / warrior.maxHp;
      this.moralePercent = warrior.morale / FULL_MORALE;
    }
    this.checkBars();
  }

  override drawName(_offset = 0, _bg: boolean | string = true): void {
    const { warrior, nameView, flags } = this;
    if (!warrior) return;
    nameView.graphics.clear();
    nameView.size(ROW_WIDTH, 8);
    if (!(flags & FightWarriorView.FLAG_NAME)) return;
    // Over his head are the bars.
    const offset = NAME_BELOW - nameView.y;
    super.drawName(offset);
    this.drawIconInNameBg(warrior.fightType, offset);
  }

  /** One frame. While the player arranges his warriors between two waves, a fighter stands still. */
  override update(render = true, force = false): void {
    if (this.inFight && GameData.fightData.formationPause && (this.warrior?.frame ?? 0) > 0) return;
    super.update(render, force);
    if (!render) return;
    this.halo?.update();
    this.hejiEffect?.update();
    for (const effect of this.buffEffects.values()) effect.update();
    this.pulse();
  }

  /** After a skip he stands there as the fight has left him, wherever he was on his way. */
  standReady(): void {
    const { warrior } = this;
    if (!warrior) return;
    this.alpha = 1;
    this.hideHejiInfo(false);
    this.checkBuff();
    this.standOnCell();
    this.changeAction('prepare', warrior.side);
    this.hpPercent = warrior.hp / warrior.maxHp;
    this.moralePercent = warrior.morale / FULL_MORALE;
  }

  /** Is on his cell at once. */
  standOnCell(): void {
    if (!this.warrior) return;
    this.standPoint = FightLayout.getPosition(this.warrior.pos, this.warrior.side);
    this.pos(this.standPoint.x, this.standPoint.y);
    this.depth = 0;
  }

  /** Can be dragged to another cell, and tapped. */
  get draggable(): boolean {
    return this.canDrag;
  }

  set draggable(on: boolean) {
    if (on === this.canDrag) return;
    this.canDrag = on;
    if (on) this.content.on('mousedown', this, this.onMove);
    else this.content.off('mousedown', this, this.onMove);
  }

  changeVisible(visible: boolean): void {
    this.timerOnce(CHANGE_MS, this, this.setVisible, [visible]);
  }

  /** Stands where it stood before it was dragged. */
  checkWarriorView(): void {
    this.changeVisible(true);
  }

  /** A second figure follows the finger. */
  private onMove(): void {
    const { warrior } = this;
    if (!warrior || this.moveFlag) return;
    this.moveFlag = true;
    this.clearTimer(this, this.checkWarriorView);
    this.changeVisible(false);
    const copy = new FightWarrior();
    copy.setData(warrior);
    const figure = this.createDragged();
    figure.setWarrior(copy, true, true);
    const from = this.localToGlobal(new Point(0, 0));
    TipsView.drag(figure, from, (point: Point) => this.moveEnd(warrior, from, point));
    figure.frameLoop(1, this, () => this.showOver(figure.localToGlobal(new Point(0, 0))));
  }

  protected createDragged(): FightWarriorView {
    return new FightWarriorView();
  }

  private showOver(point: Point | null): void {
    Dispatcher.dispatch(this, 'FIGHT_WARRIOR_OVER', point);
  }

  private moveEnd(warrior: FightWarrior, from: Point, point: Point): void {
    this.moveFlag = false;
    this.showOver(null);
    if (this.destroyed || this.warrior !== warrior) return;
    const { fight } = GameData.fightData;
    const staysPut = (!!fight && fight.type !== PROTECTED_MOVE) || GameData.guTowerData.openGuTowerFormation;
    if (warrior.isNpc() && staysPut) {
      this.changeVisible(true);
      TipsView.showAlert('被保護對象不能改變位置');
    } else if (from.distance(point.x, point.y) < TREMBLE) {
      this.changeVisible(true);
      Dispatcher.dispatch(this, this.events.click, warrior);
    } else {
      const move: CommonWarriorMoveContext = { warriorId: warrior.templateId, point };
      this.timerOnce(RETURN_MS, this, this.checkWarriorView);
      Dispatcher.dispatch(this, this.events.move, move);
    }
  }

  private setVisible(visible: boolean): void {
    this.visible = visible;
  }

  /** Fills the bar at once. */
  set hpPercent(share: number) {
    this.hpView?.showLife(share);
    this.checkBars();
  }

  set moralePercent(share: number) {
    this.hpView?.showMorale(share);
  }

  updateHp(): void {
    const { warrior } = this;
    if (!warrior) return;
    this.hpView?.showLife(warrior.hp / warrior.maxHp, true);
    this.checkBars();
    Dispatcher.dispatch(this, 'WARRIOR_HP_UPDATE');
  }

  updateMorale(): void {
    const { warrior } = this;
    if (!warrior) return;
    this.moralePercent = warrior.morale / FULL_MORALE;
    if (warrior.getTemplate()?.major) Dispatcher.dispatch(this, 'WARRIOR_MORALE_UPDATE');
  }

  /** Shows a buff that has come over him. */
  showBuff(buffId: number): void {
    const template = GameConfig.getBuffTemplate(buffId);
    const { warrior } = this;
    if (!template || !warrior) return;
    const { display, type, assets } = template;
    this.setScale(warrior.scale);
    if (display === AS_COLOR && !this.buffColors.includes(type)) this.buffColors.push(type);
    if (display === AS_EFFECT && !this.buffEffects.has(buffId)) this.showBuffEffect(buffId, assets);
    if (display === AS_ICON && !this.buffIcon.has(buffId)) this.showBuffIcon(buffId, assets);
    if (type === HIDDEN) Tween.to(this, { alpha: HALF_SEEN }, SpeedUtil.transformTime(FADE_MS), Ease.linear);
  }

  /** It has left him. */
  hideBuff(buffId: number): void {
    const template = GameConfig.getBuffTemplate(buffId);
    const { warrior } = this;
    if (!template || !warrior) return;
    this.setScale(warrior.scale);
    const color = template.display === AS_COLOR ? this.buffColors.indexOf(template.type) : -1;
    if (color >= 0) this.buffColors.splice(color, 1);
    this.buffEffects.get(buffId)?.recover();
    this.buffEffects.delete(buffId);
    this.buffIcon.get(buffId)?.destroy();
    if (this.buffIcon.delete(buffId)) this.layoutBuffIcons();
    if (template.type !== HIDDEN) return;
    Tween.clearAll(this);
    this.alpha = 1;
  }

  removeAllBuff(): void {
    this.buffColors.length = 0;
    for (const effect of this.buffEffects.values()) effect.recover();
    for (const icon of this.buffIcon.values()) icon.destroy();
    this.buffEffects.clear();
    this.buffIcon.clear();
    this.removeHejiEffect();
    if (this.warrior) this.setScale(this.warrior.scale);
  }

  /** The buffs that he has decide, whatever else is drawn anew: some make a giant of him. */
  override setScale(scale: number): void {
    const sizes = (this.warrior?.buffList ?? []).map((id) => GameConfig.getBuffTemplate(id)?.scale ?? 0);
    super.setScale(scale * (sizes.filter((size) => size > 0).at(-1) ?? 1));
  }

  /** Looks again which buffs show, when he has come back. */
  checkBuff(): void {
    this.removeAllBuff();
    for (const buffId of this.warrior?.buffList ?? []) this.showBuff(buffId);
  }

  /** Hides bars and buffs while a team skill plays. */
  hideHejiInfo(hide: boolean): void {
    this.isBare = hide;
    this.checkBars();
    for (const shown of [...this.buffIcon.values(), ...this.buffEffects.values()]) shown.visible = !hide;
  }

  /** The light of a team skill, until that ends. */
  light(effect: EffectView): void {
    this.removeHejiEffect();
    this.hejiEffect = effect;
  }

  removeHejiEffect(): void {
    this.hejiEffect?.recover();
    this.hejiEffect = null;
  }

  hideBubble(): void {
    this.fightBubble?.onHide();
    this.fightBubble = null;
  }

  /** Begins an action, by itself with its first frame, and after it another one. When he falls, all that was on him goes. */
  act(action: string, nextAction: string, frame = 0): void {
    if (!this.warrior) return;
    this.visible = true;
    Object.assign(this.warrior, { action, nextAction, frame });
    if (action !== FALLS) return;
    this.removeAllBuff();
    this.hideBubble();
    this.checkBars();
  }

  override destroy(destroyChildren = true): void {
    this.removeAllBuff();
    this.tooltip?.destroy();
    super.destroy(destroyChildren);
  }

  /** A press tells about him. On formations the player's own figures are dragged instead. */
  private setTooltip(warrior: FightWarrior): void {
    this.tooltip ??= new TooltipProxy(this.content);
    this.tooltip.toolTipData = warrior;
    this.tooltip.toolTipClass =
      warrior.getTemplate() || TOURNAMENTS.includes(GameData.fightData.fight?.type ?? 0)
        ? FightWarriorToolTip
        : PveWarriorToolTip;
  }

  /** Who has fallen has none, until he has life again. */
  private checkBars(): void {
    const { hpView, warrior } = this;
    if (!hpView || !warrior) return;
    const isDown = warrior.action === FALLS && warrior.hp <= 0;
    hpView.visible = (this.flags & FightWarriorView.FLAG_BARS) > 0 && !this.isBare && !isDown;
  }

  /** Lies on the ground under a great enemy. */
  private drawHalo(key: string): void {
    this.halo?.recover();
    this.halo = key ? this.addChildAt(EffectView.create(), 0).setData(key, false, true) : null;
  }

  private showFightIndex(): void {
    if (!this.warrior) return;
    this.warrior.title = this.warrior.getFightIndexTitle();
    this.drawTitle();
  }

  private showBuffEffect(buffId: number, key: string): void {
    const effect = this.content.addChild(EffectView.create());
    effect.setData(key, false, true).visible = !this.isBare;
    effect.y = FightConstants.getAlignPosY(this.warrior!.bodyAssets, effect.effect!.align) * this.warrior!.scale;
    this.buffEffects.set(buffId, effect);
  }

  private showBuffIcon(buffId: number, assets: string): void {
    const icon = this.nameView.addChild(new Sprite());
    drawPicture(icon.graphics, AssetsUtil.getBuffIconUrl(assets), 0, 0, ICON, ICON);
    icon.visible = !this.isBare;
    this.buffIcon.set(buffId, icon);
    this.layoutBuffIcons();
  }

  private layoutBuffIcons(): void {
    const left = (-ICON_STEP * this.buffIcon.size) / 2;
    [...this.buffIcon.values()].forEach((icon, i) => {
      icon.pos(left + i * ICON_STEP, ICON_Y);
    });
  }

  /** A blow lights the figure up. Fire and poison colour it; the last one that came decides. */
  private pulse(): void {
    const type = this.buffColors.at(-1);
    const isHit = this.warrior?.action === 'hurt' && this.warrior.frame <= FLASH_FRAMES;
    if (isHit || type === undefined) {
      const filters = isHit ? FLASH : null;
      if (this.bodyView.filters !== filters) this.bodyView.filters = filters;
      return;
    }
    if (this.bodyView.filters === FLASH) this.bodyView.filters = null;
    const rate = Math.sin((2 * Math.PI * (this.buffFrame++ % PULSE)) / PULSE);
    const blur = 4 + 2 * rate;
    if (type === BURNING) {
      this.bodyView.filters = [glow('#990000', blur), tone(0.4, 136 + Math.round(20 * rate), 0)];
    } else if (POISONED.includes(type)) {
      this.bodyView.filters = [glow('#009900', blur), tone(0.5, 0, 60 + Math.round(12 * rate))];
    }
  }
}
