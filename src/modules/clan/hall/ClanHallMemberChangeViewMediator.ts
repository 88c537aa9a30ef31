import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanHallMemberChangeView } from './ClanHallMemberChangeView';
import type { PositionChoice } from './ClanHallMemberChangeViewItem';

export class ClanHallMemberChangeViewMediator extends AbstractPopupMediator<ClanHallMemberChangeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(ClanMemberService);
    const appoint = ({ member, templateId }: PositionChoice) => service.clanAppoint(member, templateId);
    view.on('ON_CHANGE', this, appoint);
    view.on('ON_TRANSFER', this, appoint);
    view.outBtn.on('click', null, () => service.kickOut(view.member));
  }

  override listNotify(): void {
    super.listNotify();
    const { profileId } = this.view.member;
    this.onNotify('CLAN_SHANRANG_SUCC', this.closeHandler);
    this.onNotify('CLAN_CLOSE_MANAGE', ({ data }) => {
      if (data === profileId) this.closeHandler();
    });
    this.onNotify('CLAN_APPOINT_SUCC', ({ data }) => {
      if (data === profileId) this.tellAndClose('當前成員已被其他成員調整了職位');
    });
    this.onNotify('CLAN_POS_CHANGED', () => this.tellAndClose('您被仙盟其他成員調整了職位'));
    closeWithClan(this);
  }

  /** A kick or a hand-over may have gone through just before the line broke. */
  override onReconnected(): void {
    const { clanData, profile } = GameData;
    const member = clanData.clan?.getMemberById(this.view.member.profileId);
    if (!member || member.clanPos >= profile.clanPos) this.closeHandler();
  }

  private tellAndClose(text: string): void {
    const news = AlertContext.onlyWay(text, () => this.closeHandler());
    AlertView.alert(Object.assign(news, { title: '提示' }));
  }
}
