import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Button, Rect, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemPathCmd } from '@/modules/common/commands';
import { ItemContext } from './ItemContext';
import { ItemViewWithTex } from './ItemViewWithTex';

/** With the name before the count it needs more. */
const [WIDTH, NAMED_WIDTH] = [176, 264];
const HEIGHT = 40;

/** How much of a currency the player holds. `addBtn` opens its sources, unless it is given another `clickHandler`. */
export class CurrencyView extends View {
  private readonly count: ItemViewWithTex;
  readonly addBtn = this.addChild(new Button(skinUrl('plus')));
  private id = 0;

  constructor(showName = false) {
    super();
    const width = showName ? NAMED_WIDTH : WIDTH;
    this.size(width, HEIGHT);
    this.visible = false;
    const look = new ItemContext({
      bgTex: skinUrl('resourceBar'),
      sizeGrid: skinGrid('resourceBar'),
      width: width - HEIGHT / 3,
      height: HEIGHT,
      iconX: 4,
      enoughColor: onDark.text,
      showName,
      showNameFormat: '{0}：',
      nameColor: onDark.text,
    });
    this.count = this.addChildAt(new ItemViewWithTex(look), 0);
    const { addBtn } = this;
    addBtn.name = 'addBtn';
    addBtn.size(HEIGHT, HEIGHT).pos(width - HEIGHT, 0);
    addBtn.hitArea = new Rect(-12, -12, HEIGHT + 24, HEIGHT + 24);
    addBtn.clickHandler = () => ItemPathCmd.start(this.id);
  }

  /** 0 hides it. */
  get itemId(): number {
    return this.id;
  }

  set itemId(id: number) {
    this.id = id;
    this.visible = id > 0;
    this.count.dataSource = id > 0 ? GameData.itemData.getDefaultItem(id) : null;
  }
}
