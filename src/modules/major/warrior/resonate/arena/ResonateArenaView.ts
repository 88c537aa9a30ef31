import { drift, RoleView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GuideView } from '@/core/ui';
import { drawPicture, Ease, type Sprite, Tween, View } from '@/engine';
import type { GuideClient } from '@/interfaces/GuideClient';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { ResonateArenaData } from '@/model/meta/trial/ResonateArenaData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ResonateArenaPointView } from './ResonateArenaPointView';
import type layout from './ResonateArenaView.layout';

const GUIDE_POINT = 22005;
const CLOUDS = [0.75, 1.5, 0.5, 1.3];
const TOWER_X = 80;
/** Room for the spire, and how far each balcony covers the roof below it. */
const [TOP, OVERLAP] = [170, 46];
const SPIRE = { x: 280, y: 54, width: 160, height: 150 };
const FOOT = { width: 720, height: 190, overlap: 18 };
/** The player waits on the balcony of the next point. */
const HERO = { x: 158, fromFoot: 34, scale: 0.78 };
const [SCROLL_MS, CLIMB_MS] = [200, 700];
const DOT = { x: 86, y: 12 };

export interface ResonateArenaView extends Named<typeof layout> {}

/** The tower 登仙臺: the points of the floor on which the player is, the first at the bottom. */
export class ResonateArenaView extends View implements GuideClient {
  pointViewList: ResonateArenaPointView[] = [];
  private data: ResonateArenaData | null = null;
  private readonly hero = new RoleView();
  private floor = 0;

  override createChildren(): void {
    super.createChildren();
    this.createView('ResonateArenaView');
    for (const [i, cloud] of [this.cloud1, this.cloud2, this.cloud3, this.cloud4].entries()) drift(cloud, CLOUDS[i]);
    this.hero.showName = false;
    this.hero.mouseEnabled = false;
    this.hero.scale(HERO.scale);
  }

  setData(data: ResonateArenaData): void {
    this.data = data;
    if (data.getCurrentFloor() !== this.floor) this.refreshFloor();
    else this.refreshPanel();
    this.draw();
  }

  /** Title and red dot. */
  draw(): void {
    const { data, floorLabel, btnAward } = this;
    if (!data) return;
    floorLabel.text = `登仙臺 第${data.getFloorTemplate().floor}層`;
    showRedDot(btnAward, data.getPointAwardCountUnreceived() > 0, DOT.x, DOT.y);
  }

  /** Another floor: the player begins at its foot. */
  refreshFloor(): void {
    this.floor = this.data!.getCurrentFloor();
    this.drawPoint();
    this.refreshPanel();
    this.draw();
  }

  /** A point was won: its storey stays lit, and the player climbs to the next. */
  refreshPanel(): void {
    const data = this.data!;
    const next = data.getNextPointTemplate();
    for (const view of this.pointViewList) {
      const { id } = view.template;
      view.show(data.isPassed(id) ? 'passed' : id === next.id ? 'next' : 'ahead');
    }
    this.setScrollBar(this.pointViewList[next.level - 1]);
  }

  getGuideList(): number[] {
    return [GUIDE_POINT];
  }

  getGuideTarget(id: number): Sprite | null {
    const { data, visible } = this;
    if (id !== GUIDE_POINT || !visible || !data?.hasPointLeft) return null;
    return this.pointViewList[data.getNextPointTemplate().level - 1]?.render ?? null;
  }

  getGuideRect(): null {
    return null;
  }

  /** From the top down; a higher storey stands over the roof of the one below it. */
  private drawPoint(): void {
    const { pointPanel, hero } = this;
    for (const view of this.pointViewList) view.destroy();
    pointPanel.graphics.clear();
    this.pointViewList = this.data!.getPointTemplateList()
      .sort((a, b) => a.level - b.level)
      .map((template) => new ResonateArenaPointView(template));
    let y = TOP;
    for (const view of [...this.pointViewList].reverse()) {
      view.pos(TOWER_X, y);
      y += view.height - OVERLAP;
    }
    const { width, height, overlap } = FOOT;
    const { graphics } = pointPanel;
    drawPicture(graphics, 'ui/resonatearena/spire.png', SPIRE.x, SPIRE.y, SPIRE.width, SPIRE.height);
    drawPicture(graphics, 'ui/resonatearena/foot.png', 0, y + OVERLAP - overlap, width, height);
    pointPanel.addChildren(...this.pointViewList, hero);
    const bodyAssets = GameData.warriorData.getMajorWarrior()?.getBodyAssets() ?? 0;
    hero.setData(Object.assign(new RoleData(), { id: GameData.profile.id, bodyAssets, dir: 3 }), true);
    hero.x = 0;
  }

  /** At first it stands there; later it goes there. */
  private setScrollBar(next: ResonateArenaPointView): void {
    const { pointPanel, hero } = this;
    const place = { x: TOWER_X + HERO.x, y: next.y + next.height - HERO.fromFoot };
    const value = next.y + (next.height - pointPanel.height) / 2;
    Tween.clearAll(hero);
    pointPanel.refresh();
    const { vScrollBar } = pointPanel;
    if (!hero.x) {
      hero.pos(place.x, place.y);
      vScrollBar!.value = value;
      return;
    }
    if (hero.y === place.y) return;
    Tween.to(hero, place, SpeedUtil.transformTime(CLIMB_MS), Ease.sineInOut, () => {
      Tween.to(vScrollBar!, { value }, SpeedUtil.transformTime(SCROLL_MS), Ease.sineInOut, () => GuideView.check());
    });
  }
}
