import { CostRow, showRedDot, TooltipProxy, writeIn } from '@/component';
import { writeLink } from '@/component/control/writeLink';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark, onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { GuAttrTemplate } from '@/conf/gu/GuAttrTemplate';
import { InnFeature } from '@/conf/inn/InnConstants';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import type { GuideClient } from '@/view/GuideClient';
import { GuInfoBaseView } from '../GuInfoBaseView';
import { GuTalentAttrTooltip } from './GuTalentAttrTooltip';
import type layout from './GuWashView.layout';
import { GuWashViewItem } from './GuWashViewItem';

const LINE = 54;
const COST = 7014;
const RULE = 7805;
const GUIDES = { wash: 25106, save: 25107, link: 25001 };
/** The lines of all-orange light up one after the other. */
const STEP_MS = 100;
const MUTATION = { usual: '洗髓時有機率異變，異變後各屬性的上限提升', changed: '此蠱已異變，各屬性的上限已提升' };

export interface GuWashView extends Named<typeof layout> {}

/** The page on which the attributes of a gu are washed, until its talent breaks through. */
export class GuWashView extends GuInfoBaseView implements GuideClient {
  readonly lines = GuAttrTemplate.ATTR_LIST.map((type, i) => new GuWashViewItem(type).pos(0, i * LINE));
  private readonly costs = new CostRow({ width: 120, size: 76 });
  private mutateTip!: TooltipProxy;
  private talentTip!: TooltipProxy;
  private readonly talentName = new Sprite().size(164, 48);

  constructor(gu: Gu) {
    super(gu, 'GuWashView');
  }

  /** What the next step takes: a wash, or the breakthrough. */
  get price(): readonly ConsumeItem[] {
    const { gu } = this;
    if (gu.checkUpTalentLevel()) return gu.getNextGuTalentTemplate() ? (gu.getGuTalentTemplate()?.consumes ?? []) : [];
    return [ConstantTemplate.getConsumeItem(COST)];
  }

  /** Turns from what the last wash offers to what counts, or back. */
  switchShopAttr(): void {
    const { gu } = this;
    if (!gu.hasWashResult) return;
    gu.showOrigin = !gu.showOrigin;
    this.drawSwitch();
    this.showAttrs();
  }

  /** The bars run to what a new wash offers, as soon as the page has been drawn for it. */
  showWash(): void {
    this.callLater(this, this.showAttrs);
  }

  /** What was saved has brought the last attribute into the orange band. */
  refreshSaveWash(): void {
    const { gu, lines, attrList, maxLabel } = this;
    lines.forEach((line, i) => {
      line.upBarMax(i * STEP_MS);
    });
    this.timerOnce(lines.length * STEP_MS, this, () => {
      const { width, height } = attrList;
      gu.update();
      TipsView.showTextTweenEffect('gu_wash_succ', { parent: attrList, x: width / 2, y: height / 2 });
    });
    if (!gu.checkUpTalentLevel() || gu.getNextGuTalentTemplate()) return;
    const [x, y] = [maxLabel.x + maxLabel.width / 2, maxLabel.y];
    TipsView.showTextFlashEffect('ui/gu/gu_talent_max.png', maxLabel.parent!, x, y);
  }

  getGuideList(): number[] {
    return [GUIDES.wash, GUIDES.link, GUIDES.save];
  }

  getGuideTarget(id: number): Sprite | null {
    const { featureData, guData, warriorData } = GameData;
    if (!this.visible) return null;
    if (id === GUIDES.link) {
      const suits =
        featureData.isFeatureOpen(FeatureId.GU_EQUIP) && guData.recruitedList.length && warriorData.noWarriorEquipGu;
      return suits ? this.openLink : null;
    }
    if (!featureData.isFeatureOpen(InnFeature.GU)) return null;
    const button = id === GUIDES.save ? this.saveBtn : this.washBtn;
    return button.visible && (id === GUIDES.save || this.gu.canWash) ? button : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected createParts(): void {
    const { content = '' } = GameConfig.getRuleTemplate(RULE) ?? {};
    this.attrList.addChildren(...this.lines);
    this.costBox.addChild(this.costs);
    this.talentLevelBg.addChild(this.talentName);
    this.mutateTip = new TooltipProxy(this.mutateLink);
    this.talentTip = new TooltipProxy(this.talentLevelBg, null, GuTalentAttrTooltip);
    new TooltipProxy(this.tipBtn, content);
    GameData.profile.getCd(CounterId.GU_WASHES).onUpdate(this, this.onUpdate);
  }

  protected override draw(): void {
    super.draw();
    const { gu } = this;
    const { name = '' } = gu.getGuTalentTemplate() ?? {};
    const left = GameData.profile.getCd(CounterId.GU_WASHES).getValue();
    for (const line of this.lines) line.setData(gu);
    writeIn(this.talentName, `${name} ›`, {
      on: 'dark',
      font: 'title',
      size: 24,
      align: 'center',
      color: onDark.number,
    });
    writeLink(this.mutateLink, gu.mutate ? '已異變' : '靈蠱異變', gu.mutate ? onPaper.warn : onPaper.good);
    this.mutateTip.toolTipData = gu.mutate ? MUTATION.changed : MUTATION.usual;
    this.talentTip.toolTipData = gu;
    writeIn(this.countBox, left ? `今日剩餘洗髓 <#g>${left}<#n> 次` : '<#r>今日洗髓次數已用完<#n>', { align: 'right' });
    this.drawActions();
    this.drawSwitch();
  }

  private showAttrs(): void {
    for (const line of this.lines) line.showAttr();
  }

  private drawActions(): void {
    const { gu, price } = this;
    const isDone = gu.checkUpTalentLevel();
    const isLast = isDone && !gu.getNextGuTalentTemplate();
    this.costs.setData(price);
    this.countBox.visible = !isDone;
    this.washBtn.visible = !isDone;
    this.washBtn.skin = skinUrl(gu.hasWashResult ? 'buttonSecondary' : 'buttonPrimary');
    this.discardBtn.visible = this.saveBtn.visible = gu.hasWashResult && !isDone;
    this.talentBtn.visible = isDone && !isLast;
    this.maxLabel.visible = isLast;
    showRedDot(this.washBtn, gu.hasFlag(Gu.FLAG_WASH));
    showRedDot(this.talentBtn, gu.hasFlag(Gu.FLAG_TALENT));
  }

  private drawSwitch(): void {
    const { gu, switchBtn } = this;
    switchBtn.visible = gu.hasWashResult;
    switchBtn.skin = `ui/gu/btn_${gu.showOrigin ? 'wash' : 'origin'}.png`;
  }

  private get openLink(): Sprite | null {
    return this.links.find(({ link }) => link.unlock) ?? null;
  }
}
