/**
 * Types for the plain JavaScript of setup.mjs, so that TypeScript files can import it.
 */
export const root: string;
export const playFolder: string;
export function fail(text: string): never;
export function installPackages(): void;
export function installBrowser(): void;
export function findChromium(): string;
export const BROWSER_ARGS: string[];
