/*
 * Compiles small scenes from the fixtures folder and compares the outcome with what is written
 * here. The broken ones must fail with file, line and message; the scene "good" must come out with
 * the expected places, names, list, animation and field types. Both go through build, which hands
 * the names and the fixtures folder to compileScenes, so the game's own scenes are not touched.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import type { SceneNode } from '../../src/engine/scene/sceneData';
import { root } from './files';
import { compileScenes } from './scenes';
import { viewTypes } from './sceneTypes';

const dir = join(root, 'content/build/sceneFixtures');
const build = (...names: string[]) => compileScenes(names, dir);

describe('a broken scene', () => {
  // The numbers are lines in the fixtures: adding or removing a line above the fault there means
  // changing the number here.
  const faults: [scene: string, line: number, message: string][] = [
    ['unknownControl', 6, 'unknown control "undefined"'],
    ['unknownProperty', 5, 'Image has no property "text"'],
    ['unknownPropertyInKit', 7, 'TextInput has no property "colour"'],
    ['unknownCell', 5, 'there is no view "component.NobodyUI"'],
    ['twins', 7, 'two controls are called "btn_ok"'],
    ['noSize', 5, 'the Image "img_icon" has no size'],
    ['itself', 5, 'the view "itselfUI" shows itself'],
    ['lostTrack', 3, 'an animation moves "img_gone.alpha": there is no such control'],
  ];

  it.each(faults)('%s fails with file and line', async (scene, line, message) => {
    // Given a string, toThrow asks only that the message contains it.
    await expect(build(scene)).rejects.toThrow(
      `content/build/sceneFixtures/${scene}.tsx:${line}: ${message}`,
    );
  });

  it('tells the line also where the compiler passes none', () => {
    // The error is caught and printed, so the process ends normally and its message arrives on
    // standard output. Should the scene compile after all, nothing is printed and the check below
    // fails.
    const program = `import('./content/build/scenes.ts').then((m) => m.compileScenes(['twins'], '${dir}')).catch((e) => console.log(e.message))`;
    // A separate process loads the fixture through tsx instead of vitest. It runs in the root
    // because code passed with -e resolves its relative import from the working directory.
    const said = execFileSync(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', program], {
      cwd: root,
    });
    expect(`${said}`).toContain('twins.tsx:7: two controls');
  });
});

describe('a scene', () => {
  // Looks at the node itself first, then down through its children; the first match in tree order
  // is the answer.
  const find = (node: SceneNode, name: string): SceneNode | undefined =>
    node.name === name ? node : node.children?.map((child) => find(child, name)).find(Boolean);

  it('has plain positions, and boxes that only lay out are gone', async () => {
    const { good } = await build('good');
    expect(good.props).toEqual({ width: 720, height: 1280 });
    // These are direct children only: lab_moved is not among them because it still lies deeper,
    // inside a control that was kept.
    expect(good.children?.map(({ type, name }) => name ?? type)).toEqual([
      'Image',
      'img_right',
      'lab_rest',
      'box_pivot',
      'Image',
      'view_own',
      'Box',
      'list',
    ]);
    expect(find(good, 'img_right')?.props).toMatchObject({ x: 650, y: 45, width: 50, height: 50 });
    expect(find(good, 'lab_rest')?.props).toMatchObject({ x: 20, y: 130, width: 680, height: 250 });
    // The second unnamed Image of the list above, reached by index for want of a name. It keeps
    // centerX and bottom beside the x and y worked out for it.
    expect(good.children?.[4].props).toMatchObject({ x: 310, y: 1230, centerX: 0, bottom: 30 });
  });

  it('keeps a box at a place when the game may move what is in it', async () => {
    const { good } = await build('good');
    expect(find(good, 'lab_moved')?.props).toMatchObject({ x: 5, y: 0 });
  });

  it('gives an anchored control the place of its anchor', async () => {
    const { good } = await build('good');
    expect(find(good, 'box_pivot')?.props).toMatchObject({ x: 140, y: 520, anchorX: 0.5 });
  });

  it('makes a list as large as the cells that it shows', async () => {
    const { good } = await build('good');
    // Three cells with two gaps of 5 make 190, so each cell is 60 wide.
    expect(find(good, 'list')?.props).toMatchObject({
      width: 190,
      height: 65,
      repeatX: 3,
      spaceX: 5,
      cell: 'cellUI',
    });
  });

  it('keeps the names of a view inside it apart', async () => {
    const scenes = await build('good');
    // The order counts here: the view inside comes before the scene that holds it. The scene
    // "cell" is built although only "good" was asked for, since compileScenes follows what a scene
    // shows.
    expect(Object.keys(scenes)).toEqual(['good#view_own', 'good', 'cell']);
    expect(find(scenes.good, 'view_own')?.scene).toBe('good#view_own');
    expect(scenes['good#view_own'].children?.[0].props).toMatchObject({ sizeGrid: '100,110,116,100' });
  });

  it('animates from where the control stands', async () => {
    const { good } = await build('good');
    // The last key ends at 45, the y that img_right has in the layout test above; the first starts
    // 10 higher up, at 35.
    expect(good.animations?.ani1).toEqual({
      fps: 24,
      length: 12,
      tracks: [
        {
          target: 'img_right',
          property: 'y',
          keys: [
            [0, 35],
            [12, 45, 'backOut'],
          ],
        },
      ],
    });
  });

  it('declares its controls and animations as typed fields', async () => {
    const types = viewTypes(await build('good'));
    expect(types).toContain(
      "import type { Box, Image, Label, List, Timeline, View } from '../../src/engine'",
    );
    // Fields follow the tree, with animations last. The nested lab_moved has one too, while
    // unnamed controls have none.
    expect(types).toContain(
      "'goodUI': View & { img_right: Image; lab_rest: Label; box_pivot: Box; view_own: Views['good#view_ownUI']; lab_moved: Label; list: List; ani1: Timeline };",
    );
  });
});
