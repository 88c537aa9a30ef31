import { type Claim, ClaimRow } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { GuMuLevelAward } from '@/model/meta/gu/GuMuLevelAward';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './GuMuLevelAwardView.layout';

const { FLAG_DUE, FLAG_RECEIVED } = GuMuLevelAward;

class GuMuLevelAwardViewItem extends ClaimRow<GuMuLevelAward> {
  protected override readonly events = { claim: 'GU_MU_LEVEL_RECEIVE' };

  protected describe(award: GuMuLevelAward): Claim {
    const { awards, sureColor, floorGuCount, ceilGuCount } = award.getTemplate();
    const state = award.hasFlag(FLAG_RECEIVED) ? 'received' : award.hasFlag(FLAG_DUE) ? 'due' : 'unreached';
    const best = GameConfig.getColorTemplate(sureColor);
    const text = GameResource.fill(
      '蠱母達到<#o>{0}<#n>級　<{1}>{2}色<#n>品質，{3}-{4}隻',
      ...[award.level, best?.brightHexColor, best?.name, floorGuCount, ceilGuCount],
    );
    return { state, awards, text };
  }
}

const sortAwards = (a: GuMuLevelAward, b: GuMuLevelAward) =>
  Number(a.hasFlag(FLAG_RECEIVED)) - Number(b.hasFlag(FLAG_RECEIVED)) ||
  Number(b.hasFlag(FLAG_DUE)) - Number(a.hasFlag(FLAG_DUE)) ||
  a.level - b.level;

export interface GuMuLevelAwardView extends Named<typeof layout> {}

/** What the gu mother's levels bring. */
export class GuMuLevelAwardView extends AbstractPopup {
  private guMu: GuMu | null = null;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = GuMuLevelAwardViewItem;
  }

  setData(guMu: GuMu | null): void {
    this.guMu = guMu;
    follow(this, guMu, this.draw);
    if (guMu) this.draw();
  }

  private draw(): void {
    const { levelList } = this.guMu!;
    this.awardList.array = levelList.sort(sortAwards);
    this.nothingView.visible = !levelList.length;
  }
}
