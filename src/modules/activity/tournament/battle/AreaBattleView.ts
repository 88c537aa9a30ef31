import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { lineUpEntries } from '../lineUpEntries';
import type layout from './AreaBattleView.layout';

/** From here on the best 32 fight, and at the last stage nobody does. */
const [FINALS, ENDED] = [3, 6];
const DOT = { x: 74, y: 12 };

export interface AreaBattleView extends Named<typeof layout> {}

/** The area battle: the page of its stage, and the way to all that goes with it. */
export class AreaBattleView extends AbstractFullPopup {
  private shopGroup: ShopGroup | null = null;

  override createChildren(): void {
    super.createChildren();
    this.returnBtn.on('click', this, this.onClose);
    follow(this, GameData.featureData.getFeature(FeatureId.AREA_BATTLE), this.checkWorshipRed);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /** Shows the buttons of the stage, side by side in the middle. */
  upButtonStatus({ stage }: AreaActivity): void {
    const isFinal = stage >= FINALS;
    this.scoreRankBtn.visible = this.logBtn.visible = !isFinal;
    this.teamBtn.visible = stage < ENDED;
    this.worshipBtn.visible = stage <= FINALS && GameData.battleData.top3List.length > 0;
    lineUpEntries(this.btnBox, this.width);
    this.checkWorshipRed();
  }

  setShopGroup(group: ShopGroup | null): void {
    this.shopGroup = group;
    follow(this, group, this.checkTipNum);
    this.checkTipNum();
  }

  checkWorshipRed(): void {
    const { battleData, profile } = GameData;
    const isDue = profile.getCd(CounterId.AREA_BATTLE_WORSHIPS).getValue() > 0 && !!battleData.worshipPlayer;
    showRedDot(this.worshipBtn, this.worshipBtn.visible && isDue, DOT.x, DOT.y);
  }

  private checkTipNum(): void {
    showRedDot(this.shopBtn, !!this.shopGroup?.selfTipNum, DOT.x, DOT.y);
  }
}
