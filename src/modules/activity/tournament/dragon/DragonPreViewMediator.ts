import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DragonService } from '@/model/service/activity/DragonService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { DragonRecordCmd, DragonScoreRankCmd } from '../../commands';
import type { DragonPreView } from './DragonPreView';

const ATTEMPTS = 2111;

export class DragonPreViewMediator extends AbstractPopupMediator<DragonPreView> {
  private readonly dragon = this.getService(DragonService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.matchBtn.on('click', this, this.match);
    view.addCdBtn.on('click', this, this.buy);
    view.rankBtn.on('click', null, () => DragonScoreRankCmd.start());
    view.recordBtn.on('click', null, () => DragonRecordCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_END', this.onFightEnd);
    this.onNotify('DRAGON_PRE_FIGHT_END', this.pointAtMatch);
  }

  override onRemove(): void {
    TipsView.hideGuideTip();
    super.onRemove();
  }

  private match(): void {
    TipsView.hideGuideTip();
    if (GameData.profile.getCd(ATTEMPTS).getValue() > 0) this.dragon.getPreTarget();
    else this.buy();
  }

  private buy(): void {
    this.dragon.buyAttackCount(GameData.profile.getCd(ATTEMPTS));
  }

  private onFightEnd(): void {
    const { dragonData } = GameData;
    const [before, now] = [this.view.lastScore, dragonData.myInfo.score].map((score) =>
      dragonData.getPreScoreTemplate(score),
    );
    if (now.id > before.id) TipsView.showAlert(GameResource.getResource('恭喜你段位提升為{0}', now.name));
    this.view.refresh();
  }

  private pointAtMatch(): void {
    const { matchBtn } = this.view;
    TipsView.showGuideTip(matchBtn, matchBtn.width / 2, matchBtn.height / 2, this.view);
  }
}
