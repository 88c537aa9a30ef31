/** Opens the spirits' screen on one of its tabs, with one spirit chosen. */
export class ElfContext {
  featureId = 0;
  targetElf: any = null;
}
