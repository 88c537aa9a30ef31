import { type AttrLine, AttrRows, ResultPopup } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureTemplate } from '@/conf/feature/FeatureTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { STAMINA } from '@/conf/goods';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { WarriorContext } from '@/model/meta/warrior/WarriorContext';
import { GameResource } from '@/utils/GameResource';
import { MajorUpgradeFeaturePreviewItem, PREVIEW_WIDTH } from './MajorUpgradeFeaturePreviewItem';
import type layout from './MajorUpgradeView.layout';

const ROWS = { x: 56, y: 180 };
const FOOT = 30;
/** What the quest or the fight has brought is read first, where the panel will stand. */
const NEWS_MS = 1300;

export interface MajorUpgradeView extends Named<typeof layout> {}

/** The protagonist's level before and after, what it has brought him, and what opens next. */
export class MajorUpgradeView extends ResultPopup {
  constructor(readonly data: WarriorContext) {
    super({ title: '主角升級', earlyTap: 'ignore', count: data.countDown > 0 ? 'afterContent' : 'off' });
    // The scene stays bright while the news is read.
    this.modalAlpha = 0;
  }

  override createChildren(): void {
    super.createChildren();
    const { content, previewList, previewView, data } = this;
    this.oldLabel.text = GameUtil.getShowLevel(data.oldLevel);
    this.newLabel.text = GameUtil.getShowLevel(data.newLevel);
    const rows = content.addChild(new AttrRows()).pos(ROWS.x, ROWS.y);
    rows.setData([...attributeLines(data), staminaLine(data)]);

    const previews = FeatureTemplate.getFeaturePreviewArray(data.newLevel);
    previewView.visible = previews.length > 0;
    if (!previews.length) content.height = previewView.y + FOOT;
    previewList.itemRender = MajorUpgradeFeaturePreviewItem;
    previewList.width = Math.min(previews.length, 2) * PREVIEW_WIDTH;
    previewList.array = previews;
  }

  protected override openWithPictures(): void {
    this.alpha = 0;
    this.timerOnce(NEWS_MS, this, () => super.openWithPictures());
  }

  protected override startOpening(): void {
    this.alpha = 1;
    this.darken();
    super.startOpening();
  }
}

function attributeLines({ warrior, oldLevel, newLevel }: WarriorContext): AttrLine[] {
  const form = warrior.getForm();
  return PropertyConstants.WUWEI_PROP_LIST.map((key) => ({
    name: GameConfig.getWarriorMainAttrTemplate(key)?.name ?? '',
    value: form.getWuweiProperty(key, oldLevel),
    next: form.getWuweiProperty(key, newLevel),
  }));
}

function staminaLine({ oldLevel, newLevel, oldLevelStrengthen }: WarriorContext): AttrLine {
  let stamina = oldLevelStrengthen;
  for (let level = oldLevel + 1; level <= newLevel; level++) {
    stamina += GameConfig.getWarriorLevelTemplate(level)?.strengthen ?? 0;
  }
  const limitAt = (level: number) => GameConfig.getWarriorLevelTemplate(level)?.strengthenMax ?? 0;
  const max = GameData.profile.getCd(CounterId.STAMINA).getMax();
  return {
    name: GameConfig.getItemTemplate(STAMINA)?.name ?? '',
    value: GameResource.fill('{0}/{1}', oldLevelStrengthen, max - limitAt(newLevel) + limitAt(oldLevel)),
    next: GameResource.fill('{0}/{1}', stamina, max),
  };
}
