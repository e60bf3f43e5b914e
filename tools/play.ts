// Plays levels: to each of their endings, with sounds and without, and at random:
//
//   npm run play -- 4061 4042
//   SEED=7 npm run play -- 4     all of series 4; the random play is another one
import { endingsOf, playTo } from "../tests/plays/endings";
import { fumble } from "../tests/plays/fumbling";
import { levelsIn, read, refuse, say } from "./command";

const { positionals } = read({});
if (!positionals.length) refuse("Say which levels to play: npm run play -- 4061 4042");

for (const id of levelsIn(positionals)) {
	const endings = await endingsOf(id);
	const trials: [name: string, play: () => Promise<void>][] = endings.flatMap((ending) => [
		[ending.name, () => playTo(ending, id)],
		[`${ending.name} without sounds`, () => playTo(ending, id, false)],
	]);
	trials.push(["played at random", () => fumble(id)]);
	const failures: string[] = endings[0]?.name === "won" ? [] : [`write tests/plays/levels/${id}.ts`];
	for (const [name, play] of trials)
		await play().catch((error: Error) => failures.push(`not ${name}: ${error.message}`));
	const ways = [...endings.map(({ name }) => name), "played at random"].join(", ");
	say(failures.length ? [`${id} FAILS`, ...failures].join("\n  ") : `${id} ${ways}: all well`);
	if (failures.length) process.exitCode = 1;
}
