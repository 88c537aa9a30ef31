import { CommonHeadView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ClanHallMemberChangeView.layout';
import { ClanHallMemberChangeViewItem, type PositionChoice } from './ClanHallMemberChangeViewItem';

export interface ClanHallMemberChangeView extends Named<typeof layout> {}

/** A member, and the positions that he could have. */
export class ClanHallMemberChangeView extends AbstractPopup {
  private readonly head = new CommonHeadView(152, 108);

  constructor(readonly member: ClanMember) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.headView.addChild(this.head);
    this.posList.itemRender = ClanHallMemberChangeViewItem;
    this.returnBtn.on('click', this, this.onClose);
    this.member.onUpdate(this, this.draw);
    GameData.clanData.clan?.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { member } = this;
    const write = (box: Sprite, pattern: string, value: string | number) =>
      writeIn(box, GameResource.fill(pattern, value), { on: 'dark', color: onDark.number });
    this.head.setData(member.bodyAssets, member.avatar, member.avatarBox);
    const name = GameResource.fill('<#br>{0}<#n>&nbsp;&nbsp;{1}級', TextUtil.escape(member.name), member.level);
    writeIn(this.nameBox, name, { on: 'dark', font: 'title', size: 28 });
    write(this.posBox, '<#c>職位：<#n>{0}', member.getPosTemplate()?.name ?? '');
    write(this.weekBox, '<#c>週聲望：<#n>{0}', member.weekContribution);
    write(this.fcBox, '<#c>戰　力：<#n>{0}', GameResource.getLongNumber(member.fc));
    this.posList.array = GameConfig.getSheetList('clanPos', 'id')
      .map(({ id }): PositionChoice => ({ member, templateId: id }))
      .reverse();
  }
}
