import { RoleView } from '@/component';
import { Ease, Image, middleOf, Point, Sprite, Tween, View } from '@/engine';
import type { DevilMirage } from '@/model/meta/devil/DevilMirage';
import type { DevilMirageItem } from '@/model/meta/devil/DevilMirageItem';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { DevilMirageFloorView, STOREY } from './DevilMirageFloorView';
import type { DevilMirageItemView } from './DevilMirageItemView';

const LOOKS_RIGHT = 2;
const HERO = { scale: 0.62, beside: 4, least: 66, above: 22, ms: 420 };
const CLOUD = { width: 108, height: 40 };
/** Of a storey on the tallest stage. */
const LARGEST = 1.14;

/** A mirage: a storey for each floor, and the player's own hero on his cloud beside the one that he has reached. */
export class DevilTowerView extends View {
  private readonly storeys: DevilMirageFloorView[] = [];
  private readonly hero = new Sprite();
  private mirage: DevilMirage | null = null;

  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });
    const { hero } = this;
    const cloud = hero.addChild(new Image('ui/devil/cloud.png'));
    cloud.size(CLOUD.width, CLOUD.height).pos(-CLOUD.width / 2, -CLOUD.height / 2);
    const role = hero.addChild(new RoleView());
    role.hasShadow = role.showName = false;
    role.setData(Object.assign(GameData.profile.getRoleData(), { title: {}, dir: LOOKS_RIGHT }), true);
    role.scale(HERO.scale);
    hero.mouseEnabled = false;
  }

  setData(mirage: DevilMirage): void {
    this.mirage = mirage;
    const { storeys, hero } = this;
    const { floorList } = mirage;
    // The lower ones lie behind the roofs above them.
    while (storeys.length < floorList.length) storeys.push(this.addChild(new DevilMirageFloorView()));
    storeys.forEach((storey, i) => {
      storey.setData(floorList[i]);
    });
    this.addChild(hero);
    this.arrange();
  }

  /** The hero goes to where he stands now. */
  moveHero(): void {
    const { x, y } = this.heroPlace;
    Tween.to(this.hero, { x, y }, SpeedUtil.transformTime(HERO.ms), Ease.sineInOut, null, 0, true);
  }

  /** Where the window of a cell lies on the stage. */
  placeOf(cell: DevilMirageItem): Point {
    const view = this.windowOf(cell);
    return view ? middleOf(view) : this.localToGlobal(new Point(360, 0));
  }

  windowOf({ floor, position }: DevilMirageItem): DevilMirageItemView | null {
    return this.storeys[floor.mirage.floorList.indexOf(floor)]?.cells[position - 1] ?? null;
  }

  override changeSize(): void {
    super.changeSize();
    if (this.mirage) this.arrange();
  }

  private get storeyScale(): number {
    return Math.min(LARGEST, this.height / (this.storeys.length * STOREY));
  }

  private arrange(): void {
    const { storeys, storeyScale: scale, width, height, hero } = this;
    storeys.forEach((storey, i) => {
      storey.scale(scale).pos((width - storey.width * scale) / 2, height - (i + 1) * STOREY * scale);
    });
    const { x, y } = this.heroPlace;
    Tween.clearAll(hero);
    hero.pos(x, y).scale(Math.max(0.9, scale));
  }

  private get heroPlace(): Point {
    const { mirage, storeys, storeyScale: scale } = this;
    const storey = storeys[mirage!.floorList.indexOf(mirage!.currentFloor)];
    return new Point(Math.max(HERO.least, storey.x - HERO.beside), storey.y + (STOREY - HERO.above) * scale);
  }
}
