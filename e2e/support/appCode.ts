import type { Page } from '@playwright/test';
import { build } from 'esbuild';

/**
 * Puts what `source` exports into the page as `window.app`: modules of the app, for what no screen does by
 * itself. They share the page's storage, but hold a store of their own.
 */
export async function addAppCode(page: Page, source: string) {
  const { outputFiles } = await build({
    stdin: { contents: source, resolveDir: '.', loader: 'ts' },
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'globalThis.app',
    define: { 'process.env': '{}', __DEV__: 'false', global: 'globalThis' },
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    mainFields: ['browser', 'module', 'main'],
    loader: { '.js': 'jsx', '.png': 'empty', '.jpg': 'empty', '.webp': 'empty', '.ttf': 'empty' },
  });
  // The page's policy keeps out scripts of other origins, not the browser's own tools.
  await page.evaluate(outputFiles[0]?.text ?? '');
}
