// Tries all that the tests ask of a level, by what is seen: each of its endings, on a small phone and on a tall one, second
// chances, and play at random:
//
//   npm run play -- 4061 4042
//   npm run play -- 4061 --size 360x800   on another phone, with sounds and without
//   SEED=7 npm run play -- 4     all of series 4, with whatever is left to chance going otherwise
import { trialsOf } from "../tests/plays/trials";
import type { Phone } from "../tests/support/phones";
import { levelsIn, read, refuse, say, useScreen } from "./command";

const { positionals, values } = read({ size: { type: "string" } });
if (!positionals.length) refuse("Say which levels to play: npm run play -- 4061 4042");

/** The part of the asked screen that the game fills. */
function screenOf(size: string): Phone {
	const { fills, height } = useScreen(size);
	return [fills, height];
}
const size = values.size ? screenOf(values.size) : undefined;

for (const id of levelsIn(positionals)) {
	const failures: string[] = [];
	const trials = await trialsOf(id, size);
	for (const { name, run } of trials)
		await run().catch((error: Error) => failures.push(`${name}: ${error.message}`));
	say(
		failures.length ? [`${id} FAILS`, ...failures].join("\n  ") : `${id} all well in ${trials.length} trials`,
	);
	if (failures.length) process.exitCode = 1;
}
