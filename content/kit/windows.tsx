import { Box, Column, Image, View } from './boxes';
import { Button, CloseButton } from './buttons';
import type { Nested, PropertiesOf } from './controls';
import type { SceneChild, SceneElement } from './jsx-runtime';
import { CloseHint, Label } from './texts';

interface PageOptions extends Nested {
  children?: SceneChild;
  /** A picture behind the whole page, as tall as the longest phone. */
  background?: string;
}

/** A page of 720 × 1280; the client moves its `box_top` and `box_bottom` to the edges of taller screens. */
export const Page = ({ background, children, ...props }: PageOptions) => (
  <View width={720} height={1280} flow="column" {...props}>
    {!!background && <Background skin={background} />}
    {children}
  </View>
);

interface ScreenOptions extends PageOptions {
  title?: string | SceneElement;
  /** The money that stands above the title. */
  money?: SceneChild;
}

/** A page that fills the screen, with its title and close button at the upper edge. */
export const Screen = ({
  title,
  money,
  children,
  background = 'ui/tongyong/bg_violet.jpg',
  ...page
}: ScreenOptions) => (
  <Page background={background} {...page}>
    {children}
    <Box name="box_top" x={0} y={0} width={720} height={176}>
      {money}
      {title && <Ribbon title={title} y={72} centerX={0} />}
      <CloseButton x={632} y={74} />
    </Box>
  </Page>
);

/**
 * What stands in it begins at the upper edge of tall phones too. It is then taller: a control with `top` and `bottom`
 * grows along.
 */
export const Body = ({ children }: { children: SceneChild }) => (
  <Box name="box_body" at={[0, 0, 720, 1280]} mouseThrough>
    {children}
  </Box>
);

export const Background = (props: PropertiesOf<'Image'>) => (
  <Image x={0} y={-160} width={720} height={1600} {...props} />
);

/** Darkens all that lies behind it. It reaches farther than any phone shows. */
export const Shade = ({ alpha, ...props }: PropertiesOf<'Box'> & { alpha: number }) => (
  <Box at={[0, -360, 720, 2000]} {...props}>
    <Image skin="ui/tongyong/black.png" at={[0, 0, 720, 2000]} alpha={alpha} />
  </Box>
);

interface WindowOptions extends Nested {
  /** A picture behind the window, where no other page can be seen. */
  background?: string;
  /** Words, or a picture where the game changes them. */
  title?: string | SceneElement;
  /** The sheet of paper; without a height it is as tall as its content. */
  width?: number;
  height?: number;
  /** Moves the sheet from the middle of the screen. */
  y?: number;
  /** With few rows in its `list` the sheet is lower. */
  fits?: boolean;
  gap?: number;
  padding?: PropertiesOf<'Box'>['padding'];
  /** How the player closes it: by the button on its corner, by a tap beside it (which the page takes itself for `backdrop`). */
  close?: 'button' | 'beside' | 'backdrop' | 'none';
  children?: SceneChild;
}

/** A page in a window: title ribbon, paper, close button. */
export const Window = (options: WindowOptions) => <Popup width={688} height={1072} y={20} {...options} />;

/** A smaller window in the middle of the screen. */
export const Popup = ({
  title,
  width = 620,
  height,
  y = 0,
  gap = 20,
  padding = [title ? 80 : 44, 34, 44, 34],
  close = 'button',
  fits,
  children,
  ...page
}: WindowOptions) => (
  <Page {...page}>
    {close === 'beside' && <CloseArea />}
    <Column width={720} height={1280} align="center" justify="center">
      <Column width={width} height={height} margin={[Math.max(2 * y, 0), 0, Math.max(-2 * y, 0), 0]}>
        <Sheet name={fits ? 'img_sheet' : undefined} />
        <Column grow={height !== undefined} gap={gap} padding={padding} align="stretch">
          {children}
        </Column>
        {title && <Ribbon title={title} y={-34} centerX={0} />}
        {close === 'button' && <CloseButton x={width - 56} y={-22} />}
      </Column>
    </Column>
    {(close === 'beside' || close === 'backdrop') && <CloseHint />}
  </Page>
);

/** The whole screen closes the page, but for what lies above. */
export const CloseArea = () => (
  <Button name="btn_close" skin="ui/tongyong/clear.png" x={0} y={0} width={720} height={1280} />
);

/** The paper of a window, as large as its box. It takes taps, so that none reaches what lies below. */
export const Sheet = (props: PropertiesOf<'Image'>) => (
  <Image skin="ui/tongyong/window.png" x={0} y={0} width="100%" height="100%" mouseEnabled {...props} />
);

export const Ribbon = ({
  title,
  width,
  ...props
}: PropertiesOf<'Box'> & { title: string | SceneElement }) => {
  const room = typeof title === 'string' ? Math.max(360, 200 + title.length * 44) : 440;
  return (
    <Box
      flow="row"
      align="center"
      justify="center"
      width={width ?? room}
      height={96}
      padding={[0, 0, 20, 0]}
      {...props}
    >
      <Image skin="ui/tongyong/ribbon.png" x={0} y={0} width="100%" height={96} />
      {typeof title === 'string' ? <Label look="title" text={title} align="center" /> : title}
    </Box>
  );
};

/** Sunk into the paper: lists and details lie in it. */
export const Inset = ({
  skin = 'ui/tongyong/inset.png',
  children,
  ...props
}: PropertiesOf<'Box'> & { skin?: string }) => (
  <Column padding={14} {...props}>
    <Image skin={skin} x={0} y={0} width="100%" height="100%" />
    {children}
  </Column>
);

/** Raised from the paper: rows and cards. */
export const Card = (props: PropertiesOf<'Box'> & { skin?: string }) => (
  <Inset skin="ui/tongyong/card.png" {...props} />
);

/** A line of light and shadow between two groups. */
export const Divider = (props: PropertiesOf<'Image'>) => (
  <Image skin="ui/tongyong/line.png" self="stretch" {...props} />
);
