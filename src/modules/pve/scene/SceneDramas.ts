/*
 * Starts the dramas that wait near the hero and settles what follows them. `check` picks those
 * within reach and hands them over with a context from `create`, whose callback is `finish`. There
 * a drama either passes on to the next of its line or is closed, after which the scene's offers
 * are looked at again.
 */
import { GameConfig } from '@/conf/GameConfig';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { DramaContext } from '@/model/meta/pve/DramaContext';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { ScenePart } from './ScenePart';

/** Dramas that wait in the scene, in the places where they play. */
export class SceneDramas extends ScenePart {
  private readonly quests = this.getService(QuestsPathService);

  override listNotify(): void {
    this.hear('DRAMA_CHECK', () => this.check());
  }

  /** Starts the drama that waits where the player is. */
  check(): void {
    const { view, hero } = this;
    const { scene } = view;
    const { dramaData, questsData } = GameData;
    // A hero held by any part of the scene is locked, so no drama starts in the middle of an
    // opening box or a choice.
    if (!scene || !hero || hero.locked || questsData.isPathLock()) return;
    const near = dramaData
      .getDramaList(scene.templateId)
      .filter(({ radius, x, y }) => radius <= 0 || Astar.distance(x, y, hero.x, hero.y) <= radius);
    if (!near.length || !dramaData.checkDramaList(near, this.create())) return;
    // Only once a drama has been taken up does the hero's path stop; otherwise he walks on
    // undisturbed.
    this.quests.stopPath(false, true);
    GuideView.check();
  }

  /** What a drama of this scene is played with. */
  create(npcId = 0): DramaContext {
    // The callback names the context it belongs to; it runs only after the assignment is done.
    const context = new DramaContext(() => this.finish(context));
    context.mapView = this.view;
    context.npcId = npcId;
    return context;
  }

  private finish(context: DramaContext): void {
    const { template, npcId, startPos } = context;
    const next = template?.lineDrama ? GameConfig.getDramaTemplate(template.nextDrama) : null;
    // The next drama of a line gets a fresh context that follows the old one and keeps the same
    // `npcId`.
    const line = this.create(npcId).follow(context);
    if (next && GameData.dramaData.isDue(next, line)) {
      this.notify('DRAMA_FINISHED');
      // If the next one starts, the rest is left to its own `finish`; if not, this drama is closed
      // below.
      if (GameData.dramaData.checkDramaList([next], line)) return;
    }
    this.getService(QuestsStoryService).finishDrama(context);
    // The drama is closed above even when the player has left; only what touches the scene needs
    // him here.
    if (this.isGone || !this.hero) return;
    // A walk whose drama it was isn't made yet.
    this.screen.events.check();
    if (!startPos) return;
    // The way leads from where the hero stood at the start of the drama to where it has left him.
    const path = this.view.scene!.map?.findPath(startPos.x, startPos.y, this.hero.x, this.hero.y);
    if (path) this.getService(PveService).move(path);
  }
}
