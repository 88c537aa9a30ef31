import { type Claim, ClaimRow, ListEntrance, MyRankLine } from '@/component';
import type { Named } from '@/component/layout';
import type { SharpPlusBossAwardTemplate } from '@/conf/activity/SharpPlusBossAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './SharpPlusBossShowView.layout';

const WAN = 10_000;

/** Raises "E_RECEIVE" with the id of its tier. */
class SharpPlusBossShowViewItem extends ClaimRow<SharpPlusBossAwardTemplate> {
  constructor() {
    super({ text: 'beside', textWidth: 120 });
  }

  protected describe(award: SharpPlusBossAwardTemplate): Claim {
    return {
      text: '單次傷害',
      note: `<#o>${GameResource.getLongNumber(award.hurt, WAN)}<#n>`,
      awards: award.awards,
      state: GameData.sharpData.getBossAwardState(award),
    };
  }

  protected override alsoFollows() {
    return [GameData.sharpData];
  }

  protected override payloadOf({ id }: SharpPlusBossAwardTemplate): number {
    return id;
  }
}

export interface SharpPlusBossShowView extends Named<typeof layout> {}

/** All tiers of the damage of a single fight. */
export class SharpPlusBossShowView extends AbstractPopup {
  private readonly best = new MyRankLine(624, '單次最高傷害');

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.hurtBox.addChild(this.best);
    this.awardList.itemRender = SharpPlusBossShowViewItem;
    new ListEntrance(this.awardList, 'rise');
    follow(this, GameData.sharpData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { sharpData } = GameData;
    const awards = sharpData.getBossAwardTemplateList();
    this.awardList.array = awards;
    this.nothingView.visible = !awards.length;
    this.best.setData(GameResource.getLongNumber(sharpData.hurt));
  }
}
