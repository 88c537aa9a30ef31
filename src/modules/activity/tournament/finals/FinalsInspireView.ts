import { type Person, PersonRow, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { Inspire } from '@/model/meta/tournament/FinalsRecords';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FinalsInspireView.layout';

const MOST = 3;

interface ShownInspire {
  inspire: Inspire;
  data: TournamentData;
}

/** A round, and by how much the player's side is inspired for it: "SELECT_RECORD". */
class FinalsInspireRow extends PersonRow<ShownInspire> {
  protected override readonly events = { accept: 'SELECT_RECORD' };

  protected describe({ inspire, data }: ShownInspire): Person {
    const { battleType, inspireCount } = inspire;
    const { finals, finalsTree, inFinals } = data;
    const isOpen = inFinals && finalsTree.type <= battleType;
    return {
      name: finals.getRoundName(battleType),
      line: inspireCount ? ['<#g>攻防+{0}%<#n>', inspireCount * finals.inspireStep] : '未鼓舞',
      picture: 'ui/battle/entry_drum.png',
      accept: { label: inspireCount < MOST ? '鼓舞' : '已滿', disabled: !isOpen || inspireCount >= MOST },
    };
  }

  protected override alsoFollows({ inspire, data }: ShownInspire) {
    return [inspire, data];
  }

  protected override payloadOf({ inspire }: ShownInspire): Inspire {
    return inspire;
  }
}

export interface FinalsInspireView extends Named<typeof layout> {}

/** How often the player's side is inspired for each round of the finals. */
export class FinalsInspireView extends AbstractPopup {
  constructor(private readonly data: TournamentData) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { data, offlineList, noteBox } = this;
    offlineList.itemRender = FinalsInspireRow;
    offlineList.array = data.offlineInspireList.map((inspire) => ({ inspire, data }));
    const note = GameResource.fill('中途淘汰時，未參與場次的鼓舞消耗將通過信箱退還');
    writeIn(noteBox, note, { size: 20, color: onPaper.number, align: 'center' });
  }
}
