import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import type { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { PeopleListView } from './PeopleListView';
import { type Person, PersonRow } from './PersonRow';

/** Where invitations are kept. Event: "INVITE_LIST_UPDATE". */
interface Invited extends Updater {
  inviteList: TeamInviteInfo[];
}

/** "E_JOIN" and "E_REFUSE" with the invitation. */
const rowFor = (game: string) =>
  class extends PersonRow<TeamInviteInfo> {
    protected override readonly events = { accept: 'E_JOIN', refuse: 'E_REFUSE' };

    protected describe({ inviterName }: TeamInviteInfo): Person {
      return {
        name: GameResource.fill('{0}邀請您', inviterName),
        line: [`組隊參與<#o>[${game}]<#n>`],
        accept: { label: '同意' },
        refuse: { label: '拒絕' },
      };
    }
  };

/** Who wants the player in his team, for the game of that name. */
export class InvitationView extends PeopleListView<TeamInviteInfo> {
  constructor(
    game: string,
    private readonly invited: Invited,
  ) {
    super({ title: '邀請列表', row: rowFor(game), empty: '暫無邀請' });
  }

  override createChildren(): void {
    super.createChildren();
    const draw = () => this.setPeople(this.invited.inviteList);
    this.invited.on('INVITE_LIST_UPDATE', this, draw);
    draw();
  }
}
