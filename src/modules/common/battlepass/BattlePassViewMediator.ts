import { AbstractFullTabPopupMediator } from '@/component';
import type { Command } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { openPopup } from '@/view';
import { BattlePassLevelBuyView } from './BattlePassLevelBuyView';
import { BattlePassLevelBuyViewMediator } from './BattlePassLevelBuyViewMediator';
import type { BattlePassView } from './BattlePassView';
import type { BountyPass } from './BountyPass';

/** The pass waits under the screens to which its quests lead. */
export class BattlePassViewMediator extends AbstractFullTabPopupMediator<BattlePassView, Command<Feature | undefined>> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;

  override onRegister(): void {
    const { view } = this;
    view.levelHead.levelAddBtn.on('click', this, this.showQuests);
    view.levelHead.levelBuyBtn.on('click', this, this.onBuyLevel);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    const { changed, over } = this.view.pass.notices;
    this.onNotify(changed, this.onChanged);
    if (over) this.onNotify(over, () => this.removeMediator(this));
  }

  protected override get pageContext(): BountyPass {
    return this.view.pass;
  }

  private showQuests(): void {
    this.onFeatureSelected(GameData.featureData.getFeature(this.view.pass.questsTab));
  }

  private onBuyLevel(): void {
    const { pass } = this.view;
    if (pass.checkLevelsLeft()) openPopup(BattlePassLevelBuyViewMediator, BattlePassLevelBuyView, pass);
  }

  /** The awards are on the other tab, so a level that a quest has brought is told of. */
  private onChanged(): void {
    const { pass } = this.view;
    const { level } = pass.getState();
    const hasRisen = pass.levelBefore > 0 && level > pass.levelBefore;
    pass.levelBefore = 0;
    if (hasRisen) TipsView.showAlert(GameResource.fill('懸賞令升至{0}級', level));
  }
}
