import type { Named } from '@/component/layout';
import { GuideView } from '@/core/ui';
import { type Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { GuideClient } from '@/view/GuideClient';
import { isOnPath, LEVEL_PATH } from '../lessons';
import type layout from './WarriorUpgradeView.layout';
import { WarriorUpgradeViewItem } from './WarriorUpgradeViewItem';

export const LEVEL_GUIDE = 11707;
const PATH_GUIDE = 1014006;

export interface WarriorUpgradeView extends Named<typeof layout> {}

/** The pills of the bag, and the buttons that raise a partner with them. */
export class WarriorUpgradeView extends View implements GuideClient {
  constructor(readonly warrior: Warrior) {
    super();
    this.createView('WarriorUpgradeView');
    this.majorUpgrade.visible = warrior.isMajor();
    this.propUpgrade.visible = !warrior.isMajor();
    this.itemList.itemRender = WarriorUpgradeViewItem;
    this.itemList.array = GameData.itemData.expDanList;
    warrior.onUpdate(this, this.draw);
    GameData.warriorData.onUpdate(this, this.draw);
    GameData.profile.on('PROFILE_LEVEL_UPDATE', this, this.draw);
    this.draw();
  }

  getGuideList(): number[] {
    return [LEVEL_GUIDE, PATH_GUIDE];
  }

  getGuideTarget(id: number): Sprite | null {
    const isDue = this.warrior.hasFlag(Warrior.FLAG_LEVEL_UPGRADE) && !this.upgradeTen.disabled;
    if (id === LEVEL_GUIDE || (isDue && isOnPath(LEVEL_PATH))) return isDue ? this.upgradeTen : null;
    GuideView.finishPathGuide();
    return null;
  }

  getGuideRect(): null {
    return null;
  }

  private draw(): void {
    const canRise = this.warrior.canUpgrade();
    this.upgradeOne.disabled = this.upgradeTen.disabled = !canRise;
    this.hintLabel.text = canRise ? '點擊丹藥，服用一顆' : '夥伴等級不能超過主角等級';
  }
}
