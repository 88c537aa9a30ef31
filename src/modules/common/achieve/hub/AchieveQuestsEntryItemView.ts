/*
 * Draws one entry of the hub: the icon and name of a feature, and a bar with the share of its
 * goals that are reached. The list hands over the feature, goalsOf() turns it into a row of
 * booleans, and draw() counts them. The same cell may be given another feature later, so draw()
 * sets everything anew.
 */
import { ListCell, showRedDot } from '@/component';
import { drawFeatureIcon } from '@/component/feature/drawFeature';
import type { Named } from '@/component/layout';
import { AchieveTypeTemplate } from '@/conf/achieve/AchieveTypeTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Dispatcher, stamp } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { QuestsData } from '@/model/meta/quests/QuestsData';
import type layout from './AchieveQuestsEntryItemView.layout';

/** Whether each goal of a list is reached. */
function goalsOf({ id }: Feature): boolean[] {
  const { achieveData, questsData } = GameData;
  // A feature with an achievement type counts its shown achievements. The others are lists of
  // quests.
  if (AchieveTypeTemplate.getTemplateByFeatureId(id)) {
    return achieveData.getShowAchieveByFeatureId(id).map(({ reached }) => reached);
  }
  // Any id but that of the daily quests falls to the weekly ones here.
  const quests = id === FeatureId.DAILY_QUESTS ? questsData.dailyQuestsList : questsData.weekQuestsList;
  // A quest ready to be handed in counts as done, just like a finished one.
  return QuestsData.filterDailyQuests(quests).map((one) => one.isCompassable() || one.isFinished());
}

export interface AchieveQuestsEntryItemView extends Named<typeof layout> {}

/** The way to a list, and how much of it is done. A tap raises "E_ENTRY" with its feature. */
export class AchieveQuestsEntryItemView extends ListCell<Feature> {
  constructor() {
    super();
    this.createView('AchieveQuestsEntryItemView');
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_ENTRY', this.dataSource));
  }

  protected draw(feature: Feature): void {
    const goals = goalsOf(feature);
    const done = goals.filter(Boolean).length;
    this.name = `entry${feature.id}`;
    // The icon is drawn into the graphics, so the former one has to be cleared or it would show
    // through.
    this.iconBox.graphics.clear();
    drawFeatureIcon(this.iconBox, feature, 0, 0, 72);
    this.nameLabel.text = feature.getTemplate()?.name ?? '';
    // An empty list gives 0 and not the NaN of 0 / 0; 3 of 4 gives 0.75.
    this.doneBar.value = goals.length && done / goals.length;
    this.doneBar.label = `${done}/${goals.length}`;
    showRedDot(this, feature.displayTipNum > 0, this.width - 12, 12);
  }
}
