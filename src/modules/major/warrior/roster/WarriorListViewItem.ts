/*
 * Draws one hero's card for the roster. `describe` supplies the face that the base card shows, and
 * `drawMore` adds what depends on recruitment: a bar of fragments before it, and level, stars and
 * perhaps a tag after it. A tap merely raises an event, so the listener decides what follows.
 */
import { type CardFace, HeroCard } from '@/component';
import { drawFragmentBar } from '@/component/warrior/drawFragmentBar';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorFeatureData } from '@/model/meta/warrior/WarriorFeatureData';

/**
 * Kept free on both sides of the bar: on a card 166 wide, 166 - 2 * 14 leaves 138 for it.
 */
const BAR_MARGIN = 14;

/** A hero's card in the roster. A tap raises "E_WARRIOR_CLICK" with him. */
export class WarriorListViewItem extends HeroCard<Warrior> {
  constructor() {
    super(166, 284);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'E_WARRIOR_CLICK', this.dataSource);
  }

  protected describe(warrior: Warrior): CardFace {
    // Whoever can be recruited already looks owned, and his red dot calls for the recruiting. Once
    // recruited, he has one only for a tip in his tabs.
    const canRecruit = warrior.canRecruit();
    return {
      form: warrior.getForm(),
      picture: AssetsUtil.getWarriorPhoto(warrior.getBodyAssets()),
      name: warrior.isMajor() ? GameData.profile.name : warrior.template.name,
      isOwned: warrior.recruited || canRecruit,
      hasRedDot: warrior.recruited ? hasTabWithTip(warrior) : canRecruit,
    };
  }

  protected drawMore(warrior: Warrior): void {
    this.name = `warrior${warrior.templateId}`;
    this.pays = warrior.canRecruit();
    if (!warrior.recruited) {
      const place = { x: BAR_MARGIN, y: this.height - 40, width: this.width - 2 * BAR_MARGIN };
      drawFragmentBar(this.textView.graphics, place, warrior.getForm().getFragments(), '可招募');
      // Level, stars and tag are for recruited heroes only.
      return;
    }
    this.drawCorner(GameUtil.getShowLevel(warrior.level));
    this.drawStars(warrior.getForm());
    if (warrior.hasFlag(Warrior.FLAG_DEPLOYED)) this.drawTag('上陣');
  }
}

/** His card has a red dot when one of the tabs in his frame has. */
const hasTabWithTip = (warrior: Warrior) =>
  GameData.featureData
    .getFeature(FeatureId.WARRIORS)
    .openChildren.some((tab) => new WarriorFeatureData(tab, warrior).hasTip());
