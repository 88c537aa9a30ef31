import { AwardStrip, BagGrid, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './PveHangUpAwardView.layout';

export interface PveHangUpAwardView extends Named<typeof layout> {}

/** What idling has brought so far, and what the scene can bring. */
export class PveHangUpAwardView extends AbstractPopup {
  private readonly awardList = new BagGrid<AwardItem>({ names: true, emptyText: '暫無收益', tooltips: 'tap' });

  override createChildren(): void {
    super.createChildren();
    const { pveData, profile } = GameData;
    const scene = pveData.currScene!.getTemplate();
    const sceneAwards = this.sceneAwardBox.addChild(new AwardStrip(88, 'center'));
    sceneAwards.width = this.sceneAwardBox.width;
    sceneAwards.setAwards(AwardItem.generate(scene.awardList));
    this.picture.skin = `map/view/${scene.id}_wide.jpg`;
    const limit = GameResource.getFormatTimeCN(profile.commonData.hangUpFullTime);
    this.limitLabel.text = GameResource.fill('每日最長可掛機{0}', limit);
    this.awardBox.addChild(this.awardList);
    DateUtil.onTimer(this, this.onTime);
    this.draw();
  }

  override get onlyTells(): boolean {
    return true;
  }

  draw(): void {
    const awards = AwardItem.generate(GameData.profile.commonData.hangUpAwardList, true);
    this.awardList.setData(awards);
    this.okBtn.label = awards.length ? '領取' : '確定';
    this.onTime();
  }

  private onTime(): void {
    const { commonData } = GameData.profile;
    const sum = commonData.getHangUpSumTime();
    const text = GameResource.fill('<#g>今日已掛機時間：{0}<#n>', GameResource.getRemainTime(sum));
    writeIn(this.infoSp, text, { size: 28, align: 'center', bold: true });
    this.timeBar.value = sum / commonData.hangUpFullTime;
  }
}
