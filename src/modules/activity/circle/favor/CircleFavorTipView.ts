import { AttrRows, ResultPopup } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Ease, Image, Rect, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './CircleFavorTipView.layout';

/** Where the portrait stands in its picture, which cuts it off below. */
const BODY = { x: 46, y: 40, width: 560, height: 665 };
const RISE_MS = 500;

export interface CircleFavorTipView extends Named<typeof layout> {}

/** The favoured partner has reached another level. His boxes hold more from the next run on. */
export class CircleFavorTipView extends ResultPopup {
  private readonly rows = new AttrRows();
  private readonly portrait = new Image();

  constructor(private readonly oldLevel: number) {
    super({ title: '愉悅提升', tap: 'beside', earlyTap: 'skip' });
  }

  override createChildren(): void {
    super.createChildren();
    const { rows, portrait, bodyBox, oldLevel } = this;
    const { circleFavorWarriorId: formId, circleFavorWarriorLevel: levels } = GameData.profile.activityData.circleFavor;
    const { circleFavorAwardList: boxes } = GameData.circleActivityData;
    const form = GameConfig.getWarriorFormTemplate(formId);
    const level = levels[formId] ?? 1;
    const fragmentsAt = (one: number) => boxes.reduce((sum, box) => sum + box.numAt(one), 0);
    this.nameLabel.text = form?.name ?? '';
    portrait.skin = AssetsUtil.getBodyUrl(form?.actualAssets ?? 0);
    bodyBox.addChild(portrait).pos(BODY.x, BODY.y).size(BODY.width, BODY.height);
    bodyBox.scrollRect = new Rect(0, 0, bodyBox.width, bodyBox.height);
    this.rowsBox.addChild(rows).setData([
      { name: '愉悅等級', value: oldLevel, next: level },
      { name: '下期寶匣碎片', value: fragmentsAt(oldLevel), next: fragmentsAt(level) },
    ]);
    this.confirmBtn.on('click', this, this.close);
  }

  protected override startOpening(): void {
    super.startOpening();
    this.portrait.visible = this.rows.visible = false;
  }

  /** He comes up, then his gifts slide in. */
  protected override play(done: () => void): void {
    const ms = SpeedUtil.transformTime(RISE_MS);
    this.portrait.visible = true;
    Tween.from(this.portrait, { y: this.bodyBox.height, alpha: 0 }, ms, Ease.backOut, () => {
      this.rows.visible = true;
      this.rows.play(done);
    });
  }
}
