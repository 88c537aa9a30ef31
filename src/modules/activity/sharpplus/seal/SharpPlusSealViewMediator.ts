import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import type { SharpPlusSealView } from './SharpPlusSealView';

export class SharpPlusSealViewMediator extends SharpPlusScreenMediator<SharpPlusSealView> {
  /** The points that the seal's animation leads to; the player has them already. */
  private won = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.sealBtn.on('click', this, this.onSeal);
    view.pathBtn.on('click', this, this.toQuests);
    view.on('E_RESULT', this, this.showScore);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARPPLUS_SEAL_SUCC', this.onStrengthened);
  }

  /** Who leaves while it plays sees his points all the same. */
  override onRemove(): void {
    this.showScore();
    super.onRemove();
  }

  private onSeal(): void {
    if (this.won) return;
    if (GameData.sharpData.getCanSealCount()) this.event.strengthenSeal();
    else this.toQuests();
  }

  private toQuests(): void {
    this.getService(FeatureService).openFeature(FeatureId.DAILY_QUESTS);
  }

  private onStrengthened({ data: score }: Notice<'SHARPPLUS_SEAL_SUCC'>): void {
    this.won = score;
    this.view.drawSeal();
  }

  private showScore(): void {
    const { won } = this;
    this.won = 0;
    if (won) this.event.showSealScore(won);
  }
}
