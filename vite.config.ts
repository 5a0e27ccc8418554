import { defineConfig } from 'vite';

export default defineConfig({
  cacheDir: 'build/cache/vite',
  publicDir: false,
  // The native shell has the files beside the page, wherever that lies.
  base: './',
  // What is built is no source.
  server: { watch: { ignored: ['**/build/{cache,client,game,shots,types}/**'] } },
  build: { chunkSizeWarningLimit: 4096 },
});
