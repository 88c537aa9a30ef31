import { addressBuilders, partAddresses } from '@/conf/addresses';

/** Where the smaller icons of items lie. */
export class UIUtil extends addressBuilders(partAddresses) {}
