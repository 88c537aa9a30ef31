import { ConsumeView, EffectView, showRedDot, swing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PveHangUpTemplate } from '@/conf/pve/PveHangUpTemplate';
import { stamp, View } from '@/engine';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './HangUpControls.layout';
export const SKIP_FEATURE = 3100101;
/** Where the chest's lid ends, on its table. */
const LID = [146, 12] as const;

export interface HangUpControls extends Named<typeof layout> {}

/** The foot of the idle scene: the table with the awards, the day's time, and the buttons. It stays over the fights. */
export class HangUpControls extends View {
  private readonly skipConsume = new ConsumeView(null, onDark.good, true);

  constructor() {
    super();
    const { featureData } = GameData;
    this.createView('HangUpControls');
    this.mouseThrough = true;
    Object.assign(this.skipConsumeBg.addChild(this.skipConsume), { right: 0, centerY: 0 });
    this.awardEffect.addChild(EffectView.create()).setData('hang_up_box', true, true);
    swing(this.newImg, 22, 1200);
    for (const button of [this.tableImg, this.switchBtn]) button.on('mousedown', null, () => stamp(button));
    featureData.getFeature(SKIP_FEATURE).onUpdate(this, this.onUpdateStatus);
    featureData.getFeature(FeatureId.HANG_UP).onFlagChange(this, this.onUpdateStatus);
    DateUtil.onTimer(this, this.onTime);
  }

  onUpdateStatus(): void {
    const { profile, featureData, pveData } = GameData;
    const { commonData } = profile;
    const { isHangingUp } = commonData;
    const isUsedUp = !isHangingUp && commonData.checkHangUpTime();
    const canSkip = featureData.isFeatureOpen(SKIP_FEATURE);
    const cost = commonData.getHangUpSkipConsume();
    this.startBtn.label = isHangingUp ? '停止掛機' : isUsedUp ? '已達上限' : '開始掛機';
    // They look spent, and still tell why.
    this.startBtn.skin = skinUrl(isUsedUp ? 'buttonDisabled' : isHangingUp ? 'buttonSecondary' : 'buttonPrimary');
    this.skipBtn.skin = skinUrl(isUsedUp ? 'buttonDisabled' : 'buttonSecondary');
    showRedDot(this.startBtn, !isHangingUp && !isUsedUp);
    this.skipBtn.visible = this.skipConsumeBg.visible = canSkip;
    this.skipConsume.setData(cost && [cost]);
    this.sceneLabel.text = canSkip ? '' : (pveData.currScene?.getTemplate().name ?? '');
    this.newImg.visible = featureData.getFeature(FeatureId.HANG_UP).hasFlag(Feature.FLAG_NEW);
    this.onTime();
  }

  onTime(): void {
    const { commonData } = GameData.profile;
    const sum = commonData.getHangUpSumTime();
    const [isUsedUp, isFull] = [commonData.checkHangUpTime(), commonData.isHangUpBoxFull];
    this.bar.value = sum / commonData.hangUpFullTime;
    this.bar.label = GameResource.getFormatTime(sum);
    this.awardEffect.visible = isFull;
    this.boxImg.skin = skinUrl(isFull ? 'chestOpen' : 'chest');
    showRedDot(this.tableImg, commonData.hangUpAwardList.length > 0, ...LID);
    this.receiveBtn.visible = isUsedUp;
    writeIn(this.rateSp, isUsedUp ? '今日掛機已達上限' : PveHangUpTemplate.getHangUpTemplate(sum)?.text, {
      on: 'dark',
    });
  }
}
