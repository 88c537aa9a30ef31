import { EffectView, RoleView, Tooltip } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { AwardResultView, type Goods } from '@/core/ui';
import { Button, Dispatcher, drawPicture, Image, type PointerEvt, Sprite, Stage } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FarmEvent } from '@/model/meta/career/FarmEvent';
import { FarmLand } from '@/model/meta/career/FarmLand';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';
import { FarmLandTooltip } from './FarmLandTooltip';
import { CELL, outline, stretch } from './plots';

const BAR = { width: 122, height: 30, y: 38, rim: 4 };
/** The plants' feet, and the signs over them. */
const ROOT = 12;
const SIGN = { width: 50, height: 55, y: -60, apart: 25 };
const UPGRADE = { size: 38, x: -104, y: -28 };
const CAPTION = {
  font: 'body',
  size: 21,
  color: onDark.text,
  stroke: ink[900],
  align: 'center',
  valign: 'middle',
} as const;

/**
 * A plot: its soil, what grows there, and what can be done about it. Raises "E_CLICK_LAND", "E_REAP", "E_WATER", "E_WORM"
 * and "E_UPGRADE" with its plot.
 */
export class FarmerGroundViewItem extends Sprite {
  /** Lies above all plots, since the plants of one reach over the next. */
  readonly signs = new Sprite();
  readonly reapBtn = this.createSign('reap', 'E_REAP');
  readonly waterBtn = this.createSign('water', 'E_WATER');
  readonly wormBtn = this.createSign('worm', 'E_WORM');
  readonly upgradeBtn = this.createSign('upgrade', 'E_UPGRADE');

  private readonly soil = this.addChild(new Image());
  private readonly light = this.addChild(new Image('ui/farm/light.png'));
  private readonly seedling = this.addChild(new Image('ui/farm/seedling.png'));
  private readonly crop = this.addChild(new RoleView());
  private readonly role = new RoleData();
  private readonly growth = new Sprite();
  /** What it takes to unlock the plot. */
  readonly condition = this.growth.addChild(new Sprite());
  private land: FarmLand | null = null;
  private isUnderMouse = false;

  constructor() {
    super();
    const { width, height, x, y } = CELL;
    this.size(width, height);
    this.seedling.size(120, 70).pos(x - 60, y - 42);
    this.crop.pos(x, y + ROOT);
    this.crop.hasShadow = this.crop.showName = false;
    this.crop.mouseEnabled = this.light.visible = false;
    this.signs.size(width, height);
    this.signs.addChildAt(this.growth, 0).pos(x, y);
    this.growth.mouseEnabled = false;
    this.upgradeBtn.size(UPGRADE.size, UPGRADE.size).pos(x + UPGRADE.x, y + UPGRADE.y);
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_CLICK_LAND', this.land));
    this.on('mousedown', this, this.onPress);
    this.on('mouseover', this, this.onMouse, [true]);
    this.on('mouseout', this, this.onMouse, [false]);
  }

  /** Stands there on a stage that is as high as now. */
  place({ x, y }: { x: number; y: number }): void {
    for (const part of [this, this.signs]) part.pos(x - CELL.x, y - CELL.y);
    this.hitArea = outline();
    for (const ground of [this.soil, this.light]) ground.pos(0, CELL.y * (1 - stretch())).scaleY = stretch();
  }

  setData(land: FarmLand | null): void {
    this.land?.offFlagChange(this, this.draw);
    this.land = land;
    this.visible = this.signs.visible = !!land;
    follow(this, land, this.draw);
    land?.onFlagChange(this, this.draw);
    this.draw();
  }

  /** Plays on the plot. What it has brought shows when it ends. */
  showEffect(name: string, awards: readonly Goods[], onFrame?: (index: number) => void): void {
    const effect = this.signs.addChild(new EffectView()).pos(CELL.x, CELL.y - 10) as EffectView;
    const end = () => {
      effect.destroy();
      if (awards.length) AwardResultView.alert({ awardList: [...awards] });
    };
    effect.setData(name, true, false, null, onFrame ?? null, end);
  }

  private draw(): void {
    const { land } = this;
    if (!land || this.destroyed) return;
    this.upgradeBtn.visible = land.isSelf() && land.hasFlag(FarmLand.FLAG_UPGRADE);
    this.drawGrowth();
    if (land.plant > 0) this.timerLoop(SECOND, this, this.drawGrowth);
    else {
      this.clearTimer(this, this.drawGrowth);
      Tooltip.clear(this);
    }
  }

