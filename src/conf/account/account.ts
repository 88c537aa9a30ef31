import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { VersionForeshowTemplate } from './VersionForeshowTemplate';
import { VersionTemplate } from './VersionTemplate';

/** A paragraph about the next version. */
export class VersionForeshowInfoTemplate extends Template {
  id = 0;
  versionHornId = 0;
  type = 0;
  desc = '';
}

/** The heading of one kind of paragraphs about the next version. */
export class VersionForeshowTypeTemplate extends Template {
  id = 0;
  name = '';
}

export const accountSheets = {
  getVersionTemplate: sheet(() => VersionTemplate),
  getVersionForeshowTemplate: sheet(() => VersionForeshowTemplate),
  getVersionForeshowInfoTemplate: sheet(() => VersionForeshowInfoTemplate),
  getVersionForeshowTypeTemplate: sheet(() => VersionForeshowTypeTemplate),
};
