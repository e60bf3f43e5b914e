// Plays levels by what is seen: to each of their endings, on a small phone and on a tall one, and at random:
//
//   npm run play -- 4061 4042
//   npm run play -- 4061 --size 360x800   on another phone, with sounds and without
//   SEED=7 npm run play -- 4     all of series 4, with whatever is left to chance going otherwise
import { endingsOf, playTo, TIMES } from "../tests/plays/endings";
import { fumble } from "../tests/plays/fumbling";
import { onPhone, type Phone } from "../tests/support/phones";
import { levelsIn, read, refuse, say, useScreen } from "./command";

const { positionals, values } = read({ size: { type: "string" } });
if (!positionals.length) refuse("Say which levels to play: npm run play -- 4061 4042");

/** The part of the asked screen that the game fills. */
function screenOf(size: string): Phone {
	const { fills, height } = useScreen(size);
	return [fills, height];
}
const size = values.size ? screenOf(values.size) : null;

for (const id of levelsIn(positionals)) {
	const endings = await endingsOf(id);
	const trials: [name: string, play: () => Promise<void>][] = endings.flatMap((ending) =>
		TIMES.map(([how, effects, phone]) => [
			`${ending.name} ${size ? `with sounds ${effects ? "on" : "off"}` : how}`,
			() => onPhone(size ?? phone, () => playTo(ending, id, effects)),
		]),
	);
	trials.push(["played at random", () => fumble(id)]);
	const failures: string[] = endings[0]?.name === "won" ? [] : [`write tests/plays/levels/${id}.ts`];
	for (const [name, play] of trials)
		await play().catch((error: Error) => failures.push(`not ${name}: ${error.message}`));
	const ways = [...endings.map(({ name }) => name), "played at random"].join(", ");
	say(failures.length ? [`${id} FAILS`, ...failures].join("\n  ") : `${id} ${ways}: all well`);
	if (failures.length) process.exitCode = 1;
}
