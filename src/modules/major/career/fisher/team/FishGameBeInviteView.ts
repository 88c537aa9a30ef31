/*
 * Lists the invitations to a contest team, each with a button to accept and one to refuse. The
 * rows turn those buttons into events, and the list follows the contest's data.
 */
import { PeopleListView, type Person, PersonRow } from '@/component';
import type { ContestData } from '@/model/meta/career/ContestData';
import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { GameResource } from '@/utils/GameResource';

/** "E_JOIN" and "E_REFUSE" with the invitation. */
class FishGameBeInviteViewItem extends PersonRow<TeamInviteInfo> {
  /**
   * The mediator listens for these two names, so both sides must change together.
   */
  protected override readonly events = { accept: 'E_JOIN', refuse: 'E_REFUSE' };

  protected describe({ inviterName }: TeamInviteInfo): Person {
    return {
      name: GameResource.getResource('{0}邀請您', inviterName),
      line: ['組隊參與<#o>[釣魚大賽-釣術比拼]<#n>'],
      accept: { label: '同意' },
      refuse: { label: '拒絕' },
    };
  }
}

/** Who wants the player in his team. */
export class FishGameBeInviteView extends PeopleListView<TeamInviteInfo> {
  constructor() {
    super({ title: '邀請列表', row: FishGameBeInviteViewItem, empty: '暫無邀請' });
  }

  setData(contest: ContestData): void {
    const draw = () => this.setPeople(contest.inviteList);
    // Listens first and draws once afterwards, so the list is filled at the start and built anew
    // from inviteList with each update.
    contest.on('INVITE_LIST_UPDATE', this, draw);
    draw();
  }
}
