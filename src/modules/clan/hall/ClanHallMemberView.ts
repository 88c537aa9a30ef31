import { keepWholeRows, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { Ease, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Clan } from '@/model/meta/clan/Clan';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanHallMemberView.layout';
import { ClanHallMemberViewItem } from './ClanHallMemberViewItem';
import { followApplications } from './followApplications';

const BAR_MS = 240;

export interface ClanHallMemberView extends Named<typeof layout> {}

/** The clan's facts, its announcement and its members. */
export class ClanHallMemberView extends AbstractFullPopup {
  constructor(private readonly clan: Clan) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { clan } = this;
    this.hornBtn.visible = !ClientConfig.banInput;
    this.professionList.itemRender = ClanHallMemberViewItem;
    keepWholeRows(this.professionList);
    followApplications(this, (count) => showRedDot(this.guanliBtn, count > 0));
    clan.onUpdate(this, this.draw);
    clan.on('CLAN_MEMBER_LIST_UPDATE', this, this.drawMembers);
    this.draw();
    this.drawMembers();
  }

  private draw(): void {
    const { clan, hornLabel } = this;
    this.badgeImg.skin = AssetsUtil.getClanBadgeUrl(clan.badgeId);
    this.levelLabel.text = `${clan.level}級`;
    this.nameLabel.text = clan.name;
    this.fcLabel.text = GameResource.getNumberText(clan.getTotalFc());
    this.membersLabel.text = `${clan.members}/${clan.memberLimit}`;
    this.vitalityLabel.text = String(clan.vitality);
    hornLabel.text = clan.horn || '暫無公告';
    hornLabel.y = Math.max(0, Math.round((this.hornPanel.height - hornLabel.height) / 2));
    this.drawExp();
  }

  /** The numbers change when the bar has arrived, but the first ones stand at once. */
  private drawExp(): void {
    const { bar, clan } = this;
    const need = clan.getTemplate()?.exp ?? 0;
    const write = () => {
      bar.label = need ? `${clan.exp}/${need}` : '已達到最高等級';
    };
    if (!bar.label) write();
    const value = need ? Math.min(1, clan.exp / need) : 1;
    Tween.to(bar, { value }, SpeedUtil.transformTime(BAR_MS), Ease.sineInOut, write, 0, true);
  }

  private drawMembers(): void {
    this.professionList.array = [...this.clan.memberList];
  }
}