  /** The plant goes on growing by time alone, and so do its troubles. */
  private drawGrowth(): void {
    const { land, growth, reapBtn, waterBtn, wormBtn } = this;
    if (!land) return;
    const now = DateUtil.now();
    const isPlanted = land.plant > 0;
    const isRipe = land.canReap();
    const [isDry, hasWorms] = [FarmEvent.DROUGHT, FarmEvent.WORMS].map(
      (type) => isPlanted && land.hasEventByType(type),
    );
    this.soil.skin = AssetsUtil.getFarmerUrl(`${isDry ? 'dry' : 'land'}_${Math.max(0, land.level)}.png`);
    reapBtn.visible = isRipe && land.stealNum < FarmLand.MOST_THEFTS;
    waterBtn.visible = isDry;
    wormBtn.visible = hasWorms;
    const sides = [isDry && waterBtn, hasWorms && wormBtn, reapBtn.visible && reapBtn].filter((one) => !!one);
    for (const [i, sign] of sides.entries()) {
      sign.pos(CELL.x - SIGN.width / 2 + (2 * i - sides.length + 1) * SIGN.apart, CELL.y + SIGN.y - SIGN.height / 2);
    }
    this.seedling.visible = isPlanted && now < land.halfRipeAt;
    this.showCrop(isPlanted && now >= land.halfRipeAt, isRipe ? (land.mutate ? 'attack' : 'run') : 'stand');
    growth.graphics.clear();
    this.condition.graphics.clear();
    if (!isPlanted) this.drawLock();
    else this.drawBar((now - land.startTime) / (land.ripeAt - land.startTime), land.ripeAt - now);
  }

  private showCrop(isShown: boolean, action: string): void {
    const { crop, role, land } = this;
    crop.visible = isShown;
    if (!isShown) {
      crop.setData(null);
      return;
    }
    const assets = land!.getPlantTemplate()?.assetsId ?? 0;
    if (crop.roleData && role.bodyAssets === assets && role.action === action) return;
    Object.assign(role, { bodyAssets: assets, action, frame: 0 });
    crop.setData(role, true);
  }

  private drawBar(share: number, rest: number): void {
    const { graphics } = this.growth;
    const { width, height, y, rim } = BAR;
    const fill = Math.max(0, Math.min(1, share)) * (width - 2 * rim);
    const [ground, filling] = ['barBg', rest > 0 ? 'barFill' : 'barFillGreen'] as const;
    drawPicture(graphics, skinUrl(ground), -width / 2, y, width, height, { grid: skinGrid(ground) });
    if (fill > height / 2) {
      drawPicture(graphics, skinUrl(filling), rim - width / 2, y + rim, fill, height - 2 * rim, {
        grid: skinGrid(filling),
      });
    }
    graphics.fillText(rest > 0 ? GameResource.getRemainTime(rest) : '已成熟', 0, y + height / 2, CAPTION);
  }

  /** What it takes to unlock an own plot. Locked plots of others are only ground. */
  private drawLock(): void {
    const land = this.land!;
    const { growth, condition } = this;
    if (!land.isLocked() || !land.isSelf()) return;
    if (land.hasFlag(FarmLand.FLAG_UNLOCK)) {
      drawPicture(growth.graphics, 'ui/farm/unlock.png', -50, -56, 100, 72);
      return;
    }
    drawPicture(growth.graphics, skinUrl('lock'), -14, -36, 28, 32);
    const text = GameResource.fill('農夫達到{0}級可解鎖', land.getTemplate().level);
    drawPicture(condition.graphics, skinUrl('veil'), -108, 2, 216, 32, { grid: skinGrid('veil') });
    condition.graphics.fillText(text, 0, 18, { ...CAPTION, size: 20 });
  }

  private onPress(_event: PointerEvt): void {
    if (!this.isUsable) return;
    this.light.visible = true;
    Stage.root.once('mouseup', this, () => {
      if (!this.destroyed) this.light.visible = this.isUnderMouse;
    });
    if (this.isGrowing) Tooltip.getInstance().press(this, { tooltipClass: FarmLandTooltip, tooltipData: this.land });
  }

  /** Where there is a mouse, it needs no press. */
  private onMouse(isOver: boolean): void {
    // A finger may have come in between.
    if (!Stage.isDesktop && !this.isUnderMouse) return;
    this.isUnderMouse = this.light.visible = isOver && this.isUsable;
    if (!isOver) Tooltip.clear(this);
    else if (this.land?.plant) Tooltip.getInstance().showTip(this, FarmLandTooltip, this.land);
  }

  private get isUsable(): boolean {
    const { land } = this;
    return !!land && (!land.isLocked() || land.hasFlag(FarmLand.FLAG_UNLOCK));
  }

  private get isGrowing(): boolean {
    const { land } = this;
    return !!land && land.plant > 0 && !land.canReap();
  }

  private createSign(name: string, event: string): Button {
    const sign = this.signs.addChild(new Button(`ui/farm/${name}.png`));
    sign.name = name;
    sign.size(SIGN.width, SIGN.height);
    sign.visible = false;
    sign.clickHandler = (e: PointerEvt) => {
      // The ground would close the seeds.
      e.stopPropagation();
      Dispatcher.dispatch(this, event, this.land);
    };
    return sign;
  }
}
