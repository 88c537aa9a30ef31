import { CommonHeadView, ListCell } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import type { ApexPlace } from '@/model/meta/tournament/ApexTeam';
import { TextureUtil } from '@/utils/TextureUtil';

const SIZE = 90;

/** Somebody of a team, or a free place: a tap there raises "ON_ADD" with the team. */
export class ApexTeamListHeadView extends ListCell<ApexPlace> {
  private readonly head = this.addChild(new CommonHeadView(SIZE, 66));

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.on('click', this, () => {
      const { dataSource: place } = this;
      if (place && !place.member) Dispatcher.dispatch(this, 'ON_ADD', place.team);
    });
  }

  protected draw({ team, member }: ApexPlace): void {
    const { graphics, head } = this;
    graphics.clear();
    head.visible = !!member;
    if (!member) {
      TextureUtil.drawSkin(graphics, 'featureRound', 9, 9, 72, 72);
      TextureUtil.drawSkin(graphics, 'plus', 32, 32);
      return;
    }
    head.setData(member.bodyAssets, member.avatar, member.avatarBox);
    if (!team.leads(member)) return;
    TextureUtil.drawSkin(head.graphics, 'levelTag', 14, 66, 62, 24);
    head.graphics.fillText('隊長', SIZE / 2, 78, {
      ...{ font: 'body', size: 18, color: onDark.number, align: 'center', valign: 'middle' },
    });
  }
}
