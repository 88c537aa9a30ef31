import { AwardCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { stamp, View } from '@/engine';
import { Achieve } from '@/model/meta/achieve/Achieve';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import type layout from './AchieveHideBox.layout';

export interface AchieveHideBox extends Named<typeof layout> {}

/** The next award for hidden achievements, and how many it still takes. */
export class AchieveHideBox extends View {
  private readonly showItemView = new AwardCell(70);

  constructor() {
    super();
    this.createView('AchieveHideBox');
    this.name = 'hideAwardBg';
    this.addChild(this.showItemView).pos(18, 22).mouseEnabled = false;
    this.on('mousedown', this, () => stamp(this));
  }

  refresh(): void {
    const { profile, achieveData, featureData } = GameData;
    const next = profile.commonData.getNextHideAward();
    const stage = next ?? GameConfig.getSheetList('achieveHideAward', 'achieveCount').at(-1);
    if (!stage) return;
    const found = achieveData.getAchieveFinishNum(Achieve.TYPE_HIDE);
    const { displayTipNum, selfTipNum } = featureData.getFeature(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS);
    this.showItemView.dataSource = stage.awards[0];
    this.showItemView.mark = next ? 'none' : 'received';
    this.showItemView.hasRedPoint = displayTipNum + selfTipNum > 0;
    this.stageBar.value = Math.min(1, found / stage.achieveCount);
    this.stageBar.label = `${found}/${stage.achieveCount}`;
    const lacking = Math.max(stage.achieveCount - found, 0);
    const text = !next
      ? '階段獎勵已全部領取'
      : lacking
        ? GameResource.fill('再完成<#ff4a4a>{0}個<#n>隱藏成就可領', lacking)
        : '階段獎勵可領取';
    writeIn(this.textBox, text, { on: 'dark', size: 18 });
  }
}
