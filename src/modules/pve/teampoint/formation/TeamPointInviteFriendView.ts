import { PeopleListView, type Person, PersonRow } from '@/component';
import { FriendLevelTemplate } from '@/conf/social/FriendLevelTemplate';
import { GameData } from '@/model/meta/GameData';
import type { RelationData } from '@/model/meta/social/RelationData';
import type { RelationFriend } from '@/model/meta/social/RelationFriend';
import { GameResource } from '@/utils/GameResource';

const REST_MS = 60_000;

/** "ON_INVITE" with the friend's profile id. Then he is left alone for a minute. */
class TeamPointInviteFriendViewItem extends PersonRow<RelationFriend> {
  protected override readonly events = { accept: 'ON_INVITE' };

  protected describe(friend: RelationFriend): Person {
    const { profileId, name, fc, online, logoutTime, friendPoint } = friend;
    const friendship = FriendLevelTemplate.getLevelTemplate(friendPoint)?.desc ?? '';
    const invitedAt = GameData.teamPointData.inviteFriendMap[profileId];
    return {
      head: friend,
      name,
      online,
      logoutTime,
      line: ['戰力：{0}　<#r>{1}<#n><#g>({2})<#n>', GameResource.getLongNumber(fc), friendship, friendPoint],
      accept: { label: '邀請', disabled: !online, restUntil: invitedAt && invitedAt + REST_MS },
    };
  }

  protected override payloadOf({ profileId }: RelationFriend): number {
    return profileId;
  }
}

/** Friends to fetch into the team: who is online first, and then the strongest. */
export class TeamPointInviteFriendView extends PeopleListView<RelationFriend> {
  constructor() {
    super({ title: '好友列表', row: TeamPointInviteFriendViewItem, empty: '暫無好友' });
  }

  setData(relations: RelationData): void {
    const draw = () =>
      this.setPeople([...relations.friendList].sort((a, b) => Number(b.online) - Number(a.online) || b.fc - a.fc));
    relations.on('FRIEND_LIST_UPDATE', this, draw);
    draw();
  }
}
