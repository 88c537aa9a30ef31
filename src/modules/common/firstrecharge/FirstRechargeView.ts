/*
 * Shows the tiers of the first payments one at a time: the partner on the poster, the awards by
 * day, and a button that says what can be done now. The rest hangs on selectTab: select sets it,
 * steps and isPaid read it, and refreshSteps draws list and button from them. Updates of gifts or
 * profile run refreshSteps alone and leave the figure as it is. The mediator calls select for a
 * tapped tab and takes the step to claim from steps.
 */
import {
  type BannerData,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  hover,
  lightButton,
  lightPoster,
  QualityBanner,
  RoleBonesView,
  showRedDot,
  TitleSweep,
} from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { FirstRechargeTemplate } from '@/conf/shop/FirstRechargeTemplate';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { FirstRechargeAward } from '@/model/meta/shop/FirstRechargeAward';
import { AbstractPopup } from '@/view';
import { FirstRechargeAwardView } from './FirstRechargeAwardView';
import type layout from './FirstRechargeView.layout';

/** A heart floats beside her. */
const MATCHMAKER = 41020;
const FIGURE = { x: 324, y: 322, scale: 0.72 };

export interface FirstRechargeView extends Named<typeof layout> {}

/** What the first payments bring: for each tier a partner, and an award a day. */
export class FirstRechargeView extends AbstractPopup {
  readonly tabListData = new ButtonTabDataList(
    FirstRechargeTemplate.getAllTypes().map((tier) => new ButtonTabData(labelOf(tier), tier, 194, 62)),
  );
  selectTab = 0;

  private readonly bonesView = new RoleBonesView();
  private readonly banner = new QualityBanner();
  private buttonLight: Sprite | null = null;

  /** Of the tier that shows. */
  get steps(): FirstRechargeAward[] {
    return GameData.giftData.getFirstRechargeList(this.selectTab);
  }

  get isPaid(): boolean {
    return !!GameData.profile.firstRechargeTimes[this.selectTab];
  }

  override createChildren(): void {
    super.createChildren();
    const { posterBox, bonesView, heart, tabList } = this;
    lightPoster(this, FIGURE.x, 230);
    bonesView.offsetType = 'firstRecharge';
    posterBox.addChild(bonesView).pos(FIGURE.x, FIGURE.y).scale(FIGURE.scale);
    this.bannerBox.addChild(this.banner);
    TitleSweep.over(this.titleLabel);
    heart.skin = AssetsUtil.getFirstRechargeUrl('heart');
    hover(heart, { x: 0, y: 10, ms: 1800 });
    // Has to exist before select runs, because refreshSteps switches it on and off.
    this.buttonLight = lightButton(this.receiveBtn);
    this.awardList.itemRender = FirstRechargeAwardView;
    tabList.itemRender = ButtonTab;
    tabList.array = this.tabListData.itemList;
    GameData.giftData.onUpdate(this, this.refreshSteps);
    GameData.profile.onUpdate(this, this.refreshSteps);
    // Comes last, as it fills the parts set up above. The 0 serves only when the table has no
    // tiers.
    this.select(this.tabListData.itemList[0]?.data ?? 0);
  }

  /**
   * The template of the tier's first award points to the partner, and the partner to the form that
   * is shown. Where a link is missing, banner and heart fall away, but the steps are drawn all the
   * same.
   */
  select(tier: number): void {
    const card = FirstRechargeTemplate.getFirstAwardByType(tier)?.getTemplate();
    const partner = GameConfig.getWarriorTemplate(card?.target ?? 0);
    const form = partner?.getInitFormTemplate();
    // Set before refreshSteps, which reads both steps and payment through it.
    this.selectTab = tier;
    this.tabListData.selectByData(tier);
    this.bonesView.setData(form?.actualAssets ?? '');
    this.banner.setData(partner && form ? bannerOf(partner.name, form) : null);
    this.heart.visible = form?.id === MATCHMAKER;
    this.refreshSteps();
  }

  refreshSteps(): void {
    const { steps, isPaid, receiveBtn } = this;
    const isDue = steps.some((step) => step.available);
    const isOver = steps.every((step) => step.received);
    this.awardList.array = steps;
    // A due award goes first, then the payment. Take a paid tier whose first step is received and
    // whose next is not yet available: isDue and isOver are both false, so the label is 明日再領 and
    // the button is disabled and unlit. For a tier without steps isOver is true, since every holds
    // for an empty list.
    receiveBtn.label = isDue ? '領取' : !isPaid ? '前往儲值' : isOver ? '已全部領取' : '明日再領';
    receiveBtn.disabled = isPaid && !isDue;
    this.buttonLight!.visible = !receiveBtn.disabled;
    showRedDot(receiveBtn, isDue);
    // Each tab is asked about its own tier, so an award waiting behind another tab is marked too.
    for (const tab of this.tabListData.itemList) {
      tab.setTipNum(GameData.giftData.hasAvailableFirstRecharge(tab.data) ? 1 : 0);
    }
  }
}

function labelOf(tier: number): string {
  // The first row speaks for the whole tier, which therefore needs at least one. A sum of 300
  // gives 累儲300NT$, and 0 gives 任意儲值.
  const { money } = GameConfig.getGroup('firstRecharge', 'type', tier)[0];
  return money ? `累儲${money}NT$` : '任意儲值';
}

const bannerOf = (name: string, form: WarriorFormTemplate): BannerData => ({
  name,
  color: form.initColor,
  element: form.elementType,
  stars: { lit: form.getStarLevelTemplate().star },
  legend: form.initGrade > 0,
});
