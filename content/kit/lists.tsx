import type { PropertiesOf } from './controls';

interface ListOptions extends PropertiesOf<'List'> {
  /** Cells beside each other; the list is then as wide as they are. */
  columns?: number;
  /** Cells below each other that can be seen; without them the list takes the room that is left. */
  rows?: number;
  /** Room between the cells. */
  gap?: number;
}

/** Cells of one view in lines. */
export const List = ({ columns, rows, gap, ...props }: ListOptions) => {
  const free = rows === undefined && props.height === undefined && props.direction !== 'horizontal';
  return {
    type: 'List',
    props: {
      repeatX: columns,
      repeatY: rows,
      spaceX: gap,
      spaceY: gap,
      grow: free,
      self: columns ? 'center' : undefined,
      elasticDistance: 100,
      ...props,
    },
  };
};
