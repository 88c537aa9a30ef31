import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { YamaBossAwardCmd } from '../../commands';
import type { YamaBossView } from './YamaBossView';
import { YamaPlaceMediator } from './YamaPlaceMediator';

export class YamaBossViewMediator extends YamaPlaceMediator<YamaBossView> {
  override hideTopChat = true;
  protected readonly isBoss = true;
  private bossStage = GameData.yamaTierData.bossStage;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.attackBtn.on('click', this, () => this.yama.attackBoss());
    view.awardBtn.on('click', this, () => YamaBossAwardCmd.start(null));
    Facade.notify('YAMA_STAGE_CLOSE_FLOOR');
    GameData.yamaTierData.onUpdate(this, this.checkBoss);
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

  /** Against the next boss nobody has a place yet. */
  private checkBoss(): void {
    const { bossStage } = GameData.yamaTierData;
    if (bossStage === this.bossStage) return;
    this.bossStage = bossStage;
    this.askRanks();
  }

  private ask(): void {
    this.yama.getBossInfo();
    this.askRanks();
  }

  private askRanks(): void {
    this.getService(RankService).getRankList(this.rankType);
  }
}
