import { ButtonTab, ButtonTabData, ButtonTabDataList, TooltipProxy, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { WarriorLotteryInfoTemplate } from '@/conf/summon/WarriorLotteryInfoTemplate';
import { GameData } from '@/model/meta/GameData';
import { MEET_POOL } from '@/model/meta/summon/WarriorLottery';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractPopup } from '@/view';
import { WarriorMeetLotteryWishItemView } from './WarriorMeetLotteryWishItemView';
import type layout from './WarriorMeetLotteryWishView.layout';

const [ORDINARY, FULL_AWAKEN] = [1, 2];
const TAB = { width: 164, height: 62 };

/** What he has comes first, then what is fully awakened, the legends, and further forms before first ones. */
export const sortSeed = (a: WarriorFormState, b: WarriorFormState): number =>
  +b.actived - +a.actived ||
  +b.checkFullAwaken() - +a.checkFullAwaken() ||
  b.template.initGrade - a.template.initGrade ||
  +a.isFirst() - +b.isFirst();

export interface WarriorMeetLotteryWishView extends Named<typeof layout> {}

/** The forms that the meet pool lets the player wish for. */
export class WarriorMeetLotteryWishView extends AbstractPopup {
  readonly lottery = poolOf(MEET_POOL);
  private readonly head = new WarriorView(104, 96, false);
  private readonly tabs = new ButtonTabDataList(
    [new ButtonTabData('絕品夥伴', ORDINARY), new ButtonTabData('限定夥伴', FULL_AWAKEN)],
    TAB.width,
    TAB.height,
  );

  override createChildren(): void {
    super.createChildren();
    const { lottery, tabList } = this;
    this.warriorBg.addChild(this.head);
    this.warriorList.itemRender = WarriorMeetLotteryWishItemView;
    tabList.itemRender = ButtonTab;
    tabList.array = this.tabs.itemList;
    tabList.visible = GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_GAS) && this.getIds(FULL_AWAKEN).length > 0;
    if (!tabList.visible) this.bottomBg.top = tabList.y + 10;
    writeIn(this.tipText, '夥伴<#o>滿覺醒<#n>後即可設定', { align: 'right' });
    new TooltipProxy(this.tipBtn, '夥伴完成<#o>天階覺醒<#n>且<#o>升滿覺醒技能<#n>，即達成滿覺醒');
    this.confirmBtn.on('click', this, this.onClose);
    lottery.onUpdate(this, this.draw);
    const wish = lottery.meetWarriorFormId;
    this.selectTab(wish <= 0 || this.getIds(ORDINARY).includes(wish) ? ORDINARY : FULL_AWAKEN);
    this.draw();
  }

  selectTab(tab: number): void {
    this.tabs.selectByData(tab);
    this.tipBg.visible = tab === FULL_AWAKEN;
    const forms = this.getIds(tab).map((id) => GameData.warriorData.formMap[id]);
    if (forms.length) this.warriorList.array = forms.sort(sortSeed);
  }

  private getIds(tab: number): number[] {
    const limitIds = WarriorLotteryInfoTemplate.getLimitAdvancedWarriorIds();
    return this.lottery.getInfoTemplate().getAdvancedWarriorIdsByMeetLimit(tab === FULL_AWAKEN, limitIds);
  }

  private draw(): void {
    const wish = GameData.warriorData.formMap[this.lottery.meetWarriorFormId] ?? null;
    this.head.dataSource = wish;
    this.head.visible = this.switchBtn.visible = !!wish;
    this.infoSp.y = this.warriorBg.y + (wish ? 0 : (this.warriorBg.height - this.infoSp.height) / 2);
    const color = wish ? onPaper.text : onPaper.soft;
    writeIn(this.infoSp, wish?.template.name ?? '尚未指定心願夥伴', { font: 'title', size: 30, color });
  }
}
