import { Facade } from '@/core/mvc';
import { RankService } from '@/model/service/common/rank/RankService';
import { YamaBossAwardCmd } from '../../commands';
import type { YamaBossView } from './YamaBossView';
import { YamaPlaceMediator } from './YamaPlaceMediator';

export class YamaBossViewMediator extends YamaPlaceMediator<YamaBossView> {
  protected readonly isBoss = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.attackBtn.on('click', this, () => this.yama.attackBoss());
    view.awardBtn.on('click', this, () => YamaBossAwardCmd.start(null));
    Facade.notify('YAMA_STAGE_CLOSE_FLOOR');
    this.ask();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('YAMA_STAGE_CLOSE_BOSS', () => this.closeHandler());
    this.onNotify('FIGHT_END', this.ask);
  }

  override onReconnected(): void {
    this.ask();
  }

  protected get rankType(): number {
    return this.view.rankType;
  }

  protected override onStateUpdate(): void {
    super.onStateUpdate();
    if (!this.removed) this.view.draw();
  }

  private ask(): void {
    this.yama.getBossInfo();
    this.getService(RankService).getRankList(this.rankType);
  }
}
