import { Template } from './Template';

/** Base of records that add attributes, under the keys that `PropertyConstants` names. */
export class PropertyTemplate extends Template {
  hp = 0;
  att = 0;
  phyAtt = 0;
  magAtt = 0;
  phyDef = 0;
  magDef = 0;
  agi = 0;
  luck = 0;
  cr = 0;
  absDmg = 0;
}
