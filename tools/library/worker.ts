import '#tools/build/applySettings.ts';
import { CAST } from './cast/cast.ts';
import { writeCareer } from './writeCareer.ts';

// Run by `buildLibrary` with a folder and career ids. It prints their catalogue entries on a line of the engine's log.
const [folder = '', ...ids] = process.argv.slice(2);
const entries = [];
for (const career of CAST.filter(({ id }) => ids.includes(id))) entries.push(await writeCareer(career, folder));
console.log(`\n${JSON.stringify(entries)}`);
