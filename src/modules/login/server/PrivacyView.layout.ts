import { pageFrame } from './pageFrame';

export default pageFrame('隱私政策');
