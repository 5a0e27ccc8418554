import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';

const include = (kind: string) => ['src', 'content', 'server', 'scripts'].map((dir) => `${dir}/**/*${kind}.test.ts`);

export default defineConfig({
  test: {
    projects: [
      {
        test: { name: 'node', include: include(''), exclude: include('.browser'), environment: 'node' },
      },
      {
        optimizeDeps: { include: ['pixi.js', '@pixi/sound', '@pixi/ui', '@tweenjs/tween.js', 'fflate', '@noble/hashes/legacy.js'] },
        test: {
          name: 'browser',
          include: include('.browser'),
          isolate: false,
          fileParallelism: false,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: { executablePath: '/usr/bin/chromium' } }),
            instances: [{ browser: 'chromium', viewport: { width: 720, height: 1280 } }],
          },
        },
      },
    ],
  },
});
