import { resolvePage } from '@/component/resolve/layouts';
import { ruleButton } from '../layoutParts';

export default resolvePage('elf_resolve_bg', '分解', [ruleButton()]);
