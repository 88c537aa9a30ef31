import { ChooseAwardView } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';

/** The player chooses what the eggs hold. */
export class FestivalGoldenEggSelectView extends ChooseAwardView {
  constructor(readonly types = GameData.festivalData.eggs.getGoldenEggByStage()) {
    super({
      awards: types.map(({ itemId }) => AwardItem.createBy(itemId, 1)),
      title: '選擇獎勵類型',
      hint: '<#3d6d59>提示：<#n>金蛋產出有機率會<#f16000>多倍暴擊<#n>哦！',
      first: types.findIndex(({ id }) => id === GameData.festivalData.eggs.goldenEggAwardType),
      noneText: '請選擇獎勵類型',
      names: '產出範圍',
      note: (_, index) => types[index].range,
    });
  }
}
