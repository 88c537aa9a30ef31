import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf, firstForms, formCardOf, forms, fragmentOf, isFirstForm, PROTAGONIST } from '../heroes';

const partners = firstForms.filter(({ warriorId }) => warriorId !== PROTAGONIST);
const furtherForms = forms.filter(({ id }) => !isFirstForm(id));

const path = ['2#集齊碎片'];

/** Cards and fragments of the heroes. */
export default sheet<RowOf<'item'>>([
  {
    id: 70300001,
    name: '本命碎片',
    color: 5,
    category: 703,
    target: PROTAGONIST * 100 + 1,
    desc: '主角升星所需。',
  },
  ...partners.map(({ warriorId, hero, color }) => ({
    id: cardOf(warriorId),
    name: hero,
    color,
    category: 501,
    icon: 'person',
    target: warriorId,
    usable: true,
    desc: `使用後可招募夥伴【${hero}】。`,
    path,
  })),
  ...partners.map((form) => ({
    id: fragmentOf(form),
    name: `${form.hero}碎片`,
    color: form.color,
    category: 703,
    icon: 'person',
    target: form.id,
    desc: `可招募【${form.hero}】，或為其升星。`,
  })),
  ...furtherForms.map(({ id, name, color }) => ({
    id: formCardOf(id),
    name,
    color,
    category: 502,
    icon: 'person',
    target: id,
    usable: true,
    desc: `使用後可啟動形態【${name}】。`,
    path,
  })),
  ...furtherForms
    .filter(({ warriorId }) => warriorId !== PROTAGONIST)
    .map((form) => ({
      id: fragmentOf(form),
      name: `${form.name}碎片`,
      color: form.color,
      category: 705,
      icon: 'person',
      target: form.id,
      desc: `可啟動形態【${form.name}】，或為其升星。`,
    })),
]);
