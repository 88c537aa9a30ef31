import { CloudView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { TowerPointTemplate } from '@/conf/trial/trial';
import { type Notice, Service } from '@/core/mvc';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TrialTowerService } from '@/model/service/pve/trial/TrialTowerService';
import { AbstractPopupMediator } from '@/view';
import { TowerPointAwardCmd, TowerPointDailyAwardCmd, TowerPointInfoCmd } from '../../commands';
import type { TowerPointView } from './TowerPointView';

const RULE = 4202;
const SKY = -300;

export class TowerPointViewMediator extends AbstractPopupMediator<TowerPointView> {
  private readonly trials = this.getService(TrialTowerService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_POINT', this, ({ id }: TowerPointTemplate) => TowerPointInfoCmd.start(id));
    view.awardBtn.on('click', this, () => TowerPointAwardCmd.start());
    view.dailyBtn.on('click', this, () => TowerPointDailyAwardCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    this.checkLevel();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TOWER_POINT_ATTACK', this.onAttack);
    this.onNotify('TOWER_POINT_REFRESH', this.onFled);
    this.onNotify('TOWER_POINT_AWARD_REFRESH', () => this.view.climb());
    this.onNotify('TRIAL_TOWER_LEVEL_UP', this.showLevel);
    this.onNotify('REQUEST_REFUSED', ({ data: { method } }) => {
      // After a lost connection the reconnect sees to it.
      if (method === 'trialTowerLevelUp' && Service.isConnected()) this.checkLevel();
    });
  }

  override onReconnected(): void {
    this.view.setDataList();
    this.checkLevel();
  }

  /** A notice that was lost comes again, since nobody can go on without it. */
  private checkLevel(): void {
    this.trials.checkTrialTowerLevelUp(this.view.tower, false);
  }

  private onAttack({ data: pointId }: Notice<'TOWER_POINT_ATTACK'>): void {
    this.trials.attackTowerPoint(pointId, GameData.trialData.autoStartNext);
  }

  private onFled({ data: pointId }: Notice<'TOWER_POINT_REFRESH'>): void {
    this.view.climb();
    const point = GameConfig.getTowerPointTemplate(pointId);
    const next = GameConfig.getTowerPointTemplate(point?.nextPoint ?? 0);
    if (next?.level !== point?.level) this.trials.trialTowerFastAttackEnd(pointId);
  }

  /** Behind the clouds the next level takes the place of the last. */
  private showLevel(): void {
    const { view } = this;
    if (view.showsLevel()) {
      view.setDataList();
      return;
    }
    const clouds = view.addChild(new CloudView());
    clouds.y = SKY;
    clouds.start(() => view.setDataList());
  }
}
