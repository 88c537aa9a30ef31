import { AbstractFullTabPopup } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Handler, loader } from '@/engine';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GUARD_SCENE } from '@/model/service/common/clan/ClanEntryService';
import type layout from './ClanGuardView.layout';
import { GuardAdditionView } from './GuardAdditionView';
import { GuardSceneView } from './GuardSceneView';

export interface ClanGuardView extends Omit<Named<typeof layout>, 'infoView' | 'tabList'> {}

/** The clan's beasts in their garden, with a page for each thing to do for them. */
export class ClanGuardView extends AbstractFullTabPopup {
  readonly featureId = FeatureId.CLAN_GUARD;
  /** The other pages lie over the garden. */
  override readonly ground = {
    70010403: 'clan/guard/beds.jpg',
    70010404: 'clan/forest/bg.jpg',
    70010405: 'clan/guard/beds.jpg',
  };
  readonly sceneView = new GuardSceneView();
  private readonly additionView = new GuardAdditionView();
  private readonly scene = GameData.pveData.getScene(GUARD_SCENE)!;

  constructor(
    private readonly guards: ClanGuards,
    feature: Feature | null = null,
  ) {
    // A feature below a tab opens that tab.
    super(feature?.withParents.find(({ parent }) => parent?.id === FeatureId.CLAN_GUARD) ?? null);
  }

  override createChildren(): void {
    super.createChildren();
    this.sceneBox.addChild(this.sceneView);
    this.additionBg.addChild(this.additionView);
    this.drawAddition();
  }

  override layout(): void {
    super.layout();
    this.sceneView.layout();
  }

  /** The garden shows as soon as its map has come. */
  openScene(): void {
    const { scene } = this;
    const open = () => {
      if (!scene.map) scene.doWithoutMap();
      scene.setPlayerList([], GameData.profile.id);
      scene.initPoints();
      this.sceneView.setData(scene);
      this.sceneView.layout();
      this.sceneView.lookAtBeds();
      this.showGuards();
    };
    const map = scene.getMapUrl();
    if (scene.map) open();
    // Without it there were no beds: a map that comes late puts the beasts there.
    if (!loader.getRes(map)) loader.load(map, Handler.create(this, open), null, 'json', 0);
  }

  /** As the player has chosen them, saved or not. */
  showGuards(): void {
    if (this.sceneView.scene) this.sceneView.showGuards(this.scene, this.guards);
  }

  /** A page with a ground of its own covers it. */
  set isGardenSeen(isSeen: boolean) {
    this.sceneBox.visible = this.additionBg.visible = isSeen;
  }

  drawAddition(): void {
    this.additionView.draw(this.guards);
  }
}
