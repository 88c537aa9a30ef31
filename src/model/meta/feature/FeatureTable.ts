import type { Feature } from './Feature';

/**
 * How the features of a folder of screens are opened. A feature without an entry of its own is a tab of the one above it, whose
 * entry gets it.
 */
export type FeatureTable = Record<number, (feature: Feature, context?: unknown, flag?: boolean) => void>;
