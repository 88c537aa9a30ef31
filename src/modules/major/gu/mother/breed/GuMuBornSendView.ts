import { drawChoice, ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './GuMuBornSendView.layout';

const [WIDTH, HEIGHT] = [186, 50];

/** The least level of a partner; 1 is any. */
interface LevelLimit {
  level: number;
  isChosen: boolean;
}

class GuMuBornSendViewItem extends ListCell<LevelLimit> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_LIMIT', this.dataSource?.level));
  }

  protected draw({ level, isChosen }: LevelLimit): void {
    drawChoice(this, level === 1 ? '不限等級' : GameResource.fill('{0} 級及以上', level), isChosen);
  }
}

export interface GuMuBornSendView extends Named<typeof layout> {}

/** Offers the gu mother to all whose own has a level. */
export class GuMuBornSendView extends AbstractPopup {
  select = 1;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.limitList.itemRender = GuMuBornSendViewItem;
    this.on('E_LIMIT', this, this.choose);
    this.choose(this.select);
  }

  private choose(level: number): void {
    this.select = level;
    this.limitList.array = GameConfig.getSheetList('guMuLevel', 'level').map((limit): LevelLimit => {
      return { level: limit.level, isChosen: limit.level === level };
    });
  }
}
