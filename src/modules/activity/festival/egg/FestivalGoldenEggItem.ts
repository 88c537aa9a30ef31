import { EffectView, ItemContext, ItemView, ItemViewWithTex, Rays } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { gold, ink } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { type Callback, Dispatcher, Ease, Image, runCallback, Sprite, Tween, View } from '@/engine';
import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';

const BREAK = 'egg_bomb_1';
export const EGG = { width: 180, height: 220 };
const COST = { onlyShowNeed: true, bgTex: skinUrl('veil'), borderColor: ink[900] };
const MIDDLE = { x: EGG.width / 2, y: 124 };
const AWARD = { size: 104, y: 60, rises: 15 };
/** In degrees. It falls faster with each tick. */
const SWING = { from: 40, until: -20, step: 6 };
/** In ms. They are those of the eggs at the server's pace, and don't follow the game's rate. */
const [FADE, WAIT, SLIDE, RENEW, GLOW] = [200, 200, 300, 300, 800];

/** One of the three eggs: whole, broken with what it held, or on its way to a new one. Raises "E_GOLDEN_EGG_OPEN" with its index. */
export class FestivalGoldenEggItem extends View {
  isOpen = false;
  /** Something of it moves. */
  lock = false;
  private award: AwardItem | null = null;
  private rate = 0;
  private complete: Callback = null;
  private hammerRotaOff = 0;

  private readonly lightBg = this.addChild(new Sprite());
  private readonly shell = this.addChild(new Image('ui/festival/egg_shell.png'));
  private readonly debris = this.addChild(new Image('ui/festival/egg_debris.png'));
  private readonly egg = this.addChild(new Image());
  private readonly costView = this.addChild(new ItemViewWithTex(new ItemContext(COST)));
  private readonly itemView = this.addChild(new ItemView(AWARD.size, 96));
  private readonly eggLight = this.addChild(new Image('ui/festival/egg_glow.png'));
  private readonly effectLayer = this.addChild(new Sprite());
  private readonly hammer = this.addChild(new Image('ui/festival/egg_hammer.png'));

  constructor(readonly index: number) {
    super();
    const { width, height } = EGG;
    this.name = `egg${index}`;
    this.size(width, height);
    this.lightBg.pos(MIDDLE.x, MIDDLE.y).addChild(new Rays(300, gold[100]));
    this.eggLight.size(260, 260).pivot(130, 130).pos(MIDDLE.x, MIDDLE.y);
    this.hammer
      .size(130, 130)
      .pivot(112, 112)
      .pos(width + 26, 96);
    this.itemView.x = (width - AWARD.size) / 2;
    this.hammer.visible = this.eggLight.visible = false;
    this.pays = true;
    this.on('click', this, () => this.isOpen || this.lock || Dispatcher.dispatch(this, 'E_GOLDEN_EGG_OPEN', index));
  }

  /** A whole egg of this stage. The special one costs nothing. */
  setData(stage: GoldenEggStage | null, isSpecial: boolean): void {
    this.isOpen = this.lock = false;
    this.award = this.complete = null;
    this.egg.skin = `ui/festival/${isSpecial ? 'special_egg' : 'golden_egg'}.png`;
    this.egg.visible = true;
    this.costView.visible = !!stage && !isSpecial && !stage.specialOpen;
    this.costView.dataSource = stage && ConsumeItem.createBy(GoldenEggStage.HAMMER, stage.consumeNum);
    this.costView.pos((EGG.width - this.costView.contentWidth) / 2, EGG.height + 8);
    for (const part of [this.lightBg, this.shell, this.debris, this.itemView]) part.visible = false;
    for (const part of [this.lightBg, this.shell, this.debris, this.itemView, this.costView]) part.alpha = 1;
  }

  /** Breaks the egg: the one that was tapped by the hammer. `rate` shows when it is above 1. */
  showBoom(award: AwardItem, rate = 0, isShowHammer = false, complete: Callback = null): void {
    Object.assign(this, { award, rate, complete, lock: true });
    if (!isShowHammer) {
      this.draw();
      return;
    }
    this.hammer.rotation = SWING.from;
    this.hammer.visible = true;
    this.hammerRotaOff = 0;
    this.frameLoop(1, this, this.onHammer);
  }

  /** A new egg stands in its place. `lightComplete` runs when the old one is gone. */
  refreshEggNewView(lightComplete: () => void): void {
    const { eggLight } = this;
    eggLight.alpha = 0;
    eggLight.scale(1);
    eggLight.visible = true;
    for (const part of [this.lightBg, this.shell, this.debris, this.costView, this.itemView]) {
      Tween.to(part, { alpha: 0 }, RENEW, Ease.sineIn);
    }
    Tween.to(eggLight, { alpha: 1 }, RENEW, Ease.sineIn, () => {
      lightComplete();
      Tween.to(eggLight, { scaleX: 1.5, scaleY: 1.5, alpha: 0 }, GLOW, Ease.sineIn, () => {
        eggLight.visible = false;
      });
    });
  }

  private onHammer(): void {
    const { hammer } = this;
    hammer.rotation -= SWING.step + this.hammerRotaOff++;
    if (hammer.rotation > SWING.until) return;
    hammer.visible = false;
    this.clearTimer(this, this.onHammer);
    if (GameData.festivalData.eggs.goldenEggSkip) this.showRate();
    this.draw();
  }

  private draw(): void {
    this.isOpen = true;
    if (GameData.festivalData.eggs.goldenEggSkip) {
      this.showBreakImg();
      this.showItemView();
      return;
    }
    const key = GameConfig.getEffectTemplate(BREAK)?.key ?? 0;
    const onFrame = (frame: number) => frame >= key && this.showBreakImg();
    const clip = this.effectLayer.addChild(EffectView.create()).pos(MIDDLE.x, MIDDLE.y);
    clip.setData(BREAK, true, false, null, onFrame, () => {
      this.showBreakImg();
      this.showItemView();
    });
  }

  private showBreakImg(): void {
    if (!this.egg.visible) return;
    this.egg.visible = this.costView.visible = false;
    this.shell.visible = this.debris.visible = true;
    Dispatcher.dispatch(this, 'E_SHOW_WHITE', this.index);
  }

  private showItemView(): void {
    const { itemView, lightBg } = this;
    this.showRate();
    itemView.dataSource = this.award;
    itemView.alpha = lightBg.alpha = 0;
    itemView.visible = lightBg.visible = true;
    itemView.y = AWARD.y + AWARD.rises;
    Tween.to(lightBg, { alpha: 1 }, FADE, Ease.sineInOut);
    Tween.to(itemView, { alpha: 1 }, FADE, Ease.sineInOut, () =>
      Tween.to(itemView, { y: AWARD.y }, SLIDE, Ease.sineInOut, () => runCallback(this.complete), WAIT - FADE),
    );
  }

  private showRate(): void {
    if (this.rate > 1) TipsView.showCr(this.rate);
    this.rate = 0;
  }
}
