import { drawChoice, ListCell } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { ApexTeamFcTemplate } from '@/conf/tournament/tournament';
import { Dispatcher, type List } from '@/engine';

const [WIDTH, HEIGHT] = [180, 62];

interface LimitChoice {
  limit: ApexTeamFcTemplate;
  isChosen: boolean;
}

/** A combat power that may be asked of applicants. A tap raises "LIMIT_SELECT" with its id. */
class ApexCreateViewItem extends ListCell<LimitChoice> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('click', this, () => Dispatcher.dispatch(this, 'LIMIT_SELECT', this.dataSource?.limit.id));
  }

  protected draw({ limit, isChosen }: LimitChoice): void {
    drawChoice(this, limit.name, isChosen);
  }
}

/** Fills a list with the limits, of which one is chosen. */
export class ApexLimitChoices {
  constructor(
    private readonly list: List,
    public limitId: number,
  ) {
    list.itemRender = ApexCreateViewItem;
    list.on('LIMIT_SELECT', this, this.select);
    this.select(limitId);
  }

  private select(limitId: number): void {
    this.limitId = limitId;
    this.list.array = GameConfig.getSheetList('apexTeamFc', 'id').map((limit): LimitChoice => {
      return { limit, isChosen: limit.id === limitId };
    });
  }
}
