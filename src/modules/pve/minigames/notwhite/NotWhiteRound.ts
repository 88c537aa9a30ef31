import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import type { NotWhiteView } from './NotWhiteView';

/** Nobody waits longer for the best players. */
const PATIENCE_MS = 5000;

/** Leads from the end of each round to its result, whoever has opened the board. */
export class NotWhiteRound {
  private waits = false;

  constructor(private readonly view: NotWhiteView) {
    view.initBlock();
    view.on('E_OVER', this, this.onOver);
    view.backBtn.on('click', view, view.onClose);
    Facade.addNotify('SMALL_GAME_NOT_WHITE_RANK', this, ({ data }) => this.show(data));
    Facade.addNotify('REQUEST_REFUSED', this, ({ data }) => data.method === 'checkNotWhiteScore' && this.show(null));
  }

  end(): void {
    Facade.removeAllNotify(this);
    clock.clear(null, this, this.giveUp);
    Facade.getService(SettingService).playDefaultMusic();
  }

  /** Before the login there is nobody to rank. */
  private onOver(): void {
    this.view.gameOver();
    this.waits = true;
    if (!GameData.inited) {
      this.giveUp();
      return;
    }
    Facade.getService(PveSceneService).checkNotWhiteScore(this.view.score);
    clock.once(null, PATIENCE_MS, this, this.giveUp);
  }

  private giveUp(): void {
    this.show(null);
  }

  private show(ranks: Parameters<NotWhiteView['showRank']>[0]): void {
    if (!this.waits) return;
    this.waits = false;
    clock.clear(null, this, this.giveUp);
    this.view.showRank(ranks);
  }
}
