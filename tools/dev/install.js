import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

/** Installs the packages that the lock file lists and this folder lacks. Plain JavaScript: nothing is there yet. */
const wanted = packagesIn('package-lock.json');
const present = packagesIn('node_modules/.package-lock.json');
const isMissing = ([path, { version, optional }]) => path && !optional && present[path]?.version !== version;

if (Object.entries(wanted).some(isMissing)) execSync('npm install', { stdio: 'inherit' });

function packagesIn(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8')).packages;
  } catch {
    return {};
  }
}
