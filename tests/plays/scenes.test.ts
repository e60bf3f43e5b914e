import { expect, test, vi } from "vitest";
import { levelIds } from "../../content/levelFiles";
import { clipByRule } from "../../content/start/sounds";
import { bundles, Label } from "../../engine";
import type { SpeakLine } from "../../game/scripts";
import { EventManager } from "../../game/scripts/managers/EventManager";
import { Play } from "../support/play";

/** The hint styles whose hints the level gives itself. */
const WITHOUT_ROWS = ["D", "F"];

/** How many finds a title asks for. Slices are cut, and nobody counts them in the panel. */
const ASKED = /(?:找|数齐|[挑圈揪]出|改对)\D*(\d+)|点出(\d+)(?![\d片])/;

const listening = vi.spyOn(EventManager.prototype, "on");

/** What a level's script will look up in its scene, and wouldn't find: also where no play comes along. */
async function missing(play: Play): Promise<string[]> {
	const { level } = play;
	const { tipType, configId, title } = level.levelConfig;
	const rows = level.layerScript?.tipArray ?? [];
	const total = level.layerScript?.totalCount ?? 0;
	const faults: string[] = [];
	const [, asked] = ASKED.exec(title)?.filter(Boolean) ?? [];
	if (asked && Number(asked) !== total) faults.push(`the title asks for ${asked}, but there are ${total}`);
	if (!WITHOUT_ROWS.includes(tipType)) {
		if (!rows.some((row) => Number(row.isRight) === 1)) faults.push(`hint style ${tipType} has no hints`);
		if (total && total !== rows.filter((row) => Number(row.isRight) === 1).length)
			faults.push(`${rows.length} hints, but ${total} to do`);
	} else if (tipType === "D" && level.layerScript?.tipAdNode.inPlay) {
		const answers = listening.mock.calls.some(([event]) => event === "ShowDTips");
		if (!answers) faults.push("nobody answers the hint button");
	}
	const bubbles = new Set(
		level.node
			.descendants()
			.filter((node) => node.children.some((child) => child.get(Label)))
			.map((node) => node.name),
	);
	const bundle = await bundles.fetch(`Level${configId}`);
	const lines = ((await bundle.fetch("tables", "taiciConfig").catch(() => [])) ?? []) as SpeakLine[];
	for (const { id, role, duihua, sound } of lines) {
		if (duihua && role && !bubbles.has(role)) faults.push(`line ${id} has no bubble "${role}"`);
		if (sound && !clipByRule(sound)) faults.push(`line ${id} has no clip "${sound}"`);
	}
	return faults;
}

test.each(levelIds)("level %i has all that its script asks for", async (id) => {
	listening.mockClear();
	const play = await Play.open(id);
	try {
		expect(await missing(play)).toEqual([]);
	} finally {
		await play.close();
	}
});
