import { ButtonSlideData, ButtonSlideTableView } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { ClanBattleClanRecordItemView } from './ClanBattleClanRecordItemView';
import { ClanBattleMemberRecordItemView } from './ClanBattleMemberRecordItemView';
import type layout from './ClanBattleRecordView.layout';

const [MEMBERS, OWN, CLAN] = [1, 2, 3];

export interface ClanBattleRecordView extends Named<typeof layout> {}

/** What each member has won, and the fights of the player and of his clan. */
export class ClanBattleRecordView extends AbstractPopup {
  private selectType = MEMBERS;

  override createChildren(): void {
    super.createChildren();
    this.memberList.itemRender = ClanBattleMemberRecordItemView;
    this.recordList.itemRender = ClanBattleClanRecordItemView;
    this.tabBox
      .addChild(new ButtonSlideTableView())
      .setData([
        new ButtonSlideData('成員資訊', MEMBERS),
        new ButtonSlideData('我的戰報', OWN),
        new ButtonSlideData('仙盟戰報', CLAN),
      ]);
    this.draw();
  }

  selectGroup(type: number): void {
    this.selectType = type;
    this.recordList.scrollTo(0);
    this.draw();
  }

  draw(): void {
    const { memberList, recordList, selectType } = this;
    const info = GameData.clanData.clanBattleInfo;
    const members = info?.memberInfoList ?? [];
    const records = (selectType === OWN ? info?.getMyRecord() : info?.clanRecordList) ?? [];
    const isEmpty = !(selectType === MEMBERS ? members : records).length;
    memberList.visible = selectType === MEMBERS && !isEmpty;
    recordList.visible = selectType !== MEMBERS && !isEmpty;
    this.nothingView.visible = isEmpty;
    if (selectType === MEMBERS) memberList.array = members;
    else recordList.array = records;
  }
}
