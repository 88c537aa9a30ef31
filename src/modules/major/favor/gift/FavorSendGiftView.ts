import {
  BubbleView,
  describeForm,
  ExpBar,
  ItemView_40_36,
  Showcase,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { type Goods, TipsView } from '@/core/ui';
import { Dispatcher, Ease, Point, type Sprite, Tween, View } from '@/engine';
import { FavorNpc } from '@/model/meta/favor/FavorNpc';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { follow } from '@/model/meta/Updater';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { CreditGauge } from '../CreditGauge';
import { drawHeart } from '../drawHeart';
import { FavorGift } from './FavorGift';
import { FavorGiftView } from './FavorGiftView';
import { FavorNpcPropertyView } from './FavorNpcPropertyView';
import type layout from './FavorSendGiftView.layout';

const GIFTS = 347;
const [FILL, CANCEL] = ['一鍵選擇', '取消選擇'];
const STEP_MS = 200;
const PAGE_MS = 240;
const HEART = 68;
/** Where the bubble points beside the partner's head, seen from his feet, and how he stands in his picture. */
const BUBBLE = { x: 96, y: -600 };
const FIGURE = { foot: 48, height: 760, largest: 1.1 };
const BUBBLE_MS = 320;
const REPLY_MS = 3000;

export interface FavorSendGiftView extends Named<typeof layout> {}

/** A partner, the favour that he has for the player, and the gifts to raise it. Raises "SWITCH_FAVOR_NPC" with the next one. */
export class FavorSendGiftView extends View {
  giftArray: FavorGift[] = [];
  /** While news of a new level is to be read, the credit that it has brought waits. */
  holdsCredit = false;
  private readonly favorNpcList = GameData.favorData.getUnlockFavorNpcList();
  private readonly showcase: Showcase<FavorNpc>;
  private readonly bar: ExpBar;
  private readonly gauge: CreditGauge;
  private readonly bubble = new BubbleView(230, 20);
  private readonly property: TooltipProxy;
  private suppleFeature: Feature | null = null;
  private suppleCd: Cd | null = null;
  /** Whose gifts are picked, and how he stood with the player then. */
  private standing = '';
  /** On their way to him. */
  private given: Goods[] = [];

  constructor(public favorNpc: FavorNpc) {
    super();
    this.createView('FavorSendGiftView');
    const { giftList, likeList, barView } = this;
    const describe = (npc: FavorNpc) => describeForm(npc.getWarrior().getForm());
    this.showcase = this.showBox.addChild(new Showcase({ describe, scenery: false, offsetType: 'favor' }));
    this.showcase.on('E_SWITCH', this, this.onSwitchFavorNpc);
    this.showBox.addChild(this.bubble).mouseEnabled = false;
    const need = (level: number) => this.favorNpc.getFavorNumByTemplate(level + 1);
    this.bar = barView.addChild(new ExpBar({ need, width: barView.width, levelMs: STEP_MS, topText: '已滿級' }));
    this.bar.on('EXP_LEVEL', this, this.drawLevel);
    this.gauge = this.heartBg.addChild(new CreditGauge());
    this.property = new TooltipProxy(this.propertyBtn, this.favorNpc, FavorNpcPropertyView);
    likeList.itemRender = ItemView_40_36;
    giftList.itemRender = FavorGiftView;
    this.on('ADD_NUM', this, this.onAddGift);
    this.on('SUB_NUM', this, this.onSubGift);
    this.fillBtn.on('click', this, this.onFill);
    this.giftLeftBtn.on('click', this, this.onSwitchGiftList, [-1]);
    this.giftRightBtn.on('click', this, this.onSwitchGiftList, [1]);
    follow(this, GameData.featureData.getFeature(FeatureId.FAVOR_CREDIT), this.drawCreditBtn);
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.onBag);
    this.showcase.setData(this.favorNpcList, favorNpc);
    this.setFavorNpcData(favorNpc);
    this.refreshSupple();
  }

  /** Shows a partner, with nothing picked for him. */
  setFavorNpcData(npc: FavorNpc): void {
    this.favorNpc.offFlagChange(this, this.onUpdate);
    this.favorNpc = npc;
    this.given = [];
    npc.onFlagChange(this, this.onUpdate);
    follow(this, npc, this.onUpdate);
    this.property.toolTipData = npc;
    this.hideBubble();
    this.onUpdate();
  }

  /** The partner has got his gifts, and answers. */
  onSendSucc(text = ''): void {
    const { sendDialogues } = this.favorNpc.getFavorNpcTemplate();
    const reply = text.trim() || sendDialogues[DataUtil.random(0, sendDialogues.length - 1)];
    this.onUpdate();
    if (!reply) return;
    const { bubble, showBox } = this;
    this.hideBubble();
    const feet = showBox.height - FIGURE.foot;
    const scale = Math.min(FIGURE.largest, feet / FIGURE.height);
    bubble.pos(showBox.width / 2 + BUBBLE.x * scale, feet + BUBBLE.y * scale).draw(reply);
    Tween.from(bubble, { scaleX: 0, scaleY: 0 }, SpeedUtil.transformTime(BUBBLE_MS), Ease.backOut);
    bubble.timerOnce(REPLY_MS, this, this.hideBubble);
  }

  /** New levels have earned so much credit. */
  updateLater(amount: number): void {
    const { x, y } = this.btnCredit.localToGlobal(new Point(-8, this.btnCredit.height), true);
    const text = GameResource.fill('{0}+{1}', GameData.creditData.item.getTemplate().name, amount);
    TipsView.showFadeTip(text, x, y, {
      size: 22,
      color: '#71FF45',
      halign: 'right',
      distanceTime: 800,
      fadeOutDelay: 500,
    });
    this.holdsCredit = false;
    this.drawCreditBtn();
  }

  drawCreditBtn(): void {
    if (!this.holdsCredit) this.gauge.refresh();
    showRedDot(this.btnCredit, GameData.featureData.getFeature(FeatureId.FAVOR_CREDIT).displayTipNum > 0);
  }

  /** He comes up above the talk, and would stand dimmed behind himself. */
  giveStageTo(talk: Sprite): void {
    this.showcase.visible = false;
    talk.once('undisplay', this, () => {
      this.showcase.visible = true;
    });
  }

  /** Where dishes can be given, too, and how many of them still bring something today. */
  setSupple(feature: Feature, cd: Cd): void {
    this.suppleFeature = feature;
    this.suppleCd = cd;
    follow(this, [feature, cd], this.refreshSupple);
    this.refreshSupple();
  }

  refreshSupple(): void {
    const { suppleFeature: feature, suppleCd: cd, supplementBtn, supplementView } = this;
    const count = cd?.getValue() ?? 0;
    supplementBtn.visible = !!feature?.open;
    supplementView.visible = supplementBtn.visible && !!cd;
    showRedDot(supplementBtn, !!feature && feature.displayTipNum > 0);
    const text = GameResource.fill('今日可獲獎勵份數：<{0}>{1}份<#n>', count > 0 ? '#71FF45' : '#FF4A4A', count);
    writeIn(this.supplementText, text, { on: 'dark', align: 'center' });
  }

  /** What has been picked. */
  get picked(): FavorGift[] {
    return this.giftArray.filter(({ num }) => num > 0);
  }

  /** All that is picked, for the way to him. */
  give(): Goods[] {
    this.given = this.picked.map(({ item, num }) => ({ id: item.id, num }));
    return this.given;
  }

  /** What was picked stays as long as he hasn't got it, also when the line breaks or he gets something else. */
  private onUpdate(): void {
    this.callLater(this, this.redraw);
  }

  private redraw(): void {
    const { standing, picked, given } = this;
    this.refresh();
    const hasGot = this.standing !== standing;
    if (hasGot) this.given = [];
    if (hasGot && !given.length) return;
    for (const gift of this.giftArray) {
      const { id, num } = gift.item;
      const before = picked.find(({ item }) => item.id === id)?.num ?? 0;
      const got = (hasGot && given.find((one) => one.id === id)?.num) || 0;
      gift.num = Math.min(Math.max(0, before - got), num);
      gift.update();
    }
    if (this.picked.length) this.showPicked(0);
  }

  /** A gift may come that isn't in the list yet, and what he has got may leave the bag only after his thanks. */
  private onBag(): void {
    const listed = this.giftArray.map(({ item }) => item);
    const held = giftsInBag();
    const isSpent = !(this.picked.length && this.given.length) && held.length < listed.length;
    if (isSpent || held.some((item) => !listed.includes(item))) this.onUpdate();
  }

  /** Shows him as he is, with nothing picked. */
  private refresh(): void {
    const { favorNpc: npc, giftList, bar } = this;
    this.standing = [npc.templateId, npc.favorLevel, npc.favorNum].join();
    const { likeGifts } = npc.getFavorNpcTemplate();
    const isLiked = ({ item }: FavorGift) => Number(likeGifts.includes(item.templateId));
    this.giftArray = giftsInBag()
      .map((item) => new FavorGift(item))
      .sort((a, b) => isLiked(b) - isLiked(a) || a.getFavorNum() - b.getFavorNum());
    giftList.array = this.giftArray;
    this.showcase.redraw();
    bar.showReal(npc.favorLevel, npc.favorNum);
    bar.show(npc.favorLevel, npc.favorNum);
    this.drawLevel(npc.favorLevel);
    this.drawPage();
    this.drawButtons();
    this.drawCreditBtn();
  }

  private drawPage(): void {
    const { favorNpc: npc, likeList, likeBg } = this;
    const next = npc.getNextLevelTemplate();
    const { likeGifts } = npc.getFavorNpcTemplate();
    this.emptyView.visible = !this.giftArray.length;
    likeList.array = likeGifts.map((id) => GameData.itemData.getDefaultItem(id).getTemplate());
    likeBg.width = likeList.x + likeGifts.length * likeList.cellWidth;
    showRedDot(this.awardBtn, npc.hasFlag(FavorNpc.FLAG_AWARD));
    showRedDot(this.talkBtn, npc.hasFlag(FavorNpc.FLAG_TALK));
    writeIn(this.additionView, next ? rewardText(next) : '已滿級', { size: 22 });
  }

  /** The level that the bar has come to, on the way to what the player has picked. */
  private drawLevel(level: number): void {
    const { graphics } = this.heartView;
    graphics.clear();
    drawHeart(graphics, level, HEART);
    this.levelLabel.text = this.favorNpc.getLevelTemplate(level)?.name ?? '';
  }

  private drawButtons(): void {
    const { giftArray, picked, fillBtn, affirmBtn, giftLeftBtn, giftRightBtn } = this;
    const isEmpty = !giftArray.length;
    fillBtn.label = picked.length ? CANCEL : FILL;
    affirmBtn.disabled = !picked.length;
    fillBtn.disabled = giftLeftBtn.disabled = giftRightBtn.disabled = isEmpty;
  }

  private onSwitchFavorNpc(npc: FavorNpc): void {
    this.setFavorNpcData(npc);
    Dispatcher.dispatch(this, 'SWITCH_FAVOR_NPC', npc);
  }

  private onSwitchGiftList(direction: 1 | -1): void {
    const { hScrollBar, cellWidth } = this.giftList;
    if (!hScrollBar) return;
    const place = hScrollBar.value / cellWidth;
    const next = direction > 0 ? Math.floor(place) + 1 : Math.ceil(place) - 1;
    hScrollBar.tweenTo(next * cellWidth, SpeedUtil.transformTime(PAGE_MS));
  }

  /** Where the favour would stand with all that has been picked. */
  private get preview(): { level: number; num: number } {
    const { favorNpc: npc } = this;
    let level = npc.favorLevel;
    let num = this.picked.reduce((sum, gift) => sum + gift.num * gift.getFavorNum(), npc.favorNum);
    for (let need = npc.getFavorNumByTemplate(level + 1); need && num >= need; ) {
      num -= need;
      level++;
      need = npc.getFavorNumByTemplate(level + 1);
    }
    return { level, num: npc.getLevelTemplate(level + 1) ? num : 0 };
  }

  /** Picks in the list's order until the next level is reached, or lays everything back. */
  private onFill(): void {
    const { favorNpc: npc, giftArray } = this;
    const next = npc.getNextLevelTemplate();
    if (!next) {
      TipsView.showAlert('好感度已達到最高級');
      return;
    }
    if (this.picked.length) {
      this.refresh();
      return;
    }
    let target = npc.favorNum;
    for (const gift of giftArray) {
      if (target >= next.favorNum) break;
      const missing = Math.ceil((next.favorNum - target) / gift.getFavorNum());
      gift.num = Math.min(gift.item.num, missing);
      target += gift.num * gift.getFavorNum();
      gift.update();
    }
    if (target === npc.favorNum) TipsView.showAlert('暫無贈送的禮物');
    else this.showPicked(target - npc.favorNum);
  }

  private onAddGift(gift: FavorGift): void {
    const { favorNpc: npc } = this;
    if (npc.getNextLevelTemplate() && gift.num >= gift.item.num) TipsView.showAlert('已全部選擇');
    else if (!npc.getLevelTemplate(this.preview.level + 1)) TipsView.showAlert('好感度已達到最高級');
    else {
      gift.num++;
      gift.update();
      this.showPicked(gift.getFavorNum());
    }
  }

  private onSubGift(gift: FavorGift): void {
    if (!gift.num) return;
    gift.num--;
    gift.update();
    this.showPicked(0);
  }

  /** `added`: what the last pick is worth. */
  private showPicked(added: number): void {
    const { level, num } = this.preview;
    this.bar.runTo(level, num);
    this.drawButtons();
    if (!added) return;
    const { x, y } = this.heartView.localToGlobal(new Point(HEART / 2, 0), true);
    TipsView.showFadeTip(`+${added}`, x, y, { size: 26, color: '#71FF45' });
  }

  private hideBubble(): void {
    this.bubble.clearTimer(this, this.hideBubble);
    Tween.clearAll(this.bubble);
    this.bubble.scale(1).clear();
  }
}

const giftsInBag = () => GameData.itemData.getItemPack(PROPS).getItemListByCategory(GIFTS);

function rewardText(next: { creditExp: number }): string {
  const { SECONDARR_PROP_LV_LIST: keys } = PropertyConstants;
  const [[key, value] = ['', 0]] = Object.entries(PropertyConstants.pick(next, keys));
  const { name } = GameData.creditData.item.getTemplate();
  const title = PropertyConstants.getTitle(key);
  return GameResource.fill('下一等級獎勵：<#o>{0}+{1}，{2}+{3}<#n>', title, value, name, next.creditExp);
}
