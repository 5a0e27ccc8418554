/*
 * Computes where the controls of a scene lie, using Yoga's flex boxes. build() mirrors the tree in
 * Yoga nodes, with place() setting how a node sits in its parent and flow() how it arranges its
 * children; controls without a given size get one from their text, skin or cells. After the
 * calculation the rectangles are copied out, and centre() moves those that are placed from the
 * middle. The sizes of other views come through the sizeOf callback, which lets the caller lay
 * those out on demand.
 */
import Yoga, {
  Align,
  Direction,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout';
import { isContainer, type Sides } from '../kit/controls';
import { skins } from '../kit/skins';
import { textSize } from './sceneText';
import { SceneError, type TreeNode } from './sceneTree';

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Size = { width: number; height: number };
/**
 * Answers the size of a view by its name; the node is the one that shows it, for use in errors.
 */
type SizeOf = (view: string, node: TreeNode) => Size;

const config = Yoga.Config.create();
// Rounds positions and sizes to whole pixels.
config.setPointScaleFactor(1);

const aligns = { start: Align.FlexStart, center: Align.Center, end: Align.FlexEnd, stretch: Align.Stretch };
const justifies = {
  start: Justify.FlexStart,
  center: Justify.Center,
  end: Justify.FlexEnd,
  between: Justify.SpaceBetween,
  around: Justify.SpaceAround,
  evenly: Justify.SpaceEvenly,
};
/**
 * x and y are not among these, so a control with just a plain position counts as keeping no
 * distance.
 */
const distances = ['left', 'right', 'top', 'bottom', 'centerX', 'centerY'] as const;

/** The distances that a control keeps from its parent. */
export const keptDistances = (node: TreeNode) => distances.filter((side) => node.props[side] !== undefined);

/** Places the controls of a scene: x and y count from the parent's corner. */
export function layOut(root: TreeNode, sizeOf: SizeOf): Map<TreeNode, Rect> {
  const built = new Map<TreeNode, YogaNode>();
  const top = build(root, undefined, built, sizeOf);
  // The root gets no room from outside: its size comes from its own width and height or else from
  // its content.
  top.calculateLayout(undefined, undefined, Direction.LTR);
  const rects = new Map<TreeNode, Rect>();
  for (const [node, box] of built) {
    const { left, top: y, width, height } = box.getComputedLayout();
    rects.set(node, { x: left, y, width, height });
  }
  // Needs the final sizes of parent and child, so it comes after the calculation.
  centre(root, rects);
  // Yoga's nodes are not garbage collected and must be freed by hand, once their results have been
  // read.
  top.freeRecursive();
  return rects;
}

function build(
  node: TreeNode,
  parent: TreeNode | undefined,
  built: Map<TreeNode, YogaNode>,
  sizeOf: SizeOf,
): YogaNode {
  const box = Yoga.Node.create(config);
  built.set(node, box);
  place(box, node, parent);
  if (isContainer(node.type)) flow(box, node);
  const size =
    node.type === 'View' && node.props.view ? sizeOf(node.props.view, node) : ownSize(node, sizeOf);
  const { width, height, scale = 1, skin } = node.props;
  // Mode 0 means that Yoga sets no limit, so the text is measured as if it had endless room.
  if (size === 'text')
    box.setMeasureFunc((room, mode) => textSize(node.props, mode ? room : Number.POSITIVE_INFINITY));
  else if (size && skins[skin]?.sizeGrid) box.setMeasureFunc(() => size as Size);
  else if (size) {
    // Fills in just the sides that the tag leaves open. A list may know one side only, and the
    // other is then left to the layout. The scale is included, as the layout works with sizes as
    // seen.
    if (width === undefined && size.width) box.setWidth(size.width * scale);
    if (height === undefined && size.height) box.setHeight(size.height * scale);
  }
  node.children.forEach((child, i) => {
    box.insertChild(build(child, node, built, sizeOf), i);
  });
  return box;
}

function place(box: YogaNode, { props }: TreeNode, parent: TreeNode | undefined): void {
  // x and y stand in for left and top, which win where both are given.
  const { x, y, width, height, grow, shrink, margin, self, left = x, right, top = y, bottom } = props;
  if (width !== undefined) box.setWidth(width);
  if (height !== undefined) box.setHeight(height);
  if (grow) {
    // true counts as 1. With a basis of 0 the content has no say, so two controls with equal grow
    // get equal shares.
    box.setFlexGrow(Number(grow));
    box.setFlexBasis(0);
  }
  if (shrink) box.setFlexShrink(Number(shrink));
  if (self) box.setAlignSelf(aligns[self as keyof typeof aligns]);
  sides(margin, (edge, value) => box.setMargin(edge, value));
  // One given distance is enough to take a control out of the flow; in a stack that happens to
  // each child anyway. centerX and centerY set no position here, as centre() does that later.
  const free = [left, right, top, bottom, props.centerX, props.centerY].some((value) => value !== undefined);
  if (!free && parent?.props.flow !== 'stack') return;
  box.setPositionType(PositionType.Absolute);
  if (left !== undefined) box.setPosition(Edge.Left, left);
  if (right !== undefined) box.setPosition(Edge.Right, right);
  if (top !== undefined) box.setPosition(Edge.Top, top);
  if (bottom !== undefined) box.setPosition(Edge.Bottom, bottom);
}

function flow(box: YogaNode, { type, props }: TreeNode): void {
  const across = props.flow === 'row' || (type === 'Panel' && props.direction === 'horizontal');
  box.setFlexDirection(across ? FlexDirection.Row : FlexDirection.Column);
  if (props.gap) box.setGap(Gutter.All, props.gap);
  if (props.justify) box.setJustifyContent(justifies[props.justify as keyof typeof justifies]);
  // Without an align of its own, a stack keeps its children at their own size at the start;
  // elsewhere Yoga's default, stretching, remains.
  if (props.align) box.setAlignItems(aligns[props.align as keyof typeof aligns]);
  else if (props.flow === 'stack') box.setAlignItems(Align.FlexStart);
  if (props.wrap) box.setFlexWrap(Wrap.Wrap);
  if (type === 'Panel') box.setOverflow(Overflow.Scroll);
  sides(props.padding, (edge, value) => box.setPadding(edge, value));
}

function sides(value: Sides | undefined, set: (edge: Edge, value: number) => void): void {
  if (value === undefined) return;
  const list = typeof value === 'number' ? [value] : value;
  // Fills up missing values as CSS does: 20 is for all four sides, [10, 5] gives 10 above and
  // below and 5 at the sides, and [1, 2, 3] takes 2 for the left.
  const [top, right = top, bottom = top, left = right] = list;
  set(Edge.Top, top);
  set(Edge.Right, right);
  set(Edge.Bottom, bottom);
  set(Edge.Left, left);
}

/** The size that the content gives a control without one of its own. */
function ownSize(node: TreeNode, sizeOf: SizeOf): Partial<Size> | 'text' | undefined {
  // With children the size follows from them. Yoga also refuses a measure function on a node that
  // has children.
  if (node.children.length) return undefined;
  const { type, props } = node;
  if (type === 'Label' || type === 'RichText' || type === 'NumberFont') return 'text';
  if (type === 'List' && props.cell) return listSize(node, sizeOf);
  const skin = skins[props.skin];
  if (!skin) return undefined;
  const [width, height] = skin.size;
  // The states of a skin lie below each other in one picture. A skin of 100x90 with three states,
  // two labels and a space of 10 gives 210x30 in a row, or 100x70 when vertical.
  const [one, many] = [height / (props.stateNum ?? 1), props.labels?.length ?? 1];
  const space = (props.space ?? 0) * (many - 1);
  if (props.direction === 'vertical') return { width, height: one * many + space };
  return { width: width * many + space, height: one };
}

/** Where a list does not say how many cells can be seen, it takes the room that its box gives it. */
function listSize(node: TreeNode, sizeOf: SizeOf): Partial<Size> {
  const { cell, repeatX, repeatY, spaceX = 0, spaceY = 0, direction } = node.props;
  const { width, height } = sizeOf(cell, node);
  // The direction in which the list runs on stays undefined unless given; across it, one cell is
  // assumed.
  const across = repeatX ?? (direction === 'horizontal' ? undefined : 1);
  const down = repeatY ?? (direction === 'horizontal' ? 1 : undefined);
  return {
    width: across && across * (width + spaceX) - spaceX,
    height: down && down * (height + spaceY) - spaceY,
  };
}

/** Flex boxes know no distance from the middle. */
function centre(node: TreeNode, rects: Map<TreeNode, Rect>): void {
  const room = rects.get(node)!;
  for (const child of node.children) {
    const rect = rects.get(child)!;
    const { centerX, centerY } = child.props;
    // In a room of 300, a control 100 wide with centerX -20 gets x 80. Its children count from its
    // corner, so they move along without being changed.
    if (centerX !== undefined) rect.x = Math.round((room.width - rect.width) / 2 + centerX);
    if (centerY !== undefined) rect.y = Math.round((room.height - rect.height) / 2 + centerY);
    centre(child, rects);
  }
}

/** Every picture, label and control needs room; a box without any only groups what lies free in it. */
export function checkSize(node: TreeNode, { width, height }: Rect): void {
  if (node.type === 'Box' || node.type === 'View' || node.type === 'Sprite') return;
  // One side of 0 is enough to be refused, as nothing could then be seen of the control.
  if (width > 0 && height > 0) return;
  throw new SceneError(
    `the ${node.type} ${node.props.name ? `"${node.props.name}" ` : ''}has no size`,
    node.trail,
  );
}
