import { type AttrLine, AttrRows, CostRow, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import type { GuStarTemplate } from '@/conf/gu/gu';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import type { GuideClient } from '@/view/GuideClient';
import { GuInfoBaseView } from '../GuInfoBaseView';
import type layout from './GuStarView.layout';

export const STAR_GUIDE = 25506;
const ATTRIBUTES = ['att', 'hp'] as const;

export interface GuStarView extends Named<typeof layout> {}

/** The page on which a gu gains stars. */
export class GuStarView extends GuInfoBaseView implements GuideClient {
  private readonly rows = new AttrRows({ width: 624, lineHeight: 38 });
  private readonly costs = new CostRow({
    width: 360,
    held: (cost) => (cost instanceof ConsumeItem ? Gu.countHeld(cost.id) : 0),
  });

  constructor(gu: Gu) {
    super(gu, 'GuStarView');
  }

  getGuideList(): number[] {
    return [STAR_GUIDE];
  }

  getGuideTarget(): Sprite | null {
    return this.visible && this.gu.hasFlag(Gu.FLAG_STAR) ? this.starBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected createParts(): void {
    this.rowsBox.addChild(this.rows);
    this.costBox.addChild(this.costs);
    // Locking a card changes what can be spent, but not how many there are.
    GameData.itemData.getItemPack(Gu.PACK).onUpdate(this, this.onUpdate);
  }

  protected override draw(): void {
    super.draw();
    const { gu, starBtn } = this;
    const star = gu.getStarTemp();
    const next = gu.getNextStarTemp();
    const compare = (name: string, read: (star: GuStarTemplate) => AttrLine['value']): AttrLine => ({
      name,
      value: read(star),
      next: next && read(next),
    });
    this.rows.setData([
      compare('星級', (one) => ({ stars: one.star })),
      ...ATTRIBUTES.map((key) => compare(PropertyConstants.getShortTitle(key), (one) => one[key])),
      compare('技能', (one) => `${one.getSkillTemplate()?.level ?? 0}級`),
      compare('可連結夥伴', (one) => one.linkNum),
    ]);
    this.costs.setData(next ? star.consumeList : []);
    starBtn.visible = !!next;
    this.maxLabel.visible = !next;
    showRedDot(starBtn, gu.hasFlag(Gu.FLAG_STAR));
  }
}
