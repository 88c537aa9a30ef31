import { NumberView } from '@/component';
import { TipsView } from '@/core/ui';
import { Ease, type NodeClass, Sprite, Tween } from '@/engine';
import type { Beast } from '@/model/meta/festival/Beast';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { BeastAwardAlerts } from './BeastAwardAlerts';
import { BeastFigure } from './BeastFigure';
import { BeastPlate } from './BeastPlate';

/** After a blow its awards are told. */
const TOLD_MS = 1000;
const GROW_MS = 100;
const [GROWN, FLOAT, FLOAT_MS] = [1.2, 60, 700];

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

  protected drawBoss(): void {
    const { id, beastOf } = this.faced;
    const beast = beastOf(id);
    if (beast && !this.untold) this.untold = id;
    this.figure.show(beast, [this.restingAct]);
  }

  protected drawHp(): void {
    const { id, hp, beastOf } = this.faced;
    this.plate.show(beastOf(id), id, hp);
  }

  /** A number over the beast, `y` from its feet. */
  protected showNumber(hurt: number, y: number, art: string): void {
    const number = this.numbers.addChild(NumberView.create(art, GameResource.NUM_LINKAGE, `-${hurt}`, -6));
    number.pos(0, y).scale(0.5);
    Tween.to(number, { scaleX: GROWN, scaleY: GROWN }, GROW_MS, Ease.linear, () => {
      Tween.to(number, { scaleX: 1, scaleY: 1 }, GROW_MS, Ease.sineOut);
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
      if (name) TipsView.showAlert(GameResource.getResource('恭喜您！成功擊敗{0}', name));
    }
    for (const award of awards) this.alerts.showAlert(award);
  }
}
