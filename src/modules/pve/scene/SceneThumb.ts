import { ScaleRoleView } from '@/component';
import { ink, paper } from '@/component/layout/tokens';
import { drawPicture, Handler, loader, Point, Sprite, Stage, Texture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import type { PveScene } from '@/model/meta/pve/PveScene';

const [BOX, MEMORY, HIDDEN] = [1, 2, 3];
const [FIGHT, PERSON, EXIT, BRANCH_FIGHT] = [1, 5, 7, 10];
/** People of the first kinds, and all points of the others, stand on the map themselves. */
const PEOPLE_SEEN = [1, 2];
const POINTS_SEEN = [3, 4, 5];

const ICON = { width: 28, height: 28 };
/** Signs of quests are higher than wide. */
const QUEST_ICON = { width: 21, height: 30 };
const NAME = { font: 'body', size: 18, color: paper[50], stroke: ink[900], strokeWidth: 4, align: 'center' } as const;
/** In frames. The player moves with each one, but the others' signs are only judged so often. */
const SIGNS_EVERY = 6;
const HERO = { width: 30, height: 36, below: 4 };

/** The sign for somebody or something in the scene; empty for what no map shows. */
function iconOf(point: PvePoint): string {
  const { type, miniMapIcon, bossId } = point.getTemplate();
  if (miniMapIcon === BOX) return 'ui/main/icon_box.png';
  if (miniMapIcon === MEMORY) return 'ui/main/icon_memory.png';
  if (type === FIGHT || type === BRANCH_FIGHT) return bossId > 0 ? 'ui/main/icon_boss.png' : 'ui/main/icon_point.png';
  if (type === EXIT) return 'ui/main/icon_transform.png';
  return type === PERSON ? iconOfPerson(point) : '';
}

function iconOfPerson(point: PvePoint): string {
  const quests = GameData.questsData.questsDic?.[point.getNPCQuestsId()];
  if (!quests || quests.getTemplate().isInnTakeout()) return 'ui/main/icon_npc.png';
  return `ui/main/icon_quest_${point.getQuestsMark()}.png`;
}

/** A sign for somebody or something. It is drawn once, and then only moved. */
class Sign extends Sprite {
  private icon = '';

  /** `shift`: how far the label stands from its usual place under the sign. */
  constructor(
    private readonly label: string,
    private readonly shift: { x: number; y: number },
  ) {
    super();
  }

  show(icon: string): void {
    this.visible = !!icon;
    if (!icon || icon === this.icon) return;
    this.icon = icon;
    const { width, height } = icon.includes('quest') ? QUEST_ICON : ICON;
    this.graphics.clear();
    drawPicture(this.graphics, icon, -width / 2, -height / 2, width, height);
    if (this.label) this.graphics.fillText(this.label, this.shift.x, height / 2 + this.shift.y, NAME);
  }
}

/** A whole scene as a small picture, with signs for all that is there and for the player. */
export class SceneThumb extends Sprite {
  /** What stands on it, then the player. */
  readonly pointView = this.addChild(new Sprite());
  readonly roleView = this.addChild(new Sprite());
  /** Points and gears that stand there as small figures. */
  npcViewMap: Record<number, ScaleRoleView> = {};
  gearViewMap: Record<number, ScaleRoleView> = {};
  /** Whether a place of the picture can be seen. Nobody is drawn elsewhere. */
  isInSight = (_x: number, _y: number): boolean => true;

  private readonly signs = new Map<object, Sign>();
  /** The middles of the names that stand there. */
  private names: { x: number; y: number; half: number }[] = [];
  private scene: PveScene | null = null;
  private frame = 0;

  /** `named`: with the names of people and exits. */
  constructor(private readonly named = false) {
    super();
    const { width, height, below } = HERO;
    drawPicture(this.roleView.graphics, 'ui/main/me_icon.png', -width / 2, below - height, width, height);
  }

  /** Where the pointer is on it. */
  get mouseX(): number {
    return this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY)).x;
  }

  get mouseY(): number {
    return this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY)).y;
  }

  /** Shows another scene. `sizeOf` gives the picture's size, once its thumbnail is here. */
  setScene(scene: PveScene | null, sizeOf: (thumb: Texture) => { width: number; height: number }): void {
    this.scene = scene;
    this.frame = 0;
    this.signs.clear();
    this.names = [];
    this.npcViewMap = {};
    this.gearViewMap = {};
    for (const sign of [...this.pointView.children]) sign.destroy();
    this.graphics.clear();
    if (!scene) return;
    const url = AssetsUtil.getMapThumbUrl(scene.getMapName());
    AssetsUtil.thumbMapPool.putItem(url, this);
    const draw = () => {
      const thumb = Texture.find(url);
      if (!thumb || scene !== this.scene) return;
      const { width, height } = sizeOf(thumb);
      this.size(width, height);
      this.graphics.drawTexture(thumb, 0, 0, width, height);
    };
    loader.load(url, Handler.create(this, draw));
  }

  /** Puts the player and everybody else where they are now. For each frame. */
  follow(): void {
    const { scene, width, height } = this;
    const map = scene?.map;
    if (!map || !width) return;
    const [scaleX, scaleY] = [width / map.width, height / map.height];
    const { role } = scene;
    this.roleView.visible = !!role;
    if (role) this.roleView.pos(Math.round(role.x * scaleX), Math.round(role.y * scaleY));
    if (this.frame++ % SIGNS_EVERY === 0) this.placeOthers(scene, scaleX, scaleY);
  }

  private placeOthers(scene: PveScene, scaleX: number, scaleY: number): void {
    for (const point of scene.pointList) {
      const { miniMapIcon, category, name } = point.getTemplate();
      if (miniMapIcon === HIDDEN) continue;
      const isFigure =
        (point.getTemplate().isNpc() && PEOPLE_SEEN.includes(category)) || POINTS_SEEN.includes(category);
      if (isFigure) this.placeFigure(this.npcViewMap, point, scaleX, scaleY);
      else {
        const [x, y] = [point.x * scaleX, point.y * scaleY];
        this.placeSign(point, point.available && this.isInSight(x, y) ? iconOf(point) : '', x, y, name);
      }
    }
    for (const mine of scene.mineList) {
      const { x, y } = mine.getPointTemplate();
      this.placeSign(mine, mine.available ? 'ui/main/icon_mine.png' : '', x * scaleX, y * scaleY);
    }
    for (const gear of Object.values({ ...scene.gearList, ...scene.transportMap })) {
      this.placeFigure(this.gearViewMap, gear, scaleX, scaleY);
    }
    this.dropOldSigns(scene);
  }

  /** What has left the scene, such as a box that has turned into a monster, or yesterday's ores, takes its sign along. */
  private dropOldSigns({ pointList, mineList }: PveScene): void {
    const here = new Set<object>([...pointList, ...mineList]);
    for (const [target, sign] of this.signs) {
      if (here.has(target)) continue;
      sign.destroy();
      this.signs.delete(target);
    }
  }

  private placeSign(target: object, icon: string, x: number, y: number, name = ''): void {
    let sign = this.signs.get(target);
    if (!sign) {
      if (!icon) return;
      const place = this.named && name ? this.placeName(name, x, y) : null;
      sign = this.pointView.addChild(new Sign(place ? name : '', place ?? { x: 0, y: 0 }));
      this.signs.set(target, sign);
    }
    sign.show(icon);
    sign.pos(Math.round(x), Math.round(y));
  }

  /** How far from its usual place a name keeps inside, and clear of all others. Null: there is no room for it. */
  private placeName(name: string, x: number, y: number): { x: number; y: number } | null {
    const half = (name.length * NAME.size) / 2 + NAME.strokeWidth;
    const below = ICON.height / 2 + NAME.size * 1.5;
    const middle = Math.max(half, Math.min(this.width - half, x));
    const isFree = (shift: number) =>
      y + below + shift <= this.height &&
      !this.names.some(
        (other) => Math.abs(other.x - middle) < other.half + half && Math.abs(other.y - y - shift) < NAME.size * 1.5,
      );
    const shift = [0, -below - ICON.height / 2].find(isFree);
    if (shift === undefined) return null;
    this.names.push({ x: middle, y: y + shift, half });
    return { x: middle - x, y: shift };
  }

  private placeFigure(
    views: Record<number, ScaleRoleView>,
    target: RoleData & { available: boolean },
    scaleX: number,
    scaleY: number,
  ): void {
    const { id, available, x, y } = target;
    if (!available) {
      views[id]?.destroy();
      delete views[id];
      return;
    }
    views[id] ??= this.pointView.addChild(new ScaleRoleView(scaleX, scaleY));
    if (views[id].roleData !== target) views[id].setData(target);
    views[id].visible = this.isInSight(x * scaleX, y * scaleY);
    if (views[id].visible) views[id].update();
  }
}
