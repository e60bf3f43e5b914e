import { writeFileSync } from "node:fs";
import { refuse } from "./command";
import { iconNames } from "./icons";

// Writes the type of all icon names, so that a wrong name doesn't compile. Run it after an update of the icon set.
if (process.argv.length > 2) refuse("To look for an icon: npm run gallery -- icons melon out.png");
const names = iconNames().map((name) => `\t| "${name}"`);
writeFileSync(
	"content/kit/iconNames.ts",
	`/** The names of all icons; written by \`npm run icons\`. */\nexport type IconName =\n${names.join("\n")};\n`,
);
console.log(`${names.length} names written`);
