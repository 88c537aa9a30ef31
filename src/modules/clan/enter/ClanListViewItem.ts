import { dressGround, ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { Clan } from '@/model/meta/clan/Clan';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import type layout from './ClanListViewItem.layout';

export interface ClanListViewItem extends Named<typeof layout> {}

/** A clan to apply to. Raises "APPLY_BTN_CLICK" and "WITHDRAW_BTN_CLICK" with it. */
export class ClanListViewItem extends ListCell<Clan> {
  constructor() {
    super();
    this.createView('ClanListViewItem');
    this.applyBtn.on('click', null, () => Dispatcher.dispatch(this, 'APPLY_BTN_CLICK', this.dataSource));
    this.withdrawBtn.on('click', null, () => Dispatcher.dispatch(this, 'WITHDRAW_BTN_CLICK', this.dataSource));
  }

  protected draw(clan: Clan): void {
    const { fill } = GameResource;
    const { apply, members, memberLimit, showApplyFc } = clan;
    dressGround(this.ground, apply ? 'rowOwn' : 'row');
    this.badgeImg.skin = AssetsUtil.getClanBadgeUrl(clan.badgeId);
    const name = fill('{0} <#c>{1}級<#n>', TextUtil.escape(clan.name), clan.level);
    writeIn(this.nameBox, name, { font: 'title', size: 26 });
    writeIn(this.membersBox, fill('人數：<#br>{0}/{1}<#n>', members, memberLimit), { color: onPaper.soft });
    this.fcLabel.text = GameResource.getLongNumber(clan.getTotalFc());
    const color = showApplyFc && clan.applyFc > GameData.profile.fc ? onPaper.bad : onPaper.good;
    const demand = showApplyFc ? fill('{0}萬戰力以上', showApplyFc) : '無限制';
    writeIn(this.demandBox, demand, { size: 20, color, align: 'center' });
    this.withdrawBtn.visible = apply;
    this.applyBtn.visible = !apply;
    this.applyBtn.disabled = members > memberLimit;
  }
}
