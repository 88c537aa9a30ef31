import type { LayoutNode, NodeClass, NodeProps, NodeTypeName } from '@/engine';

/** A part of a layout that knows the names of its nodes and their classes. */
export interface Tree<Members = unknown> extends LayoutNode {
  /** Only the compiler sees it. */
  readonly members?: Members;
}

type Trees = readonly Tree[];

/** All members of several parts at once. */
type MembersOf<Children extends Trees> = (
  Children[number] extends infer Child
    ? Child extends Tree<infer Members>
      ? (members: Members) => void
      : never
    : never
) extends (members: infer All) => void
  ? All
  : unknown;

/**
 * The named nodes of a layout as members of its view:
 * `export interface BagView extends Named<typeof layout> {}`
 */
export type Named<Layout> = Layout extends Tree<infer Members> ? { [Name in keyof Members]: Members[Name] } : never;

/** What every part of the kit takes: place, look, and the name under which the view finds it. */
export type Props<Type extends NodeTypeName, Var extends string> = NodeProps<Type> & { var?: Var };

export function node<
  Type extends NodeTypeName,
  const Var extends string = never,
  const Children extends Trees = readonly [],
>(type: Type, props: Props<Type, Var>, children?: Children): Tree<Record<Var, NodeClass<Type>> & MembersOf<Children>> {
  return children?.length ? { type, props, child: [...children] } : { type, props };
}
