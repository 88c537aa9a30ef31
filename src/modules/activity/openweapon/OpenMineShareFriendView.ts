import { PeopleListView, type Person, PersonRow, ToolTipList, writeIn } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { RelationData, RelationList } from '@/model/meta/social/RelationData';
import type { RelationFriend } from '@/model/meta/social/RelationFriend';
import { GameResource } from '@/utils/GameResource';

const { FRIENDS } = RelationList;
const FRIENDS_RULE = 101;

/** "E_SHARE" and "PRIVATE_CHAT" with the friend's profile id. */
class OpenMineFriendItem extends PersonRow<RelationFriend> {
  protected override readonly events = { accept: 'E_SHARE', refuse: 'PRIVATE_CHAT' };

  protected describe(friend: RelationFriend): Person {
    const { name, level, online, logoutTime } = friend;
    return {
      head: friend,
      name,
      online,
      logoutTime,
      line: GameResource.fill('等級：{0}', level),
      accept: { label: '分享' },
      refuse: { label: '私聊' },
    };
  }

  protected override payloadOf({ profileId }: RelationFriend): number {
    return profileId;
  }
}

/** A friend to tell of a mine. */
export class OpenMineShareFriendView extends PeopleListView<RelationFriend> {
  constructor(readonly mineId: number) {
    super({ title: '推薦好友', row: OpenMineFriendItem, empty: '暫無好友', footHeight: 44 });
  }

  override createChildren(): void {
    super.createChildren();
    ToolTipList.setRuleTooltip(this.foot, FRIENDS_RULE);
  }

  setData(relations: RelationData): void {
    const draw = () => {
      this.setPeople(RelationData.sortList(relations.friendList));
      const count = relations.getList(FRIENDS).length;
      const text = GameResource.fill('好友數量：<#c>{0}/{1}<#n>', count, relations.getLimit(FRIENDS));
      writeIn(this.foot, text, { size: 24, color: onPaper.text, align: 'center' });
    };
    relations.on('FRIEND_POINT_UPDATE', this, draw);
    draw();
  }
}
