import { ClanBuildingMediator } from '../ClanBuildingMediator';

export class ClanHallViewMediator extends ClanBuildingMediator {}
