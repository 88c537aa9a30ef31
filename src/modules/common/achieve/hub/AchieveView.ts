import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { AbstractFullPopup } from '@/view';
import { AchieveAwardButton } from '../AchieveAwardButton';
import { getEntries } from '../entries';
import { AchieveFeatureButton } from './AchieveFeatureButton';
import { AchieveLimitStrip } from './AchieveLimitStrip';
import { AchievePond } from './AchievePond';
import { AchieveQuestsEntryItemView } from './AchieveQuestsEntryItemView';
import { AchieveQuestsItemView, lockOf, usesLeft } from './AchieveQuestsItemView';
import { AchieveSnowfall } from './AchieveSnow';
import type layout from './AchieveView.layout';

/** They come by id; those with uses left go first, and those of closed features last. */
const rankOf = (cd: Cd) => (lockOf(cd) ? 2 : usesLeft(cd) > 0 ? 0 : 1);
const sortCounters = (a: Cd, b: Cd) => rankOf(a) - rankOf(b);

export interface AchieveView extends Named<typeof layout> {}

/** The hub of all that the player can pursue beside the story. */
export class AchieveView extends AbstractFullPopup {
  readonly awardBtn = new AchieveAwardButton();
  readonly chapterBtn = new AchieveFeatureButton(GameData.featureData.getFeature(FeatureId.CHAPTERS), 'chapterBtn');
  readonly fairySoundBtn = new AchieveFeatureButton(
    GameData.featureData.getFeature(FeatureId.FAIRY_SOUNDS),
    'fairySoundBtn',
  );
  readonly strip = new AchieveLimitStrip();

  override createChildren(): void {
    super.createChildren();
    this.pondBox.addChild(new AchievePond());
    this.snowBox.addChild(new AchieveSnowfall());
    this.awardBox.addChild(this.awardBtn);
    this.stripBox.addChild(this.strip);
    this.featureBox.addChildren(this.chapterBtn, this.fairySoundBtn.pos(100, 0));
    this.entryList.itemRender = AchieveQuestsEntryItemView;
    this.cdList.itemRender = AchieveQuestsItemView;
    new ListEntrance(this.entryList, 'wave');
    GameData.achieveData.onUpdate(this, this.draw);
  }

  draw(): void {
    this.drawLimit();
    this.drawLists();
    this.drawLevel();
  }

  drawLists(): void {
    this.entryList.array = getEntries();
    this.cdList.array = GameData.profile.getShowCds().sort(sortCounters);
  }

  drawLevel(): void {
    const { achieveLevel: level, achieveExp: exp } = GameData.profile.commonData;
    const next = GameConfig.getAchieveLevelTemplate(level + 1);
    const need = (next ?? GameConfig.getAchieveLevelTemplate(level))?.exp ?? 0;
    this.levelLabel.text = String(level);
    this.expBar.value = need ? Math.min(1, exp / need) : 1;
    this.expBar.label = next ? `${exp}/${need}` : '已滿級';
    this.awardBtn.refresh();
  }

  /** One that has begun anew joins the strip; otherwise that stays where the player has turned it. */
  onCheckLimitRed(): void {
    const { list } = this.strip.ring;
    if (GameData.achieveData.getRunningLimitAchieve().some((achieve) => !list.includes(achieve))) this.drawLimit();
    else this.strip.onCheckLimitRed();
  }

  refreshLimit(achieve: Achieve): void {
    this.strip.refreshLimit(achieve);
    this.placeLevel();
  }

  private drawLimit(): void {
    this.strip.setData(GameData.achieveData.getRunningLimitAchieve());
    this.placeLevel();
  }

  /** Without the strip the level takes its place. */
  private placeLevel(): void {
    const { levelBox, upperBox, strip } = this;
    this.stripBox.visible = strip.visible;
    levelBox.y = strip.visible ? 0 : upperBox.height - levelBox.height;
  }
}
