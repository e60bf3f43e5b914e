// Films how levels are played, each on a sheet of its own:
//
//   npm run film -- 4061 4042 out/     how they are won: a still at every touch, at every new line, at the end
//
//   --lost            how they are lost instead
//   --brief           six stills of each play, all on one sheet
//   --ends            the first and the last still of each play, all on one sheet
//   --size 360x800    on another phone
//   --every 1         a still at least every second, to see motions, instead of every five
//
// A level's name may also be a series: "4".
import { join } from "node:path";
import { endingsOf } from "../tests/plays/endings";
import { Play } from "../tests/support/play";
import { levelsIn, read, refuse, say, useScreen, writePages } from "./command";
import { film } from "./stills/filming";
import { sheet } from "./stills/sheet";
import type { Still } from "./stills/still";

const { values, positionals } = read({
	lost: { type: "boolean", default: false },
	brief: { type: "boolean", default: false },
	ends: { type: "boolean", default: false },
	size: { type: "string", default: "375x667" },
	every: { type: "string" },
});
const folder = positionals.pop() ?? "";
if (!positionals.length || /^(Level)?\d+$/.test(folder))
	refuse("Say which levels and where to put their films: npm run film -- 4061 4042 out/");
useScreen(values.size);
const every = values.every ? Number(values.every) : undefined;
if (every !== undefined && !(every > 0)) refuse(`--every takes seconds, not "${values.every}".`);

/** So many stills tell a play in brief; two are its ends. */
const BRIEF = values.ends ? 2 : 6;
const brief: Still[] = [];

for (const id of levelsIn(positionals)) {
	const endings = (await endingsOf(id)).filter(({ name }) => (name !== "won") === values.lost);
	if (!endings.length) {
		say(`${id} has no play that ${values.lost ? "loses" : "wins"}: write tests/plays/levels/${id}.ts`);
		process.exitCode = 1;
	}
	for (const { name, moves } of endings) {
		const play = await Play.open(id);
		let stills: readonly Still[];
		try {
			stills = await film(play, () => moves(play), every);
		} catch (error) {
			stills = (error as { stills: Still[] }).stills;
			play.errors.push(`not ${name}: ${(error as Error).message}`);
		}
		await play.close();
		for (const error of play.errors) console.error(`  ${id} ${name}: ${error}`);
		if (values.brief || values.ends) {
			const some = Array.from(
				{ length: BRIEF },
				(_, i) => stills[Math.round((i * (stills.length - 2)) / (BRIEF - 1))],
			);
			brief.push(...some.map((still) => ({ ...still, caption: `${id} ${still.caption}` })));
			continue;
		}
		const file = join(folder, name === "won" ? `${id}.png` : `${id}-${name}.png`);
		const paths = await writePages(file, sheet(stills));
		say(`${id} ${name}: ${stills.length} stills, ${paths.join(" ")}`);
	}
}
if (brief.length)
	say((await writePages(join(folder, values.ends ? "ends.png" : "brief.png"), sheet(brief))).join(" "));
