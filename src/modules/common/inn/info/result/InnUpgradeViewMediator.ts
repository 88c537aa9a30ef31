import { GuideView, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { InnUpgradeCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { InnSkillUnlockCmd } from '../../../commands';
import type { InnUpgradeView } from './InnUpgradeView';

const CELL = 88;

/** When it closes, its awards fly to the player, and the features that have opened are shown one by one. */
export class InnUpgradeViewMediator extends AbstractPopupMediator<InnUpgradeView, InnUpgradeCmd> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override closeHandler(): void {
    const { awardListView } = this.view;
    this.command.context.awardItems.forEach(({ id, num }, i) => {
      const from = awardListView.localToGlobal(new Point(i * (CELL + 10) + CELL / 2, CELL / 2));
      TipsView.flyItem(from, id, CELL, CELL);
      TipsView.showItemTip(id, `+${num}`, 0, 0, '#FFF5D4');
    });
    super.closeHandler();
  }

  override onRemove(): void {
    super.onRemove();
    const feature = GameData.innData.showFeatureList.shift();
    if (feature) InnSkillUnlockCmd.start(feature);
    GuideView.check();
  }
}
