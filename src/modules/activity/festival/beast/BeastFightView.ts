import { type AwardBoxBar, EffectView, NumberView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import { Ease, middleOf, type NodeClass, Point, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Beast } from '@/model/meta/festival/Beast';
import type { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { type AwardStop, stopsOf } from '../../shared/stops';
import type { BeastAwardAlerts } from './BeastAwardAlerts';
import { BeastFigure } from './BeastFigure';
import { BeastPlate } from './BeastPlate';

/** After a blow its awards are told. */
const TOLD_MS = 1000;
const GROW_MS = 100;
/** From its feet to the middle of its body. */
const MIDDLE = 210;
const ICON = 96;
const EFFECT_SIZE = 1.3;
/** Three blows stand side by side, between the awards at the left and the buttons at the right. */
const COLUMNS = [0, -172, 176];
/** Of the first number, which floats up. */
const CRITICAL_ABOVE = 150;
const NUMBER_STEP = 66;
const [SIZE, GROWN, FLOAT, FLOAT_MS] = [0.78, 0.94, 60, 560];

/** What the player faces on a ladder of beasts. */
export interface Faced {
  id: number;
  hp: number;
  beastOf(id: number): Beast | null;
}

export interface BeastFightView {
  /** Where the beast stands. */
  roleFootImg: NodeClass<'Sprite'>;
  plateBox: NodeClass<'Sprite'>;
}

/** A page on which the player fights one beast after the other. */
export abstract class BeastFightView extends AbstractFullPopup {
  protected readonly figure = new BeastFigure();
  protected readonly plate = new BeastPlate();
  private readonly numbers = new Sprite();
  /** The first beast whose defeat was not told yet; 0 before any has come. */
  private untold = 0;
  private flying = 0;
  private awardState = '';
  private column = 0;

  protected abstract readonly alerts: BeastAwardAlerts;
  protected abstract get faced(): Faced;
  /** What the beast does when nothing hits it. */
  protected abstract get restingAct(): string;

  override createChildren(): void {
    super.createChildren();
    this.numbers.mouseEnabled = this.figure.mouseEnabled = false;
    this.roleFootImg.addChildren(this.figure, this.numbers);
    this.plateBox.addChild(this.plate);
  }

  /** How far its feet are from the foot of the stage, and its size: on the lowest stage and the tallest. */
  protected placeBeast(feet: readonly number[], sizes: readonly number[]): void {
    const { heightShare: share, height } = ClientConfig;
    const [foot, size] = [feet, sizes].map(([low, high]) => low + (high - low) * share);
    this.roleFootImg.y = height - foot;
    this.figure.scale(size);
  }

  protected drawBoss(): void {
    const { id, beastOf } = this.faced;
    const beast = beastOf(id);
    if (beast && !this.untold) this.untold = id;
    this.figure.show(id, beast, [this.restingAct]);
  }

  protected drawHp(): void {
    const { id, hp, beastOf } = this.faced;
    this.plate.show(beastOf(id), id, hp);
  }

  /** Most blows change nothing there. */
  protected drawAwards(bar: AwardBoxBar<AwardStop<FloorAward>>, beaten: number, awards: readonly FloorAward[]): void {
    const state = `${beaten} ${awards.map(({ id, available, received }) => `${id}${available}${received}`)}`;
    if (state === this.awardState) return;
    this.awardState = state;
    bar.setData(beaten, stopsOf(awards, '{0}重'));
  }

  /** What was thrown shows its work when it has arrived. */
  protected get isThrowing(): boolean {
    return this.flying > 0;
  }

  /** Throws an item from a button or a cell at the beast. */
  protected throwItem(from: Sprite, itemId: number, landed: () => void): void {
    const start = middleOf(from);
    const end = this.figure.localToGlobal(new Point(0, -MIDDLE));
    this.flying++;
    TipsView.fly(start, end, AssetsUtil.getItemUrl(itemId), ICON, () => {
      this.flying--;
      if (!this.destroyed) landed();
    });
  }

  /** A clip on the beast, so far from its middle. */
  protected burst(key: string, x = 0, y = 0): void {
    const effect = this.figure.effects.addChild(EffectView.create()).pos(x, y - MIDDLE);
    effect.setData(key, true, false, { scale: EFFECT_SIZE }, null, () => effect.recover());
  }

  /** What one blow has done, in a column over the beast. `y`: of the first, from its feet. `rate`: above 1 for a critical one. */
  protected showHurts(hurts: readonly number[], y: number, art: string, rate: number): void {
    if (rate > 1) TipsView.showCr(rate, this.roleFootImg.y + y - CRITICAL_ABOVE);
    // Blows that follow fast stand side by side.
    this.column = this.numbers.numChildren ? (this.column + 1) % COLUMNS.length : 0;
    for (const [i, hurt] of hurts.entries()) this.showNumber(hurt, COLUMNS[this.column], y + i * NUMBER_STEP, art);
  }

  private showNumber(hurt: number, x: number, y: number, art: string): void {
    const number = this.numbers.addChild(NumberView.create(art, GameResource.NUM_LINKAGE, `-${hurt}`, -6));
    number.pos(x, y).scale(SIZE / 2);
    Tween.to(number, { scaleX: GROWN, scaleY: GROWN }, GROW_MS, Ease.linear, () => {
      Tween.to(number, { scaleX: SIZE, scaleY: SIZE }, GROW_MS, Ease.sineOut);
      number.float(FLOAT, FLOAT_MS);
    });
  }

  /** Tells of all beasts that were beaten meanwhile, once one has brought something. */
  protected tellAwards(awards: AwardItem[] | null): void {
    if (awards) this.timerOnce(SpeedUtil.transformTime(TOLD_MS), awards, () => this.hurtEnd(awards));
  }

  private hurtEnd(awards: AwardItem[]): void {
    const { id, beastOf } = this.faced;
    for (; this.untold < id; this.untold++) {
      const name = beastOf(this.untold)?.name;
      if (name) TipsView.showAlert(GameResource.fill('恭喜您！成功擊敗{0}', name));
    }
    for (const award of awards) this.alerts.showAlert(award);
  }
}
