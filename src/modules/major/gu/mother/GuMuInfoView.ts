import { Sparkles, showRedDot, TooltipProxy, writeIn } from '@/component';
import { FIGURE, ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { measureTextWidth, type Rect, type Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { motherFigure } from '../describeGu';
import { GuMuBornInfoViewMediator } from './breed/GuMuBornInfoViewMediator';
import type layout from './GuMuInfoView.layout';
import { GuMuMoodTooltip } from './GuMuMoodTooltip';

const GUIDE_BREED = 25204;
/** Above the paper, on her bed: her shadow ends below its rim. */
const FEET = 10;
const LIGHTS = { x: -300, y: -620, width: 600, height: 560, number: 14 };

export interface GuMuInfoView extends Named<typeof layout> {}

/** The gu mother while she breeds with nobody. */
export class GuMuInfoView extends View implements GuideClient {
  private readonly figure = new ShowcaseFigure();
  private feature: Feature | null = null;
  guMu: GuMu | null = null;

  /** What opens at once: 1 the breeding list, 2 the rumours. */
  constructor(public childType = 0) {
    super();
  }

  override createChildren(): void {
    this.createView('GuMuInfoView');
    const { bodyBox, figure } = this;
    figure.bonesView.offsetType = 'guInfo';
    bodyBox.addChildren(figure, Sparkles.lighten(LIGHTS));
    new TooltipProxy(this.moodTipBtn, GameData.guData.guMu, GuMuMoodTooltip);
    GameData.profile.getCd(CounterId.GU_BREEDINGS).onUpdate(this, this.drawDots);
  }

  setGuMu(guMu: GuMu | null): void {
    this.guMu = guMu;
    follow(this, guMu, this.draw);
    if (guMu) this.draw();
  }

  /** Its dots stand on the rumours' button. */
  setFeature(feature: Feature | null): void {
    this.feature = feature;
    follow(this, feature, this.drawDots);
    this.drawDots();
  }

  layout(): void {
    if (!this.paperBox) return;
    const room = this.paperBox.y - 160;
    this.bodyBox.y = this.paperBox.y - FEET;
    this.bodyBox.scale(Math.min(1, room / FIGURE.height));
  }

  override changeSize(): void {
    super.changeSize();
    this.layout();
  }

  getGuideList(): number[] {
    return [GUIDE_BREED];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    if (id !== GUIDE_BREED || !this.visible || !this.guMu || this.guMu.matchCount > 0) return null;
    if (GameData.profile.getCd(CounterId.GU_BREEDINGS).getValue() <= 0 || Facade.hasMediator(GuMuBornInfoViewMediator))
      return null;
    return this.bornBtn;
  }

  private draw(): void {
    const { guMu } = this;
    if (!guMu) return;
    const { fill } = GameResource;
    const level = guMu.getLevelTemplate();
    const mood = guMu.getMoodTemplate();
    const best = level && GameConfig.getColorTemplate(level.sureColor);
    const name = guMu.name || '未命名';
    this.figure.show(motherFigure(guMu.getGuMuAssetsId()));
    writeIn(this.nameBox, TextUtil.escape(name), { font: 'title', size: 34, color: onPaper.number });
    this.renameBtn.x = this.nameBox.x + measureTextWidth(name, 34, 'title') + 18;
    const moodText = mood
      ? fill('今日心情：<{0}>{1}<#n>', GameConfig.getColorTemplate(mood.color)?.brightHexColor, mood.name)
      : '';
    writeIn(this.moodBox, moodText, { size: 23 });
    this.moodTipBtn.x = this.moodBox.x + measureTextWidth(`今日心情：${mood?.name ?? ''}`, 23, 'body') + 12;
    const effect = best ? fill('本級效果：育種最高品質<{0}>{1}色<#n>', best.brightHexColor, best.name) : '';
    writeIn(this.effectBox, effect, { size: 23 });
    writeIn(this.countBox, fill('育種數量 <#g>{0}-{1}<#n>', level?.floorGuCount, level?.ceilGuCount), {
      align: 'right',
      size: 23,
    });
    writeIn(this.levelBox, fill('{0}級', guMu.getLevel()), { font: 'title', size: 27, color: onPaper.warn });
    const isLast = !guMu.getNextLevelTemplate() || !level;
    this.expBar.value = isLast ? 1 : guMu.exp / level.consumeExp;
    this.expBar.label = isLast ? '已滿級' : `${guMu.exp}/${level.consumeExp}`;
    this.drawDots();
  }

  private drawDots(): void {
    const { guMu } = this;
    if (!guMu) return;
    const invites = guMu.inviteInfos.length || guMu.inviteNum;
    this.inviteBtn.label = invites ? `收到邀請 ${invites}` : '收到邀請';
    showRedDot(this.inviteBtn, invites > 0);
    showRedDot(this.levelBtn, guMu.checkLevelTipNum() > 0);
    showRedDot(this.bornBtn, GameData.profile.getCd(CounterId.GU_BREEDINGS).getValue() > 0);
    showRedDot(this.rumorBtn, (this.feature?.displayTipNum ?? 0) > 0);
  }
}
