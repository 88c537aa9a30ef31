import type { ArtifactSuitTemplate } from '@/conf/artifact/artifact';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Flagable } from '@/model/meta/Flagable';
import { ArtifactSuitPart } from './ArtifactSuitPart';

/** Artifacts that belong together, and give more the more of them are activated. */
export class ArtifactSuit extends Flagable {
  /** The handbook shows it. */
  static readonly FLAG_SHOWN = 1;
  /** One of its parts can be activated. */
  static readonly FLAG_ACTIVATABLE = 2;

  /** Its parts by their own ids. */
  readonly artifactMap: Readonly<Record<number, ArtifactSuitPart>>;

  constructor(readonly templateId = 0) {
    super();
    const rows = GameConfig.getGroup('artifactSuitHandbook', 'suitId', templateId);
    this.artifactMap = Object.fromEntries(rows.map(({ id }) => [id, new ArtifactSuitPart(id)]));
  }

  get artifactList(): ArtifactSuitPart[] {
    return Object.values(this.artifactMap);
  }

  get name(): string {
    return this.getSuitTemplateList()[0]?.name ?? '';
  }

  getActiveNum(): number {
    return this.artifactList.filter(({ activated }) => activated).length;
  }

  /** What it gives, step by step. */
  getSuitTemplateList(): ArtifactSuitTemplate[] {
    return GameConfig.getGroup('artifactSuit', 'suitId', this.templateId).sort((a, b) => a.activateNum - b.activateNum);
  }

  /** The power of all its steps together. */
  getSuitFc(): number {
    const powerOf = (step: ArtifactSuitTemplate) =>
      FormulaUtil.evalFc(PropertyConstants.pick(step, PropertyConstants.DEFAULT_PROP_LIST));
    return this.getSuitTemplateList().reduce((power, step) => power + powerOf(step), 0);
  }

  override dropData(): void {
    this.flags = 0;
    for (const part of this.artifactList) part.flags = 0;
  }
}
