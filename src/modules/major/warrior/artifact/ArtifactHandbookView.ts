import { attrText, FcView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import type { ArtifactSuitTemplate } from '@/conf/artifact/artifact';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { drawPicture, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ArtifactSuit } from '@/model/meta/artifact/ArtifactSuit';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { ArtifactHandbookPartView } from './ArtifactHandbookPartView';
import type layout from './ArtifactHandbookView.layout';
import { ArtifactHandbookViewItem } from './ArtifactHandbookViewItem';

const GUIDE_SUIT = 15805;
export const GUIDE_PART = 15806;
export const STAMP = 'ui/artifact/activated.png';
const STAMP_SIZE = { width: 104, height: 58 };
const STAMP_X = 572;
const FLOAT = { frames: 160, height: 10 };

export interface ArtifactHandbookView extends Named<typeof layout> {}

/** The suits: what each gives, and which of its parts are still to be found. */
export class ArtifactHandbookView extends AbstractFullPopup implements GuideClient {
  private readonly apparelFeature = GameData.featureData.getFeature(FeatureId.WEAPON_LOOKS);
  /** What all steps of the suit add. */
  private readonly power = new FcView('center');
  private frame = 0;

  constructor(public suit: ArtifactSuit | null) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { artifactSuitList } = GameData.artifactData;
    this.powerBox.addChild(this.power);
    this.suitList.itemRender = ArtifactHandbookViewItem;
    this.artifactList.itemRender = ArtifactHandbookPartView;
    for (const suit of artifactSuitList) suit.removeFlag(ArtifactSuit.FLAG_SHOWN);
    this.suitList.array = artifactSuitList;
    this.frameLoop(1, this, this.onFrame);
    this.apparelFeature.onUpdate(this, this.drawApparelTip);
    this.drawApparelTip();
    this.onSelect(this.suit ?? GameData.artifactData.getFirstInactiveSuit());
  }

  override destroy(): void {
    this.suit?.removeFlag(ArtifactSuit.FLAG_SHOWN);
    super.destroy();
  }

  onSelect(suit: ArtifactSuit | null): void {
    this.suit?.removeFlag(ArtifactSuit.FLAG_SHOWN);
    this.suit = suit;
    if (!suit) return;
    suit.addFlag(ArtifactSuit.FLAG_SHOWN);
    GuideView.check();
    this.draw();
  }

  /** The step is reached: its line is stamped for good. */
  drawActivateIcon(step: ArtifactSuitTemplate): void {
    const { x, y } = this.stampPointOf(step);
    drawPicture(this.stampView.graphics, STAMP, x, y, STAMP_SIZE.width, STAMP_SIZE.height);
  }

  stampPointOf({ type }: ArtifactSuitTemplate): { x: number; y: number } {
    return { x: STAMP_X, y: type === 1 ? 0 : 66 };
  }

  getGuideList(): number[] {
    return [GUIDE_SUIT, GUIDE_PART];
  }

  getGuideTarget(id: number): Sprite | null {
    const part = GameData.artifactData.getCanActivateSuitPart();
    if (!this.visible || !part) return null;
    const isShown = part.suitId === this.suit?.templateId;
    if (id === GUIDE_SUIT) return isShown ? null : this.getSuitViewBySuitId(part.suitId);
    return isShown ? (this.getSuitPartViewBySuitPartId(part.id)?.activateBtn ?? null) : null;
  }

  getGuideRect(): null {
    return null;
  }

  private drawApparelTip(): void {
    showRedDot(this.changeBtn, this.apparelFeature.displayTipNum > 0);
  }

  private getSuitViewBySuitId(suitId: number): Sprite | null {
    return this.suitList.getCell(this.suitList.array.findIndex(({ templateId }) => templateId === suitId));
  }

  private getSuitPartViewBySuitPartId(id: number): ArtifactHandbookPartView | null {
    const cell = this.artifactList.getCell(this.artifactList.array.findIndex(({ templateId }) => templateId === id));
    return cell instanceof ArtifactHandbookPartView ? cell : null;
  }

  private draw(): void {
    const { suit } = this;
    if (!suit) return;
    const steps = suit.getSuitTemplateList();
    this.titleView.skin = AssetsUtil.getArtifactTitle(suit.templateId);
    this.groupView.skin = AssetsUtil.getArtifactUrl(steps[0].getArtifactAssets());
    this.power.setValue(suit.getSuitFc());
    this.stampView.graphics.clear();
    for (const step of steps) {
      const line = step.type === 1 ? this.advertiseBg : this.advertiseFcBg;
      const text = `<#o>集齊${step.activateNum}件<#n>　${attrText(step, onDark.good)}`;
      writeIn(line, text, { on: 'dark', size: 22 });
      if (step.activateNum <= suit.getActiveNum()) this.drawActivateIcon(step);
    }
    this.artifactList.array = suit.artifactList;
  }

  private onFrame(): void {
    this.frame = (this.frame + 1) % FLOAT.frames;
    const middle = (this.groupBox.height - this.groupView.height) / 2;
    this.groupView.y = middle + FLOAT.height * Math.sin((2 * Math.PI * this.frame) / FLOAT.frames);
  }
}
