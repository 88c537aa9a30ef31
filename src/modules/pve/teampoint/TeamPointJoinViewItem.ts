import { ListCell, type TeamMate, TeamPlaceView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onPaper, seal } from '@/component/layout/tokens';
import { Dispatcher, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Team, type TeamMember } from '@/model/meta/trial/Team';
import { GameResource } from '@/utils/GameResource';
import type layout from './TeamPointJoinViewItem.layout';

const BADGE = { x: 20, y: 15, width: 44, height: 24 };

/** Who has a badge comes for the first time, or to help. */
export function drawTeamBadge({ graphics }: Sprite, badge: string, { x, y, width, height } = BADGE): void {
  if (!badge) return;
  graphics.drawRect(x - width / 2, y - height / 2, width, height, seal[700], gold[300], 1.5, 0.95);
  graphics.fillText(badge, x, y, { font: 'body', size: 17, color: gold[100], align: 'center', valign: 'middle' });
}

/** A place in a team. A tap on a free one raises "ON_ADD" with the team. */
export class TeamPointJoinMemberView extends TeamPlaceView<TeamMember, Team> {
  protected readonly addEvent = 'ON_ADD';
  private readonly badgeView = this.addChild(new Sprite());

  protected mateOf({ id, leader: leads, bodyAssets, avatar, avatarBox }: TeamMember): TeamMate | null {
    return id > 0 ? { bodyAssets, avatar, avatarBox, leads } : null;
  }

  protected teamOf({ team }: TeamMember): Team {
    return team;
  }

  protected override draw(member: TeamMember): void {
    super.draw(member);
    this.badgeView.graphics.clear();
    if (member.id > 0) drawTeamBadge(this.badgeView, member.badge);
  }
}

export interface TeamPointJoinViewItem extends Named<typeof layout> {}

/** A team with its places. Its button raises "ON_JOIN" with it. */
export class TeamPointJoinViewItem extends ListCell<Team> {
  constructor() {
    super();
    this.createView('TeamPointJoinViewItem');
    this.memberList.itemRender = TeamPointJoinMemberView;
    this.joinBtn.on('click', this, () => Dispatcher.dispatch(this, 'ON_JOIN', this.dataSource));
  }

  protected draw(team: Team): void {
    const { leader, teamTemplateId, fighting, playerNum } = team;
    const template = team.getTemplate();
    this.name = `team${team.id}`;
    this.nameLabel.text = GameResource.fill('{0}的隊伍', leader?.name ?? '');
    const fc = GameResource.fill('隊長戰力：<#o>{0}<#n>', GameResource.getLongNumber(leader?.fc ?? 0));
    writeIn(this.fcBox, fc, { align: 'right' });
    this.memberList.array = team.getPlayList();
    const [name, level] = [template?.getGroupTemplate()?.name ?? '', template?.getPvePointTemplate().level ?? 0];
    writeIn(this.stageBox, GameResource.fill('{0}　<#o>{1}級<#n>', name, level), {
      align: 'right',
      font: 'title',
    });
    const isFull = playerNum >= Team.MOST;
    const isNew = !GameData.teamPointData.isTeamPointPass(teamTemplateId);
    const [text, color] = fighting ? ['戰鬥中', onPaper.warn] : isNew ? ['首次不消耗次數', onPaper.good] : ['', ''];
    writeIn(this.stateBox, text, { color, size: 19 });
    this.joinBtn.disabled = fighting || isFull;
    this.joinBtn.label = isFull ? '已滿' : '加入';
  }
}
