import type { Command, Mediator } from '@/core/mvc';
import { clock, loader, type Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import type { PreLoadObj } from '@/utils/PreLoadObj';
import type { AbstractFullTabPopup } from './AbstractFullTabPopup';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { fullPopupFlags } from './screenFlags';

/** Marks the feature whose tab is chosen. */
const SELECTED = 1;

/** A page waits so long for its pictures, then it opens without them. */
const PATIENCE_MS = 500;

/**
 * Drives a screen with feature tabs. The page of the chosen tab is a mediator of its own over a view in `infoView`:
 *
 *     protected override createPage({ id }: Feature) {
 *       if (id === 100301) return new InnStaffViewMediator(this.addPage(new InnStaffView()));
 *       return null;
 *     }
 */
export abstract class AbstractFullTabPopupMediator<
  V extends AbstractFullTabPopup = AbstractFullTabPopup,
  K extends Command | undefined = Command | undefined,
> extends AbstractPopupMediator<V, K> {
  override readonly isFullPopup: boolean = true;

  /** The page that shows. */
  current: Mediator | null = null;
  /** Opens the page that waits for its pictures. */
  private openPage: (() => void) | null = null;

  override onRegister(): void {
    super.onRegister();
    this.view.on('FEATURE_SELECTED', this, this.onTabTapped);
    GameData.featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
    this.view.updateFeatureList();
    this.selectFeature();
  }

  override onRemove(): void {
    GameData.featureData.off('FEATURE_UPDATE', this, this.onFeatureUpdate);
    this.removePage();
    super.onRemove();
  }

  /** Loads what the tabs will need, behind what the player waits for. Call the base first. */
  override preLoadAssets(): void {
    super.preLoadAssets();
    for (const { id } of this.view.tabFeatures) {
      const urls = [this.getUIUrl(id) ?? []].flat();
      if (urls.length) AssetsUtil.preLoad(urls);
    }
  }

  /** A background that has to be here before the page of a tab opens. */
  getUIBgUrl(_featureId: number): PreLoadObj | null {
    return null;
  }

  /** A tab was tapped, or code asks for one. */
  onFeatureSelected(feature: Feature): void {
    if (feature === this.view.currentFeature) return;
    this.view.currentFeature = feature;
    this.selectFeature();
  }

  /** Marks the tab and shows its page. */
  selectFeature(): void {
    const { currentFeature, tabFeatures } = this.view;
    for (const feature of tabFeatures) {
      const changed = feature === currentFeature ? feature.addFlag(SELECTED) : feature.removeFlag(SELECTED);
      if (changed) feature.update();
    }
    this.loadPage(currentFeature);
  }

  /** Puts the page of the chosen tab in place of the last one. */
  createTabView(): void {
    if (this.removed) return;
    this.removePage();
    const { currentFeature } = this.view;
    const page = currentFeature && this.createPage(currentFeature);
    if (!page) return;
    this.current = page;
    this.registerMediator(page);
  }

  /** Null for a feature without a page. */
  protected createPage(_feature: Feature): Mediator | null {
    return null;
  }

  protected addPage<P extends Sprite>(page: P): P {
    return this.view.infoView.addChild(page);
  }

  private removePage(): void {
    const { current } = this;
    this.current = null;
    if (current) this.removeMediator(current);
  }

  /** The last page stays until the new one has its pictures. When they are here it changes at once. */
  private loadPage(feature: Feature | null): void {
    const urls = feature ? [this.getUIUrl(feature.id) ?? [], this.getUIBgUrl(feature.id)?.url ?? []].flat() : [];
    const missing = urls.filter((url) => !loader.getRes(url));
    const open = () => {
      if (this.openPage !== open) return;
      this.openPage = null;
      this.createTabView();
    };
    this.openPage = open;
    if (missing.length) {
      loader.load(missing, open);
      clock.once(this.view, PATIENCE_MS, null, open);
    } else open();
  }

  private onTabTapped(feature: Feature): void {
    // Pages may have feature tabs of their own, whose taps come by here, too.
    if (this.view.tabFeatures.includes(feature)) this.onFeatureSelected(feature);
  }

  private onFeatureUpdate(): void {
    this.view.updateFeatureList();
  }
}

Object.assign(AbstractFullTabPopupMediator.prototype, fullPopupFlags);
