import { type CardFace, HeroCard } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, paper, seal } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { CircleFavorWarrior } from '@/model/meta/circle/CircleFavorWarrior';
import { GameData } from '@/model/meta/GameData';

const SIZE = { width: 182, height: 292 };

/** A partner who can be favoured, with his level and the fragments that the player holds. A tap raises "E_SELECT" with him. */
export class CircleFavorSelectViewItem extends HeroCard<CircleFavorWarrior> {
  constructor() {
    super(SIZE.width, SIZE.height);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'E_SELECT', this.dataSource);
  }

  protected describe(partner: CircleFavorWarrior): CardFace {
    const form = GameData.warriorData.formMap[partner.formId];
    return {
      form,
      picture: AssetsUtil.getWarriorPhoto(form.template.actualAssets),
      name: form.template.name,
      isOwned: partner.hasFlag(CircleFavorWarrior.FLAG_OWNED),
      hasRedDot: false,
    };
  }

  protected drawMore(partner: CircleFavorWarrior): void {
    const { width, height } = this;
    const level = GameData.profile.activityData.circleFavor.circleFavorWarriorLevel[partner.formId] ?? 1;
    const isOwned = partner.hasFlag(CircleFavorWarrior.FLAG_OWNED);
    const style = { font: 'body', size: 20, color: paper[100], align: 'center', valign: 'middle' } as const;
    this.name = `partner${partner.formId}`;
    this.textView.graphics.fillText(`碎片 ${partner.fragments.num}`, width / 2, height - 25, style);
    if (isOwned) this.drawTag(`愉悅${level}級`, seal[500]);
    else this.drawTag('未招募', ink[500]);
    if (!partner.hasFlag(CircleFavorWarrior.FLAG_PICKED)) return;
    TextureUtil.drawSkin(this.markView.graphics, 'wareLight', 0, 0, width, height);
    TextureUtil.drawSkin(this.markView.graphics, 'tick', width - 60, 8);
  }
}
