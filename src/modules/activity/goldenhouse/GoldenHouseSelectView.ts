import { ChooseAwardView } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';

/** The player chooses the big award that the ring holds for him. */
export class GoldenHouseSelectView extends ChooseAwardView {
  constructor(readonly bigAwardList = GameData.goldenHouseData.bigAwardList) {
    super({
      awards: bigAwardList.map(({ award }) => AwardItem.create(award)),
      title: '設定大獎',
      first: bigAwardList.findIndex(({ id }) => id === GameData.goldenHouseData.selectBigAwardId),
      noneText: '',
    });
  }

  override createChildren(): void {
    super.createChildren();
    this.pressLabel.text = '長按圖示可查看大獎詳情';
  }
}
