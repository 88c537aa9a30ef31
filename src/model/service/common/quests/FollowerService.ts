import { GameConfig } from '@/conf/GameConfig';
import type { FollowChange } from '@/conf/pve/DramaTemplate';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { type Answers, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Quests } from '@/model/meta/quests/Quests';
import { GameResource } from '@/utils/GameResource';

const FOLLOWER = 16;

declare module '@/core/mvc' {
  interface Answers {
    1043: [followers: number[], questsId: number, status: number];
    1048: [followers: number[], dramaId: number];
  }
}

/** People who join the player for a part of the story, and walk behind him. */
export class FollowerService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1043, this.setFollow);
    this.onRpc(1048, this.setDramaFollow);
  }

  /** Makes those who follow the player walk behind him in their order. */
  refreshFollowAssets(): void {
    const { pveData, profile } = GameData;
    const scene = pveData.currScene;
    const own = scene?.role;
    if (!scene || !own) return;
    const ids = [...new Set(profile.commonData.followList)].filter((id) => GameConfig.getPvePointTemplate(id));
    for (const { id } of pveData.followList) if (!ids.includes(id)) scene.playerExit(id);
    let front = own;
    front.followRole = null;
    pveData.followList = ids.map((id) => {
      const known = scene.getPlayer(id);
      const role = known ?? this.makeFollower(GameConfig.getPvePointTemplate(id)!);
      front.followRole = role;
      role.parentRole = front;
      role.followRole = null;
      if (front.hasFlag(RoleData.FLAG_HIDDEN)) role.addFlag(RoleData.FLAG_HIDDEN);
      if (!known) {
        const { x, y } = front.getSides()[0] ?? front;
        role.initPosition({ x, y, dir: front.dir });
        scene.playerEnter(role);
      }
      if (front.path) role.setFollowPath(front);
      front = role;
      return role;
    });
  }

  private makeFollower({ id, name, assets }: PvePointTemplate): RoleData {
    const role = new RoleData();
    Object.assign(role, { id, name, bodyAssets: assets, pointType: FOLLOWER });
    Object.assign(role, { colorName: '#ffff99', colorNameBorder: '#a00f00' });
    for (const action of ['stand', 'run']) AssetsUtil.preLoadRole({ bodyAssets: assets, action });
    return role;
  }

  /** Somebody joins or leaves with a quest. */
  private setFollow([followList, questId, status]: Answers[1043]) {
    const template = GameConfig.getQuestsTemplate(questId);
    const changes: Record<number, readonly FollowChange[] | undefined> = {
      [Quests.STATUS_ACCEPTED]: template?.acceptFollow,
      [Quests.STATUS_FINISHED]: template?.finishFollow,
    };
    this.followersChanged(followList, changes[status] ?? []);
  }

  private setDramaFollow([followList, dramaId]: Answers[1048]) {
    this.followersChanged(followList, GameConfig.getDramaTemplate(dramaId)?.finishFollow ?? []);
  }

  /** Others follow the player now, and he is told who has come and gone. */
  followersChanged(followList: number[] | null, changes: readonly FollowChange[]): void {
    GameData.profile.commonData.followList = followList ?? [];
    this.refreshFollowAssets();
    const joining = changes.filter(({ weight }) => weight !== 0);
    const leaving = changes.filter(({ weight }) => weight === 0);
    const notices = [
      GameResource.fill('<#b>{0}<#n>加入隊伍', namesOf(joining)),
      GameResource.fill('<#b>{0}<#n>離開隊伍', namesOf(leaving)),
    ];
    const text = notices.filter((_, i) => namesOf([joining, leaving][i])).join(',');
    if (!text) return;
    // Shown when the drama has ended.
    if (GameData.dramaData.drama) TipsView.followAlert = text;
    else TipsView.showFollowAlert(text);
  }
}

const namesOf = (changes: readonly FollowChange[]) =>
  changes.flatMap(({ value }) => GameConfig.getPvePointTemplate(value)?.name ?? []).join(',');
