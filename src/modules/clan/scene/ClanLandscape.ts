import { ClanFeatureView, drift, EffectView, hover } from '@/component';
import { Image, Panel, Sprite, Stage } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';

/** The painting stands on the stage's foot; a low stage sees less of its sky. */
const HEIGHT = 1580;

/** Where the view rests when it opens, and how far it goes to each side. */
const PLACE = { left: 60, start: 130, right: 270 };
/** The finger goes so much further than the view, since the near layers pass several times as fast as that. */
const RESISTANCE = 2;
/** Over this way a layer gains its whole factor on the view. */
const WAY = 330;

/** From far to near: the larger the factor, the faster a layer passes. */
const FACTORS = { ground: 100, one: 100, two: 250, three: 500, four: 700, front: 1000 };
type Layer = keyof typeof FACTORS;

const BUILDINGS: [featureId: number, bodyAssets: number, layer: Layer][] = [
  [700107, 9003002, 'one'],
  [700101, 9003001, 'two'],
  [700103, 9003003, 'three'],
  [700104, 9003005, 'four'],
  [700105, 9003004, 'four'],
];

/** As they lie when the view opens. */
const PICTURES: [name: string, layer: Layer, x: number, y: number][] = [
  ['ground_bg.jpg', 'ground', -100, 0],
  ['build_bg.png', 'one', -100, 420],
  ['front_bg.png', 'front', -300, 1160],
];
const CLOUDS: [y: number, pixels: number, layer: Layer][] = [
  [790, 0.25, 'one'],
  [1020, -0.35, 'two'],
  [1260, 0.45, 'three'],
];
const CLOUD_ROOM = 1200;
const CRANE = { x: 620, y: 590 };

/** The clan's buildings in layers that pass each other as the player drags them. */
export class ClanLandscape extends Panel {
  private readonly layers = Object.fromEntries(
    Object.keys(FACTORS).map((name) => [name, this.addChild(new Sprite())]),
  ) as Record<Layer, Sprite>;
  private readonly buildings = new Map<number, ClanFeatureView>();
  private isOpen = false;

  constructor() {
    super();
    const { layers } = this;
    this.hScrollBarSkin = '';
    const bar = this.hScrollBar!;
    bar.elasticDistance = 0;
    bar.on('change', this, this.placeLayers);
    // It stops with the finger.
    bar.on('start', null, () => Stage.root.once('mouseup', this, () => bar.stopScroll()));

    for (const [name, layer, x, y] of PICTURES) addPicture(layers[layer], name).pos(x, y);
    for (const [y, pixels, layer] of CLOUDS) {
      const sky = layers[layer].addChild(new Sprite()).pos(-200, y);
      drift(addPicture(sky, 'cloud.png').pos(y % CLOUD_ROOM, 0), pixels, CLOUD_ROOM);
    }
    const crane = layers.four.addChild(EffectView.create()).setData('animal_xianhe', true, true);
    hover(crane.pos(CRANE.x, CRANE.y), { x: 36, y: -14, ms: 7000 });

    GameData.featureData.on('FEATURE_UPDATE', this, this.layoutBuildList);
    this.layoutBuildList();
  }

  /** The layers move about, but the way that the finger can go stays the same. */
  override get contentWidth(): number {
    return this.width + (PLACE.right - PLACE.left) * RESISTANCE;
  }

  /** Fills the stage. When that changes, the player goes on looking where he has dragged the view. */
  layout(width: number, height: number): void {
    this.size(width, height);
    for (const layer of Object.values(this.layers)) layer.y = height - HEIGHT;
    this.refresh();
    if (this.isOpen) this.placeLayers();
    else this.goBack();
    this.isOpen = true;
  }

  /** To where the view opens. */
  goBack(): void {
    this.scrollTo((PLACE.start - PLACE.left) * RESISTANCE);
    this.placeLayers();
  }

  /** A feature gets its building when it opens, and keeps it. */
  private layoutBuildList(): void {
    BUILDINGS.forEach(([id, bodyAssets, layer], i) => {
      const feature = GameData.featureData.getFeature(id);
      if (!feature.open || this.buildings.has(id)) return;
      const building = new ClanFeatureView(Object.assign(new RoleData(), { id, bodyAssets, dir: 6 }));
      const { x, y } = feature.getTemplate()!;
      building.enableButtonProxy();
      this.buildings.set(id, this.layers[layer].addChild(building).pos(x, y));
      hover(building, { x: 0, y: 5, ms: 5200, phase: i * 0.37 });
    });
  }

  private placeLayers(): void {
    const { value } = this.hScrollBar!;
    const moved = PLACE.left + value / RESISTANCE - PLACE.start;
    for (const [name, layer] of Object.entries(this.layers)) {
      // The panel itself has moved them all by the bar's value.
      layer.x = value - Math.floor(moved * (1 + FACTORS[name as Layer] / WAY));
    }
  }
}

/** Taps go through it. */
function addPicture(parent: Sprite, name: string): Image {
  return Object.assign(parent.addChild(new Image(AssetsUtil.getClanBgUrl(name))), { mouseEnabled: false });
}
