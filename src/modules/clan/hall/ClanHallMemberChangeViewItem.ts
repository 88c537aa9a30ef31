import { dressButton, dressGround, ListCell, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { isSettled } from '@/core/mvc';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { GameData } from '@/model/meta/GameData';
import type layout from './ClanHallMemberChangeViewItem.layout';

export interface PositionChoice {
  member: ClanMember;
  templateId: number;
}

export interface ClanHallMemberChangeViewItem extends Named<typeof layout> {}

/** A position for a member. Raises "ON_CHANGE" with the choice, or "ON_TRANSFER" when it is the leader's. */
export class ClanHallMemberChangeViewItem extends ListCell<PositionChoice> {
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('ClanHallMemberChangeViewItem');
    this.stampView.addChild(this.stamp);
    this.button.on('click', null, () => {
      const choice = this.dataSource;
      Dispatcher.dispatch(this, choice?.templateId === ClanPos.LEADER ? 'ON_TRANSFER' : 'ON_CHANGE', choice);
    });
  }

  protected draw({ member, templateId: pos }: PositionChoice): void {
    const position = GameConfig.getClanPosTemplate(pos);
    const own = GameData.profile.clanPos;
    const isHeld = isSettled(member.clanPos === pos);
    dressGround(this.ground, isHeld ? 'rowOwn' : 'row');
    this.sealImg.skin = AssetsUtil.getClanImgUrl(`pos/${pos}.png`);
    this.nameLabel.text = position?.name ?? '';
    this.nameLabel.color = position?.getColorTemplate()?.brightHexColor ?? onPaper.text;
    this.countLabel.text = countOf(pos);
    this.stamp.show(isHeld ? '現任' : '');
    const mayGive = pos < own || own === ClanPos.LEADER;
    const label = pos === ClanPos.LEADER ? '轉讓' : '任命';
    dressButton(this.button, isHeld ? null : { label, kind: mayGive ? 'secondary' : 'off' });
  }
}

/** How many hold the position, where the clan's level limits that. */
function countOf(pos: number): string {
  const { clan } = GameData.clanData;
  const key = pos === ClanPos.ELDER ? 'elder' : pos === ClanPos.ELITE ? 'elite' : null;
  return clan && key ? `人數 ${clan[key]}/${clan.getTemplate()?.[key] ?? 0}` : '';
}
