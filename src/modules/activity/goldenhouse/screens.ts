import { popup, registerScreens } from '@/view';
import { GoldenHouseCmd, GoldenHouseGiftCmd, GoldenHouseSelectCmd } from '../commands';
import { GoldenHouseGiftView } from './GoldenHouseGiftView';
import { GoldenHouseGiftViewMediator } from './GoldenHouseGiftViewMediator';
import { GoldenHouseSelectView } from './GoldenHouseSelectView';
import { GoldenHouseSelectViewMediator } from './GoldenHouseSelectViewMediator';
import { GoldenHouseView } from './GoldenHouseView';
import { GoldenHouseViewMediator } from './GoldenHouseViewMediator';

registerScreens([
  popup(GoldenHouseCmd, GoldenHouseViewMediator, () => new GoldenHouseView()),
  popup(GoldenHouseGiftCmd, GoldenHouseGiftViewMediator, () => new GoldenHouseGiftView()),
  popup(GoldenHouseSelectCmd, GoldenHouseSelectViewMediator, () => new GoldenHouseSelectView()),
]);
