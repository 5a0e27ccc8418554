/*
 * Compiles trees of tags into the scene data that the engine reads. add() takes in the scenes one
 * by one, and compile() then lays each out and writes it, so a scene whose view is shown must have
 * been added before compile() runs. Layout gives each tree node a rectangle; writing walks the
 * tree again, drops boxes that only arranged their children, and turns the rectangles into
 * properties. Animations come last in a scene, because they look up the controls already written
 * by name.
 */
import type {
  SceneData,
  SceneMap,
  SceneNode,
  TimelineData,
  TimelineTrack,
} from '../../src/engine/scene/sceneData';
import { scenePath } from '../../src/engine/scene/sceneMap';
import { ease } from '../../src/engine/time/ease';
import { type Animation, isProperty } from '../kit/controls';
import type { SceneElement } from '../kit/jsx-runtime';
import { skins } from '../kit/skins';
import { checkSize, keptDistances, layOut, type Rect } from './sceneLayout';
import { expand, SceneError, type TreeNode } from './sceneTree';

/** The view of the scene "component/T_wpk2" is "component.T_wpk2UI". */
export const viewName = (path: string): string => `${path.replaceAll('/', '.')}UI`;

/** Turns tags into scenes with plain positions. Scenes that show others need those added too. */
export class SceneCompiler {
  readonly scenes: SceneMap = {};
  /**
   * The root View of each added scene, by path.
   */
  private readonly trees = new Map<string, TreeNode>();
  /**
   * Finished layouts by path. An empty map marks a layout that is still under way.
   */
  private readonly rects = new Map<string, Map<TreeNode, Rect>>();

  /** Takes in a scene and answers the paths of those that it shows. */
  add(path: string, element: SceneElement): string[] {
    const roots = expand(element);
    if (roots.length !== 1 || roots[0].type !== 'View')
      throw new SceneError(`the scene "${path}" must be one View`, { element });
    this.trees.set(path, roots[0]);
    const shown = new Set<string>();
    const visit = (node: TreeNode) => {
      // Both a nested view and the cell of a list need the other scene's size. A View without
      // either brings its content along and adds no path itself.
      const view = node.props.view ?? node.props.cell;
      if (view) shown.add(scenePath(view));
      node.children.forEach(visit);
    };
    visit(roots[0]);
    return [...shown];
  }

  compile(): SceneMap {
    for (const [path, tree] of this.trees) {
      this.write(path, tree, this.layOut(path));
      // write() gives a scene's root just its width and height. The settings of an added root
      // follow here; those of a View inside a scene go on the node that shows it instead.
      Object.assign(this.scenes[path].props!, controlProps(tree));
    }
    return this.scenes;
  }

  private layOut(path: string): Map<TreeNode, Rect> {
    const done = this.rects.get(path);
    if (done) return done;
    const tree = this.trees.get(path)!;
    // Set before the layout starts, so that a circle is noticed: if "a" shows "a", the inner call
    // gets this empty map, finds no size for the root and the error below is thrown instead of
    // endless recursion.
    this.rects.set(path, new Map());
    const rects = layOut(tree, (view, node) => {
      const shown = scenePath(view);
      if (!this.trees.has(shown)) throw new SceneError(`there is no view "${view}"`, node.trail);
      // Lays out the shown scene first if that has not happened yet, so the order of add() calls
      // does not matter.
      const size = this.layOut(shown).get(this.trees.get(shown)!);
      if (!size) throw new SceneError(`the view "${view}" shows itself`, node.trail);
      return size;
    });
    this.rects.set(path, rects);
    return rects;
  }

  /** Views inside the scene that have no scene of their own become one, "path#name". */
  private write(path: string, tree: TreeNode, rects: Map<TreeNode, Rect>): void {
    // Names are counted per scene, so a control in a nested View may be called the same as one
    // outside it.
    const names = new Map<string, SceneNode>();
    const { width, height } = rects.get(tree)!;
    const scene: SceneData = { type: 'View', props: { width, height } };
    // Must run before the animations: it fills names, and the timelines read the positions written
    // there. The offset starts at 0 because children count from the corner of this view, wherever
    // it is placed itself.
    const children = this.children(tree, { path, rects, names }, 0, 0);
    if (children.length) scene.children = children;
    const animations = Object.entries<Animation>(tree.props.animations ?? {});
    for (const [name] of animations)
      if (names.has(name))
        throw new SceneError(`a control and an animation are both called "${name}"`, tree.trail);
    if (animations.length)
      scene.animations = Object.fromEntries(
        animations.map(([name, one]) => [name, timeline(one, tree, names)]),
      );
    this.scenes[path] = scene;
  }

