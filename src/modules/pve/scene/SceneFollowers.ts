import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { covers } from '@/model/meta/pve/sides';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { DateUtil } from '@/utils/DateUtil';
import { ScenePart } from './ScenePart';

const FIRST_FOLLOW = 'LOCAL_FIRST_LOGIN_FOLLOW';
const JOIN_DISTANCE = 300;
/** So often the server hears how long somebody has followed for fun. */
const REPORT_MS = 30_000;

/** Those who walk behind the hero. */
export class SceneFollowers extends ScenePart {
  private readonly pve = this.getService(PveSceneService);

  /** After a login they stand where they were last; once a day they come to the player. Nobody comes in upon somebody else. */
  gather(): void {
    const isFirst = GameData.checkLocalTipTime(FIRST_FOLLOW);
    this.view.gatherParty((front, follower) => isFirst || covers(front, follower));
    if (isFirst) GameData.setLocalTipTime(FIRST_FOLLOW);
  }

  report(): void {
    this.view.timerLoop(REPORT_MS, this.pve, this.pve.checkEggFollowTime);
  }

  /** Whoever follows for fun joins when the hero comes near. */
  join(): void {
    const { view, hero } = this;
    const scene = view.scene!;
    for (const id of Object.keys(scene.npcSpcPos).map(Number)) {
      const point = scene.pointMap[id];
      if (!point?.available || point.followRole || point.parentRole) continue;
      if (Astar.distance(point.x, point.y, hero!.x, hero!.y) > JOIN_DISTANCE) continue;
      const last = hero!.getLastFollower();
      last.followRole = point;
      point.parentRole = last;
      point.isEggNpcFollowing = true;
      this.pve.checkEggFollow(scene, true, DateUtil.now(), true);
      if (!point.path) point.setFollowPath(last);
    }
  }
}
