import { TipsView } from '@/core/ui';
import { clock, type Sprite } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { FishGameBaseView } from './FishGameBaseView';

/** Fishing for a quest: each step is told. */
export class FishGameQuestsView extends FishGameBaseView {
  private tip = '';

  override get cost(): null {
    return null;
  }

  override createChildren(): void {
    super.createChildren();
    for (const part of [this.infoBg, this.photoBtn, this.bagBtn, this.groundBtn, this.struggle.hintBg])
      part.visible = false;
    clock.eachFrame(this, this, this.guide);
  }

  override destroy(destroyChildren = true): void {
    if (!this.destroyed && this.tip) TipsView.hideGuideTip();
    super.destroy(destroyChildren);
  }

  private readonly guide = () => {
    const [text, target] = this.whatToDo();
    if (text === this.tip) return;
    this.tip = text;
    if (text) TipsView.showGuideTip(target, text);
    else TipsView.hideGuideTip();
  };

  private whatToDo(): [text: string, target: Sprite] {
    const { info, startBtn } = this;
    const { reel, playBtn } = this.struggle;
    if (reel) {
      const { currForceBar, forceGreenBarPre, isInZone } = reel;
      if (isInZone) return ['', playBtn];
      return [currForceBar < forceGreenBarPre ? '長按保持在綠框內' : '鬆手保持在綠框內', playBtn];
    }
    if (!startBtn.visible) return ['', startBtn];
    if (!info.currentFishBiteTime) return ['點擊拋竿開始釣魚吧', startBtn];
    return [DateUtil.now() >= info.currentFishBiteTime ? '魚咬鉤啦，快提竿！' : '', startBtn];
  }
}
