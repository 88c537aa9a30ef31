import type { Feature } from './feature/Feature';

/** Which tab a screen opens on, and what that tab should show. */
export class TabContext<D = unknown> {
  constructor(
    public feature: Feature,
    public data?: D,
  ) {}
}
