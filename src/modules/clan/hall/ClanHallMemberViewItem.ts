import { CommonHeadView, dressGround, ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { shorten } from '@/component/list/lines';
import { Dispatcher } from '@/engine';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './ClanHallMemberViewItem.layout';

const NAME_ROOM = 184;

export interface ClanHallMemberViewItem extends Named<typeof layout> {}

/** A tap raises "MEMBER_CLICK" with the member; one on his head asks for his profile. */
export class ClanHallMemberViewItem extends ListCell<ClanMember> {
  private readonly head = new CommonHeadView(96, 68);

  constructor() {
    super();
    this.createView('ClanHallMemberViewItem');
    this.headView.addChild(this.head);
    this.on('click', null, () => Dispatcher.dispatch(this, 'MEMBER_CLICK', this.dataSource));
  }

  protected draw(member: ClanMember): void {
    const { head, nameLabel, posLabel, stateLabel } = this;
    const { profileId, online } = member;
    const position = member.getPosTemplate();
    const isOwn = profileId === GameData.profile.id;
    dressGround(this.ground, isOwn ? 'rowOwn' : 'row');
    head.setData(member.bodyAssets, member.avatar, member.avatarBox);
    head.setPlayer(profileId);
    nameLabel.text = shorten(member.name, NAME_ROOM, nameLabel.fontSize);
    posLabel.text = position?.name ?? '';
    posLabel.color = position?.getColorTemplate()?.brightHexColor ?? onPaper.soft;
    this.levelLabel.text = `${member.level}級`;
    this.fcLabel.text = GameResource.getLongNumber(member.fc);
    this.contributionLabel.text = GameResource.getLongNumber(member.contribution);
    stateLabel.text = online ? '線上' : GameResource.getFormatBeforeTime(DateUtil.now() - member.logoutTime);
    stateLabel.color = online ? onPaper.good : onPaper.soft;
  }
}
