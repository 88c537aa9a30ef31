import { CommonHeadView, Stamp } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { GameConfig } from '@/conf/GameConfig';
import type { ResonatePointTemplate } from '@/conf/warrior/warrior';
import { Dispatcher, drawPicture, Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const FRAME = 120;
/** Masters have a larger head. */
const HEADS = { small: 78, great: 96 };
const PULSE = { every: 1000, comes: 300, goes: 600 };
const HALO = 220;
const LOCK = { width: 30, height: 34 };

export type PointState = 'passed' | 'next' | 'ahead';

/** The first guard of a point. A tap raises "E_FIGHT_POINT" with the point's id. Its own point is its middle. */
export class ResonateArenaPointRender extends Sprite {
  private readonly currCircle = this.addChild(new Sprite());
  private readonly headView: CommonHeadView;
  private readonly headSize: number;
  private readonly lock = new Sprite();
  private readonly stamp = new Stamp(true);

  constructor(readonly template: ResonatePointTemplate) {
    super();
    this.headSize = template.type === 1 ? HEADS.small : HEADS.great;
    this.headView = new CommonHeadView(FRAME, this.headSize);
    const { width, height } = LOCK;
    this.addChildren(this.headView.pos(-FRAME / 2, -FRAME / 2), this.lock, this.stamp);
    this.headView.setData(GameConfig.getWarriorFormTemplate(template.teams[0][0])?.actualAssets ?? 0);
    drawPicture(this.currCircle.graphics, skinUrl('discHalo'), -HALO / 2, -HALO / 2, HALO, HALO);
    drawPicture(this.lock.graphics, skinUrl('lock'), -width / 2, -height / 2, width, height);
    this.timerLoop(SpeedUtil.transformTime(PULSE.every), this, this.circleTweenLight);
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_FIGHT_POINT', template.id));
  }

  show(state: PointState): void {
    this.currCircle.visible = state === 'next';
    this.headView.gray = state === 'ahead';
    this.lock.visible = state === 'ahead';
    this.stamp.show(state === 'passed' ? '已通關' : '');
  }

  /** A ring of light grows around the one who is next. */
  private circleTweenLight(): void {
    const { currCircle, headSize } = this;
    if (!currCircle.visible || !currCircle.isSeen) return;
    const scale = headSize / 110;
    const grow = (by: number, alpha: number, ms: number, ease: Ease, done?: () => void) =>
      Tween.to(
        currCircle,
        { scaleX: scale * by, scaleY: scale * by, alpha },
        SpeedUtil.transformTime(ms),
        ease,
        done ?? null,
      );
    currCircle.scale(scale).alpha = 0;
    grow(1.08, 1, PULSE.comes, Ease.sineIn, () => grow(1.16, 0, PULSE.goes, Ease.sineOut));
  }
}
