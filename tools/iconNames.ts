import { writeFileSync } from "node:fs";
import { iconNames } from "./icons";

// Writes the type of all icon names, so that a wrong name doesn't compile. Run it after an update of the icon set.
const names = iconNames().map((name) => `\t| "${name}"`);
writeFileSync(
	"content/kit/iconNames.ts",
	`/** The names of all icons; written by \`npm run icons\`. */\nexport type IconName =\n${names.join("\n")};\n`,
);
console.log(`${names.length} names written`);
