import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** In KB, as docs/design.md has it. */
const BUDGET = 330;

// What the page itself names is fetched before anything is drawn; all the rest follows later.
const scripts = readFileSync('dist/index.html', 'utf8').matchAll(/<script src="([^"]+)"/g);
const sizes = [...scripts].map(([, path]) => gzipSync(readFileSync(`dist${path}`)).length / 1000);
const size = Math.round(sizes.reduce((sum, each) => sum + each, 0));
console.log(`${size} KB of scripts come before the first screen; ${BUDGET} KB may.`);
process.exit(size > 0 && size <= BUDGET ? 0 : 1);
