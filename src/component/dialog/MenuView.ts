import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import type { MenuContext } from '@/core/ui';
import { Button, Image, List, Point, type PointerEvt, type Sprite, Stage } from '@/engine';
import { AbstractHudMediator, AbstractPopup, GameApp } from '@/view';
import { dialogLayer } from './dialogLayer';
import { runSafely } from './runSafely';

const GAP = 8;
const PADDING = 22;
const MARGIN = 16;

/** An entry as menus show it unless they bring cells of their own. */
class MenuItem extends Button {
  constructor() {
    super(skinUrl('buttonSmall'));
    this.sizeGrid = skinGrid('buttonSmall')!;
    this.size(150, 56);
    this.labelSize = 24;
  }

  override set dataSource(entry: MenuContext) {
    this.label = entry.label;
  }
}

class MenuViewMediator extends AbstractHudMediator<MenuView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('MENU_SELECT', this, this.onSelect);
  }

  private onSelect({ handler }: MenuContext): void {
    const { data } = this.view;
    this.removeMediator(this);
    runSafely(handler, ...(data === undefined ? [] : [data]));
  }
}

/** A few choices beside the finger. A tap elsewhere takes none. */
export class MenuView extends AbstractPopup {
  override modalAlpha = 0.2;
  private readonly list = new List();
  private readonly finger = GameApp.getInstance().globalToLocal(new Point(Stage.mouseX, Stage.mouseY));

  static open(items: MenuContext[], data?: unknown, renderer?: new () => Sprite, gap = GAP): void {
    if (!items.length) return;
    const view = dialogLayer().addChild(new MenuView(items, data, renderer ?? MenuItem, gap));
    Facade.registerMediator(new MenuViewMediator(view));
  }

  private constructor(
    items: MenuContext[],
    /** Handed to the chosen entry's handler. */
    readonly data: unknown,
    renderer: new () => Sprite,
    gap: number,
  ) {
    super();
    this.bg = this.addChild(new Image(skinUrl('board')));
    this.bg.sizeGrid = skinGrid('board')!;
    const { list } = this;
    list.repeatX = 1;
    list.spaceY = gap;
    list.itemRender = renderer;
    list.array = items;
    list.mouseHandler = (e: PointerEvt, index: number) => {
      if (e.type === 'click') this.event('MENU_SELECT', items[index]);
    };
    this.addChild(list).pos(PADDING, PADDING);
  }

  /** Beside the finger, as far as the stage reaches. */
  override layout(): void {
    const { list, bg, finger } = this;
    this.size(list.width + PADDING * 2, list.height + PADDING * 2);
    bg.size(this.width, this.height + skins.board.bleed[2]);
    super.layout();
    const keep = (at: number, room: number) => Math.max(MARGIN, Math.min(room - MARGIN, at));
    this.pos(
      keep(finger.x - this.width / 2, ClientConfig.width - this.width),
      keep(finger.y - this.height / 2, ClientConfig.height - this.height),
    );
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
