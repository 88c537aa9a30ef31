import {
  ActivityHead,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  cellOf,
  ListEntrance,
  ProgressSequence,
  SheetHeight,
} from '@/component';
import type { Named } from '@/component/layout';
import type { IItemFlyPositionView } from '@/component/message/IItemFlyPositionView';
import type { AchieveTypeTemplate } from '@/conf/achieve/AchieveTypeTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { middleOf, Point } from '@/engine';
import { Achieve } from '@/model/meta/achieve/Achieve';
import type { AchieveMerge } from '@/model/meta/achieve/AchieveMerge';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { AchieveAwardButton } from '../AchieveAwardButton';
import { headOf } from '../heads';
import { AchieveHideBox } from './AchieveHideBox';
import { AchieveQuestsItemRenderer, LEAVE_MS } from './AchieveQuestsItemRenderer';
import type layout from './AchieveQuestsListView.layout';

const ALL = 0;
/** So many rows enter; more are never seen at once. */
const ENTERING = 7;
/** What the bar takes for its whole length. */
const BAR_MS = 500;
const ICON = 70;

const sortChains = (a: AchieveMerge, b: AchieveMerge) =>
  +a.received - +b.received ||
  +b.reached - +a.reached ||
  +b.helped - +a.helped ||
  +b.canHelp - +a.canHelp ||
  a.mergeType - b.mergeType;

export interface AchieveQuestsListView extends Named<typeof layout> {}

/** The achievements of one type, by group. */
export class AchieveQuestsListView extends AbstractFullPopup implements IItemFlyPositionView {
  readonly awardButton = new AchieveAwardButton();
  readonly hideAwardBg = new AchieveHideBox();
  /** The group that shows. */
  selectId = ALL;
  private readonly template: AchieveTypeTemplate;
  private readonly countUp = new ProgressSequence();
  private tabs!: ButtonTabDataList<number>;
  private entrance!: ListEntrance;
  /** What the bar shows. */
  private currExp = 0;

  /** `selectQuestsId`: the achievement whose row is to be seen. */
  constructor(
    private readonly type: number,
    private readonly selectQuestsId = 0,
  ) {
    super();
    this.template = GameConfig.getAchieveTypeTemplate(type)!;
  }

  private get chains(): AchieveMerge[] {
    return GameData.achieveData.getAchieveMergeListByType(this.type);
  }

  override createChildren(): void {
    super.createChildren();
    const { achieveData, featureData, profile } = GameData;
    const { feature, name } = this.template;
    this.headBox.addChild(new ActivityHead({ picture: headOf(feature), title: `${name}成就`, across: true }));
    this.awardBox.addChild(this.awardButton);
    this.hideBox.addChild(this.hideAwardBg);
    this.achieveList.itemRender = AchieveQuestsItemRenderer;
    this.entrance = new ListEntrance(this.achieveList, 'rise', { step: 50, cycle: ENTERING, limit: ENTERING });
    this.addChild(new SheetHeight(this.achieveList));
    this.currExp = achieveData.getAchieveFinishNum(this.type);
    for (const data of [achieveData, profile.commonData, featureData.getFeature(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS)]) {
      data.onUpdate(this, this.drawAwards);
    }
    this.initTable();
  }

  /** Shows a group from its top, or from the row that the list was opened for. */
  onSelectGroup(smallType: number): void {
    const { achieveList: list } = this;
    this.selectId = smallType;
    this.tabs.selectByData(smallType);
    const rows = this.fillList();
    const sought = rows.findIndex(({ achieves }) => achieves.some((one) => one.templateId === this.selectQuestsId));
    list.scrollTo(Math.max(0, sought));
    this.entrance.replay(Math.max(0, Math.min(sought, rows.length - ENTERING)));
  }

  /** The award of an achievement was taken, or somebody has helped with it. */
  refresh(templateId: number): void {
    // The chain still stands at that achievement, until it is moved on.
    const row = cellOf(this.achieveList, AchieveQuestsItemRenderer, ({ achieve }) => achieve.templateId === templateId);
    const chain = row?.dataSource;
    if (!row || !chain?.achieve.received) {
      this.draw();
      return;
    }
    if (this.awardBox.visible) this.flyAwards(row, chain.achieve);
    chain.getNextAchieve();
    if (chain.reached) chain.update();
    row.moveView();
    this.timerOnce(SpeedUtil.transformTime(LEAVE_MS), this, this.draw);
    this.initBar();
  }

  draw(): void {
    for (const row of this.achieveList.cells) if (row instanceof AchieveQuestsItemRenderer) row.comeBack();
    this.fillList();
    this.drawAwards();
    this.initBar();
  }

  drawAwards(): void {
    const hasBox =
      this.type === Achieve.TYPE_HIDE && GameData.featureData.isFeatureOpen(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS);
    this.awardBox.visible = !hasBox;
    this.hideBox.visible = hasBox;
    if (hasBox) this.hideAwardBg.refresh();
    else this.awardButton.refresh();
  }

  /** Counts up to what is finished now. */
  initBar(): void {
    const { achieveData } = GameData;
    const total = achieveData.getShowAchieveByFeatureId(this.template.feature).length;
    const finished = achieveData.getAchieveFinishNum(this.type);
    const ms = total && SpeedUtil.transformTime(((finished - this.currExp) / total) * BAR_MS);
    this.countUp.clear();
    this.countUp.add(this.currExp, finished, total, 0, ms).start(this, () => {
      this.currExp = this.countUp.value;
      this.finishBar.value = total && Math.min(1, this.currExp / total);
      this.finishBar.label = `${Math.floor(this.currExp)}/${total}`;
    });
  }

  getFlyEndPosition(): Point | null {
    const { awardButton: button } = this;
    return this.awardBox.visible ? middleOf(button) : null;
  }

  private initTable(): void {
    const groups = [...new Set(this.chains.map(({ smallType }) => smallType))];
    this.tabs = new ButtonTabDataList([
      new ButtonTabData<number>('全部', ALL),
      ...groups.map((id) => new ButtonTabData(GameConfig.getAchieveSmallTypeTemplate(id)?.name ?? '', id)),
    ]);
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.onSelectGroup(ALL);
    this.drawAwards();
    this.initBar();
  }

  private fillList(): AchieveMerge[] {
    const { chains, selectId } = this;
    for (const chain of chains) chain.getNextAchieve();
    const rows = chains.filter(({ smallType, received }) => selectId === ALL || (smallType === selectId && !received));
    this.achieveList.array = rows.sort(sortChains);
    this.nothingView.visible = !rows.length;
    return rows;
  }

  private flyAwards({ awardList }: AchieveQuestsItemRenderer, achieve: Achieve): void {
    for (const [i, { id }] of achieve.getTemplate().items.entries()) {
      const from = (awardList.getCell(i) ?? awardList).localToGlobal(new Point(ICON / 2, ICON / 2));
      TipsView.flyItem(from, id, ICON, ICON, () => this.destroyed || this.drawAwards(), this);
    }
  }
}