  private children(node: TreeNode, scene: Writing, dx: number, dy: number): SceneNode[] {
    // One child can give several nodes or none, since a dropped box hands on its own children.
    return node.children.flatMap((child) => this.node(child, scene, dx, dy));
  }

  /**
   * dx and dy add up the corners of the dropped boxes above. With boxes at 0,400 and, inside it,
   * 20,20 both gone, a child at 5,0 is written at 25,420.
   */
  private node(node: TreeNode, scene: Writing, dx: number, dy: number): SceneNode[] {
    const rect = scene.rects.get(node)!;
    const { type, props } = node;
    checkSize(node, rect);
    if (isOnlyLayout(node)) return this.children(node, scene, dx + rect.x, dy + rect.y);
    const written: SceneNode = { type };
    if (props.name) {
      if (scene.names.has(props.name))
        throw new SceneError(`two controls are called "${props.name}"`, node.trail);
      // Registered before the children are visited, so a child with the same name as its parent is
      // refused too.
      scene.names.set(props.name, written);
      written.name = props.name;
    }
    // A property set on the control wins over a placed one of the same name.
    written.props = { ...placed(node, rect, dx, dy), ...controlProps(node) };
    if (props.sample !== undefined) written.sample = sampleOf(node);
    if (type === 'View') written.scene = this.nested(node, scene);
    else {
      // This control stays, so its children count from its corner and the offset starts again at
      // 0.
      const children = this.children(node, scene, 0, 0);
      if (children.length) written.children = children;
    }
    return [written];
  }

  private nested(node: TreeNode, { path, rects }: Writing): string {
    const { view, name } = node.props;
    if (view) return scenePath(view);
    if (!name) throw new SceneError('a View without a name needs the view that it shows', node.trail);
    // Unique because names are unique within a scene; a View nested deeper gives
    // "path#outer#inner". It was laid out together with the scene around it, so the same rects
    // serve.
    const own = `${path}#${name}`;
    this.write(own, node, rects);
    return own;
  }
}

/** A number stands for that many cells as their scene has them. */
function sampleOf({ type, props }: TreeNode): unknown {
  const { sample } = props;
  // For a list, 6 becomes six separate empty objects. Other samples are passed on as they are.
  return type === 'List' && typeof sample === 'number' ? Array.from({ length: sample }, () => ({})) : sample;
}

/**
 * What one scene needs while it is written. The rects may cover a larger tree around it, but names
 * belong to this scene alone.
 */
interface Writing {
  path: string;
  rects: Map<TreeNode, Rect>;
  names: Map<string, SceneNode>;
}

/**
 * A box that nobody can name or see only served to place its children. But the game may move a named control, and
 * counts from the corner of the box that the scene put at a place.
 */
function isOnlyLayout(node: TreeNode): boolean {
  if (node.type !== 'Box' || node.props.name || node.props.scale || node.props.sample) return false;
  // A box at 30,900 around a named label at x 5 stays, so the label keeps x 5 instead of 35.
  if ((node.props.x || node.props.y) && holdsName(node)) return false;
  // Kept distances count from the direct parent and are written out, so dropping a box on either
  // side of one would change what it refers to.
  if (keptDistances(node).length || node.children.some((child) => keptDistances(child).length)) return false;
  return !Object.keys(node.props).some((name) => isProperty('Box', name));
}

/**
 * Looks deeper through boxes only: another kind of control stays in the scene, and its children
 * count from that.
 */
const holdsName = ({ children }: TreeNode): boolean =>
  children.some((child) => child.props.name || (child.type === 'Box' && holdsName(child)));

