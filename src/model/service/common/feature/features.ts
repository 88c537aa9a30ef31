/// <reference types="vite/types/importMeta.d.ts" />
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

const tables = import.meta.glob<FeatureTable>('../../../../modules/**/features.ts', {
  eager: true,
  import: 'features',
});

/** How each feature is opened. The entries stand in the `features.ts` of the screens' folders. */
export const features: FeatureTable = Object.assign({}, ...Object.values(tables));
