import { type Claim, ClaimRow, type ClaimState } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { AWARD_AHEAD, AWARD_DUE, AWARD_TAKEN, type ResonateArenaAward } from '@/model/meta/trial/ResonateArenaData';
import { AbstractPopup } from '@/view';
import type layout from './ResonateArenaAwardView.layout';

const STATES: Record<number, ClaimState> = {
  [AWARD_DUE]: 'due',
  [AWARD_AHEAD]: 'unreached',
  [AWARD_TAKEN]: 'received',
};

/** What a floor brings. */
class ResonateArenaAwardItemView extends ClaimRow<ResonateArenaAward> {
  protected override readonly events = { claim: 'E_RECEIVE' };

  constructor() {
    super({ text: 'none', steps: true });
  }

  protected describe({ templateId, received }: ResonateArenaAward): Claim {
    const { floor, awards } = GameConfig.getResonatePointFloorTemplate(templateId)!;
    return { awards, step: { value: floor, unit: '層' }, state: STATES[received] };
  }

  protected override payloadOf({ templateId }: ResonateArenaAward): number {
    return templateId;
  }
}

export interface ResonateArenaAwardView extends Named<typeof layout> {}

/** The awards of the tower's floors. Those that wait come first. */
export class ResonateArenaAwardView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = ResonateArenaAwardItemView;
    this.draw();
  }

  draw(): void {
    const awards = GameData.resonateArenaData.resonateArenaAwardList;
    this.nothingView.visible = !awards.length;
    this.recordList.array = [...awards].sort((a, b) => a.received - b.received || a.templateId - b.templateId);
  }
}
