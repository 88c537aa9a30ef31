import { AwardStrip, type Claim, ClaimRow, dressButton, ListEntrance, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { SharpPlusShareTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { addPageHead } from '../pageHead';
import type layout from './SharpPlusShareView.layout';

/** Raises "E_RECEIVE_TOTAL" with its template. */
class SharpPlusShareViewItem extends ClaimRow<SharpPlusShareTemplate> {
  protected override readonly events = { claim: 'E_RECEIVE_TOTAL' };

  constructor() {
    super({ cellSize: 70 });
  }

  protected describe(template: SharpPlusShareTemplate): Claim {
    const { sharpData } = GameData;
    const { count: need, awards } = template;
    return {
      text: GameResource.fill('累計分享<#o>{0}<#n>次', need),
      progress: { value: sharpData.shareCount, need },
      state: sharpData.getShareState(template),
      awards,
    };
  }

  protected override alsoFollows() {
    return [GameData.sharpData];
  }
}

export interface SharpPlusShareView extends Named<typeof layout> {}

/** Sharing the event frees a box each day, and its count has awards of its own. */
export class SharpPlusShareView extends AbstractFullPopup {
  private readonly daily = new AwardStrip(70);

  override createChildren(): void {
    super.createChildren();
    addPageHead(this.headBox, { picture: 'share', title: '分享有禮', mark: '享', rule: 4005 });
    const { sharpData } = GameData;
    this.dailyBox.addChild(this.daily).width = this.dailyBox.width;
    this.daily.setAwards(GameConfig.getSharpPlusTemplate(sharpData.templateId)?.shareAwards ?? []);
    writeIn(this.dailyText, '每日首次分享可領取', { size: 24, bold: true });
    this.awardList.itemRender = SharpPlusShareViewItem;
    new ListEntrance(this.awardList, 'slide');
    this.awardList.array = GameConfig.getSheetList('sharpPlusShare', 'id');
    follow(this, sharpData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { canShareReceived, lastShareTime } = GameData.sharpData;
    const hasShared = DateUtil.isToday(lastShareTime);
    const label = hasShared ? '已領取' : '未分享';
    dressButton(this.boxBtn, canShareReceived ? { label: '領取', dot: true } : { label, kind: 'off' });
    showRedDot(this.shareBtn, !hasShared);
  }
}
