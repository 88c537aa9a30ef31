import { PropertyTemplate } from '@/conf/PropertyTemplate';

/** A bonus for equipment strengthened alike. */
export class StrengthenChainTemplate extends PropertyTemplate {
  level = 0;
  strengthen = 0;
}
