import { FrameClip } from '../animation/FrameClip';
import { Image } from '../display/Image';
import { Box, type Node } from '../display/Node';
import { Sprite } from '../display/Sprite';
import { Label } from '../text/Label';
import { NumberFont } from '../text/NumberFont';
import { RichText } from '../text/RichText';
import { TextArea } from '../text/TextArea';
import { TextInput } from '../text/TextInput';
import { Button } from '../widgets/Button';
import { CheckBox } from '../widgets/CheckBox';
import { ProgressBar } from '../widgets/ProgressBar';
import { Radio } from '../widgets/Radio';
import { RadioGroup } from '../widgets/RadioGroup';
import { Slider } from '../widgets/Slider';
import { List } from '../widgets/scroll/List';
import { Panel } from '../widgets/scroll/Panel';
import { Tab } from '../widgets/Tab';
import { ViewStack } from '../widgets/ViewStack';
import type { ControlType } from './sceneData';
import { View } from './View';

/** The class behind each control of a scene. */
export const controls: Record<ControlType, new () => Node> = {
  Box,
  View,
  Sprite,
  Image,
  Label,
  RichText,
  NumberFont,
  Button,
  CheckBox,
  Radio,
  RadioGroup,
  Tab,
  TextInput,
  TextArea,
  ProgressBar,
  Slider,
  List,
  Panel,
  ViewStack,
  FrameClip,
};
