import { RecordLines, type RichLine, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { YamaTier } from '@/model/meta/trial/YamaTier';
import type { YamaOwnerRecord } from '@/model/meta/trial/YamaTierData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './YamaMyOwnerView.layout';

const FIGURE = { x: 324, y: 262, scale: 0.98 };
const LINES = 5;

export interface YamaMyOwnerView extends Named<typeof layout> {}

/** The tier that the player holds, how much of the day's time he has used, and what has become of his tiers. */
export class YamaMyOwnerView extends AbstractPopup {
  private readonly figure = new RoleView();
  private readonly records = new RecordLines({ empty: '暫無層主變化', count: LINES, dark: false });

  override createChildren(): void {
    super.createChildren();
    this.figure.showName = false;
    this.posterBox.addChild(this.figure).pos(FIGURE.x, FIGURE.y).scale(FIGURE.scale);
    this.recordBox.addChild(this.records);
    this.timerLoop(1000, this, this.onTime);
    this.draw();
  }

  draw(): void {
    const { myYama } = GameData.yamaTierData;
    this.nameLabel.text = myYama ? GameResource.fill('第{0}層層主', myYama.tier) : '暫無佔領的層數';
    this.figure.visible = !!myYama;
    if (myYama) this.figure.setData(GameData.profile.getRoleData(), true);
    this.drawRecords();
    this.onTime();
  }

  drawRecords(): void {
    this.records.setData(GameData.yamaTierData.recordList.map(lineOf));
  }

  private onTime(): void {
    const used = YamaTier.dayLimit - GameData.yamaTierData.restOwnerTime;
    this.timeBar.value = used / YamaTier.dayLimit;
    this.timeBar.label = DateUtil.formatTime(used, '今日層主時間：{hh}:{mm}:{ss}');
  }
}

function lineOf({ time, tier, name, won }: YamaOwnerRecord): RichLine {
  const at = DateUtil.format(time, '{hh}:{mm}');
  if (won && name) return ['{0}　戰勝<#o>{1}<#n>，成為<#g>{2}層<#n>層主', at, name, tier];
  if (won) return ['{0}　成為<#g>{1}層<#n>層主', at, tier];
  if (name) return ['{0}　被<#o>{1}<#n>擊敗，失去<#r>{2}層<#n>', at, name, tier];
  return ['{0}　離開了<#r>{1}層<#n>', at, tier];
}
