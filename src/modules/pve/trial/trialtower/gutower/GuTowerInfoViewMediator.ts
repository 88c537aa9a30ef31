import { FeatureId } from '@/conf/feature/FeatureId';
import type { GuTowerPointTemplate } from '@/conf/trial/trial';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GuTowerService } from '@/model/service/pve/trial/GuTowerService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopupMediator } from '@/view';
import { GuTowerPointInfoCmd } from '../../../commands';
import type { GuTowerInfoView, StarStop } from './GuTowerInfoView';

/** The result of a fight is known before it has played, so the column moves only when the player sees it again. */
export class GuTowerInfoViewMediator extends AbstractFullPopupMediator<GuTowerInfoView> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;

  private news: (() => void) | null = null;
  private readonly service = this.getService(GuTowerService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_POINT', this, ({ id }: GuTowerPointTemplate) => GuTowerPointInfoCmd.start(id));
    view.on('E_CLICK', this, ({ id }: StarStop) => this.service.receiveGuTowerProgressAward(id));
    view.guMuSoulBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.GU_SOUL));
    view.setSoulFeature(GameData.featureData.getFeature(FeatureId.GU_SOUL));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_TOWER_POINT_ATTACK', ({ data: id }) => this.service.getGuTowerFormation(id));
    this.onNotify('GU_TOWER_SHOW_TWEEN', ({ data: goesOn }) => this.tell(() => this.view.refreshPanel(goesOn)));
    this.onNotify('GU_TOWER_PASS_ALERT', this.onPassed);
    this.onNotify('GU_TOWER_RECEIVE_SUCC', () => this.view.drawProgress());
    this.onNotify('FIGHT_END', this.showNews);
  }

  override onReconnected(): void {
    this.view.setData(this.view.guTower);
  }

  private tell(news: () => void): void {
    this.news = news;
    if (!GameData.fightData.fight) this.showNews();
  }

  private showNews(): void {
    const { news } = this;
    this.news = null;
    if (!news) return;
    news();
    this.view.drawProgress();
  }

  private onPassed({ data: floorId }: Notice<'GU_TOWER_PASS_ALERT'>): void {
    this.tell(() => {
      this.view.refreshPanel(false);
      if (floorId > 0) this.leadOn();
    });
  }

  /** The next floor is open. */
  private leadOn(): void {
    const { guTowerList } = GameData.guTowerData;
    const { floor } = this.view.guTower.getTemplate();
    const next = guTowerList.find((tower) => tower.getTemplate().floor === floor + 1);
    if (!next) return;
    const text = GameResource.fill('恭喜您已通關<#g>第{0}境<#n>，即將進入<#o>第{1}境<#n>', floor, floor + 1);
    const context = new AlertContext(text, () => this.view.changeBg(() => this.view.setData(next)), false, 'center');
    AlertView.alert(Object.assign(context, { yesLabel: '我知道了', closeYes: true }));
  }
}
