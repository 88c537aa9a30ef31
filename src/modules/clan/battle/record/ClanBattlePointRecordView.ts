import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanBattlePoint } from '@/model/meta/clan/ClanBattlePoint';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { ClanBattlePointRecordItemView } from './ClanBattlePointRecordItemView';
import type layout from './ClanBattlePointRecordView.layout';

export interface ClanBattlePointRecordView extends Named<typeof layout> {}

/** The fights for one point. */
export class ClanBattlePointRecordView extends AbstractPopup {
  constructor(readonly point: ClanBattlePoint) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    dressTitle(this, this.point.defendName);
    this.recordList.itemRender = ClanBattlePointRecordItemView;
  }

  draw(): void {
    const records = GameData.clanData.clanBattleInfo?.pointRecordList ?? [];
    this.recordList.array = records;
    this.nothingView.visible = !records.length;
  }
}
