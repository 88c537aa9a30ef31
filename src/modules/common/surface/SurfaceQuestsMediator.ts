import { type Notice, notBuilt } from '@/core/mvc';
import type { QuestsParent } from '@/model/meta/QuestsParent';
import { AbstractHudMediator } from '@/view';
import type { SurfaceView } from './SurfaceView';

/** The quests over the scene: what the tracker and the branch panel show, and where a tap on them leads. */
export abstract class SurfaceQuestsMediator extends AbstractHudMediator<SurfaceView> {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('QUESTS_PATH_UPDATE', this.updateBranchQuests);
    this.onNotify('QUESTS_PATH_UPDATE_LAST_QUEST', this.updateLastQuests);
  }

  /** Sends the player along a line of quests. */
  pathQuests(_parent: QuestsParent): void {
    notBuilt('SurfaceViewMediator.pathQuests');
  }

  private updateBranchQuests(): void {
    this.view.questsPathView.initQuests();
    this.view.questsBranchView.refreshQuests();
  }

  private updateLastQuests({ data }: Notice): void {
    this.view.questsPathView.follow(data);
  }
}
