import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import { RevelUpgradeTemplate } from '@/conf/activity/RevelUpgradeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractPopup } from '@/view';
import { RevelUpgradeLineView } from './RevelUpgradeLineView';
import type layout from './RevelUpgradeView.layout';

export interface RevelUpgradeView extends Named<typeof layout> {}

/** The ways to rise in the stage's rank, by their types. */
export class RevelUpgradeView extends AbstractPopup {
  constructor(
    private readonly stage: number,
    easing = false,
  ) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    dressTitle(this, GameConfig.getRevelTemplate(this.stage)?.upTitle ?? '');
    let y = 0;
    for (const [type, ways] of Object.entries(RevelUpgradeTemplate.getTemplateByRevelId(this.stage))) {
      const line = this.panel.addChild(new RevelUpgradeLineView());
      line.setData(ways, GameConfig.getRevelUpgradeTypeTemplate(Number(type))?.name ?? '');
      line.pos((this.panel.width - line.width) / 2, y);
      y += line.height;
    }
  }
}
