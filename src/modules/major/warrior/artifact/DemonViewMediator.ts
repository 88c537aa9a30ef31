import { FeatureId } from '@/conf/feature/FeatureId';
import { CommonRuleView, GuideView, TipsView } from '@/core/ui';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import type { ArtifactSuit } from '@/model/meta/artifact/ArtifactSuit';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { TabContext } from '@/model/meta/TabContext';
import { DemonService } from '@/model/service/pve/pve/DemonService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { DemonBossAwardCmd, DemonDetailCmd } from '../../commands';
import type { DemonView } from './DemonView';

const RULE = 2901;

export class DemonViewMediator extends AbstractPopupMediator<DemonView> {
  private readonly demons = this.getService(DemonService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('CHALLENGE_BTN_CLICK', this, (boss: DemonBoss) => DemonDetailCmd.start(boss));
    view.on('DETAIL_BTN_CLICK', this, (boss: DemonBoss) => DemonBossAwardCmd.start(boss));
    view.on('HANDBOOK_BTN_CLICK', this, this.onHandbook);
    view.addChallengeBtn.on('click', this, this.onBuy);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    this.checkTarget();
    GuideView.check();
  }

  /** Whoever comes back to the tab isn't led there any more. */
  override onRemove(): void {
    this.view.context.demonBoss = null;
    super.onRemove();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEMON_BOSS_UPDATE', () => this.view.fill());
    this.onNotify('DEMON_INFO_POP_CHANGE', ({ data }) => {
      this.view.listView.visible = data;
    });
  }

  override onReconnected(): void {
    this.view.fill();
  }

  private onHandbook(suit: ArtifactSuit): void {
    const context = new ArtifactContext(new TabContext(GameData.featureData.getFeature(FeatureId.ARTIFACT_HANDBOOK)));
    context.suit = suit;
    this.notify('ARTIFACT_OPEN_FEATURE', context);
  }

  private checkTarget(): void {
    const { demonBoss } = this.view.context;
    if (!demonBoss || demonBoss.isAlive() || this.view.forcedAttacks.getValue() > 0) return;
    TipsView.showAlert(GameResource.fill('{0}已被擊殺，少俠晚來一步', demonBoss.getTemplate().name));
  }

  /** Nothing waits for what is bought here. */
  private onBuy(): void {
    GameData.demonData.forceTemplateId = 0;
    this.demons.buyCdCount(this.view.forcedAttacks);
  }
}
