import { AwardStrip, CdContext, CdView, CloudView, EffectView, showRedDot, writeIn } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { ElfTreasureLevelShowTemplate } from '@/conf/elf/ElfTreasureLevelShowTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { clock, type Rect, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import type { QuestsElfTreasure } from '@/model/meta/elf/QuestsElfTreasure';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './ElfTreasureView.layout';

export const GUIDE_PATH = 15205;

const { LEVEL_FEATURE } = ElfTreasureData;
/** The item that brings further quests. */
const REFILL = 10300007;
const FLOAT = { ms: 4700, height: 20, stretch: 0.02 };
const CLOUDS = { ms: 1500, above: 300 };

export interface ElfTreasureView extends Named<typeof layout> {}

/** The tab from which the player sets out to track spirits. */
export class ElfTreasureView extends AbstractFullPopup implements GuideClient {
  private readonly awardList = new AwardStrip(80, 'center');
  private readonly intro = TextUtil.createHtmlDivElement(24, true, onPaper.text);
  private floated = 0;

  constructor(private readonly record: QuestsElfTreasure) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { featureData, profile } = GameData;
    const cd = profile.getCd(CounterId.ELF_TREASURE_HUNTS);
    const line = { on: 'dark', size: 24, align: 'center' } as const;
    writeIn(this.firstLine, '完成任務可獲得<#p>[禦靈尋蹤圖]<#n>', line);
    writeIn(this.secondLine, '在背包使用尋蹤圖完成尋蹤可獲得各式<#o>[禦靈]<#n>', line);
    Object.assign(this.introBox.addChild(this.intro).style, {
      width: this.introBox.width,
      leading: 8,
      align: 'center',
    });
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    const count = { cd, desc: '任務次數：', showMax: false, fontColor: onPaper.text, fontSize: 24 };
    const refill = { itemTemplateId: REFILL, iconTex: UIUtil.getSmallItemUrl(REFILL) };
    this.countBox.addChild(new CdView(new CdContext({ ...count, ...refill }))).centerX = 0;
    this.glowBox.addChild(EffectView.create()).setData('editor_circle_gold', true, true, { scale: 0.6 });
    for (const button of [this.pathBtn, this.receiveBtn]) showRedDot(button, true);
    for (const data of [
      this.record,
      cd,
      featureData.getFeature(FeatureId.ELF_TREASURE),
      featureData.getFeature(LEVEL_FEATURE),
    ]) {
      data.onUpdate(this, this.onUpdate);
    }
    clock.eachFrame(this, this, this.float);
    this.onUpdate();
  }

  onUpdate(): void {
    const { elfTreasureData, featureData, profile } = GameData;
    const level = profile.elfTreasureLevel;
    const suffix = level > 0 ? `_${level}` : '';
    const advanced = featureData.getFeature(LEVEL_FEATURE);
    this.groundView.skin = AssetsUtil.getUIBgUrl(`elf_treasure_bg${suffix}.jpg`);
    this.scrollView.skin = AssetsUtil.getUIBgUrl(`elf_treasure_scroll_bg${suffix}.png`);
    this.awardList.setAwards(ElfTreasureLevelShowTemplate.getTemplateByCurrLevel(level)?.showAwards ?? []);
    this.treasureLevelBtn.visible = this.glowBox.visible = advanced.open && !elfTreasureData.isAdvanced();
    showRedDot(this.treasureLevelBtn, advanced.displayTipNum > 0, 66, 10);
    this.drawQuests(elfTreasureData.getRestCount() > 0);
  }

  /** Clouds pass over the tab, which has become that of advanced tracking. */
  refreshTreasureLevel(): void {
    const clouds = this.addChild(new CloudView()).pos(0, -CLOUDS.above);
    clouds.start(() => TipsView.showTextTweenEffect('upgrade_succ'), CLOUDS.ms);
    this.onUpdate();
  }

  getGuideList(): number[] {
    return [GUIDE_PATH];
  }

  getGuideTarget(): Sprite | null {
    return this.visible && this.pathBtn.visible ? this.pathBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private drawQuests(hasCounts: boolean): void {
    const { record, intro, pathBtn } = this;
    const quests = hasCounts ? record.getQuests() : null;
    const isComplete = record.isCompassable();
    const isNew = !quests || quests.isAcceptable();
    const idle = hasCounts ? '禦靈師正在打聽消息……' : '今天的蹤跡都斷了，明天再來吧。';
    follow(this, quests, this.onUpdate);
    this.nameLabel.text = quests?.getQuestsName() ?? '禦靈尋蹤';
    intro.innerHTML = dialogText(!quests ? idle : isComplete ? '快領取禦靈師給你的獎勵吧！' : quests.getQuestsIntro());
    intro.y = Math.max(0, (this.introBox.height - intro.contextHeight) / 2);
    pathBtn.label = isNew ? '開始任務' : '前往';
    pathBtn.skin = skinUrl(isNew ? 'buttonPrimary' : 'buttonSecondary');
    pathBtn.visible = hasCounts && !isComplete;
    this.receiveBtn.visible = hasCounts && isComplete;
    this.endLabel.visible = !hasCounts;
  }

  private float(ms: number): void {
    if (!this.isSeen) return;
    this.floated += ms;
    const angle = (2 * Math.PI * this.floated) / FLOAT.ms;
    this.scrollView.y = FLOAT.height * Math.cos(angle);
    this.scrollView.scaleY = 1 + FLOAT.stretch * Math.sin(angle);
  }
}
