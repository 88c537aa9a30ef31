import { AwardCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { AchieveHideAwardTemplate } from '@/conf/achieve/achieve';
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
    writeIn(this.textBox, next ? noteOf(next, found) : '階段獎勵已全部領取', { on: 'dark', size: 18 });
  }
}

/** What the award still waits for. */
function noteOf(stage: AchieveHideAwardTemplate, found: number): string {
  const { achieveCount, level } = stage;
  if (found < achieveCount) return GameResource.fill('再完成<#ff4a4a>{0}個<#n>隱藏成就可領', achieveCount - found);
  if (GameData.achieveData.isHideAwardDue(stage)) return '階段獎勵可領取';
  return GameData.profile.level < level ? GameResource.fill('達到{0}級可領取', level) : '推進主線後可領取';
}
