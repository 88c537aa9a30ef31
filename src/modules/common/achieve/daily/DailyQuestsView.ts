/*
 * Shows one page for either the daily or the weekly quests, with everything that differs between
 * them read from the periods table by the type given to the constructor. The mediator calls
 * refresh(), which fills the list, redraws the boxes and then lets the guide look for its targets.
 * The boxes also redraw alone when the amount of the vitality item changes. Taps are raised as
 * events and carried out by the mediator.
 */
import {
  ActivityHead,
  AwardBoxBar,
  type BoxStop,
  cellOf,
  ListEntrance,
  ListProxy,
  QuestRow,
  SheetHeight,
  sortQuests,
} from '@/component';
import type { Named } from '@/component/layout';
import { VitalityAwardTemplate } from '@/conf/achieve/VitalityAwardTemplate';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { GuideView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsData } from '@/model/meta/quests/QuestsData';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { headOf } from '../heads';
import type layout from './DailyQuestsView.layout';
import { type PeriodType, periods } from './periods';

const RULE = 3401;
const GUIDE_HAND = 14604;
/**
 * Shared with the mediator, which finishes this guide step when a due box of the day is tapped.
 */
export const GUIDE_BOX = 14605;

class QuestsItemRenderer extends QuestRow {
  constructor() {
    super({ text: 'beside', textWidth: 250 });
  }
}

/**
 * Merges with the class of the same name, so that the nodes named by "var" in the layout are typed
 * as its members.
 */
export interface DailyQuestsView extends Named<typeof layout> {}

/** The quests of the day or of the week, under the boxes that their vitality opens. */
export class DailyQuestsView extends AbstractFullPopup implements GuideClient {
  readonly boxBar: AwardBoxBar;

  constructor(readonly type: PeriodType) {
    super();
    this.boxBar = new AwardBoxBar({ length: 632, shows: 'pages', badge: periods[type].badge });
  }

  /**
   * Needs type and boxBar, which are set only after the base constructor has returned, so it must
   * not be run from there.
   */
  override createChildren(): void {
    super.createChildren();
    const { featureId, title, mark, headline: hint, vitalityItem } = periods[this.type];
    this.headBox.addChild(
      new ActivityHead({ picture: headOf(featureId), title, mark, hint, across: true, rule: RULE }),
    );
    this.vitalityBox.addChild(this.boxBar);
    this.questsList.itemRender = QuestsItemRenderer;
    new ListProxy(this.questsList);
    new ListEntrance(this.questsList, 'rise');
    this.addChild(new SheetHeight(this.questsList));
    GameData.itemData.getDefaultItem(vitalityItem).onUpdate(this, this.drawBoxes);
  }

  refresh(): void {
    const quests = sortQuests(QuestsData.filterDailyQuests(GameData.questsData.getQuestsByType(this.type)));
    this.questsList.array = quests;
    this.nothingView.visible = !quests.length;
    this.drawBoxes();
    // Comes last because getGuideTarget() reads the list and the boxes that were set just above.
    GuideView.check();
  }

  getGuideList(): number[] {
    return [GUIDE_HAND, GUIDE_BOX];
  }

  /**
   * The weekly page has no guide targets. GUIDE_BOX leads to a due box, and another id to the
   * button of a quest that can be handed in; null means that there is nothing to point at now.
   */
  getGuideTarget(id: number): Sprite | null {
    if (!this.visible || this.type !== QuestsTemplate.TYPE_DAILY) return null;
    if (id === GUIDE_BOX) return this.boxBar.boxOf(({ state }) => state === 'due');
    return cellOf(this.questsList, QuestsItemRenderer, (quests) => quests.isCompassable())?.button ?? null;
  }

  getGuideRect(): null {
    return null;
  }

  private drawBoxes(): void {
    const { vitalityItem, getReceived } = periods[this.type];
    const vitality = GameData.itemData.getItemNum(vitalityItem);
    // A received award stays taken whatever the vitality is. Otherwise, with 60 needed, 60 in hand
    // makes the box due and 59 leaves it closed.
    const stopOf = ({ id, needNum, items }: VitalityAwardTemplate): BoxStop => ({
      need: needNum,
      award: items[0],
      state: getReceived().includes(id) ? 'taken' : vitality >= needNum ? 'due' : 'closed',
    });
    this.boxBar.setData(vitality, VitalityAwardTemplate.getDailyAward(this.type).map(stopOf));
  }
}
