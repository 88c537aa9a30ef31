import { Command, type Mediator } from '@/core/mvc';
import { loss } from '@/core/mvc/scripts';
import { TipsView } from '@/core/ui';
import { clock, loader, stopwatch } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PreLoadObj } from '@/media/PreLoadObj';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view/AbstractPopupMediator';
import { fullPopupFlags } from '@/view/screenFlags';
import { screenTable } from '@/view/screenTable';
import type { AbstractFullTabPopup } from './AbstractFullTabPopup';

/** Marks the feature whose tab is chosen. */
const SELECTED = 1;

/** A page waits so long for its pictures, then it opens without them. */
const PATIENCE_MS = 500;
/** The first one, for which the screen is held back, a little longer, unless only the painting behind it lacks. */
const FIRST_PATIENCE_MS = 1500;

/** Where the screen alone has taken so long to build, its first page is built after its first picture. */
const ENOUGH_MS = 30;

/**
 * Drives a screen with feature tabs. The page of the chosen tab is a mediator of its own over a view in `infoView`. Any
 * feature brings one with a line in its own `screens.ts`:
 *
 *     page(10020601, () => new InnFurnitureListViewMediator(new InnFurnitureListView()))
 */
export abstract class AbstractFullTabPopupMediator<
  V extends AbstractFullTabPopup = AbstractFullTabPopup,
  K extends Command | undefined = Command | undefined,
> extends AbstractPopupMediator<V, K> {
  override readonly isFullPopup: boolean = true;

  /** The page that shows. */
  current: Mediator | null = null;
  /** Opens the page that waits for its script or its pictures. */
  private openPage: (() => void) | null = null;
  /** The script of the chosen page hasn't come: another tap on its tab asks again. */
  private isPageLost = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('FEATURE_SELECTED', this, this.onTabTapped);
    GameData.featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
    const { view } = this;
    view.updateFeatureList();
    if (view.currentFeature) view.scrollTo(view.currentFeature, true);
    this.selectFeature();
  }

  override onRemove(): void {
    this.removePage();
    super.onRemove();
  }

  /** A context that is one of the tabs chooses it. */
  override onStartAgain(context: unknown): void {
    if (context instanceof Feature && this.view.tabFeatures.includes(context)) this.onFeatureSelected(context);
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
  getUIBgUrl(featureId: number): PreLoadObj | null {
    const { ground } = this.view;
    const url = typeof ground === 'string' ? ground : ground[featureId];
    return url ? PreLoadObj.create(url, this.view) : null;
  }

  /** A tab was tapped, or code asks for one. */
  onFeatureSelected(feature: Feature): void {
    if (feature === this.view.currentFeature && !this.isPageLost) return;
    this.view.currentFeature = feature;
    this.selectFeature();
  }

  /** Marks the tab and shows its page. */
  selectFeature(): void {
    const { currentFeature } = this.view;
    this.markTabs();
    if (currentFeature) this.view.scrollTo(currentFeature);
    this.loadPage(currentFeature);
  }

  /** Puts the page of the chosen tab in place of the last one; also to show it anew for another `pageContext`. */
  createTabView(): void {
    if (this.removed) return;
    this.removePage();
    const { currentFeature } = this.view;
    const page = currentFeature && this.createPage(currentFeature);
    if (!page) return;
    this.view.infoView.addChild(page.viewComponent);
    this.current = page;
    this.registerMediator(page);
  }

  /** Whether any feature has a page for the tab. Without one the container stays empty. */
  hasPage(feature: Feature): boolean {
    return screenTable.hasPage(this.pageIdOf(feature));
  }

  /** What the pages are made with, such as the hero who is shown now. */
  protected get pageContext(): unknown {
    return this.command?.context;
  }

  /** Under which id the tab's page stands in the tables. */
  protected pageIdOf(feature: Feature): number {
    return feature.id;
  }

  /** Null for a feature without a page. */
  protected createPage(feature: Feature): Mediator | null {
    return screenTable.pages.get(this.pageIdOf(feature))?.(this.pageContext, feature) ?? null;
  }

  private markTabs(): void {
    const { currentFeature, tabFeatures } = this.view;
    for (const feature of tabFeatures) {
      const changed = feature === currentFeature ? feature.addFlag(SELECTED) : feature.removeFlag(SELECTED);
      if (changed) feature.update();
    }
  }

  private removePage(): void {
    const { current } = this;
    this.current = null;
    if (current) this.removeMediator(current);
  }

  /**
   * The last page stays until the new one has its script and its pictures. When they are here it changes at once. With the first
   * one the screen itself comes into sight: an empty sheet would say nothing.
   */
  private loadPage(feature: Feature | null): void {
    const open = () => {
      if (this.openPage !== open) return;
      this.openPage = null;
      this.view.comeForth();
      this.createTabView();
      this.preLoadPages();
    };
    this.openPage = open;
    this.isPageLost = false;
    if (!feature) {
      open();
      return;
    }
    const ground = this.getUIBgUrl(feature.id)?.url ?? '';
    const pictures = [this.getUIUrl(feature.id) ?? [], ground || []].flat();
    for (const url of pictures) AssetsUtil.bgPool.hold(url, this.view);
    loader.load(pictures);
    let hasScript = false;
    screenTable.loadPage(this.pageIdOf(feature), (ready) => {
      hasScript = true;
      if (this.removed || this.openPage !== open) return;
      if (ready) this.awaitPictures(pictures, ground, open);
      else this.losePage();
    });
    if (!hasScript) this.holdFirstBack();
  }

  private awaitPictures(urls: string[], ground: string, open: () => void): void {
    const missing = urls.filter((url) => !loader.getRes(url));
    if (missing.length) {
      this.holdFirstBack();
      loader.load(missing, open);
      const isPatient = !this.current && missing.some((url) => url !== ground);
      clock.once(this, isPatient ? FIRST_PATIENCE_MS : PATIENCE_MS, null, open);
    } else if (!this.current && stopwatch() - this.view.madeAt > ENOUGH_MS)
      clock.once(this, 1, null, () => setTimeout(open));
    else open();
  }

  private holdFirstBack(): void {
    if (!this.current) this.view.holdBack();
  }

  private losePage(): void {
    this.isPageLost = true;
    this.view.comeForth();
    this.removePage();
    TipsView.showAlert(loss.text);
  }

  /**
   * While the player reads one page, the scripts of the others come, and the paintings behind them. Asking for scripts takes long
   * enough to be felt, so that each page's are asked for in a task of their own.
   */
  private preLoadPages(): void {
    if (this.removed) return;
    const { tabFeatures } = this.view;
    for (const feature of tabFeatures) setTimeout(() => !this.removed && screenTable.loadPage(this.pageIdOf(feature)));
    loader.storeAhead(tabFeatures.flatMap(({ id }) => this.getUIBgUrl(id)?.url ?? []));
  }

  private onTabTapped(feature: Feature): void {
    // Pages may have feature tabs of their own, whose taps come by here, too.
    if (!this.view.tabFeatures.includes(feature)) return;
    if (feature !== this.view.currentFeature) Command.choose(this.constructor);
    this.onFeatureSelected(feature);
  }

  private onFeatureUpdate(): void {
    this.view.updateFeatureList();
    // A tab that comes back may have gone while it was chosen.
    this.markTabs();
  }
}

Object.assign(AbstractFullTabPopupMediator.prototype, fullPopupFlags);