function placed(node: TreeNode, rect: Rect, dx: number, dy: number): Record<string, number> {
  const { scale = 1, anchorX = 0, anchorY = 0, pivotX = 0, pivotY = 0 } = node.props;
  // The rectangle holds the size as seen, the control the size before scaling: 50 wide at scale
  // 0.5 is written as width 100 with scaleX 0.5.
  const place: Record<string, number> = { width: rect.width / scale, height: rect.height / scale };
  const { wordWrap, height, grow, labels, direction } = node.props;
  // Running text is as high as its lines, and tabs that the game names are as long as their number makes them.
  if (wordWrap && height === undefined && !grow) delete place.height;
  if ((node.type === 'Tab' || node.type === 'RadioGroup') && !labels)
    delete place[direction === 'vertical' ? 'height' : 'width'];
  if (scale !== 1) place.scaleX = place.scaleY = scale;
  // x and y mean the anchor point, not the corner: at 100 with width 80 and anchorX 0.5 the
  // control gets x 140. The pivot is measured before scaling, hence the factor.
  place.x = rect.x + dx + anchorX * rect.width + pivotX * scale;
  place.y = rect.y + dy + anchorY * rect.height + pivotY * scale;
  for (const side of keptDistances(node)) place[side] = node.props[side];
  // Dividing by the scale can leave long fractions; three decimals are kept, so 100 / 3 gives
  // 33.333.
  for (const [name, value] of Object.entries(place)) place[name] = Math.round(value * 1000) / 1000;
  return place;
}

/** What is set on the control itself; the skin's own borders come with it. */
function controlProps({ type, props }: TreeNode): Record<string, unknown> {
  const set: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    if (value === undefined || !isProperty(type, name)) continue;
    set[name] = value;
    // A sizeGrid on the tag goes before the one that belongs to the skin.
    const grid = name === 'skin' && !props.sizeGrid ? skins[value]?.sizeGrid : undefined;
    if (grid && isProperty(type, 'sizeGrid')) set.sizeGrid = grid;
  }
  return set;
}

function timeline(animation: Animation, view: TreeNode, names: Map<string, SceneNode>): TimelineData {
  const { fps = 24, labels, auto } = animation;
  const tracks: TimelineTrack[] = [];
  let last = 0;
  for (const [path, keys] of Object.entries(animation.tracks)) {
    const [target, property] = path.split('.');
    // A path such as ".alpha" has an empty target and moves the view itself, which has no position
    // here, so dx and dy count from 0.
    const node = target ? names.get(target) : { type: view.type };
    const fail = (message: string) => new SceneError(`an animation moves "${path}": ${message}`, view.trail);
    if (!node) throw fail('there is no such control');
    const moved = animated(property, node);
    if (!moved) throw fail('there is no such property');
    // Whole frame numbers come out of Object.entries in rising order, however the tag lists them.
    const written = Object.entries(keys).map(([frame, key]) => {
      // A key is either a bare value or a pair such as [0, 'backOut'].
      const [value, how] = Array.isArray(key) ? key : [key];
      if (how && how !== 'step' && !(how in ease)) throw fail(`there is no ease "${how}"`);
      last = Math.max(last, Number(frame));
      return [Number(frame), value, ...(how ? [how] : [])] as Written;
    });
    // "scale" has two entries in moved and so becomes two tracks with equal keys.
    for (const [name, from] of moved)
      tracks.push({ target, property: name, keys: written.map((key) => shifted(key, from)) });
  }
  // Without a length of its own the animation ends at the highest frame of its tracks.
  return { fps, length: animation.length ?? last, ...(labels && { labels }), ...(auto && { auto }), tracks };
}

/** The control's own properties behind a name in an animation, and what the values there count from. */
function animated(property: string, { type, props }: SceneNode): [name: string, from: number][] | undefined {
  if (property === 'scale')
    return [
      ['scaleX', 0],
      ['scaleY', 0],
    ];
  // dx and dy are relative to where layout put the control: at y 20, dy keys of -10 and 0 are
  // written as y 10 and 20.
  if (property === 'dx') return [['x', Number(props?.x ?? 0)]];
  if (property === 'dy') return [['y', Number(props?.y ?? 0)]];
  // Position and size are accepted for any type, since placed() writes them without asking
  // isProperty.
  const own = ['x', 'y', 'width', 'height'].includes(property) || isProperty(type, property);
  return own ? [[property, 0]] : undefined;
}

type Written = TimelineTrack['keys'][number];

const shifted = ([frame, value, ...how]: Written, from: number): Written => [
  frame,
  typeof value === 'number' ? value + from : value,
  ...how,
];
