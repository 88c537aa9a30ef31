import { Dispatcher, type IListRenderer, Sprite, stamp } from '@/engine';
import type { Flagable } from '@/model/meta/Flagable';
import type { Feature } from '@/model/meta/feature/Feature';
import { drawFeatureTab } from './drawFeature';

/** Marks the feature whose tab is chosen. */
const SELECTED = 1;

/**
 * The tab of a feature. Raises "FEATURE_SELECTED" with it. Subclasses for objects that hold the feature with what it is shown
 * for override `feature`, `subjectOf` and `isShowTip`.
 */
export class FeatureCommonTab<Data = Feature> extends Sprite implements IListRenderer {
  constructor(width = 88, height = 88) {
    super();
    this.size(width, height);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', this, this.onClick);
  }

  get feature(): Feature | null {
    return super.dataSource;
  }

  override get dataSource(): Data | null {
    return super.dataSource;
  }

  override set dataSource(data: Data | null) {
    this.unbind();
    super.dataSource = data;
    const { feature } = this;
    if (feature) this.name = `feature${feature.id}`;
    feature?.onUpdate(this, this.refresh);
    feature?.onFlagChange(this, this.refresh);
    if (data) this.subjectOf(data)?.onFlagChange(this, this.refresh);
    this.refresh();
  }

  /** Whether the tab has a red dot. */
  isShowTip(): boolean {
    return !!this.feature && this.feature.displayTipNum + this.feature.selfTipNum > 0;
  }

  /** Draws anew before the next picture. */
  refresh(): void {
    this.callLater(this, this.draw);
  }

  /** What the feature is shown for, such as a hero. The tab follows its flags. */
  protected subjectOf(_data: Data): Flagable | null {
    return null;
  }

  protected draw(): void {
    const { feature } = this;
    this.graphics.clear();
    if (feature) drawFeatureTab(this, feature, feature.hasFlag(SELECTED), this.isShowTip());
  }

  protected onClick(): void {
    if (this.feature) Dispatcher.dispatch(this, 'FEATURE_SELECTED', this.feature);
  }

  private unbind(): void {
    if (this.dataSource) this.subjectOf(this.dataSource)?.offFlagChange(this, this.refresh);
    this.feature?.offUpdate(this, this.refresh);
    this.feature?.offFlagChange(this, this.refresh);
  }
}
