/*
 * Shows the waiters' places above a list of partners who could fill them. showPlaces lines up one
 * renderer for each place, and checkWarriorList fills the list by the chosen element. The view
 * hires nobody itself; fly only shows a change that has already reached the place. The guide
 * methods point a new player to the first partner who is still free.
 */
import { FilterRow, ListEntrance, WarriorView } from '@/component';
import type { Named } from '@/component/layout';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Ease, Point, type Rect, type Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { InnProfession } from '@/model/meta/inn/InnProfession';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { InnWaiterRenderer } from './InnWaiterRenderer';
import type layout from './InnWaiterView.layout';
import { InnWaiterWarriorView } from './InnWaiterWarriorView';

const GUIDE_HIRE = 12704;
const FLIGHT_MS = 300;
/**
 * The step is the widest distance between neighbours; the edge is what remains at each side when a
 * larger staff has to share the width.
 */
const PLACE = { edge: 92, step: 170 };
/** A figure's head, seen from its place, where the flight ends. */
const HEAD = new Point(-52, -150);
/** The first row enters once in a whole game. */
const [ENTERING, entered] = [5, new Set<number>()];

/**
 * Merges with the class below and gives it the types of the parts named in the layout, without
 * declaring fields that would overwrite them.
 */
export interface InnWaiterView extends Named<typeof layout> {}

/** Who waits on the inn's guests, and who could. */
export class InnWaiterView extends AbstractFullPopup implements GuideClient {
  private places: InnWaiterRenderer[] = [];
  private readonly elementList = FilterRow.ofElements();
  /**
   * Read once for the life of the view. checkWarriorList sorts the new array that filter returns,
   * so the order here is never touched.
   */
  private readonly candidates = GameData.warriorData.getWaiterWarriorList();

  override createChildren(): void {
    super.createChildren();
    const { warriorList, elementList } = this;
    this.showPlaces();
    warriorList.itemRender = InnWaiterWarriorView;
    new ListEntrance(warriorList, 'slide', { limit: ENTERING, played: entered });
    this.elementBox.addChild(elementList).centerX = 0;
    elementList.on('E_SELECT', this, this.checkWarriorList);
    this.checkWarriorList();
  }

  /** Those that the inn has now: each login tells of them anew. */
  showPlaces(): void {
    const { waiterList, places: old } = this;
    const places = GameData.innData
      .getProfessionListByType(InnProfession.WAITER)
      .map((place) => old.find((one) => one.place === place) ?? new InnWaiterRenderer(place));
    // Renderers are matched by the identity of their place. One whose place object is no longer in
    // the list is destroyed; the others are used again.
    for (const figure of old) if (!places.includes(figure)) figure.destroy();
    this.places = places;
    // A larger staff stands closer together.
    const step = Math.min(PLACE.step, (waiterList.width - 2 * PLACE.edge) / (places.length - 1));
    // Positions count from the middle. In a width of 720, five places share 536 in steps of 134
    // and the first stands at 92; three keep the full step of 170 and stand at 190, 360 and 530.
    // With a single place the division gives infinity, the minimum picks 170, and he stands at
    // 360.
    places.forEach((place, i) => {
      waiterList.addChild(place).x = waiterList.width / 2 + (i - (places.length - 1) / 2) * step;
      place.fitInto(step);
    });
  }

  /** Who works here comes first, then the strongest. Until the next choice all keep their places. */
  checkWarriorList(): void {
    const shown = this.candidates.filter((warrior) => this.elementList.passes(warrior.getElementType()));
    this.warriorList.array = shown.sort(sortWarriorList);
  }

  /** A picture of who was hired flies to his place, or back to the others. */
  fly(place: InnProfession): void {
    // After a hiring the place holds the new waiter; after a dismissal it holds 0, and
    // oldWarriorId tells who has left.
    const warriorId = place.warriorId || place.oldWarriorId;
    const cell = this.warriorList.cells.find(({ dataSource }) => (dataSource as Warrior)?.templateId === warriorId);
    const figure = this.places.find((one) => one.place === place);
    // A warrior whom no cell of the list shows, for instance because the filter hides him, has no
    // place to fly from or to, so the change goes without a flight.
    if (!cell || !figure) return;
    // Cell and figure have different parents, so both points go through global coordinates and
    // then into those of this view, which holds the flying picture.
    const [inList, atWork] = [cell.localToGlobal(new Point(0, 0)), figure.localToGlobal(HEAD)];
    const [from, to] = (place.warriorId ? [inList, atWork] : [atWork, inList]).map((point) =>
      this.globalToLocal(point),
    );
    const flying = new WarriorView();
    flying.mouseEnabled = false;
    flying.dataSource = GameData.warriorData.getWarrior(warriorId);
    this.addChild(flying.pos(from.x, from.y));
    // The picture is only a copy for the flight and is destroyed at its end; cell and figure stay
    // where they are.
    Tween.to(flying, { x: to.x, y: to.y }, SpeedUtil.transformTime(FLIGHT_MS), Ease.sineInOut, () => flying.destroy());
  }

  getGuideList(): number[] {
    return [GUIDE_HIRE];
  }

  getGuideTarget(): Sprite | null {
    if (!this.visible || !GameData.featureData.getFeature(InnFeature.WAITERS).displayTipNum) return null;
    // The first free partner has to be searched for: the list isn't sorted again after a hiring,
    // so waiters may stand anywhere in it.
    const isFree = (warrior: Warrior) => !warrior.hasFlag(Warrior.FLAG_IS_WAITER);
    return this.warriorList.getCell(this.warriorList.array.findIndex(isFree));
  }

  getGuideRect(): Rect | null {
    return null;
  }
}

/**
 * Each difference counts only when those before it are zero. A flag becomes 1 or 0, so a waiter
 * with a getFc of 100 still stands before a free partner with 900. As a constant below the class
 * it is ready by the time a method uses it.
 */
const sortWarriorList = (a: Warrior, b: Warrior) =>
  Number(b.hasFlag(Warrior.FLAG_IS_WAITER)) - Number(a.hasFlag(Warrior.FLAG_IS_WAITER)) ||
  b.getFc() - a.getFc() ||
  b.getColor() - a.getColor() ||
  b.getStar() - a.getStar();
