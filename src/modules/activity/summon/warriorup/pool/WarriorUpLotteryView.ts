import { CountDownView, CurrencyView, Sparkles, showRedDot, TitleSweep, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { PROPS } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { DrawCostView } from '../../DrawCostView';
import { FeaturedHero } from '../../FeaturedHero';
import { heroOf } from '../targets';
import type layout from './WarriorUpLotteryView.layout';

const STAND = { x: 360, y: 806, scale: 0.84, banner: [26, 250, 0.86] as [number, number, number] };
/** Stands there until a hero is chosen. */
const NOBODY = { font: 'title', size: 220, color: ink[700], align: 'center', valign: 'middle' } as const;
const LIGHTS = { x: 60, y: 180, width: 600, height: 560, number: 20 };

export interface WarriorUpLotteryView extends Named<typeof layout> {}

/** The pool of a theme, with the hero whom the player draws for. A tap on him raises "E_PREVIEW" with his form. */
export class WarriorUpLotteryView extends AbstractFullPopup {
  readonly hero = new FeaturedHero('warriorUpLottery', STAND);
  private readonly nobody = new Sprite();
  private readonly oneCost = new DrawCostView();
  private readonly tenCost = new DrawCostView();
  private readonly currencyView = new CurrencyView();
  private readonly head = new WarriorView(104, 96, false);
  private readonly timeView = Object.assign(new CountDownView(), { anchorX: 0 });

  constructor(readonly upType: WarriorUpType) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { upType, head } = this;
    const { countCd, freeCd } = upType.getLotteryTemplate();
    this.bg.skin = AssetsUtil.getUIBgUrl(`warriorup/lotery_bg_${upType.templateId}.jpg`);
    this.nobody.graphics.fillText('？', STAND.x, STAND.y - 335, NOBODY);
    this.nobody.alpha = 0.7;
    this.sceneBox.addChildren(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }), this.nobody, this.hero);
    this.oneCostBox.addChild(this.oneCost);
    this.tenCostBox.addChild(this.tenCost);
    this.currencyBox.addChild(this.currencyView);
    this.timeSp.addChild(this.timeView);
    this.itemBg.addChild(head).mouseEnabled = false;
    TitleSweep.over(this.titleLabel);
    const stopTime = upType.getActivity()?.stopTime ?? 0;
    this.timeView.setData(stopTime, '剩餘時間：<#qg>{0}<#n>', null, null, skinUrl('veil'), { color: onDark.text });
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.draw);
    for (const id of [countCd, freeCd]) GameData.profile.getCd(id).onUpdate(this, this.draw);
    follow(this, upType, this.onUpdate);
    this.onUpdate();
  }

  private onUpdate(): void {
    const { hero, head, upType } = this;
    const form = heroOf(upType.target);
    if (form !== hero.form) hero.show(form);
    head.dataSource = form?.template ?? null;
    this.chooseBtn.visible = !form;
    this.replaceBox.visible = !!form && upType.getTypeInfoList().length > 1;
    this.draw();
  }

  /** What a draw costs now, and how many are left today. */
  private draw(): void {
    const { upType, oneBtn, tenBtn } = this;
    const { profile, itemData } = GameData;
    const { consume, countCd, freeCd } = upType.getLotteryTemplate();
    if (!consume) return;
    const isFree = freeCd > 0 && profile.getCd(freeCd).getValue() > 0;
    const left = profile.getCd(countCd).getValue();
    const costOf = (count: number) => ConsumeItem.createBy(consume.id, consume.num * count);
    this.currencyView.itemId = consume.id;
    this.oneCost.setCost(isFree ? null : costOf(1));
    this.tenCost.setCost(costOf(TEN));
    const name = this.hero.form?.template.name;
    this.nobody.visible = !name;
    // A tap on them asks for the hero first.
    oneBtn.gray = tenBtn.gray = !name;
    showRedDot(oneBtn, !!name && isFree && left > 0);
    showRedDot(tenBtn, !!name && left >= TEN && itemData.checkItemIsEnough(consume.id, consume.num * TEN));
    const headline = name ? GameResource.fill('機率提升　<#o>{0}<#n>', name) : '選定夥伴，即可召喚';
    const counts = GameResource.fill('今日剩餘<#c>{0}<#n>次　本期已召喚{1}次', left, upType.lotteryCount);
    writeIn(this.sureBox, headline, { font: 'title', size: 32, align: 'center' });
    writeIn(this.restBox, counts, { color: onPaper.soft, align: 'center' });
  }
}
