import { registerScreens, surface } from '@/view';
import { SurfaceCmd } from '../commands';
import { SurfaceView } from './SurfaceView';
import { SurfaceViewMediator } from './SurfaceViewMediator';

registerScreens([surface(SurfaceCmd, SurfaceViewMediator, () => new SurfaceView())]);
