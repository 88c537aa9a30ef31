import type { RelationData } from '@/model/meta/social/RelationData';
import type { RelationFriend } from '@/model/meta/social/RelationFriend';
import { GameResource } from '@/utils/GameResource';
import { PeopleListView } from './PeopleListView';
import { type Person, PersonRow } from './PersonRow';

/** "ON_INVITE" with the friend's profile id. */
class InviteFriendRow extends PersonRow<RelationFriend> {
  protected override readonly events = { accept: 'ON_INVITE' };

  protected describe(friend: RelationFriend): Person {
    const { name, level, online, logoutTime } = friend;
    return {
      head: friend,
      name,
      online,
      logoutTime,
      line: GameResource.fill('等級：{0}', level),
      accept: { label: '邀請', disabled: !online },
    };
  }

  protected override payloadOf({ profileId }: RelationFriend): number {
    return profileId;
  }
}

/** Friends to invite into the team: who is online first, then who was here last. */
export class InviteFriendView extends PeopleListView<RelationFriend> {
  constructor() {
    super({ title: '好友列表', row: InviteFriendRow, empty: '暫無好友' });
  }

  setData(relations: RelationData): void {
    const draw = () =>
      this.setPeople(
        [...relations.friendList].sort(
          (a, b) =>
            Number(b.online) - Number(a.online) ||
            b.logoutTime - a.logoutTime ||
            b.level - a.level ||
            b.profileId - a.profileId,
        ),
      );
    relations.on('FRIEND_LIST_UPDATE', this, draw);
    draw();
  }
}
