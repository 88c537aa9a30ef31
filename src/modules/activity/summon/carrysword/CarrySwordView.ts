/*
 * Shows the milestones of the current stage under two kinds of tab, with the progress towards the
 * last one and the hero it leads to. `rebuild` makes the tabs from the profile data, selects one
 * and draws the stage; `draw` merely refreshes marks, list and bar for the tab that is selected.
 * An update of the data calls `draw`, so the chosen tab stays. The mediator must call `rebuild`
 * once before there is anything to see.
 */
import {
  ActivityHead,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  ItemView,
  ListEntrance,
  SheetHeight,
  Sparkles,
  Tooltip,
  WarriorTooltip,
} from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { BY_SUMMONS, type CarrySword, type CarrySwordTab } from '@/model/meta/summon/CarrySword';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { FeaturedHero } from '../FeaturedHero';
import type layout from './CarrySwordView.layout';
import { CarrySwordViewItem } from './CarrySwordViewItem';

const RULE = 5101;
const TAB = { width: 164, height: 62 };
/** Seen from the left end of the head's foot. */
const LIGHTS = { x: 300, y: -400, width: 380, height: 340, number: 14 };
const LONG_PRESS_MS = 320;

/** What waits comes first, what was taken last. */
const sortList = (a: CarrySword, b: CarrySword) =>
  +b.available - +a.available || +a.received - +b.received || a.templateId - b.templateId;

const isWaiting = ({ carrySwordList }: CarrySwordTab) => carrySwordList.some(({ available }) => available);

export interface CarrySwordView extends Named<typeof layout> {}

/** The milestones of the stage that is on, and the swordsman at its end. A tap on him raises "CARRY_SWORD_ACTIVE". */
export class CarrySwordView extends AbstractFullPopup {
  /**
   * May be asserted because the screen opens only while this activity is running.
   */
  readonly activity = GameData.activityData.getActivity(ActivityId.CARRY_SWORD)!;
  private readonly head = new ActivityHead({
    picture: 'ui/bg/carry_sword_bg.jpg',
    title: '攜劍同行',
    mark: '召',
    rule: RULE,
  });
  private readonly hero = new FeaturedHero('carrysword', { x: 470, y: -18, scale: 0.6, banner: [636, -356, 0.62] });
  private readonly target = new ItemView(70, 64);
  /**
   * Empty until the first `rebuild`, so that a `draw` before it finds no selected tab and stops
   * early.
   */
  private tabs = new ButtonTabDataList<CarrySwordTab>([]);

  override createChildren(): void {
    super.createChildren();
    const { hero, listView } = this;
    this.headBox.addChild(this.head).scene.addChildren(Sparkles.shop(LIGHTS), hero);
    this.targetBox.addChild(this.target);
    this.tabList.itemRender = ButtonTab;
    listView.itemRender = CarrySwordViewItem;
    new ListEntrance(listView, 'slide');
    this.addChild(new SheetHeight(listView));
    // `form` is read at the tap, not here, as the hero is shown later by `drawStage`.
    hero.figure.on('click', this, () => Dispatcher.dispatch(this, 'CARRY_SWORD_ACTIVE', hero.form?.warrior));
    hero.figure.on('mousedown', this, this.onHeroPress);
    GameData.profile.simpleData.onUpdate(this, this.draw);
  }

  /** Builds all anew. Shows the first tab in which something waits, or without `seeks` the first of all. */
  rebuild(seeks: boolean): void {
    const { carrySwordTabList } = GameData.profile.simpleData;
    const tabs = carrySwordTabList.map(
      (tab) => new ButtonTabData(tab.type === BY_SUMMONS ? '累計召喚' : '累計儲值', tab),
    );
    this.tabs = new ButtonTabDataList(tabs, TAB.width, TAB.height);
    this.tabList.array = tabs;
    // If the second tab alone has something to take, `rebuild(true)` opens the second and
    // `rebuild(false)` the first. Without tabs null is selected, which `draw` can handle.
    this.selectTab(tabs.find(({ data }) => seeks && isWaiting(data)) ?? tabs[0] ?? null);
    this.drawStage();
  }

  selectTab(tab: ButtonTabData<CarrySwordTab> | null): void {
    this.tabs.select(tab);
    this.draw();
  }

  private draw(): void {
    const { itemList, selected } = this.tabs;
    // Goes over every tab, since a milestone may come due in one that isn't open.
    for (const tab of itemList) tab.setTipNum(+isWaiting(tab.data));
    const milestones = selected?.data.carrySwordList ?? [];
    // Sorts a copy: sorting in place would reorder the list of the model, and `milestones.at(-1)`
    // below would no longer be the last milestone.
    this.listView.array = [...milestones].sort(sortList);
    const last = milestones.at(-1);
    // Without milestones the bar and the target keep what they showed.
    if (!last) return;
    const { grade, awards } = last.getTemplate();
    this.progressBar.value = last.progress / grade;
    // Rounded down and capped: a progress of 70.9 towards 100 reads 70/100, and 130 reads 100/100.
    this.progressBar.label = `${Math.min(grade, Math.floor(last.progress))}/${grade}`;
    this.target.dataSource = awards[0] ?? null;
  }

  /** Its stages are counted back from the end of the run. */
  private drawStage(): void {
    const { stage, stopTime } = this.activity;
    // Without an argument it takes the last row of the sheet, thus the last day of the whole run;
    // a missing row counts as day 0.
    const lastDay = (of = GameConfig.getSheetList('carrySword', 'id').at(-1) ?? null) => of?.days[1] ?? 0;
    // If the last stage ends on day 21 and this one on day 7, this one ends 14 days before
    // `stopTime`.
    const end = stopTime - (lastDay() - lastDay(GameConfig.getCarrySwordTemplate(stage))) * DAY;
    this.head.setTime(end, { pattern: '<#82FF30>{0}<#n>後結束', format: GameResource.getFormatTimeDMS });

    // The hero comes from the last milestone of the stage: the first warrior card among its awards
    // leads to a warrior template, and this to its initial form. If a link is missing, `show` gets
    // null.
    const awards = GameData.profile.simpleData.getCarrySwordListByStage().at(-1)?.getTemplate().awards;
    const card = awards?.map((award) => award.getTemplate()).find((item) => item.isWarriorCard());
    const formId = card && GameConfig.getWarriorTemplate(card.target)?.initForm;
    this.hero.show(formId ? GameData.warriorData.formMap[formId] : null);
  }

  private onHeroPress(): void {
    const { figure, form } = this.hero;
    // A press held for 320 ms opens the hero's tooltip; the tap has its own listener.
    Tooltip.getInstance().press(figure, {
      tooltipClass: WarriorTooltip,
      tooltipData: form,
      tooltipDelay: LONG_PRESS_MS,
    });
  }
}
