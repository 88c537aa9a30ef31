import { CommonHeadView, ListCell } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import type { FishTeamMember } from '@/model/meta/career/FishTeam';
import { TextureUtil } from '@/utils/TextureUtil';

const SIZE = 90;

/** Somebody of a team, or a free place: a tap there raises "E_ADD" with the team. */
export class FishTeamMemberView extends ListCell<FishTeamMember> {
  private readonly head = this.addChild(new CommonHeadView(SIZE, 66));

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.on('click', this, () => {
      const { dataSource: member } = this;
      if (member && member.id <= 0) Dispatcher.dispatch(this, 'E_ADD', member.team);
    });
  }

  protected draw(member: FishTeamMember): void {
    const { graphics, head } = this;
    graphics.clear();
    head.visible = member.id > 0;
    head.gray = !member.online;
    if (member.id <= 0) {
      TextureUtil.drawSkin(graphics, 'featureRound', 9, 9, 72, 72);
      TextureUtil.drawSkin(graphics, 'plus', 32, 32);
      return;
    }
    head.setData(member.bodyAssets, member.avatar);
    if (!member.leader) return;
    TextureUtil.drawSkin(head.graphics, 'levelTag', 14, 66, 62, 24);
    head.graphics.fillText('隊長', SIZE / 2, 78, {
      ...{ font: 'body', size: 18, color: onDark.number, align: 'center', valign: 'middle' },
    });
  }
}
