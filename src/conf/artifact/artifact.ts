import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** An artifact at one level. */
export class ArtifactTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  consumeNum = 0;
  resolveNum = 0;
  suitHandbookId = 0;
}

/** So many parts make the step that names a suit's picture. */
const PICTURED = 2;

/** The bonus for so many parts of a set. */
export class ArtifactSuitTemplate extends PropertyTemplate {
  suitId = 0;
  /** That of the suit. */
  name = '';
  activateNum = 0;
  /** 1: for some of its parts. 2: for all. */
  type = 0;
  itemId = 0;
  assets = 0;

  /** The picture of the suit, which only its first step names. */
  getArtifactAssets(): number {
    return GameConfig.getArtifactSuitTemplate(this.suitId, PICTURED)?.assets ?? 0;
  }
}

/** A part of a set. */
export class ArtifactSuitHandbookTemplate extends Template {
  id = 0;
  suitId = 0;
  artifactId = 0;
}

/** A weapon or a garment that changes the protagonist's looks. */
export class ApparelTemplate extends Template {
  id = 0;
  name = '';
  /** 1: clothes. 2: a weapon. */
  type = 0;
  /** Of a weapon: the kind. */
  subType = 0;
  order = 0;
  /** Activates it. */
  itemId = 0;
  color = 0;
  initLevel = 0;
  /** Clothes: the protagonist in them. A weapon: in his hand. */
  assets = 0;
  /** A weapon in its second light; 0: there is none. */
  lightAssets = 0;

  getInitLevelTemplate(): ApparelLevelTemplate | null {
    return GameConfig.getApparelLevelTemplate(this.id, this.initLevel);
  }
}

/** How an apparel looks at one of its levels, and what it adds. */
export class ApparelLevelTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  /** So much of its material leads to this level. */
  consumeNum = 0;
  showAssetsId = 0;
}

export const artifactSheets = {
  getApparelLevelTemplate: sheet(() => ApparelLevelTemplate, 'id', 'level'),
  getApparelTemplate: sheet(() => ApparelTemplate),
  getArtifactTemplate: sheet(() => ArtifactTemplate, 'id', 'level'),
  getArtifactSuitTemplate: sheet(() => ArtifactSuitTemplate, 'suitId', 'activateNum'),
  getArtifactSuitHandbookTemplate: sheet(() => ArtifactSuitHandbookTemplate),
};
