import { AwardStrip, CdContext, CdView, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { YamaTier } from '@/model/meta/trial/YamaTier';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './YamaOwnerView.layout';
import { OWNER_TOKEN } from './YamaView';

const CELL = 96;
/** On the seat in the painting. */
const FIGURE = { x: 324, y: 262, scale: 0.98 };

export interface YamaOwnerView extends Named<typeof layout> {}

/** Who holds a tier, and since when. A tier that nobody holds waits for its owner. */
export class YamaOwnerView extends AbstractPopup {
  private readonly figure = new RoleView();
  private readonly awards = new AwardStrip(CELL, 'center');

  constructor(readonly yama: YamaTier) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { figure, awards, awardBox, yama } = this;
    figure.showName = false;
    this.posterBox.addChild(figure).pos(FIGURE.x, FIGURE.y).scale(FIGURE.scale);
    awardBox.addChild(awards).width = awardBox.width;
    const counter = new CdView(
      new CdContext({
        cd: GameData.profile.getCd(CounterId.YAMA),
        desc: '進攻次數：',
        showMax: false,
        fontSize: 24,
        itemTemplateId: OWNER_TOKEN,
        iconTex: AssetsUtil.getItemUrl(OWNER_TOKEN),
        fontColor: onPaper.text,
        cdFontColor: onPaper.good,
      }),
    );
    this.cdBox.addChild(counter).x = (this.width - counter.width) / 2;
    follow(this, yama, this.draw);
    this.draw();
    this.timerLoop(1000, this, this.onTime);
    this.timerLoop(1000, this, this.onMyTime);
    this.onMyTime();
  }

  drawAwards(): void {
    const { awards, yama } = this;
    const mark = GameData.yamaTierData.isPaidToday(yama.tier) ? 'received' : 'none';
    awards.setAwards(yama.getTemplate()?.dailyAwards ?? [], mark);
  }

  private draw(): void {
    const { yama, figure, attackBtn, nameLabel, fcLabel } = this;
    const { ownerId, bodyAssets, name, fc, tier } = yama;
    const isHeld = ownerId > 0;
    figure.visible = isHeld;
    if (isHeld) figure.setData(Object.assign(new RoleData(), { id: ownerId, bodyAssets }), true);
    nameLabel.text = GameResource.fill('{0}層　{1}', tier, isHeld ? name : '虛位以待');
    fcLabel.text = isHeld ? GameResource.fill('戰力{0}', GameResource.getLongNumber(fc)) : '無人佔領，可直接成為層主';
    attackBtn.label = isHeld ? '挑戰' : '成為層主';
    this.drawAwards();
    this.onTime();
  }

  /** Of the time that he may hold it. With none left the bar is full. */
  private onTime(): void {
    const { ownerId, allowance, heldTime } = this.yama;
    this.timeBar.value = !ownerId ? 0 : allowance > 0 ? heldTime / allowance : 1;
    this.timeBar.label = GameResource.fill('已佔領：{0}', GameResource.getRemainTime(heldTime));
  }

  private onMyTime(): void {
    const rest = GameData.yamaTierData.restOwnerTime;
    this.restLabel.text = DateUtil.formatTime(rest, '（我的剩餘層主時間：{hh}:{mm}:{ss}）');
  }
}
