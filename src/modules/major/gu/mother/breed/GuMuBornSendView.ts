import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, Image, Sprite } from '@/engine';
import { Flagable } from '@/model/meta/Flagable';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './GuMuBornSendView.layout';

const [WIDTH, HEIGHT] = [576, 42];
const [CHOSEN, OTHER] = ['#F16000', '#5a3b2c'];
const SELECTED = 1;

/** The least level of a partner; 1 is any. */
class LevelLimit extends Flagable {
  constructor(readonly level: number) {
    super();
  }
}

class GuMuBornSendViewItem extends Sprite {
  private readonly ground = this.addChild(new Image(skinUrl('rowOwn')));
  private readonly text = this.addChild(new Sprite());
  private limit: LevelLimit | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.ground.sizeGrid = skinGrid('rowOwn')!;
    this.ground.size(WIDTH, HEIGHT);
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_LIMIT', this.limit));
  }

  override set dataSource(limit: LevelLimit | null) {
    this.limit?.offFlagChange(this, this.draw);
    this.limit = limit;
    limit?.onFlagChange(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { limit, text, ground } = this;
    const isChosen = !!limit?.hasFlag(SELECTED);
    ground.visible = isChosen;
    text.graphics.clear();
    if (!limit) return;
    const label = limit.level === 1 ? '不限等級' : GameResource.fill('{0} 級及以上', limit.level);
    const style = { font: 'body', size: 25, align: 'center', valign: 'middle' } as const;
    text.graphics.fillText(label, WIDTH / 2, HEIGHT / 2, { ...style, color: isChosen ? CHOSEN : OTHER });
  }
}

export interface GuMuBornSendView extends Named<typeof layout> {}

/** Offers the gu mother to all whose own has a level. */
export class GuMuBornSendView extends AbstractPopup {
  readonly limitArray = GameConfig.getSheetList('guMuLevel', 'level').map(({ level }) => new LevelLimit(level));
  select = 1;
  private chosen = this.limitArray[0];

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.limitList.itemRender = GuMuBornSendViewItem;
    this.limitList.array = this.limitArray;
    this.on('E_LIMIT', this, (limit: LevelLimit) => {
      this.chosen = limit;
      this.onSelectChange();
    });
    this.onSelectChange();
  }

  /** Marks the chosen limit, and no other. */
  onSelectChange(): void {
    for (const limit of this.limitArray) limit.setFlag(SELECTED, limit === this.chosen);
    this.select = this.limitArray.find((limit) => limit.hasFlag(SELECTED))?.level ?? this.select;
  }
}
