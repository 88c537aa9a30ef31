import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { PreliminaryView } from './PreliminaryView';

/** Drives the page of a tournament's preliminaries in its hub. */
export abstract class PreliminaryViewMediator<V extends PreliminaryView> extends AbstractPopupMediator<V> {
  protected abstract readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.matchBtn.on('click', this, this.match);
    view.addCdBtn.on('click', this, this.buy);
    view.rankBtn.on('click', this, this.openRank);
    view.recordBtn.on('click', this, this.openRecords);
  }

  /** The search for an opponent, and both sides after it. */
  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoad('ui/dragon/match_top.png');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_END', this.onFightEnd);
  }

  override onRemove(): void {
    TipsView.hideGuideTip();
    super.onRemove();
  }

  protected abstract openRank(): void;
  protected abstract openRecords(): void;

  protected pointAtMatch(): void {
    const { matchBtn } = this.view;
    TipsView.showGuideTip(matchBtn);
  }

  private match(): void {
    TipsView.hideGuideTip();
    if (GameData.profile.getCd(this.view.attempts).getValue() > 0) this.service.getPreTarget();
    else this.buy();
  }

  private buy(): void {
    this.service.buyAttackCount(GameData.profile.getCd(this.view.attempts));
  }

  private onFightEnd(): void {
    const { view, service } = this;
    const [before, now] = [view.lastScore, service.data.myInfo.score].map((score) =>
      service.data.getPreScoreTemplate(score),
    );
    if (now.id > before.id) TipsView.showAlert(GameResource.fill('恭喜你段位提升為{0}', now.name));
    view.refresh();
  }
}
