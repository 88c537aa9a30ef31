/*
 * Lists the invitations held in the team point data, one row each with accept and refuse. setData
 * draws them and draws again on each update of the list, while the answers leave as events for the
 * mediator to handle.
 */
import { PeopleListView, type Person, PersonRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { TeamPointData } from '@/model/meta/trial/TeamPointData';
import { GameResource } from '@/utils/GameResource';

type Invitation = TeamPointData['inviteList'][number];

/** "E_JOIN" and "E_REFUSE" with the invitation. */
class TeamPointBeInviteViewItem extends PersonRow<Invitation> {
  protected override readonly events = { accept: 'E_JOIN', refuse: 'E_REFUSE' };

  protected describe({ inviterName, templateId }: Invitation): Person {
    const template = GameConfig.getTeamPointTemplate(templateId);
    // A stage missing from the config still gives a row, with level 0 and an empty name: "[0級-]".
    const [level, name] = [template?.getPvePointTemplate().level ?? 0, template?.getGroupTemplate()?.name ?? ''];
    return {
      name: GameResource.fill('{0}在[九幽魔窟]', inviterName),
      line: [GameResource.fill('邀請您共同挑戰<#o>[{0}級-{1}]<#n>', level, name)],
      accept: { label: '同意' },
      refuse: { label: '拒絕' },
    };
  }
}

/** Who wants the player in his team, and for which stage. */
export class TeamPointBeInviteView extends PeopleListView<Invitation> {
  constructor() {
    super({ title: '邀請列表', row: TeamPointBeInviteViewItem, empty: '暫無邀請' });
  }

  setData(data: TeamPointData): void {
    const draw = () => this.setPeople(data.inviteList);
    data.on('INVITE_LIST_UPDATE', this, draw);
    // The list may already hold invitations, and no update would announce those.
    draw();
  }
}
