import { defineConfig } from 'vite';

export default defineConfig({
  cacheDir: 'build/cache/vite',
  publicDir: false,
  // What is built is no source.
  server: { watch: { ignored: ['**/build/{cache,client,game,shots,types}/**'] } },
  build: { chunkSizeWarningLimit: 4096 },
});
