import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * The bundler puts what several screens share into one file and lets the page load it before anything shows.
 * The first picture needs none of it: here it loads together with the first screen instead.
 */
export function loadSharedScriptLater(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const later = page.replace(/<script src="([^"]+\/__common-[^"]+)"[^>]*><\/script>/, (_, path) => {
    // Expo sets this function when it starts; each file that it loads from then on brings the shared one along
    const loader = `let load;Object.defineProperty(globalThis,"__loadBundleAsync",{set(given){load=given},get(){return load&&(path=>Promise.all([load(${JSON.stringify(path)}),load(path)]))}})`;
    return `<script>{${loader}}</script>`;
  });
  writeFileSync(file, later);
}
