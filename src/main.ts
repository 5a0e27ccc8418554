import { stage } from './engine/display/Stage';
import { Handler } from './engine/events/Handler';
import { loader } from './engine/load/Loader';
import { createView } from './engine/scene/createView';
import { sceneMap } from './engine/scene/sceneMap';

const DESIGN_WIDTH = 720;
const DESIGN_HEIGHT = 1280;

const load = (address: string) =>
  new Promise<any>((resolve) => loader.load(address, Handler.create(null, resolve)));

const width = innerWidth * devicePixelRatio;
const height = innerHeight * devicePixelRatio;
loader.basePath = 'common/';
await stage.start({ parent: document.body, width, height });
stage.resolution = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT);
const [scenes] = await Promise.all([load('/ui.json'), load('ttf/ZiTi.ttf')]);
sceneMap.set(scenes);

const page = stage.addChild(createView('DengLu_Load2UI'));
page.scaleBoth(stage.resolution);
page.setSize(width / stage.resolution, height / stage.resolution);
stage.run();
