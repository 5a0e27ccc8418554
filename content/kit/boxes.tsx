import type { ControlType } from '../../src/engine/scene/sceneData';
import type { PropertiesOf } from './controls';
import type { Component } from './jsx-runtime';

const control =
  <T extends ControlType>(type: T): Component<PropertiesOf<T>> =>
  (props) => ({ type, props });

export const Box = control('Box');
/** Shows another view, or is one inside this scene: its controls have names of their own. */
export const View = control('View');
export const Image = control('Image');
/** A surface that the game draws on. */
export const Sprite = control('Sprite');
export const ViewStack = control('ViewStack');
export const FrameClip = control('FrameClip');

type BoxProps = PropertiesOf<'Box'>;

export const Row = (props: BoxProps) => <Box flow="row" align="center" {...props} />;
export const Column = (props: BoxProps) => <Box flow="column" {...props} />;
/** Children lie on top of each other, each at its own place. */
export const Stack = (props: BoxProps) => <Box flow="stack" {...props} />;

/** Scrolls what is longer than itself. */
export const Panel = (props: PropertiesOf<'Panel'>) => {
  const Base = control('Panel');
  return <Base elasticDistance={100} hideScrollBar {...props} />;
};
