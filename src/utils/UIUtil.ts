import { addressBuilders, atlases, partAddresses } from '@/conf/addresses';

/** Where the atlases of small parts lie, and the smaller icons of items. */
export class UIUtil extends addressBuilders({ ...atlases, ...partAddresses }) {}
