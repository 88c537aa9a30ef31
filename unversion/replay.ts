// A link to a fight opens the game's page by itself, in any browser: without the app's outer page, shell or SDK.
import type { OuterPage } from './outer';

/** What a link says of its fight; null for an ordinary start. The game judges it, also where it was cut off. */
export function readRecordData(query: string): string | null {
  const text = new URLSearchParams(query).get('recordData');
  return text === '' ? 'cut off' : text;
}

/** Stands in the outer page's place. Nobody has signed in, so what is kept over a version switch holds no secret. */
export const noOuterPage: OuterPage & { navigator: Navigator } = {
  navigator,
  getSafeArea: () => null,
  getSdk: () => undefined,
  getFixedFontOffset: () => null,
  // The page's own entry outlives a reload, also where the browser's storage is blocked.
  setReloadVersionGameData: (data) => history.replaceState(data && JSON.stringify(data), ''),
  getReloadVersionGameData: () => JSON.parse(history.state),
};
