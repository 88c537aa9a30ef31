import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { DateUtil } from '@/utils/DateUtil';
import { ScenePart } from './ScenePart';

const FIRST_FOLLOW = 'LOCAL_FIRST_LOGIN_FOLLOW';
const FOLLOW_DISTANCE = 50;
const JOIN_DISTANCE = 300;
/** So often the server hears how long somebody has followed for fun. */
const REPORT_MS = 30_000;

/** Those who walk behind the hero. */
export class SceneFollowers extends ScenePart {
  private readonly pve = this.getService(PveSceneService);

  /** After a login they stand where they were last; once a day they come to the player. */
  gather(): void {
    if (!GameData.checkLocalTipTime(FIRST_FOLLOW)) return;
    for (let role = this.hero; role?.followRole; role = role.followRole) {
      this.view.stand(role.followRole, this.findPlace(role, -FOLLOW_DISTANCE));
    }
    GameData.setLocalTipTime(FIRST_FOLLOW);
  }

  /** A free place beside a role, at best behind it. */
  private findPlace({ x, y, dir }: RoleData, distance: number): { x: number; y: number } {
    const map = this.view.scene?.map;
    const places = [
      RoleTemplate.getPointDirectionTo(x, y, dir, distance),
      ...[1, 2, 3, 4, 5, 6, 7, 8].map((side) => RoleTemplate.getPointDirectionTo(x, y, side, distance)),
    ];
    return places.find((place) => map?.findPoint(place)) ?? { x, y };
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
