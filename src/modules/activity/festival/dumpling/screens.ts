import { page, registerScreens } from '@/view';
import { FestivalDumplingView } from './FestivalDumplingView';
import { FestivalDumplingViewMediator } from './FestivalDumplingViewMediator';

registerScreens([page(501812, () => new FestivalDumplingViewMediator(new FestivalDumplingView()))]);
